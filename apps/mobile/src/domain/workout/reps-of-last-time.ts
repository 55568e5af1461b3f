import type { SetEvent } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { exerciseRows } from './live/exercise-rows';
import type { WorkoutPast } from './live/workout-past';

/**
 * The planned sets, each with as many reps as it had last time with the same load, within the plan's range: who did 10,
 * 10 and 8 isn't asked for three times 9.
 */
export function withRepsOfLastTime(
  sets: readonly SetEvent[],
  { blocks }: SessionPlan,
  past: WorkoutPast,
): readonly SetEvent[] {
  const reps = new Map<string, number>();
  for (const { exerciseId, repRange, setPlan } of blocks) {
    if (setPlan) continue;
    const own = sets.filter((set) => set.exerciseId === exerciseId && set.reps === repRange[0]);
    for (const { set, previous } of exerciseRows(own, past.of(exerciseId).last)) {
      const isAlike = previous?.load.value === set.load.value && previous?.load.unit === set.load.unit;
      if (isAlike && previous?.reps) {
        reps.set(set.id, Math.min(repRange[1], Math.max(repRange[0], previous.reps)));
      }
    }
  }
  return sets.map((set) => ({ ...set, reps: reps.get(set.id) ?? set.reps }));
}
