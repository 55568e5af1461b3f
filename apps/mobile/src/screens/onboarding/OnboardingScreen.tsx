import { router } from 'expo-router';
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isUntouched } from '../../domain/guide/onboarding/place';
import { OPTIONAL_STEPS } from '../../domain/guide/onboarding/steps';
import type { AppState } from '../../state/app-state';
import type { OnboardingStep } from '../../state/onboarding';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { useTheme } from '../../ui/theme/use-theme';
import { useScreenFocus } from '../../ui/use-screen-focus';
import { BodyStep } from './BodyStep';
import { GoalStep } from './GoalStep';
import { LevelStep } from './LevelStep';
import { LiftsStep } from './LiftsStep';
import { MixStep } from './MixStep';
import { NameStep } from './NameStep';
import { OnboardingHeader } from './OnboardingHeader';
import { PlaceStep } from './PlaceStep';
import { ReadyStep } from './ReadyStep';
import { ScheduleStep } from './ScheduleStep';
import type { StepProps } from './SetupPage';
import { StyleStep } from './StyleStep';
import { useSetup } from './use-setup';
import { useSkip } from './use-skip';
import { WelcomeStep } from './WelcomeStep';

const STEPS: Readonly<Record<OnboardingStep, ComponentType<StepProps>>> = {
  welcome: WelcomeStep,
  name: NameStep,
  body: BodyStep,
  goal: GoalStep,
  level: LevelStep,
  style: StyleStep,
  lifts: LiftsStep,
  schedule: ScheduleStep,
  mix: MixStep,
  place: PlaceStep,
  ready: ReadyStep,
};

/** The first minutes with the app: one question a page, from hello to a profile that can be trained by. */
export function OnboardingScreen() {
  const { bg } = useTheme();
  const setup = useSetup();
  const skip = useSkip(setup);
  useRestoredAccount();
  const { step } = setup;
  const Step = STEPS[step];
  // The first page and the last have a poster in place of the head.
  const hasHead = step !== 'welcome' && step !== 'ready';
  return (
    <View style={{ flex: 1, backgroundColor: bg }}>
      {hasHead && (
        <SafeAreaView edges={['top', 'left', 'right']} style={{ direction: 'ltr' }}>
          <OnboardingHeader
            step={step}
            onBack={() => setup.back()}
            onSkip={OPTIONAL_STEPS.has(step) ? skip : undefined}
          />
        </SafeAreaView>
      )}
      <Step key={step} setup={setup} />
    </View>
  );
}

/** Who signed in and got back what they had logged, or answered, has been asked all this before. */
function useRestoredAccount(): void {
  const { update } = useAppActions();
  const isShown = useScreenFocus();
  const isRestored = useAppState(isAnsweredElsewhere);
  useEffect(() => {
    if (!isRestored || !isShown) return;
    const leave = async () => {
      if (await isSaved(update((state) => ({ ...state, onboardingDone: true })))) router.dismissTo('/');
    };
    leave();
  }, [isRestored, isShown, update]);
}

function isAnsweredElsewhere(state: AppState): boolean {
  const { onboardingDone, onboardingStep = 'welcome', profile, cloudOwnerId, equipment } = state;
  if (onboardingDone || !profile.adult || cloudOwnerId === null) return false;
  // The place is the last question, and this phone hasn't asked the first one yet.
  const hasAnswers = onboardingStep === 'welcome' && !isUntouched(equipment);
  return hasAnswers || state.sessions.length + state.meals.length > 0;
}
