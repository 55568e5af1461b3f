import { expect, it } from 'vitest';
import { testBlock, testPlan, testSet } from '../sample-workout.testing';
import { otherBandDue } from './workout-moment';

it('advises another band as long as more sets follow with one that allows only a few reps', () => {
  const codeAfter = (exerciseId: string, reps: number, nextId = exerciseId) => {
    const plan = testPlan([testBlock(exerciseId, { repRange: [12, 20] })]);
    return otherBandDue(testSet(1, exerciseId, { reps }), testSet(2, nextId), plan)?.code;
  };
  expect(codeAfter('band_row', 5)).toBe('BAND_TOO_STRONG');
  expect(codeAfter('band_assisted_pullup', 5)).toBe('BAND_HELPS_TOO_LITTLE');
  expect([
    codeAfter('band_row', 10),
    codeAfter('band_row', 5, 'plank'),
    codeAfter('single_db_row', 5),
  ]).toEqual([undefined, undefined, undefined]);
});
