import type { PlanBundleWorkout, SetEvent } from '@velmo/contracts';
import { repsAtUsualPace } from '@velmo/training-engine';

type Workouts = ReadonlyMap<string, PlanBundleWorkout>;

/** Whether a set was lowered slowly. */
export const wasSlow = (
  { exerciseId, sessionId }: Pick<SetEvent, 'exerciseId' | 'sessionId'>,
  workouts: Workouts,
): boolean => workouts.get(sessionId)?.slow?.includes(exerciseId) ?? false;

/** What the plan asked of a set, in reps at the usual pace. */
export function repsAskedOf(set: SetEvent | undefined, workouts: Workouts): number | undefined {
  const reps = set && workouts.get(set.sessionId)?.reps?.[set.exerciseId];
  return reps && wasSlow(set, workouts) ? repsAtUsualPace(reps) : reps;
}

/** Whether a set had all the reps that were asked for. Where the rounds get shorter, a plan tells of one rep only. */
export function didAllAsked(set: SetEvent, workouts: Workouts): boolean {
  const asked = repsAskedOf(set, workouts) ?? 1;
  return asked > 1 && (set.reps ?? 0) >= asked;
}

/** The sets with as many reps as would have gone at the usual pace: nobody gets weaker by going slowly. */
export function atUsualPace(sets: readonly SetEvent[], workouts: Workouts): readonly SetEvent[] {
  if (![...workouts.values()].some(({ slow }) => slow)) return sets;
  return sets.map((set) =>
    set.reps !== null && wasSlow(set, workouts) ? { ...set, reps: repsAtUsualPace(set.reps) } : set,
  );
}
