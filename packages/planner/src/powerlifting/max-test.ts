import type { PowerliftingLift } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  loadForRpe,
  type MaxTestMode,
  type PlanBlock,
  REP_MAX_TEST_REPS,
  type ReasonToken,
  roundDownKg,
  testDayRamp,
  testSafetyCode,
} from '@velmo/training-engine';
import type { MuscleNeed } from '../lifting/muscle-need';
import type { Today } from '../today';
import { doseOfSets, trainingStepKg, withSetPlan } from './lift-block';
import type { Lifter } from './lifter';

const REST_SECONDS = 240;
/** Reps that the load of a rep test should allow, so that a bad day still brings enough of them. */
const EXPECTED_REPS = 7;
/** The singles of the ramp that count as attempts. */
const ATTEMPTS = 2;

const WHY: Readonly<Record<NonNullable<MaxTestMode['why']>, string>> = {
  chosen: 'PL_REP_MAX_WHY_CHOSEN',
  history: 'PL_REP_MAX_WHY_HISTORY',
  no_safeties: 'PL_REP_MAX_WHY_NO_SAFETIES',
  recent_test: 'PL_REP_MAX_WHY_RECENT_TEST',
};

/** Whether the lifter is fresh enough to show what they can do. */
export function isFitForTest(
  lift: PowerliftingLift,
  { axial, demand, block }: Lifter,
  need: MuscleNeed | undefined,
  { feedback }: Today,
): boolean {
  const isRested = demand.fewerSets === 0 && demand.heavyRir === demand.rir && feedback.energy !== 'low';
  const isFresh = need === undefined || need.state === 'fresh';
  return isRested && isFresh && block.phase !== 'deload' && (lift === 'bench' || !axial.heavy48h);
}

/** The block of a lift whose max is tested today; undefined without any idea of it. */
export function maxTestBlock(
  lift: PowerliftingLift,
  exercise: ExerciseRecord,
  { mode, why }: MaxTestMode,
  today: Today,
  lifter: Lifter,
): PlanBlock | undefined {
  const maxKg = lifter.estimates[lift].e1rmKg;
  const targetKg = lifter.attempts[lift]?.third;
  if (maxKg === undefined || targetKg === undefined) return undefined;
  const safety = { code: testSafetyCode(lift) };
  if (mode === 'rep_max') {
    const rir = why === 'no_safeties' ? 2 : 1;
    const rpe = 10 - rir;
    const set = { kind: 'top' as const, reps: REP_MAX_TEST_REPS, rpe };
    const loadKg = roundDownKg(loadForRpe(maxKg, EXPECTED_REPS, rpe), trainingStepKg(today));
    const reasons: ReasonToken[] = [
      { code: 'PL_REP_MAX_TEST', args: { reps: REP_MAX_TEST_REPS, rir } },
      ...(why ? [{ code: WHY[why] }] : []),
      safety,
    ];
    const dose = doseOfSets([set], reasons, today);
    return withSetPlan(exercise, [{ ...set, loadKg }], dose, today, lifter, { kind: 'rep_max' });
  }

  const ramp = testDayRamp(targetKg, trainingStepKg(today));
  const singles = [...ramp.slice(-ATTEMPTS).map(({ loadKg }) => loadKg), targetKg];
  const sets = singles.map((loadKg, index) => ({
    kind: 'single' as const,
    reps: 1,
    rpe: 8 + index,
    loadKg,
  }));
  const reasons = [{ code: 'PL_MAX_TEST', args: { targetKg } }, safety];
  const dose = { ...doseOfSets(sets, reasons, today), restSeconds: REST_SECONDS };
  return {
    ...withSetPlan(exercise, sets, dose, today, lifter, { kind: 'single' }),
    warmupSets: ramp.slice(0, -ATTEMPTS),
  };
}
