import type { PlanBlock } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { isDone, loggedLogicalSets, pendingLogicalSets } from '../../basics/log/workout-sets';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import { extraBlocks, withoutExtraPart } from '../../training/session-plan/plan-parts';
import { blockForAddedExercise, withAddedBlock, withBlockAt, withoutBlock } from './plan-edits';
import { draftsFor, type EditMoment, withoutPlannedSets, withPlan } from './workout-edit';

/** What brings a removed exercise back. */
export type RemovedExercise = {
  readonly exerciseId: string;
  readonly block: PlanBlock;
  /** Its place in the plan. */
  readonly index: number;
  /** Its working sets that were still to do. */
  readonly pending: number;
};

/** Puts an exercise into the running workout, after the others; the very same state when it is in it. */
export function withAddedExercise(state: AppState, exerciseId: string, moment: EditMoment): AppState {
  const session = activeWorkout(state);
  if (!session || session.plan.blocks.some((block) => block.exerciseId === exerciseId)) return state;
  const { block } = blockForAddedExercise(state, exerciseId, moment.now);
  const added = withPlan(state, (plan) => withGroupDuration(withAddedBlock(plan, block)));
  return withSetsOf(added, session.id, block, block.sets, moment);
}

/** Takes an exercise out of the running workout with all its sets that are still to do; what was done stays. */
export function withoutExercise(
  state: AppState,
  exerciseId: string,
  now: string,
): { readonly state: AppState; readonly removed: RemovedExercise; readonly setsDone: number } | null {
  const session = activeWorkout(state);
  const without = session && withoutBlock(session.plan, exerciseId);
  if (!session || !without) return null;
  const { plan, block, index } = without;
  const own = setsOfWorkout(state.sets, session.id).filter((set) => set.exerciseId === exerciseId);
  const work = own.filter(({ kind }) => kind !== 'warmup' && kind !== 'dropSegment');
  const done = own.filter(isDone).map(({ id, pairedSetId }) => pairedSetId ?? id);
  const isGone = (set: { readonly exerciseId: string }) => set.exerciseId === exerciseId;
  const changed = withPlan(state, () => withGroupDuration(plan));
  return {
    state: { ...changed, sets: withoutPlannedSets(state.sets, session.id, now, isGone) },
    removed: { exerciseId, block, index, pending: pendingLogicalSets(work) },
    setsDone: new Set(done).size,
  };
}

/** Puts a removed exercise back at its place, with new sets for those that were still to do. */
export function withExerciseBack(
  state: AppState,
  { exerciseId, block, index, pending }: RemovedExercise,
  moment: EditMoment,
): AppState {
  const session = activeWorkout(state);
  if (!session || session.plan.blocks.some((each) => each.exerciseId === exerciseId)) return state;
  const planned = withPlan(state, (plan) => withGroupDuration(withBlockAt(plan, block, index)));
  return withSetsOf(planned, session.id, block, pending, moment, true);
}

/** Leaves out an optional part, such as the warm-up. */
export function withoutPart(
  state: AppState,
  role: NonNullable<PlanBlock['role']>,
  now: string,
  note: string,
): AppState {
  const session = activeWorkout(state);
  const blocks = session ? extraBlocks(session.plan, role) : [];
  if (!session || blocks.length === 0) return state;
  const ids = new Set(blocks.map(({ exerciseId }) => exerciseId));
  const isGone = (set: { readonly exerciseId: string }) => ids.has(set.exerciseId);
  return {
    ...withPlan(state, (plan) => withoutExtraPart(plan, role)),
    sets: withoutPlannedSets(state.sets, session.id, now, isGone, note),
  };
}

/** New sets for a block. They can go on in its plan of sets where the done ones ended. */
function withSetsOf(
  state: AppState,
  sessionId: string,
  block: PlanBlock,
  count: number,
  moment: EditMoment,
  goesOn = false,
): AppState {
  const first = loggedLogicalSets(state.sets, sessionId, block.exerciseId);
  const sets = Array.from({ length: count }, (_, place) =>
    draftsFor(state, sessionId, moment, block, 'working', goesOn ? { setIndex: first + place } : {}),
  ).flat();
  return { ...state, sets: [...state.sets, ...sets] };
}
