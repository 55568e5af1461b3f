import { expect, it } from 'vitest';
import { exerciseById } from './catalog';
import { isEasier } from './easier';

it.each([
  ['knee_pushup', 'pushup', true],
  ['single_leg_glute_bridge', 'glute_bridge', false],
  ['hand_release_pushup', 'pushup', false],
  ['incline_pushup', 'hand_release_pushup', true],
  ['hand_release_pushup', 'incline_pushup', false],
  ['chest_press', 'barbell_bench', true],
  ['leg_press', 'barbell_squat', true],
  ['barbell_squat', 'goblet_squat', false],
  ['bodyweight_squat', 'goblet_squat', true],
  ['pushup', 'db_bench', false],
])('%s is easier than %s: %s', (id, otherId, expected) => {
  const [exercise, than] = [exerciseById(id), exerciseById(otherId)];
  expect(exercise && than && isEasier(exercise, than)).toBe(expected);
});
