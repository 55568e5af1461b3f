/*
 * Lets the user give their working weights, either by typing them or through a fitness check.
 * Which of the two is shown hangs on held.fitnessOpen, which lives in setup together with the
 * entries of the check. If a log arrives while the page is open, the page moves on by itself.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { FitnessCheck } from '../../ui/fitness/FitnessCheck';
import { SetupPage, type StepProps } from './SetupPage';
import { WeightsQuestion } from './WeightsQuestion';

/** What the user lifts, for loads that fit from the first workout on. A beginner comes here only by their own wish. */
export function LiftsStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const page = useRef<ScrollView>(null);
  const { held, hold } = setup;
  const hasLog = useAppState(({ sets }) => sets.length > 0);
  // The initial value of useState is kept for the life of the page, so this remembers whether
  // there was a log on arrival. Someone who comes back with sets already logged isn't sent on at
  // once.
  const [hadLog] = useState(hasLog);
  // An effect event reads the latest setup and hold, so they needn't be dependencies that would
  // run the effect again.
  const goOn = useEffectEvent(() => {
    hold({ hasBroughtLog: true });
    setup.next();
  });
  // A log that was brought from here has answered the question.
  useEffect(() => {
    if (hasLog && !hadLog) goOn();
  }, [hasLog, hadLog]);
  return (
    <SetupPage
      setup={setup}
      scrollerRef={page}
      footer={{
        title: text('نكمل', 'Continue'),
        onPress: () => setup.next(),
        quiet: held.fitnessOpen,
        secondary: held.fitnessOpen
          ? { title: text('هكتب أوزاني', 'I know my weights'), onPress: () => hold({ fitnessOpen: false }) }
          : undefined,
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
        <WeightsQuestion isChecked={held.fitnessChecked} onFitnessCheck={() => hold({ fitnessOpen: true })} />
      )}
    </SetupPage>
  );
}
