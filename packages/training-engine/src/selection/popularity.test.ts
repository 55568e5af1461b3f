import { expect, test } from 'vitest';
import { exercisePopularity, popularityOf } from './popularity';

const bench = { id: 'barbell_bench', popularity: 'everyday' } as const;
const row = { id: 'barbell_row', popularity: 'common' } as const;

test.each([
  [bench, 'strength', 'beginner', 'top', 0.55],
  [bench, 'hypertrophy', 'beginner', 'everyday', 0.4],
  [bench, 'general', 'intermediate', 'top', 0.55],
  [bench, 'endurance', 'advanced', 'everyday', 0.4],
  [row, 'hypertrophy', 'intermediate', 'common', 0.15],
  [row, 'strength', 'intermediate', 'top', 0.55],
  [{ id: 'log_press' }, 'strength', 'advanced', 'occasional', 0],
] as const)('%j for %s, %s is %s', (exercise, goal, experience, tier, bonus) => {
  expect(popularityOf(exercise, goal, experience)).toBe(tier);
  expect(exercisePopularity(exercise, goal, experience)).toBe(bonus);
});
