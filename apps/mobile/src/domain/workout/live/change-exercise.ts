import type { PlanBlock } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { isDone } from '../../basics/log/workout-sets';
import { blockForAddedExercise } from '../../training/plans/added-exercise';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import { asAddedByUser } from '../../training/session-plan/plan-blocks';
import { extraBlocks, withoutExtraPart } from '../../training/session-plan/plan-parts';
import { withAddedBlock, withBlockAt, withoutBlock } from './plan-edits';
import { withReasonTakenBack } from './replace-exercise';
import { withSetsBack } from './skip-set';
import {
  type EditMoment,
  isPlanned,
  newSetsOf,
  withoutPlannedSets,
  withPlan,
  withTimeFor,
} from './workout-edit';

/** What brings a removed exercise back. */
export type RemovedExercise = {
  readonly exerciseId: string;
  readonly block: PlanBlock;
  /** Its place in the plan. */
  readonly index: number;
  /** Its sets that were still to do. */
  readonly setIds: readonly string[];
  /** How things stood before anything was said against it. */
  readonly before: AppState;
  /** What is done in its place. */
  readonly replacedBy?: string;
  /** The kit before and after what was told of it with the swap. */
  readonly kit?: { readonly before: AppState['equipment']; readonly after: AppState['equipment'] };
};

/** Puts an exercise into the running workout, after the others; the very same state when it is in it. */
export function withAddedExercise(state: AppState, exerciseId: string, moment: EditMoment): AppState {
  const session = activeWorkout(state);
  if (!session || session.plan.blocks.some((block) => block.exerciseId === exerciseId)) return state;
  const block = asAddedByUser(blockForAddedExercise(state, exerciseId, moment.now).block);
  const added = withPlan(state, (plan) => withTimeFor(withGroupDuration(withAddedBlock(plan, block))));
  return { ...added, sets: [...added.sets, ...newSetsOf(added, session.id, moment, block, block.sets)] };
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
  const done = own.filter(isDone).map(({ id, pairedSetId }) => pairedSetId ?? id);
  const isGone = (set: { readonly exerciseId: string }) => set.exerciseId === exerciseId;
  const changed = withPlan(state, () => withGroupDuration(plan));
  return {
    state: { ...changed, sets: withoutPlannedSets(state.sets, session.id, now, isGone) },
    removed: {
      exerciseId,
      block,
      index,
      setIds: own.filter(isPlanned).map(({ id }) => id),
      before: state,
    },
    setsDone: new Set(done).size,
  };
}

/** What takes a swap back, by the state before and after it. */
export function removedBySwap(
  before: AppState,
  after: AppState,
  { from, to }: { readonly from: string; readonly to: string },
  now: string,
): RemovedExercise | undefined {
  const removed = withoutExercise(before, from, now)?.removed;
  return removed && { ...removed, replacedBy: to, kit: { before: before.equipment, after: after.equipment } };
}

/** Puts a removed exercise back at its place, with the sets that were still to do, and forgets what was said against it then. */
export function withExerciseBack(
  state: AppState,
  { exerciseId, block, index, setIds, before, replacedBy, kit }: RemovedExercise,
  now: string,
): AppState {
  const session = activeWorkout(state);
  if (!session || session.plan.blocks.some((each) => each.exerciseId === exerciseId)) return state;
  const alone = (replacedBy && withoutExercise(state, replacedBy, now)?.state) || state;
  const planned = withPlan(alone, (plan) => withGroupDuration(withBlockAt(plan, block, index)));
  const equipment = kit && state.equipment === kit.after ? kit.before : state.equipment;
  return withReasonTakenBack({ ...withSetsBack(planned, setIds, now), equipment }, exerciseId, before, now);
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
