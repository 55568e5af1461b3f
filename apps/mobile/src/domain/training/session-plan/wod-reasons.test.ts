/*
 * Checks that a workout of the day, which lives only in the reasons of its blocks, outlives edits
 * of the plan. Each edit starts from the same shared plan, and wodOfPlan then reads the workout
 * back from what is left.
 */
import { type SessionPlan, wodOfPlan } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { withBlockMovedDown } from '../../workout/live/plan-edits';
import { testBlock, testPlan } from '../../workout/sample-workout.testing';
import { swapFromAlternative, withoutBlockAt } from './plan-blocks';

const wod = { code: 'CROSSFIT_WOD', args: { format: 'amrap', minutes: 12 } };
/**
 * Without a load the key is left out altogether, as spreading undefined adds nothing.
 */
const move = (amount: number, load?: number) => ({
  code: 'CROSSFIT_MOVE',
  args: { amount, unit: 'reps', ...(load && { load }) },
});
const plan = testPlan([
  testBlock('barbell_squat'),
  testBlock('goblet_squat', { reasons: [wod, move(15, 16)] }),
  testBlock('pushup', { reasons: [move(10)] }),
]);

it('keeps the workout of the day when its first movement is removed, moved or replaced', () => {
  expect(wodOfPlan(withoutBlockAt(plan, 1))).toMatchObject({
    minutes: 12,
    movements: [{ exerciseId: 'pushup', amount: 10 }],
  });
  // An amrap goes by the clock, so the seconds of the removed pushup pass to the goblet squat and
  // the sum stays the same.
  const secondsOf = ({ blocks }: SessionPlan) => blocks.reduce((sum, each) => sum + each.estimatedSeconds, 0);
  expect(secondsOf(withoutBlockAt(plan, 2))).toBe(secondsOf(plan));
  expect(wodOfPlan(withBlockMovedDown(plan, 1))?.movements).toHaveLength(2);

  // This block has no movement reason of its own, so it takes over the 15 repetitions but not the
  // load of 16; the 10 is its own.
  const block = testBlock('db_lunge', { suggestedLoadKg: 10, reasons: [{ code: 'ALTERNATIVE' }] });
  const swapped = swapFromAlternative(plan, 1, { exerciseId: 'db_lunge', kind: 'busy', block });
  expect(wodOfPlan(swapped.plan)).toMatchObject({
    minutes: 12,
    movements: [
      { exerciseId: 'db_lunge', amount: 15, loadKg: 10, substitutedFrom: 'goblet_squat' },
      { exerciseId: 'pushup' },
    ],
  });
});

it('leaves other exercises as they are', () => {
  expect(withoutBlockAt(plan, 0).blocks).toEqual(plan.blocks.slice(1));
});
