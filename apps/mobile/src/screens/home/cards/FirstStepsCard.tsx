/*
 * Lists the first steps with how many are done, and marks the next one to take. The steps come
 * from firstSteps, worked out from the app's state at each render, so nothing here ticks a step
 * off: it changes once the state behind it does. Step draws a single row and gets its handler from
 * the card, which sends the tour to the caller and the others to their pages. A line about the
 * badge follows once it is earned.
 */
import { arabicDigits } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type FirstStep, firstSteps } from '../../../domain/guide/first-steps';
import { firstStepBadgeEarned } from '../../../domain/guide/tour-progress';
import { TOUR_COPY } from '../../../domain/guide/tour-texts';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** The way from setting up to the first workout. */
export function FirstStepsCard({ onTour }: { readonly onTour: () => void }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  // Picks out just the fields that firstSteps and the badge are worked out from.
  const { onboardingDone, nutritionEnabled, sessions, sets, meals, tourProgress } = useAppState((state) => ({
    onboardingDone: state.onboardingDone,
    nutritionEnabled: state.nutritionEnabled,
    sessions: state.sessions,
    sets: state.sets,
    meals: state.meals,
    tourProgress: state.tourProgress,
  }));
  // Without any progress the key is left out altogether instead of being passed as undefined. Both
  // firstSteps and firstStepBadgeEarned get the same object, so they judge by the same progress.
  const guide = tourProgress ? { tourProgress } : {};
  const steps = firstSteps({ onboardingDone, nutritionEnabled, sessions, sets, meals, ...guide });
  // If the first of four steps is done, the card reads “1 of 4” and the second step is the next.
  const done = steps.filter((step) => step.done).length;
  // The first open step in the order of the list, even if later ones are done. With all of them
  // done it is undefined, and no row is marked. The rows compare by identity, so this has to come
  // from the same array that is drawn.
  const next = steps.find((step) => !step.done);
  const badge = TOUR_COPY.firstStepBadge;
  return (
    <View testID="home.first-steps" style={{ gap: 10 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label bold size={22} role="heading">
          {text('أول خطواتك', 'Your first steps')}
        </Label>
        <Label size={15} weight="semibold" color={primary}>
          {text(`${arabicDigits(done)} من ${arabicDigits(steps.length)}`, `${done} of ${steps.length}`)}
        </Label>
      </Row>
      {steps.map((step) => (
        <Step
          key={step.id}
          step={step}
          isNext={step === next}
          onPress={step.id === 'tour' ? onTour : linkTo(step.href)}
        />
      ))}
      {firstStepBadgeEarned({ onboardingDone, ...guide }) && (
        <Label subtle size={13}>
          {text(`وسام «${badge.ar}» على رف أوسمتك.`, `“${badge.en}” is on your badge shelf.`)}
        </Label>
      )}
    </View>
  );
}

type StepProps = {
  readonly step: FirstStep;
  readonly isNext: boolean;
  readonly onPress: () => void;
};

/**
 * A finished step stays in the list with a check mark but is disabled, so its handler can't run
 * again. The reward is spoken and shown just while the step is open.
 */
function Step({ step: { id, done, title, gems }, isNext, onPress }: StepProps) {
  const { text } = useDisplay();
  const theme = useTheme();
  const name = text(title.ar, title.en);
  // A step may come without gems. The zero only gives countedText a number to work with: the
  // spoken label checks the gems themselves before it uses the text.
  const reward = countedText(gems ?? 0, 'gems');
  // The icon's colour while a step is open; a finished one takes the colour of success instead.
  const waiting = isNext ? theme.primary : theme.muted;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(
        name,
        done && text('خلصت', 'done'),
        !done && !!gems && text(`+${reward.ar}`, `+${reward.en}`),
      )}
      aria-checked={done}
      disabled={done}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: 56,
        paddingHorizontal: 16,
        paddingVertical: 10,
        borderRadius: 18,
        borderWidth: 2,
        borderColor: isNext ? theme.primary : theme.surface,
        backgroundColor: isNext ? theme.soft : theme.surface,
        opacity: pressed ? 0.8 : 1,
      })}
    >
      <Row>
        <Icon
          name={done ? 'checkmark-circle' : GLYPHS[id]}
          size={22}
          color={done ? theme.success : waiting}
        />
        <Label weight="semibold" subtle={done} style={{ flex: 1 }}>
          {name}
        </Label>
        {!done && gems && (
          <Row style={{ gap: 3 }}>
            <Icon name="diamond" size={14} color="#7CC4FF" />
            <Label bold size={14}>
              {text(`+${arabicDigits(gems)}`, `+${gems}`)}
            </Label>
          </Row>
        )}
      </Row>
    </Pressable>
  );
}

/**
 * The record has to name every step id, so a new kind of step doesn't compile until it has an icon
 * here. These are for open steps: a finished one shows the check mark whatever its id.
 */
const GLYPHS: Readonly<Record<FirstStep['id'], IconName>> = {
  setup: 'checkmark-circle',
  workout: 'barbell',
  meal: 'restaurant',
  tour: 'compass',
};
