/*
 * Checks when a walk counts among a workout's sets.
 */
import { expect, it } from 'vitest';
import { sampleSession, sampleSet } from '../../../state/samples';
import { testBlock } from '../../workout/sample-workout.testing';
import { countMainSets } from './main-work';

it('counts the walk of a care session, but none beside lifts', () => {
  const { plan } = sampleSession(1);
  const care = { ...plan, blocks: [testBlock('walking', { reasons: [{ code: 'CARE_WALK' }] })] };
  const done = [sampleSet(1, 1), sampleSet(2, 1, { exerciseId: 'walking', kind: 'cardio' })];
  // Both calls get the same two sets; only the plan's block with the `CARE_WALK` reason lets the
  // walk count.
  expect([countMainSets({ plan: care }, done), countMainSets({ plan }, done)]).toEqual([2, 1]);
});
