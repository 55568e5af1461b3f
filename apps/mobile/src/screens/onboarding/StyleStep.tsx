/*
 * Lets the user pick a training style and stores it at once. A tap goes to `choose`, which patches
 * the profile; the selected card is then read back from that profile, so there is no second copy
 * to keep in step. Choosing doesn't turn the page: only the button calls `setup.next()`.
 */
import { resolveTrainingStyle, type TrainingStyle } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { withProfilePatch } from '../../domain/training/profile-patch';
import { STYLE_CARDS, trainingStylePatch } from '../../domain/training/style/style-cards';
import { useAppActions, useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { ChoiceCard } from '../../ui/controls/ChoiceCard';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { SetupPage, type StepProps } from './SetupPage';

export function StyleStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // The style is resolved from the profile, not read from a field, so a card can be selected
  // before any tap. That is why the button needs no `disabled` state.
  const current = useAppState(({ profile }) => resolveTrainingStyle(profile));
  // Used twice: the coach says it, and it names the radio group for a screen reader.
  const question = text('تحب تتمرن بأنهي أسلوب؟', 'Which training style do you want?');
  const choose = (style: TrainingStyle) => {
    track('onboarding_style_chosen', { style });
    // The patch is worked out from the state given to the updater, not from this render's profile,
    // so a second quick tap builds on the first.
    isSaved(
      update((state) =>
        withProfilePatch(state, trainingStylePatch(state.profile, style, new Date().toISOString())),
      ),
    );
  };
  return (
    <SetupPage setup={setup} footer={{ title: text('نكمل', 'Continue'), onPress: () => setup.next() }}>
      <KivoBubble spokenFirst mood="idle" text={question} />
      <RadioGroup label={question}>
        {STYLE_CARDS.map(({ id, icon, ar, en, summaryAr, summaryEn }) => (
          <ChoiceCard
            compact
            key={id}
            icon={icon}
            title={
              id === 'weightlifting'
                ? `${text(ar, en)} • ${text('أغلب الناس بتختاره', 'Most popular')}`
                : text(ar, en)
            }
            subtitle={text(summaryAr, summaryEn)}
            selected={id === current}
            onPress={() => choose(id)}
          />
        ))}
      </RadioGroup>
      <Label subtle size={14}>
        {text(
          'تقدر تغيّر أسلوبك بعدين من «التمرين ← الأسلوب». ولو تحب أسلوب تاني لتمرين واحد بس، اختاره من «تمرين النهارده».',
          "You can change your style later in Training → Style. To try another style for one workout, choose it in Today's workout.",
        )}
      </Label>
    </SetupPage>
  );
}
