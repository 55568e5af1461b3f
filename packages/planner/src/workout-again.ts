import { dayInZone, type TrainingStyle } from '@velmo/contracts';
import { exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  mainMuscle,
  type PlanBlock,
  planTime,
  type ReasonToken,
  type SessionPlan,
} from '@velmo/training-engine';
import { ladderBlock } from './ladders/ladder-block';
import { type LadderDay, ladderDay } from './ladders/ladder-day';
import { ladderPick } from './ladders/ladder-picks';
import { type Demand, demandOf } from './lifting/demand';
import { doseOf, FEWEST_SETS } from './lifting/dose';
import { loadedBlocks } from './lifting/loaded-block';
import { muscleNeeds } from './lifting/muscle-needs';
import type { PlannedLift } from './lifting/planned-lift';
import type { PlanningRequest } from './planning-request';
import { dayOfPlan, secondsOf } from './session-plan';
import { isTraining, styleOf, type Today, todayOf } from './today';

type Workout = { readonly plan: SessionPlan; readonly reasons: readonly ReasonToken[] };

/**
 * A workout of an earlier plan as it is to be done now: with the loads, reps, reserve and sets that a new plan would give its
 * exercises. A phone without a network goes on with a week for as long as it has to.
 */
export function workoutAgain({ plan, reasons }: Workout, request: PlanningRequest): Workout {
  if (planTime(plan).kind === 'session') return { plan, reasons };
  const date = dayInZone(request.timezone, Date.parse(request.now)) ?? request.now.slice(0, 10);
  const today = todayOf(request, date, 0, request.events);
  const demand = demandOf(today);
  const then = demandOf({ ...today, now: `${dayOfPlan(plan)}T12:00:00.000Z`, feedback: {} });
  const picks = picksAgain(plan, today, demand, demand.fewerSets - then.fewerSets);
  const lifts = loadedBlocks(
    [...picks.values()].filter(({ isStep }) => !isStep),
    today,
    demand,
  );
  const blocks = plan.blocks.map((block) => {
    const pick = picks.get(block);
    if (pick?.isStep) return ladderBlock(pick, today, demand);
    const lift = pick && lifts.find(({ exerciseId }) => exerciseId === pick.exercise.id);
    // A load stays that the plan knew from a log which isn't on this phone.
    const isForgotten = lift?.suggestedLoadKg === null && block.suggestedLoadKg !== null;
    return lift && !isForgotten ? lift : block;
  });
  return {
    plan: {
      ...plan,
      blocks,
      estimatedSeconds: plan.estimatedSeconds - secondsOf(plan.blocks) + secondsOf(blocks),
      createdAtUtc: request.now,
    },
    reasons: [...reasons.filter(({ code }) => !OF_A_DAY.has(code)), ...demand.reasons],
  };
}

/** Why a day asks for less or more than others. */
const OF_A_DAY: ReadonlySet<string> = new Set([
  'RETURN_AFTER_GAP_REDUCED_DOSE',
  'PERIODIZATION_DELOAD_WEEK',
  'PERIODIZATION_WEEK',
  'POOR_SLEEP_STREAK_REDUCED_DOSE',
  'POOR_SLEEP_EXTRA_RESERVE',
  'LOW_ENERGY_EXTRA_RESERVE',
  'CYCLE_SYMPTOMS_LIGHTER',
  'CYCLE_SYMPTOMS_EXTRA_RESERVE',
  'CARE_HERNIA_NO_STRAIN',
]);

type Pick = PlannedLift & { readonly isStep: boolean };

/** What each block asks for now. Programs of their own, workouts for time and what stands around the lifts stay as they are. */
function picksAgain(
  { blocks }: SessionPlan,
  today: Today,
  demand: Demand,
  fewerSets: number,
): ReadonlyMap<PlanBlock, Pick> {
  const style = styleOf(today);
  const day = STYLES_ON_LADDERS.includes(style) ? ladderDay(today) : undefined;
  const lifts = blocks.flatMap((block) => {
    const exercise = exerciseById(block.exerciseId);
    const isByRule = (block.role ?? 'main') === 'main' && !block.setPlan;
    return isByRule && exercise && isTraining(exercise) ? [{ block, exercise }] : [];
  });
  const needs = muscleNeeds(today, [...new Set(lifts.flatMap(({ exercise }) => mainMuscle(exercise) ?? []))]);
  const picks = lifts.flatMap(({ block, exercise }) => {
    const need = needs.find(({ muscleId }) => muscleId === mainMuscle(exercise));
    const isStep = day !== undefined && ladderStepOf(exercise.id) !== undefined;
    const pick = isStep
      ? stepNow(block, blocks, today, day, demand)
      : need && { exercise, need, dose: doseOf(exercise, need, today, demand) };
    if (!pick) return [];
    const sets = Math.max(Math.min(FEWEST_SETS, block.sets), block.sets - fewerSets);
    // A workout for time leaves strength for a few heavy reps.
    const repRange = style === 'crossfit' ? block.repRange : pick.dose.repRange;
    return [[block, { ...pick, isStep, dose: { ...pick.dose, sets, repRange } }] as const];
  });
  return new Map(picks);
}

const STYLES_ON_LADDERS: readonly TrainingStyle[] = ['calisthenics', 'hybrid_calisthenics'];

/** The step of the same ladder that the user has come to since, unless the workout has it already. */
function stepNow(
  { exerciseId }: PlanBlock,
  blocks: readonly PlanBlock[],
  today: Today,
  day: LadderDay,
  demand: Demand,
): PlannedLift | undefined {
  const ladder = ladderStepOf(exerciseId)?.ladder.id;
  const position = ladder && day.positions[ladder];
  const isTaken =
    position?.exerciseId !== exerciseId && blocks.some((other) => other.exerciseId === position?.exerciseId);
  return position && !isTaken ? ladderPick(position, today, day, demand) : undefined;
}
