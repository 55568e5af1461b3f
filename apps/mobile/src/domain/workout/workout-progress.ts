import type { SetEvent } from '@velmo/contracts';
import type { SessionPlan, WorkoutSession } from '@velmo/training-engine';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { isDone, logicalSets } from '../basics/log/workout-sets';
import { isOptionalBlock, liftingExerciseIds } from '../training/session-plan/plan-parts';
import { nextTrainingSet } from './set-order';

export type WorkoutProgress = {
  readonly exercisesDone: number;
  readonly exercises: number;
  readonly setsDone: number;
  readonly sets: number;
  /** Something was done and nothing is left, be it a stretch or a walk: the workout waits to be finished. */
  readonly isWholeDone: boolean;
  /** What comes next, with its place among the sets of its kind. */
  readonly next?: { readonly set: SetEvent; readonly position: number };
};

/** How far a running workout has come. Warm-ups aren't counted, and both sides of an exercise are one set. */
export function workoutProgress(
  { id, plan }: Pick<WorkoutSession, 'id' | 'plan'>,
  log: readonly SetEvent[],
  excludedExerciseIds: readonly string[] = [],
): WorkoutProgress {
  const own = setsOfWorkout(log, id).filter(({ deletedAtUtc }) => !deletedAtUtc);
  const lifts = liftingExerciseIds(plan);
  const working = own.filter(({ kind, exerciseId }) => kind !== 'warmup' && lifts.includes(exerciseId));
  const done = working.filter(({ completion }) => completion === 'completed');
  const planned = working.filter(({ completion }) => completion === 'planned');
  const holds = (sets: readonly SetEvent[], lift: string) =>
    sets.some(({ exerciseId }) => exerciseId === lift);
  const sets = logicalSets([...done, ...planned]);
  const next = nextTrainingSet(plan, own, excludedExerciseIds)?.event;
  return {
    exercisesDone: lifts.filter((lift) => holds(done, lift) && !holds(planned, lift)).length,
    exercises: lifts.length,
    setsDone: sets - logicalSets(planned),
    sets,
    isWholeDone: !next && own.some(isDone),
    ...(next && { next: { set: next, position: positionOf(next, own) } }),
  };
}

/** Whether more than a stretch or another optional part is still to be done. */
export const hasWorkLeft = (
  plan: SessionPlan,
  sets: readonly SetEvent[],
  excludedExerciseIds: readonly string[],
): boolean => nextTrainingSet(workOf(plan), sets, excludedExerciseIds) !== null;

/** A workout of nothing but stretches is work too. */
function workOf(plan: SessionPlan): SessionPlan {
  const blocks = plan.blocks.filter((block) => !isOptionalBlock(block));
  return blocks.length > 0 ? { ...plan, blocks } : plan;
}

function positionOf(set: SetEvent, own: readonly SetEvent[]): number {
  const isWarmup = set.kind === 'warmup';
  const alike = own.filter(
    ({ exerciseId, side, kind }) =>
      exerciseId === set.exerciseId && side === set.side && (kind === 'warmup') === isWarmup,
  );
  return alike.indexOf(set) + 1;
}
