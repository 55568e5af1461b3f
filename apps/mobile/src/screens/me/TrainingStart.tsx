/*
 * Lets the user change the training level, enter starting weights and go to the fitness check. A
 * tap on a level is saved at once as a patch of the profile, and the selected card then follows
 * from the store, so no choice is held here. The starting weights have an editor that is given the
 * equipment and a source name to mark where the numbers came from. That editor is hidden for a
 * care-first profile, while the levels and the fitness check remain.
 */
import { isCareFirst } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { LEVEL_ANSWERS } from '../../domain/guide/onboarding/training-answers';
import { withProfilePatch } from '../../domain/training/profile-patch';
import { useAppActions, useAppState } from '../../store/app-context';
import { ChoiceCard } from '../../ui/controls/ChoiceCard';
import { ListRow } from '../../ui/controls/ListRow';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { linkTo } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { StartingLiftsEditor } from '../../ui/starting-lifts/StartingLiftsEditor';
import { Label } from '../../ui/text/Label';

/** How far the user has come, by which the first workouts are planned. */
export function TrainingStart() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // Compared with the id of each card. A level saved from elsewhere, as when the lifts editor
  // offers a higher one, moves the selection here too.
  const experience = useAppState(({ profile }) => profile.experience);
  // Taken from the top of the state and not from the profile, as the editor needs it beside the
  // source.
  const equipment = useAppState((state) => state.equipment);
  // No session of theirs has a lift that such a number could begin.
  const isInCareAlone = useAppState(({ profile }) => isCareFirst(profile));
  // Used twice: as the heading that is seen, and as the label that tells a screen reader what the
  // radio group is about.
  const title = text('بدايتك في التمرين', 'Your starting point');
  return (
    <View style={{ gap: 16 }}>
      <SectionTitle title={title} />
      <RadioGroup label={title}>
        {LEVEL_ANSWERS.map((level) => (
          <ChoiceCard
            key={level.id}
            compact
            icon={level.icon}
            title={text(level.title.ar, level.title.en)}
            selected={experience === level.id}
            onPress={() => isSaved(update((state) => withProfilePatch(state, { experience: level.id })))}
          />
        ))}
      </RadioGroup>
      {!isInCareAlone && (
        <>
          <Label subtle size={14}>
            {text(
              'أوزان البداية: اكتب مجموعة عادية عملتها الفترة اللي فاتت. بنظبط بيها أول تمارينك بس، ومش هتتحسب في سجلك.',
              'Starting weights: enter an ordinary working set that you did recently. We use it only for your first workouts, and it never counts in your log.',
            )}
          </Label>
          <StartingLiftsEditor source="settings_self_report" equipment={equipment} />
        </>
      )}
      <Section style={{ paddingVertical: 6 }}>
        <ListRow
          title={text('اختبار لياقة سريع', 'Quick fitness check')}
          subtitle={text(
            'تمرين ضغط، قيام من الكرسي، بلانك • ٣ دقايق',
            'Push-ups, standing up from a chair, plank • 3 minutes',
          )}
          chevron
          onPress={linkTo('/fitness-check')}
        />
      </Section>
    </View>
  );
}
