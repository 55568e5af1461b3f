/*
 * Checks that `saltyDays` picks out the salty day and names the food behind it.
 */
import { expect, it } from 'vitest';
import { databaseFood } from '../foods/food-database';
import { saltyDays } from './planned-sodium';
import { sampleDay, sampleItem, sampleMeal } from './sample-plan.testing';

it('tells the days with as much salt as the log warns of, and what brings it', () => {
  // Both days share the same rice and differ only in the second food, so that food alone decides
  // the outcome.
  const dayWith = (day: string, foodId: string, grams: number) =>
    sampleDay(day, [
      sampleMeal('lunch', [sampleItem({ foodId: 'rice-white-cooked' }), sampleItem({ foodId, grams })]),
    ]);
  const { days, foods } = saltyDays(
    [dayWith('2026-03-05', 'feseekh', 150), dayWith('2026-03-06', 'egg-hard-boiled', 150)],
    databaseFood,
  );
  expect([days, foods.map(({ id }) => id)]).toEqual([['2026-03-05'], ['feseekh']]);
});
