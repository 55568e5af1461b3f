import type { NutritionPlanMeal } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { doneMealCount, nextPlannedMeal } from './next-planned-meal';

const planned = (slot: string, ...items: string[]) =>
  ({ id: slot, slot, items: items.map((id) => ({ id })) }) as unknown as NutritionPlanMeal;
const DAY = [
  planned('breakfast', 'eggs', 'bread'),
  planned('lunch', 'rice'),
  planned('dinner', 'yogurt'),
  planned('snack'),
];

it.each([
  ['breakfast', 1, []],
  ['breakfast', 10, ['eggs']],
  ['lunch', 11, []],
  ['lunch', 17, []],
  ['dinner', 18, []],
  ['breakfast', 20, ['yogurt']],
  ['lunch', 20, ['eggs', 'bread', 'yogurt']],
  [undefined, 9, ['eggs', 'bread', 'rice', 'yogurt']],
])('names %s at %d with %j ticked', (next, hour, ticked) =>
  expect(nextPlannedMeal(DAY, new Set(ticked), hour, new Set())?.id).toBe(next),
);

it('passes over a meal in whose place something else was eaten', () => {
  expect(nextPlannedMeal(DAY, new Set(), 10, new Set(['breakfast']))?.id).toBe('lunch');
});

it('counts the meals that were eaten whole', () => {
  expect(doneMealCount(DAY, new Set(['eggs', 'rice']), new Set())).toBe(1);
});
