import { expect, it } from 'vitest';
import type { MealEntry } from '../meals/meal-entry';
import { sampleMeal } from '../meals/sample-meal.testing';
import { foodUseCounts, usualFoods } from './usual-foods';

/** A time of day on the phone, some days before the afternoon of the tests. */
const at = (hour: number, daysAgo = 0) => new Date(2026, 2, 30 - daysAgo, hour).toISOString();
const now = at(13);

/** A meal whose slot nobody knows, as one of one food. */
const meal = (id: string, occurredAt: string, changes: Partial<MealEntry> = {}): MealEntry => {
  const { slot: _, ...unslotted } = sampleMeal([{ id }], { occurredAt });
  return { ...unslotted, ...changes };
};

it('puts first what was eaten often and lately', () => {
  const meals = [
    ...[60, 61].map((days) => meal('long-ago', at(13, days))),
    meal('last-week', at(13, 7)),
    meal('soon', at(14)),
    meal('later-today', at(15)),
    meal('no-time', 'yesterday'),
  ];
  expect(usualFoods(meals, { now })).toEqual(['soon', 'last-week', 'long-ago']);
  expect(usualFoods(meals, { now, limit: 1 })).toEqual(['soon']);
  expect(usualFoods([], { now })).toEqual([]);
});

it('prefers the foods of a slot, by the time of day where a meal has none', () => {
  const meals = [
    meal('breakfast-now', now, { slot: 'breakfast' }),
    meal('lunch-at-night', at(23, 21), { slot: 'lunch' }),
    meal('at-11', at(11, 22)),
    meal('at-10', at(10, 1)),
  ];
  expect(usualFoods(meals, { now, slot: 'lunch' })).toEqual([
    'lunch-at-night',
    'at-11',
    'breakfast-now',
    'at-10',
  ]);
});

it('counts how often each food was logged', () => {
  const meals = [sampleMeal([{ id: 'b' }, { id: 'a' }, { id: 'b' }]), sampleMeal([{ id: 'a' }, { id: 'b' }])];
  expect([...foodUseCounts(meals)]).toEqual([
    ['b', 3],
    ['a', 2],
  ]);
});
