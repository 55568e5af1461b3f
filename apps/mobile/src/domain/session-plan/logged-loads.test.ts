/*
 * Checks that withLoggedLoads puts a load into a first-time block when a set inside its 90-day
 * window has one, and otherwise hands the blocks back as they were.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { TEST_START, testBlock, testPlan, testSet } from '../workout/sample-workout.testing';
import { withLoggedLoads } from './logged-loads';

it('has a load that was lifted since the plan came, and none from before', () => {
  const plan = testPlan([testBlock('barbell_bench', { reasons: [{ code: 'FIRST_TIME_CALIBRATION_SET' }] })]);
  const state = initialState();
  const loadAfter = (occurredAtUtc: string) => {
    const lifted = testSet(1, 'barbell_bench', { userId: state.id, occurredAtUtc, reps: 10, loadKg: 30 });
    return withLoggedLoads(plan, { ...state, sets: [lifted] }, TEST_START).blocks;
  };
  expect(loadAfter('2026-02-28T17:00:00.000Z')).toMatchObject([{ suggestedLoadKg: 30, reasons: [] }]);
  // With its one set older than the window, the block gets no suggestion and keeps its first-time
  // reason.
  expect(loadAfter('2025-09-28T17:00:00.000Z')).toEqual(plan.blocks);
});
