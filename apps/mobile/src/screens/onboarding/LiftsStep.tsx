import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { FitnessCheck } from '../../ui/fitness/FitnessCheck';
import { SetupPage, type StepProps } from './SetupPage';
import { useSkip } from './use-skip';
import { WeightsQuestion } from './WeightsQuestion';

/** What the user lifts, for loads that fit from the first workout on. A beginner has nothing to do here. */
export function LiftsStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const skip = useSkip(setup);
  const page = useRef<ScrollView>(null);
  const { held, hold } = setup;
  const isNew = useAppState(
    ({ profile }) => profile.experience === 'beginner' && !profile.startingLifts?.length,
  );
  const isLight = isNew && !held.knowsWeights;
  const toWeights = {
    title: text('هكتب أوزاني', 'I know my weights'),
    onPress: () => hold({ knowsWeights: true, fitnessOpen: false }),
  };
  // Whoever has done the fitness check skips nothing.
  const isSkipped = isLight && !held.fitnessChecked;
  const footer = isSkipped
    ? {
        title: held.fitnessOpen ? text('تخطّى', 'Skip') : text('تخطّى (الأنسب ليك)', 'Skip (recommended)'),
        icon: 'play-skip-forward' as const,
        onPress: skip.act,
      }
    : { title: text('نكمل', 'Continue'), onPress: () => setup.next() };
  return (
    <SetupPage
      setup={setup}
      scrollerRef={page}
      footer={{
        ...footer,
        quiet: held.fitnessOpen,
        secondary: isLight || held.fitnessOpen ? toWeights : undefined,
      }}
    >
      {held.fitnessOpen ? (
        <FitnessCheck
          source="onboarding"
          onTest={() => page.current?.scrollTo({ y: 0 })}
          entered={held.fitnessEntry}
          onEntry={(fitnessEntry) => hold({ fitnessEntry })}
          onApplied={() => hold({ fitnessOpen: false, fitnessChecked: true })}
        />
      ) : (
        <WeightsQuestion
          isLight={isLight}
          isChecked={held.fitnessChecked}
          onFitnessCheck={() => hold({ fitnessOpen: true })}
        />
      )}
    </SetupPage>
  );
}
