/*
 * Checks which foods count as bought ready for a household, first one by one, then within a meal
 * and a plan. Foods come from the real database, so the results also depend on its records. Each
 * case changes only the wishes it names and keeps the default preferences for the rest.
 */
import type { NutritionPreferences } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { databaseFood } from '../foods/food-database';
import { boughtReadyIn, isBoughtReady, partedPlan } from './bought-ready';
import { defaultNutritionPreferences } from './food-preferences';
import { sampleDay, sampleItem, sampleMeal } from './sample-plan.testing';

const prefs = defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z');
const food = (id: string) => {
  const found = databaseFood(id);
  if (!found) throw new Error(`No food ${id}`);
  return found;
};

// Kofta can be cooked by default; too little time or no kitchen gets in the way, and eat_out needs
// no such obstacle. Molokhia and bread stay false even then, as they aren't foods sold ready.
it.each<[boolean, string, Partial<NutritionPreferences>]>([
  // Nobody makes shawarma at home, whatever their kitchen.
  [true, 'eg-sandwich-shawarma-chicken', { eatingContext: 'cook_myself', kitchen: 'full' }],
  [true, 'gulf-charcoal-chicken', {}],
  [false, 'eg-kofta-grilled', {}],
  [true, 'eg-kofta-grilled', { maxPrepMinutes: 15 }],
  [true, 'eg-kofta-grilled', { kitchen: 'none' }],
  [true, 'eg-kofta-grilled', { eatingContext: 'eat_out' }],
  [false, 'eg-molokhia', { eatingContext: 'eat_out' }],
  [false, 'bread-baladi', { eatingContext: 'eat_out' }],
])('tells %s of %s for %j', (isBought, id, wishes) => {
  expect(isBoughtReady(food(id), { ...prefs, ...wishes })).toBe(isBought);
});

it('has rice come along with what is ordered, and leaves the rest to shop and cook for', () => {
  const buyer = { ...prefs, eatingContext: 'eat_out' as const };
  const find = (id: string) => databaseFood(id);
  const lunch = ['eg-kofta-grilled', 'eg-white-rice', 'eg-salad-baladi', 'bread-baladi'];
  // The fish isn't bought ready, so nothing is ordered here and the rice stays to be cooked,
  // though the same rice comes along with the kofta at lunch.
  const dinner = ['tilapia-grilled', 'eg-white-rice', 'eg-tahini-dip'];
  expect(boughtReadyIn(lunch.map(food), buyer).map(({ id }) => id)).toEqual(lunch.slice(0, 2));
  const itemsOf = (ids: readonly string[]) => ids.map((foodId) => sampleItem({ foodId }));
  const day = sampleDay('2026-03-01', [
    sampleMeal('lunch', itemsOf(lunch)),
    sampleMeal('dinner', itemsOf(dinner)),
  ]);
  const { bought, cooked } = partedPlan({ days: [day, { ...day, day: '2026-03-02' }] }, find, buyer);
  // Two equal days give one count for each lunch; the rice of the dinners isn't among them.
  expect(bought.map((dish) => [dish.food.id, dish.meals])).toEqual([
    ['eg-kofta-grilled', 2],
    ['eg-white-rice', 2],
  ]);
  expect(cooked.days[0]?.meals.map(({ items }) => items.map(({ foodId }) => foodId))).toEqual([
    lunch.slice(2),
    dinner,
  ]);
});
