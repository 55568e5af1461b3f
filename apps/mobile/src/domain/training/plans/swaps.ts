import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  isBigLift,
  isTrainingStopped,
  type LoadSuggestion,
  type PlanBlock,
  type SessionPlan,
  setsOfExercise,
  smartWarmupCount,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isTimedExercise } from '../exercises/how-to-log';
import { asAddedByUser, swapFromAlternative } from '../session-plan/plan-blocks';
import { withWarmupSets } from '../session-plan/with-warmup-sets';
import { blockForAddedExercise } from './added-exercise';
import { easeBeside } from './ease-beside';
import { blockInPlaceOf } from './others-like';
import { workoutOfDay } from './plan-of-day';
import { isBare, offersFor, present, type SwapRequest } from './swap-options';
import { bundleDayFor } from './todays-plan';

/** Puts one of the offered exercises in place; null when it isn't one of them. */
export function swapBlock(
  state: AppState,
  { plan, blockIndex, replacementId, now = present() }: SwapRequest & { readonly replacementId: string },
): {
  readonly plan: SessionPlan;
  readonly block: PlanBlock;
  readonly suggestion: LoadSuggestion | null;
} | null {
  const { ofPlan, others } = offersFor(state, plan, blockIndex, now);
  const alternative = [...ofPlan, ...others].find(({ exerciseId }) => exerciseId === replacementId);
  if (!alternative) return null;
  // It is as old as the plans on this phone.
  const { decision } = bundleDayFor(state, plan, now) ?? {};
  const old = decision?.kind === 'workout' && {
    ...decision,
    plan: { ...decision.plan, blocks: [alternative.block] },
  };
  const [renewed] = old ? workoutOfDay(old, state, now).plan.blocks : [];
  // A ladder would go on from another step, but this one was chosen.
  const block = renewed?.exerciseId === replacementId ? renewed : alternative.block;
  const from = plan.blocks[blockIndex];
  const swapped = swapFromAlternative(plan, blockIndex, {
    ...alternative,
    block: ledUpToLike(from, withRepsOfHarder(block, from?.exerciseId ?? '', state.sets, now), state),
  });
  return { ...swapped, suggestion: swapped.block.loadSuggestion ?? null };
}

/** Likewise, but with any exercise that the user has looked up: who names one knows why. */
export function swapForChosen(
  state: AppState,
  { plan, blockIndex, exerciseId, now = present() }: SwapRequest & { readonly exerciseId: string },
): ReturnType<typeof swapBlock> {
  const from = plan.blocks[blockIndex];
  const exercise = exerciseById(exerciseId);
  if (!from || !exercise || isTrainingStopped(state)) return null;
  // One that is offered, too, is the same wherever it is found.
  const offered = swapBlock(state, { plan, blockIndex, replacementId: exerciseId, now });
  const block = asAddedByUser(offered?.block ?? blockLikeOther(state, from, exercise, now));
  const swapped = swapFromAlternative(plan, blockIndex, {
    exerciseId: exercise.id,
    kind: 'variation',
    block,
  });
  return { ...swapped, suggestion: swapped.block.loadSuggestion ?? null };
}

function blockLikeOther(state: AppState, from: PlanBlock, exercise: ExerciseRecord, now: string): PlanBlock {
  // Nobody holds a plank for as long as a walk.
  const block = isCountedLike(exercise, from)
    ? blockInPlaceOf(from, exercise, state, now)
    : blockForAddedExercise(state, exercise.id, now).block;
  return ledUpToLike(from, block, state);
}

/** Whether the sets and the time of one say anything about another. */
function isCountedLike(exercise: ExerciseRecord, { exerciseId }: PlanBlock): boolean {
  const other = exerciseById(exerciseId);
  return (
    other !== undefined &&
    isTimedExercise(other) === isTimedExercise(exercise) &&
    (other.modality === 'cardio') === (exercise.modality === 'cardio')
  );
}

/** What takes the place of a lift that was led up to finds the body as cold. */
function ledUpToLike(
  from: PlanBlock | undefined,
  block: PlanBlock,
  { equipment, unit }: Pick<AppState, 'equipment' | 'unit'>,
): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  if (!from?.warmupSets || !exercise || !isBigLift(exercise)) return block;
  const due = smartWarmupCount(block.repRange[0], true);
  return withWarmupSets(block, Math.min(due, from.warmupSets.length), equipment, unit);
}

/** As many push-ups as went on the floor go against the wall, too. */
function withRepsOfHarder(block: PlanBlock, from: string, sets: AppState['sets'], now: string): PlanBlock {
  const isEasierForm =
    easeBeside(block.exerciseId, from) === 'easier' && isBare(from) && isBare(block.exerciseId);
  const reps = isEasierForm ? setsOfExercise(sets, now, from).at(-1)?.reps : null;
  const [low, high] = block.repRange;
  return reps && reps > low ? { ...block, repRange: [Math.min(reps, high), high] } : block;
}

/** Neither harder and easier variants nor the exercises of another gym come with a plan: callers show nothing. */
export const difficultySteps = (_state: AppState, _request: unknown): readonly string[] => [];
export const gymSwitchSubstitutions = (_request: unknown): null => null;
