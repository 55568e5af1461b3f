import { activeWorkout } from '../../../domain/workout/active-workout';
import { useAppState } from '../../../store/app-context';
import { AdherenceMoveCard } from './AdherenceMoveCard';
import { MissedThisWeekCard } from './MissedThisWeekCard';

/** Helps whoever misses workouts: this week, and with a plan that suits better. */
export function MissedWorkoutCard() {
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  if (hasWorkout) return null;
  return (
    <>
      <MissedThisWeekCard />
      <AdherenceMoveCard />
    </>
  );
}
