/*
 * Runs `popularFoods` on the real food database and the written lists of common meals, so a change
 * to either can change what is expected here. Foods on a country's list rank by their place in it,
 * which is why the first ids can be compared in order.
 */
import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { homeCuisines } from '../foods/regions';
import { COMMON_MEALS } from './common-meals';
import { popularFoods } from './popular-foods';

const ids = (country: string, slot: 'breakfast' | 'lunch', cuisines = homeCuisines(country)) =>
  popularFoods(databaseFoods(), { country, cuisines: [...cuisines], slot }).map(({ id }) => id);

it('offers an Egyptian the usual breakfast, and for lunch another meal', () => {
  expect(ids('EG', 'breakfast').slice(0, 5)).toEqual([
    'eg-ful-oil-lemon',
    'eg-taameya',
    'egg-hard-boiled',
    'cheese-white-full-fat',
    'bread-baladi',
  ]);
  expect(ids('EG', 'lunch')).not.toContain('eg-taameya');
});

it('offers an American porridge and eggs, before any pie', () => {
  expect(ids('US', 'breakfast').slice(0, 2)).toEqual(['oats-milk-cooked', 'egg-scrambled']);
  expect(ids('US', 'lunch')).toContain('tuna-mayo-sandwich');
});

it('names foods that the database has, enough for a list', () => {
  const known = new Set(databaseFoods().map(({ id }) => id));
  for (const meals of Object.values(COMMON_MEALS)) {
    for (const [slot, foods] of Object.entries(meals)) {
      // The slot is compared too, so that a failure names the meal. A size of 15 catches both a
      // short list and an id written twice, and it is as many as `popularFoods` gives by default.
      expect([slot, foods.filter((id) => !known.has(id)), new Set(foods).size]).toEqual([slot, [], 15]);
    }
  }
});

it('offers others the popular dishes of their kitchen that suit the meal', () => {
  const foods = popularFoods(databaseFoods(), {
    country: 'SA',
    cuisines: ['saudi', 'gulf'],
    slot: 'breakfast',
  });
  const [first, second] = foods;
  expect(foods.every(({ meta }) => ['saudi', 'gulf'].includes(meta?.cuisine ?? ''))).toBe(true);
  expect(first?.meta?.slots).toContain('breakfast');
  expect(first?.meta?.popular).toBeGreaterThanOrEqual(second?.meta?.popular ?? 0);
});

it('puts what belongs to the country before what its neighbours are known for', () => {
  const dinner = popularFoods(databaseFoods(), {
    country: 'SA',
    cuisines: [...homeCuisines('SA')],
    slot: 'dinner',
    limit: 8,
  });
  // Only the first eight are looked at. A dish that Saudi Arabia shares but doesn't come first for
  // ranks 4 places lower, and one that doesn't name the country at all 24 lower.
  expect(dinner.filter(({ meta }) => meta?.cuisine === 'yemeni')).toEqual([]);
});

it('leaves out the dishes of a kitchen that the user doesn’t want', () => {
  const foods = ids('EG', 'breakfast', ['levantine']);
  // The egg is on Egypt's breakfast list and passes without an Egyptian kitchen, as a food with no
  // cuisine or an open one does. The dishes below are on that list too, but being common doesn't
  // save them.
  expect(foods).toContain('egg-hard-boiled');
  expect(foods.some((id) => id.startsWith('eg-'))).toBe(false);
});
