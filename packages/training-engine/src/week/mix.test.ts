/*
 * Checks which extras surround a workout by age, saved wishes and time, how many minutes they add,
 * and which blocks may be left out.
 */
import { expect, it } from 'vitest';
import type { PlanBlock } from '../basics/session';
import { createDefaultProfile } from '../profile/profile';
import {
  isExtraBlock,
  mixExtraMinutes,
  OFF_TRAINING_MIX,
  RECOMMENDED_TRAINING_MIX,
  recommendedTrainingMix,
  resolveTrainingMix,
} from './mix';

/**
 * Fixed, so that somebody born in 1966 stays sixty here.
 */
const NOW = '2026-03-08T12:00:00.000Z';
const profile = createDefaultProfile('me');
const block = (fields: Partial<PlanBlock>) =>
  ({ exerciseId: 'barbell_bench', reasons: [], ...fields }) as PlanBlock;

it('begins more gently from sixty on, and takes an empty wish as one for nothing', () => {
  const older = { ...profile, birthYear: 1966 };
  const gentle = { warmupMinutes: 5, mobilityBlockMinutes: 5 };
  expect(resolveTrainingMix(older, NOW)).toEqual({ ...OFF_TRAINING_MIX, ...gentle });
  // An empty object still counts as a saved mix, so the defaults for older adults aren't applied.
  expect(resolveTrainingMix({ ...older, trainingMix: {} }, NOW)).toEqual(OFF_TRAINING_MIX);
  expect(recommendedTrainingMix({ ...older, trainingMix: {} }, NOW)).toEqual({
    ...RECOMMENDED_TRAINING_MIX,
    ...gentle,
  });
});

// Under 25 minutes the cool-down goes, and for older adults the mobility block too; their warm-up
// stays at 5 while others get 3.
it('puts a warm-up and nothing else around a workout of twenty minutes, at any age', () => {
  const around = [1966, 1996].map((birthYear) => {
    const mix = recommendedTrainingMix({ birthYear, durationMinutes: 20 }, NOW);
    return [mix.warmupMinutes, mixExtraMinutes(mix)];
  });
  expect(around).toEqual([
    [5, 5],
    [3, 3],
  ]);
});

it('adds a finisher to the time of a workout from five minutes on', () => {
  // Warm-up and cool-down make 10; a finisher of 4 is ignored, one of 5 gives 15.
  expect([4, 5].map((finisher) => mixExtraMinutes(RECOMMENDED_TRAINING_MIX, finisher))).toEqual([10, 15]);
});

it('counts the warm-up of a workout of the day as part of it', () => {
  expect(isExtraBlock(block({ role: 'warmup' }))).toBe(true);
  expect(isExtraBlock(block({ role: 'warmup', reasons: [{ code: 'CROSSFIT_WOD' }] }))).toBe(false);
});
