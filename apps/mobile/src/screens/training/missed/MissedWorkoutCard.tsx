import { isTrainingStopped } from '@velmo/training-engine';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { useAppState } from '../../../store/app-context';
import { AdherenceMoveCard } from './AdherenceMoveCard';
import { MissedThisWeekCard } from './MissedThisWeekCard';

/** Helps whoever misses workouts: this week, and with a plan that suits better. */
export function MissedWorkoutCard() {
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  // After a warning sign nobody is asked to catch up.
  const isStopped = useAppState(isTrainingStopped);
  if (hasWorkout || isStopped) return null;
  return (
    <>
      <MissedThisWeekCard />
      <AdherenceMoveCard />
    </>
  );
}
