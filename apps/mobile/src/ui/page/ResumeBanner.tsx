import { exerciseById } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { setsOfWorkout } from '../../domain/basics/log/workout-in-log';
import { nextTrainingSet } from '../../domain/workout/set-order';
import { useAppState } from '../../store/app-context';
import { durationClock } from '../dates';
import { openPath } from '../open-path';
import { useLongWait } from '../use-long-wait';
import { useNow } from '../use-now';
import { useSeesOwnWayBack } from './own-way-back';
import { ResumeBar } from './ResumeBar';

export type ResumeBannerProps = {
  /** From the lower edge of the tabs to that of the banner, in layout pixels. */
  readonly bottom: number;
};

/** Floats over the tabs while a workout is running, and leads back to it. */
export function ResumeBanner({ bottom }: ResumeBannerProps) {
  const active = useAppState(activeWorkout);
  const isSaidOnPage = useSeesOwnWayBack();
  // A page that was just opened is asked first, else this would flash over it.
  const isDue = useLongWait(active !== undefined && !isSaidOnPage, 300);
  if (!active || !isDue) return null;
  return (
    <View style={{ position: 'absolute', bottom, left: 16, right: 16 }}>
      <Bar workout={active} />
    </View>
  );
}

function Bar({ workout }: { readonly workout: WorkoutSession }) {
  const { locale, text, name } = useDisplay();
  const isResting = workout.restEndsAt !== null && workout.pausedAt === null;
  const now = useNow(isResting ? 1000 : 60_000);
  const restSeconds = restLeft(workout, now);
  const next = useNextExercise(workout, restSeconds > 0);

  const rest = `${text('راحة', 'Rest')} ${durationClock(restSeconds, locale)}`;
  const status = next ? `${rest} • ${text('الجاي', 'Next')} ${name(next.name)}` : rest;
  return <ResumeBar status={restSeconds > 0 ? status : undefined} onPress={() => openPath('/workout')} />;
}

/** In whole seconds. */
function restLeft({ restEndsAt, pausedAt }: WorkoutSession, now: string): number {
  if (restEndsAt === null || pausedAt !== null) return 0;
  return Math.max(0, Math.ceil((Date.parse(restEndsAt) - Date.parse(now)) / 1000));
}

/** Read once a change, not once a second. */
function useNextExercise({ id, plan }: WorkoutSession, isShown: boolean) {
  const sets = useAppState((state) => state.sets);
  const excluded = useAppState(({ profile }) => profile.excludedExerciseIds);
  return useMemo(() => {
    if (!isShown) return undefined;
    const next = nextTrainingSet(plan, setsOfWorkout(sets, id), excluded);
    return next ? exerciseById(next.event.exerciseId) : undefined;
  }, [sets, excluded, id, plan, isShown]);
}
