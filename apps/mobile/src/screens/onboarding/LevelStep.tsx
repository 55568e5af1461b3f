/*
 * Asks how long the user has been training and stores the level. The cards come from
 * LEVEL_ANSWERS, and a tap writes the picked id through withLevel and then marks the question as
 * answered in setup. The choice shown is read back from profile.experience, so no copy of it is
 * kept on the page. Continue opens once setup has the answer.
 */
import { useDisplay } from '../../display/display-context';
import { withLevel } from '../../domain/guide/onboarding/schedule';
import { LEVEL_ANSWERS } from '../../domain/guide/onboarding/training-answers';
import { useAppActions, useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { ChoiceCard } from '../../ui/controls/ChoiceCard';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { SetupPage, type StepProps } from './SetupPage';

export function LevelStep({ setup }: StepProps) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  // This is compared with the ids of LEVEL_ANSWERS to find the selected card, so those ids must be
  // the values that withLevel leaves in the profile.
  const experience = useAppState(({ profile }) => profile.experience);
  // Without this check, a level that stood in the profile beforehand would show as already picked
  // while Continue was still disabled.
  const isAnswered = setup.isAnswered('level');
  const question = text('بقالك قد إيه بتتمرن؟', 'How long have you been training?');
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('نكمل', 'Continue'),
        disabled: !isAnswered,
        reason: text('اختار مستواك', 'Pick your level'),
        onPress: () => setup.next(),
      }}
    >
      <KivoBubble
        spokenFirst
        mood="think"
        text={question}
        why={{
          lines: [
            text(
              'المستوى بيحدد عدد المجموعات والمجهود وأوزان البداية. مش تقييم ليك.',
              "Your level decides how many sets you do, how hard they are and which weights you start with. It isn't a grade.",
            ),
            text(
              'بين مستويين؟ اختار الأقل. لو التمرين طلع سهل هنزوّد بسرعة.',
              "Not sure? Pick the lower one. If training feels easy, we'll soon make it harder.",
            ),
          ],
        }}
      />
      <RadioGroup label={question}>
        {LEVEL_ANSWERS.map(({ id, icon, title, note }) => (
          <ChoiceCard
            key={id}
            icon={icon}
            title={name(title)}
            subtitle={name(note)}
            selected={isAnswered && experience === id}
            onPress={() => {
              // The new state is built from the one the updater is handed, not from values
              // captured at render. Moving on is left to Continue, so the user can still tap
              // another card.
              isSaved(update((state) => withLevel(state, id, new Date().toISOString())));
              setup.answered();
            }}
          />
        ))}
      </RadioGroup>
      <Label subtle size={14}>
        {text(
          'بين مستويين، أو رجعت بعد سنين؟ اختار الأقل. لو طلع سهل هنزوّد بسرعة.',
          "Not sure, or back after years without training? Pick the lower level. If it feels easy, we'll soon make it harder.",
        )}
      </Label>
    </SetupPage>
  );
}
