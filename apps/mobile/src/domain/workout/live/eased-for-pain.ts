/*
 * Lowers what the running workout still asks of muscles that a hurting exercise works, and
 * restores it when the pain is taken back. Both ways go through withBlocks, which maps the plan's
 * blocks and then revises the planned working sets of those that came out changed, so that plan
 * and sets stay in step. A block's reasons tell whether it was eased, which prevents easing it
 * twice and finds it again on the way back.
 */
import type { SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isEasedToday, mainMuscle, type PlanBlock, repsEased } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';
import { isPlanned, withPlan } from './workout-edit';

/** What is still to come for the muscles of an exercise that hurts ends each set a rep earlier; what took its place is gentle already. */
export function withOthersEased(
  state: AppState,
  painfulId: string,
  now: string,
  insteadId?: string,
): AppState {
  const painful = exerciseById(painfulId);
  const session = activeWorkout(state);
  const left = session ? setsOfWorkout(state.sets, session.id).filter(isPlanned) : [];
  const isToCome = new Set(left.map(({ exerciseId }) => exerciseId));
  const isBeside = (block: PlanBlock) =>
    isToCome.has(block.exerciseId) &&
    ![painfulId, insteadId].includes(block.exerciseId) &&
    painful !== undefined &&
    canBeEased(block, painful);
  return withBlocks(
    state,
    now,
    (block) => (painful && isBeside(block) ? eased(block, painful) : block),
    (set) => (set.reps === null ? null : repsEased(set.reps)),
  );
}

/** Nothing hurt after all: they are asked for as before. */
export function withoutOthersEased(state: AppState, before: AppState, now: string): AppState {
  const then = activeWorkout(before)?.plan.blocks ?? [];
  // Looks up reps by set id in the tail of the earlier log. A set that isn't there, such as one
  // added since, keeps the reps it has.
  const reps = new Map(before.sets.slice(-MOST_SETS).map((set) => [set.id, set.reps]));
  const asBefore = (block: PlanBlock) => {
    const old = then.find(({ exerciseId }) => exerciseId === block.exerciseId);
    // The old block comes back whole, with range, target and reasons. One that was eased in the
    // earlier state too stays as it is.
    return old && isEasedToday(block.reasons) && !isEasedToday(old.reasons) ? old : block;
  };
  return withBlocks(state, now, asBefore, (set) => reps.get(set.id) ?? set.reps);
}
/** More than any workout has. */
const MOST_SETS = 200;

/** Changes blocks of the running workout, and of those that changed the sets that are still to do. */
function withBlocks(
  state: AppState,
  now: string,
  change: (block: PlanBlock) => PlanBlock,
  repsOf: (set: SetEvent) => number | null,
): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const { plan } = session;
  const blocks = plan.blocks.map(change);
  // Blocks are compared by identity: `change` must return the very same object where it leaves a
  // block alone, or its sets are revised for nothing.
  const changed = new Set(
    blocks.flatMap((each, place) => (each === plan.blocks[place] ? [] : each.exerciseId)),
  );
  if (changed.size === 0) return state;
  const sets = changeWorkoutSets(state.sets, session.id, (set) =>
    isPlanned(set) && set.kind === 'working' && changed.has(set.exerciseId)
      ? { ...set, reps: repsOf(set), recordedAtUtc: now, revision: set.revision + 1 }
      : set,
  );
  return { ...withPlan(state, () => ({ ...plan, blocks })), sets };
}

function canBeEased(
  { durationSeconds, exerciseId, reasons, role = 'main', setPlan }: PlanBlock,
  painful: ExerciseRecord,
) {
  const exercise = exerciseById(exerciseId);
  const muscle = exercise && mainMuscle(exercise);
  // The block's main muscle need only be among the muscles of the hurting exercise, not its main
  // one.
  return (
    role === 'main' &&
    !setPlan &&
    durationSeconds === null &&
    !isEasedToday(reasons) &&
    painful.muscles.some(({ muscleId }) => muscleId === muscle)
  );
}

/**
 * A range of 4 to 6 with a target of 2 in reserve becomes 3 to 5 with 3.
 */
const eased = (block: PlanBlock, { name }: ExerciseRecord): PlanBlock => ({
  ...block,
  repRange: [repsEased(block.repRange[0]), repsEased(block.repRange[1])],
  targetRir: block.targetRir + 1,
  reasons: [...block.reasons, { code: 'EASED_BESIDE_PAIN', args: { nameAr: name.ar, nameEn: name.en } }],
});
