import type { TrainingStyle } from '@velmo/contracts';
import { exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  isLightPlan,
  mainMuscle,
  type PlanBlock,
  type ReasonToken,
  type SessionPlan,
} from '@velmo/training-engine';
import { ladderBlock } from './ladders/ladder-block';
import { type LadderDay, ladderDay } from './ladders/ladder-day';
import { ladderPick } from './ladders/ladder-picks';
import { stepsAround } from './ladders/steps-around';
import { type Demand, demandOf } from './lifting/demand';
import { doseOf, FEWEST_SETS } from './lifting/dose';
import { loadedBlocks } from './lifting/loaded-block';
import { muscleNeeds } from './lifting/muscle-needs';
import type { PlannedLift } from './lifting/planned-lift';
import { reasonsOfLimits } from './lifting/reasons-of-limits';
import { isTraining } from './lifting/stand-ins';
import type { PlanningRequest } from './planning-request';
import { groupSeconds, secondsOf } from './session-plan';
import { styleOf, type Today, todayNow } from './today';

type Workout = { readonly plan: SessionPlan; readonly reasons: readonly ReasonToken[] };

/**
 * A workout of an earlier plan as it is to be done now: with the loads, reps, reserve, rests and sets that a new plan would
 * give its exercises. A phone without a network goes on with a week for as long as it has to.
 */
export function workoutAgain(workout: Workout, request: PlanningRequest): Workout {
  if (isLightPlan(workout.plan)) return workout;
  return workoutNow(workout, todayNow(request));
}

/** The same on a day that is being planned. */
export function workoutNow({ plan, reasons }: Workout, today: Today): Workout {
  if (isLightPlan(plan)) return { plan, reasons };
  const { profile, request } = today;
  const demand = demandOf(today);
  const wasLight = hasSome(reasons, FEWER_SETS_THAT_DAY);
  const picks = picksAgain(plan, today, demand, wasLight);
  const lifts = loadedBlocks(
    [...picks.values()].filter(({ isStep }) => !isStep),
    today,
    demand,
  );
  const blockNow = (block: PlanBlock): PlanBlock => {
    const pick = picks.get(block);
    if (pick?.isStep) return ladderBlock(pick, today, demand);
    const lift = pick && lifts.find(({ exerciseId }) => exerciseId === pick.exercise.id);
    if (!lift) return block;
    // A load stays that the plan knew from a log which isn't on this phone.
    const isForgotten =
      (lift.suggestedLoadKg === null && block.suggestedLoadKg !== null) ||
      (lift.loadSuggestion?.source === 'related' && block.loadSuggestion?.source === 'history');
    const { sets, targetRir, estimatedSeconds } = lift;
    return isForgotten ? { ...block, sets, targetRir, estimatedSeconds } : lift;
  };
  const limits = reasonsOfLimits(today).filter(({ code }) => code !== PICKED_FOR_CROWD);
  return {
    plan: {
      ...withBlocksNow(plan, blockNow),
      createdAtUtc: request.now,
      versions: { ...plan.versions, preference: profile.preferenceVersion },
    },
    reasons: [...reasons.filter(({ code }) => !OF_A_DAY.has(code)), ...demand.reasons, ...limits],
  };
}

function withBlocksNow(plan: SessionPlan, blockNow: (block: PlanBlock) => PlanBlock): SessionPlan {
  const blocks = plan.blocks.map(blockNow);
  const idNow = (id: string) =>
    blocks[plan.blocks.findIndex(({ exerciseId }) => exerciseId === id)]?.exerciseId ?? id;
  const exerciseGroups = plan.exerciseGroups?.map((group) => ({
    ...group,
    exerciseIds: group.exerciseIds.map(idNow),
  }));
  const secondsBefore = secondsOf(plan.blocks) + groupSeconds(plan);
  return {
    ...plan,
    blocks,
    ...(exerciseGroups && { exerciseGroups }),
    estimatedSeconds:
      plan.estimatedSeconds - secondsBefore + secondsOf(blocks) + groupSeconds({ blocks, exerciseGroups }),
  };
}

const hasSome = (reasons: readonly ReasonToken[], codes: readonly string[]): boolean =>
  reasons.some(({ code }) => codes.includes(code));

const FEWER_SETS_THAT_DAY = [
  'RETURN_AFTER_GAP_REDUCED_DOSE',
  'PERIODIZATION_DELOAD_WEEK',
  'POOR_SLEEP_STREAK_REDUCED_DOSE',
  'CYCLE_SYMPTOMS_LIGHTER',
  'LOW_ENERGY_EXTRA_RESERVE',
];
/** A workout that stays as it was planned isn't picked for it. */
const PICKED_FOR_CROWD = 'CROWDED_GYM_FLEXIBLE_PICKS';

/** Why a day is unlike others, which on the next one may no longer be so. */
const OF_A_DAY: ReadonlySet<string> = new Set([
  ...FEWER_SETS_THAT_DAY,
  'PERIODIZATION_WEEK',
  'POOR_SLEEP_EXTRA_RESERVE',
  'CYCLE_SYMPTOMS_EXTRA_RESERVE',
  'CARE_HERNIA_NO_STRAIN',
  'CALI_LEVEL_CHECK_FIRST',
  'CARE_AREAS_PROTECTED',
  'INJURY_REGION_PROTECTED',
  'PAIN_MOVEMENT_EXCLUDED',
  'EXERCISES_AVOIDED_BY_REQUEST',
  'SHORT_SESSION_PRIORITIZED_ESSENTIALS',
  PICKED_FOR_CROWD,
]);

type Pick = PlannedLift & { readonly isStep: boolean };

/** What each block asks for now. Programs of their own, workouts for time and what stands around the lifts stay as they are. */
function picksAgain(
  { blocks }: SessionPlan,
  today: Today,
  demand: Demand,
  wasLight: boolean,
): ReadonlyMap<PlanBlock, Pick> {
  const style = styleOf(today);
  const day = STYLES_ON_LADDERS.includes(style) ? ladderDay(today) : undefined;
  const lifts = blocks.flatMap((block) => {
    const exercise = exerciseById(block.exerciseId);
    const isByRule = (block.role ?? 'main') === 'main' && !block.setPlan;
    return isByRule && exercise && isTraining(exercise) ? [{ block, exercise }] : [];
  });
  const needs = muscleNeeds(today, [...new Set(lifts.flatMap(({ exercise }) => mainMuscle(exercise) ?? []))]);
  const picks = new Map<PlanBlock, Pick>();
  for (const { block, exercise } of lifts) {
    const need = needs.find(({ muscleId }) => muscleId === mainMuscle(exercise));
    const isStep = day !== undefined && ladderStepOf(exercise.id) !== undefined;
    const taken = [...picks.values()].map((pick) => pick.exercise.id);
    const pick = isStep
      ? stepNow(block, taken, today, day, demand)
      : need && { exercise, need, dose: doseOf(exercise, need, today, demand) };
    if (!pick) continue;
    const sets = setsNow(block, pick, demand, wasLight);
    // A workout for time leaves strength for a few heavy reps.
    const repRange = style === 'crossfit' ? block.repRange : pick.dose.repRange;
    picks.set(block, { ...pick, isStep, dose: { ...pick.dose, sets, repRange } });
  }
  return withMoreOfWished(picks);
}

/** What somebody has come to want more of takes its sets from the others, so that the workout stays as long. */
function withMoreOfWished(picks: ReadonlyMap<PlanBlock, Pick>): ReadonlyMap<PlanBlock, Pick> {
  const changed = new Map(picks);
  const addSets = (block: PlanBlock, pick: Pick, more: number) =>
    changed.set(block, { ...pick, dose: { ...pick.dose, sets: pick.dose.sets + more } });
  for (const [block, pick] of picks) {
    const isNew = hasSome(pick.need.reasons, MORE_OF_MUSCLE) && !hasSome(block.reasons, MORE_OF_MUSCLE);
    if (!isNew || pick.need.state !== 'fresh' || pick.dose.sets >= MOST_SETS_OF_EXERCISE) continue;
    const giver = [...changed].findLast(([, { dose, need }]) => !need.isWished && dose.sets > FEWEST_SETS);
    if (!giver) break;
    addSets(...giver, -1);
    addSets(block, pick, 1);
  }
  return changed;
}

const MORE_OF_MUSCLE = ['FOCUS_MUSCLE_ADJUSTMENT', 'LAGGING_MUSCLE_ADJUSTMENT'];
const MOST_SETS_OF_EXERCISE = 5;

/** The sets that the time has room for, unless somebody recovers, or wants less of a muscle; then or now. */
function setsNow(
  { sets, reasons }: PlanBlock,
  { dose, need }: PlannedLift,
  { fewerSets }: Demand,
  wasLight: boolean,
): number {
  if (hasSome(need.reasons, LESS_OF_MUSCLE)) return Math.min(sets, FEWEST_SETS);
  if (fewerSets > 0 || need.state !== 'fresh') return Math.min(sets, dose.sets);
  return wasLight || hasSome(reasons, FEWER_SETS_OF_LIFT) ? Math.max(sets, dose.sets) : sets;
}

const LESS_OF_MUSCLE = ['REDUCED_MUSCLE_ADJUSTMENT'];
const FEWER_SETS_OF_LIFT = [
  ...LESS_OF_MUSCLE,
  'MODERATE_SORENESS_REDUCED_DEMAND',
  'RECENTLY_TAXED_REDUCED_DOSE',
];

export const STYLES_ON_LADDERS: readonly TrainingStyle[] = ['calisthenics', 'hybrid_calisthenics'];

/** The step of the same ladder that the user has come to since, or the one before it where the workout has that already. */
function stepNow(
  { exerciseId }: PlanBlock,
  taken: readonly string[],
  today: Today,
  day: LadderDay,
  demand: Demand,
): PlannedLift | undefined {
  const ladder = ladderStepOf(exerciseId)?.ladder.id;
  const position = ladder && day.positions[ladder];
  const steps = position ? [position, ...stepsAround(position, day).below] : [];
  const step = steps.find((each) => !taken.includes(each.exerciseId));
  return step && ladderPick(step, today, day, demand);
}
