import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { TEST_START, testBlock, testPlan, testSet } from '../../workout/sample-workout.testing';
import { withLoggedLoads } from './logged-loads';

it('has a load that was lifted since the plan came, and none from before', () => {
  const plan = testPlan([testBlock('barbell_bench', { reasons: [{ code: 'FIRST_TIME_CALIBRATION_SET' }] })]);
  const state = initialState();
  const loadAfter = (occurredAtUtc: string) => {
    const lifted = testSet(1, 'barbell_bench', { userId: state.id, occurredAtUtc, reps: 10, loadKg: 30 });
    return withLoggedLoads(plan, { ...state, sets: [lifted] }, TEST_START).blocks;
  };
  expect(loadAfter('2026-02-28T17:00:00.000Z')).toMatchObject([{ suggestedLoadKg: 30, reasons: [] }]);
  expect(loadAfter('2025-09-28T17:00:00.000Z')).toEqual(plan.blocks);
});

it('has the loads of last week where that comes again, each of a day like this one', () => {
  const heavy = testBlock('barbell_bench', { repRange: [4, 6], suggestedLoadKg: 60 });
  const light = testBlock('barbell_bench', { repRange: [8, 12], suggestedLoadKg: 50 });
  const state = initialState();
  const sessions = [heavy, light].map((block, day) => ({
    ...sampleSession(day),
    id: `${day}`,
    plan: testPlan([block]),
  }));
  const sets = [70, 55].map((loadKg, day) =>
    testSet(day + 1, 'barbell_bench', { userId: state.id, sessionId: `${day}`, loadKg, reps: 6 }),
  );
  const loadsAfter = (days: number, madeDaysAgo = days + 1) => {
    const now = new Date(Date.parse(TEST_START) + days * 86_400_000).toISOString();
    const createdAtUtc = new Date(Date.parse(now) - madeDaysAgo * 86_400_000).toISOString();
    return [heavy, light].map(
      (block) =>
        withLoggedLoads(testPlan([block], { createdAtUtc }), { ...state, sessions, sets }, now).blocks[0]
          ?.suggestedLoadKg,
    );
  };
  expect(loadsAfter(8)).toEqual([70, 55]);
  expect(loadsAfter(2)).toEqual([60, 50]);
  expect(loadsAfter(8, 7)).toEqual([60, 50]);
});
