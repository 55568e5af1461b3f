/*
 * Checks that fitDay gives amounts that stay within the bounds of each item, fall on whole steps
 * and bring the day near its energy. Random meals test the rules that hold for whatever is eaten,
 * while named foods test the results. The multiples come back as one flat list in the order of the
 * meals, so the tests flatten the meals to match each item with its amount.
 */
import fc from 'fast-check';
import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { fitDay } from './fit-day';
import { eats } from './people.testing';
import { makeItem } from './sized-item';

/**
 * Drops foods whose energy is missing or zero.
 */
const foods = databaseFoods().filter(({ nutrientsPer100g }) => nutrientsPer100g.energyKcal);
/**
 * One share of the day's energy for each of the three meals; together they make 1.
 */
const SHARES = [0.3, 0.4, 0.3];

it('gives each food an amount that somebody would weigh out or count', () => {
  // No minimum length is set, so empty meals come up as well.
  const meal = fc.array(
    fc.constantFrom(...foods).map((food) => makeItem(food)),
    { maxLength: 5 },
  );
  fc.assert(
    fc.property(fc.tuple(meal, meal, meal), fc.integer({ min: 1200, max: 4000 }), (meals, kcal) => {
      const { x, loss } = fitDay(meals, eats(kcal, kcal / 20), SHARES);
      const items = meals.flat();
      expect(x).toHaveLength(items.length);
      expect(Number.isFinite(loss)).toBe(true);
      items.forEach(({ fixed, min, max, baseG, stepG }, index) => {
        // A missing amount becomes NaN, which fails the comparisons below instead of passing as
        // zero.
        const multiple = x[index] ?? Number.NaN;
        if (fixed) expect(multiple).toBe(1);
        // The slack matches fitDay, which itself accepts amounts from 0.999 of the minimum to
        // 1.001 of the maximum.
        expect(multiple).toBeGreaterThanOrEqual(min * 0.999);
        expect(multiple).toBeLessThanOrEqual(max * 1.001);
        // A bound needn't lie on a whole step, so an amount that was held there is not checked for
        // one.
        const isAtBound = fixed || multiple <= min || multiple >= max;
        const steps = (multiple * baseG) / stepG;
        if (!isAtBound) expect(Math.abs(steps - Math.round(steps))).toBeLessThan(0.01);
      });
    }),
    { numRuns: 60 },
  );
});

it('brings a day of ordinary meals to its energy', () => {
  const meal = (...ids: readonly string[]) =>
    ids.map((id) => {
      const food = foods.find((each) => each.id === id);
      if (!food) throw new Error(`No food ${id}`);
      return makeItem(food);
    });
  const meals = [
    meal('fava-stewed', 'oil-olive', 'bread-baladi', 'tomato'),
    meal('chicken-breast-grilled', 'rice-white-cooked', 'cucumber'),
    meal('egg-hard-boiled', 'bread-baladi', 'banana'),
  ];
  const { x, totals } = fitDay(meals, eats(2000, 120), SHARES);
  // One decimal means within 0.05, so between 1900 and 2100 kcal.
  expect(totals.e / 2000).toBeCloseTo(1, 1);
  // Adds up the nutrients afresh from the foods and their grams, so that the totals are checked
  // against the amounts returned.
  const sumOf = (nutrient: 'energyKcal' | 'proteinG' | 'carbG' | 'fatG' | 'fiberG') =>
    meals.flat().reduce((sum, { food, baseG }, index) => {
      const per100g = food.nutrientsPer100g[nutrient] ?? 0;
      return sum + (per100g * baseG * (x[index] ?? 0)) / 100;
    }, 0);
  expect(totals.e).toBeCloseTo(sumOf('energyKcal'));
  expect(totals.p).toBeCloseTo(sumOf('proteinG'));
  expect(totals.c).toBeCloseTo(sumOf('carbG'));
  expect(totals.f).toBeCloseTo(sumOf('fatG'));
  expect(totals.fib).toBeCloseTo(sumOf('fiberG'));
});

it('finds nothing to size in a day without food', () => {
  // The sums stay at zero, but the loss doesn't, as a day without food still misses its targets.
  const nothing = { e: 0, p: 0, c: 0, f: 0, fib: 0 };
  expect(fitDay([[], [], []], eats(2000, 120), SHARES)).toEqual({ x: [], loss: 35, totals: nothing });
});

it('serves whole quarters of the largest dish', () => {
  const ids = ['eg-sandwich-hamburger', 'eg-cowpeas'];
  const meal = ids.flatMap((id) => foods.filter((each) => each.id === id)).map((food) => makeItem(food));
  const { x } = fitDay([meal], { energyKcal: 1893, proteinG: 138, carbG: 203, fatG: 59 }, [1]);
  // The most that anybody is served is 500 g, which is no whole number of quarters of 300.
  expect(meal[1]?.max).toBe(1.5);
  // 12 quarters are 3 times the first dish. 6 quarters are 1.5 times the second, or 450 g, its
  // upper bound.
  expect(x.map((multiple) => multiple * 4)).toEqual([12, 6]);
});
