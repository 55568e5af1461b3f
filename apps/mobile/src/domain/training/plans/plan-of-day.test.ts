/*
 * Checks how a stored workout is brought up to date for a later day. Most cases build a user with
 * trained, who did the shared plan once at 40 kg, and ask workoutOfDay for the workout some days
 * after. What they compare is the weight and the lowest number of reps asked for, or the identity
 * of the result where nothing may change.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { withAnswer } from '../../person/health/check-in';
import { TEST_START, testBlock, testPlan, testSet } from '../../workout/sample-workout.testing';
import { workoutOfDay } from './plan-of-day';

const PLANNED_AT = '2026-03-01T17:00:00.000Z';
const FIRST_TIME = { code: 'FIRST_TIME_CALIBRATION_SET' };
/**
 * Gives the same ISO form as the plans' times, which isOutOfDate compares as strings.
 */
const after = (days: number) => new Date(Date.parse(TEST_START) + days * MS_PER_DAY).toISOString();

/**
 * No block suggests a weight, so one that shows up in a result was worked out from the logged
 * sets.
 */
const plan = testPlan(
  ['barbell_bench', 'db_bench', 'db_lateral_raise'].map((id) =>
    testBlock(id, { repRange: [8, 12], reasons: [FIRST_TIME], suggestedLoadKg: null }),
  ),
  { createdAtUtc: PLANNED_AT },
);
const planned = { plan, reasons: [] };

/** Somebody who trains on Mondays, and has done that workout once since it was planned, with these reps. */
function trained(reps: number) {
  const state = initialState();
  const session = { ...sampleSession(1), startedAt: TEST_START, finishedAt: TEST_START, plan };
  // Three sets for each exercise, numbered without gaps: the last one of the second block is 3 * 1
  // + 2 = 5.
  const sets = plan.blocks.flatMap(({ exerciseId }, place) =>
    [0, 1, 2].map((set) =>
      testSet(3 * place + set, exerciseId, { userId: state.id, sessionId: session.id, reps, loadKg: 40 }),
    ),
  );
  const profile = { ...state.profile, scheduledWeekdays: [0] };
  return { ...state, profile, unit: 'kg' as const, sessions: [session], sets };
}

it('goes on from the workouts that a plan doesn’t know of', () => {
  const next = (reps: number) => workoutOfDay(planned, trained(reps), after(3)).plan.blocks;
  const [low, high] = [next(9), next(12)];
  // 9 reps lie within 8 to 12, so the weight stays and the lowest number becomes 9 + 1 = 10. 12
  // reps reach the top, so 2.5 kg are added and the range starts again at 8.
  expect(low[0]).toMatchObject({ suggestedLoadKg: 40, repRange: [10, 12] });
  expect(high[0]).toMatchObject({ suggestedLoadKg: 42.5, repRange: [8, 12] });
  // Only the first big lift for a muscle is led up to.
  expect(low.map(({ warmupSets }) => warmupSets?.length)).toEqual([1, undefined, undefined]);
});

it('keeps a plan that knows of everything, and one that has been brought up to date', () => {
  const state = trained(9);
  // Made after the workout but before the day asked about, so it is the plan's own day that keeps
  // it current.
  const known = { ...planned, plan: { ...plan, id: 'plan-2026-03-05-a', createdAtUtc: after(1) } };
  expect(workoutOfDay(known, state, after(3))).toBe(known);
  const renewed = workoutOfDay(planned, state, after(3));
  // toBe asks for the same object. Were a renewed plan still out of date, each call would work it
  // out once more from its own result.
  expect(workoutOfDay(renewed, state, after(3))).toBe(renewed);
});

it('counts on no workout that was left out since a plan came', () => {
  const { profile, ...state } = trained(9);
  // 11 tells which plan came back: after 9 logged reps, a renewed one asks for 10.
  const asked = testBlock('barbell_bench', { repRange: [11, 12], suggestedLoadKg: 40 });
  const known = { ...planned, plan: testPlan([asked], { id: 'plan-2026-03-08-a', createdAtUtc: after(1) }) };
  const repsOf = (...scheduledWeekdays: number[]) =>
    workoutOfDay(known, { ...state, profile: { ...profile, scheduledWeekdays } }, '2026-03-08T17:00:00.000Z')
      .plan.blocks[0]?.repRange[0];
  // 0 is Monday and 5 is Saturday. 8 March 2026 is a Sunday, so the second user has just missed a
  // day and gets a renewed plan.
  expect([repsOf(0), repsOf(0, 5)]).toEqual([11, 10]);
});

it('asks for no dumbbells that a home hasn’t got, once its weights were told', () => {
  const row = testBlock('db_bent_over_row', { repRange: [8, 12], suggestedLoadKg: 4 });
  // Made on the day itself, with no session in the state, so only the missing weight can put it
  // out of date.
  const today = { plan: testPlan([row], { id: 'plan-2026-03-05-a', createdAtUtc: after(3) }), reasons: [] };
  const state = initialState();
  const home = createDefaultEquipment('home', 'home');
  const sets = [testSet(1, 'db_bent_over_row', { userId: state.id, reps: 12, loadKg: 3 })];
  const loadWith = (dumbbells: number[]) => {
    const at = { ...state, sets, equipment: { ...home, availableLoadsKg: { dumbbells } } };
    return workoutOfDay(today, at, after(3)).plan.blocks[0]?.suggestedLoadKg;
  };
  // Without a 4 kg dumbbell the row goes back to 3 kg, though 12 reps were done with it. With one,
  // the plan stays as it is.
  expect([loadWith([3]), loadWith([3, 4])]).toEqual([3, 4]);
});

it('begins lighter after weeks away, and says why', () => {
  // The same 12 reps give 42.5 kg after three days, so the gap alone makes the difference.
  const { plan: back, reasons } = workoutOfDay(planned, trained(12), after(30));
  expect(back.blocks[0]?.suggestedLoadKg).toBeLessThan(40);
  expect(reasons).toEqual([{ code: 'RETURN_AFTER_GAP_REDUCED_DOSE' }]);
});

it('asks for a rep less than last time of who is tired, and for no fewer', () => {
  const now = after(3);
  const fewest = (state: ReturnType<typeof trained>) =>
    workoutOfDay(planned, state, now).plan.blocks[0]?.repRange[0] ?? 0;
  const state = trained(10);
  // From 10 reps the next workout asks for 11, and with low energy for 10 - 1 = 9.
  expect([fewest(state), fewest(withAnswer(state, { energy: 'low' }, now))]).toEqual([11, 9]);
});
