import type { PowerliftingLift } from '@velmo/contracts';
import {
  estimateBlockSeconds,
  mainMuscle,
  type PlanBlock,
  type ReasonToken,
  roundDownKg,
  type WorkSet,
} from '@velmo/training-engine';
import type { MuscleNeed } from '../lifting/muscle-need';
import type { PlannedLift } from '../lifting/planned-lift';
import type { Today } from '../today';
import { doseOfSets, liftBlock, trainingStepKg, withSetPlan } from './lift-block';
import { chosenLift } from './lift-choice';
import type { Lifter } from './lifter';
import type { LiftingDay, LiftPart } from './lifting-days';
import { isFitForTest, maxTestBlock } from './max-test';
import { maxToPlanWith } from './max-to-plan-with';
import { plannedWork } from './planned-work';

export type MainLift = PlannedLift & { readonly lift: PowerliftingLift; readonly block: PlanBlock };

export type MainLifts = {
  readonly lifts: readonly MainLift[];
  /** Why some of the day's lifts are left out or put off. */
  readonly reasons: readonly ReasonToken[];
};

const FEWEST_SETS = 2;
/** Weeks before a meet in which the first attempt is practised. */
const OPENER_WEEK = 2;
const OPENER_RPE = 8;

/** The lifts of the day with every set's load, as far as the time goes. */
export function mainLifts(
  day: LiftingDay,
  today: Today,
  lifter: Lifter,
  needs: readonly MuscleNeed[],
  seconds: number,
): MainLifts {
  const lifts: MainLift[] = [];
  const codes = new Set<string>();
  let left = seconds;
  for (const part of day) {
    const chosen = lifter.painful.has(part.lift) ? undefined : chosenLift(part, lifter, today);
    if (!chosen) {
      codes.add(lifter.painful.has(part.lift) ? 'PL_PAIN_LIFT_SKIPPED' : 'PL_LIFT_UNAVAILABLE');
      continue;
    }
    const { exercise, ratio, reason } = chosen;
    const need = needs.find(({ muscleId }) => muscleId === mainMuscle(exercise));
    // What is too sore to be trained has no need.
    if (!need || lifts.some((other) => other.exercise.id === exercise.id)) continue;
    const test = testOf(part, ratio, lifter);
    const isFit = isFitForTest(part.lift, lifter, need, today);
    if (test && !isFit) codes.add('PL_TEST_POSTPONED');
    const tested = test && isFit ? maxTestBlock(part.lift, exercise, test, today, lifter) : undefined;
    const { sets, reasons } = plannedWork(part, lifter, need, today);
    const maxKg = maxToPlanWith(part.lift, chosen, today, lifter);
    const blockOf = (some: readonly WorkSet[]) =>
      warmedUp(
        openerBlock(part, exercise, today, lifter) ??
          liftBlock(exercise, some, doseOfSets(some, [reason, ...reasons], today), maxKg, today, lifter),
        exercise,
        lifts,
      );
    const block = tested ?? fittingBlock(sets, blockOf, left);
    if (!block || block.estimatedSeconds > left) continue;
    left -= block.estimatedSeconds;
    lifts.push({ lift: part.lift, exercise, need, block, dose: block });
  }
  return { lifts, reasons: [...codes].map((code) => ({ code })) };
}

/** After other lifts for the same muscle only what is heavier than they were still leads up to a load. */
function warmedUp(block: PlanBlock, exercise: MainLift['exercise'], before: readonly MainLift[]): PlanBlock {
  const { warmupSets = [], ...rest } = block;
  const lifted = before.filter((each) => mainMuscle(each.exercise) === mainMuscle(exercise));
  const doneKg = Math.max(0, ...lifted.map((each) => each.block.suggestedLoadKg ?? 0));
  const left = warmupSets.filter(({ loadKg }) => loadKg > doneKg);
  if (left.length === warmupSets.length) return block;
  const warm = { ...rest, ...(left.length > 0 && { warmupSets: left }) };
  return { ...warm, estimatedSeconds: estimateBlockSeconds(warm, exercise) };
}

const testOf = ({ lift, work }: LiftPart, ratio: number, { maxTest }: Lifter) =>
  work === 'heavy' && ratio === 1 ? maxTest.pending[lift] : undefined;

/** With as many sets as there is time for; the last ones are the lightest. */
function fittingBlock(
  sets: readonly WorkSet[],
  blockOf: (sets: readonly WorkSet[]) => PlanBlock,
  seconds: number,
): PlanBlock | undefined {
  for (let count = sets.length; count >= Math.min(FEWEST_SETS, sets.length); count--) {
    const block = blockOf(sets.slice(0, count));
    if (block.estimatedSeconds <= seconds) return block;
  }
  return undefined;
}

/** The first attempt of the coming meet, as it will be lifted there, with some light sets after it. */
function openerBlock(
  { lift, work }: LiftPart,
  exercise: MainLift['exercise'],
  today: Today,
  lifter: Lifter,
): PlanBlock | undefined {
  const { block, attempts, resolved, estimates } = lifter;
  const kg = attempts[lift]?.opener;
  const maxKg = estimates[lift].e1rmKg;
  const isDue = block.phase === 'peak' && block.source === 'meet' && block.weeksToMeet === OPENER_WEEK;
  const isOwnLift = exercise.id === resolved.competitionIds[lift];
  if (!isDue || work !== 'heavy' || !isOwnLift || kg === undefined || maxKg === undefined) return undefined;
  const backoffKg = roundDownKg(kg * 0.8, trainingStepKg(today));
  const sets = [
    { kind: 'single' as const, reps: 1, rpe: OPENER_RPE, loadKg: kg },
    ...[1, 2].map(() => ({ kind: 'backoff' as const, reps: 3, rpe: OPENER_RPE - 2, loadKg: backoffKg })),
  ];
  const reasons = [{ code: 'PL_COMPETITION_LIFT' }, { code: 'PL_OPENER_PRACTICE' }];
  return withSetPlan(exercise, sets, doseOfSets(sets, reasons, today), today, lifter);
}
