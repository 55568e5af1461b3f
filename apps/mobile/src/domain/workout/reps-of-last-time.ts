import type { SetEvent } from '@velmo/contracts';
import type { PlanBlock, WorkoutSession } from '@velmo/training-engine';
import { exerciseRows } from './live/exercise-rows';
import type { WorkoutPast } from './live/workout-past';

/**
 * The planned sets, each with as many reps as it had last time with the same load, within the plan's range: who did 10,
 * 10 and 8 isn't asked for three times 9. Where more is to be left in reserve than then, as in a lighter week, the plan's
 * reps stay.
 */
export function withRepsOfLastTime(
  sets: readonly SetEvent[],
  blocks: readonly PlanBlock[],
  past: WorkoutPast,
  sessions: readonly WorkoutSession[],
): readonly SetEvent[] {
  const reps = new Map<string, number>();
  const reserveThen = (exerciseId: string, sessionId: string | undefined) =>
    sessions.find(({ id }) => id === sessionId)?.plan.blocks.find((block) => block.exerciseId === exerciseId)
      ?.targetRir;
  for (const { exerciseId, repRange, setPlan, targetRir } of blocks) {
    const { last } = past.of(exerciseId);
    if (setPlan || targetRir > (reserveThen(exerciseId, last[0]?.sessionId) ?? targetRir)) continue;
    const own = sets.filter((set) => set.exerciseId === exerciseId && set.reps === repRange[0]);
    for (const { set, previous } of exerciseRows(own, last)) {
      const isAlike = previous?.load.value === set.load.value && previous?.load.unit === set.load.unit;
      if (isAlike && previous?.reps) {
        reps.set(set.id, Math.min(repRange[1], Math.max(repRange[0], previous.reps)));
      }
    }
  }
  return sets.map((set) => ({ ...set, reps: reps.get(set.id) ?? set.reps }));
}
