import fc from 'fast-check';
import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { fitDay } from './fit-day';
import { amountsIn } from './item-amounts';
import { eats } from './people.testing';
import { makeItem } from './sized-item';

const foods = databaseFoods().filter(({ nutrientsPer100g }) => nutrientsPer100g.energyKcal);
const SHARES = [0.3, 0.4, 0.3];

it('gives each food an amount that somebody would weigh out or count', () => {
  const meal = fc.array(
    fc.constantFrom(...foods).map((food) => makeItem(food)),
    { maxLength: 5 },
  );
  fc.assert(
    fc.property(fc.tuple(meal, meal, meal), fc.integer({ min: 1200, max: 4000 }), (meals, kcal) => {
      const { shares, loss } = fitDay(meals, eats(kcal, kcal / 20), SHARES);
      const items = meals.flat();
      expect(shares).toHaveLength(items.length);
      expect(Number.isFinite(loss)).toBe(true);
      items.forEach(({ fixed, min, max, baseG, stepG }, index) => {
        const share = shares[index] ?? Number.NaN;
        if (fixed) expect(share).toBe(1);
        expect(share).toBeGreaterThanOrEqual(min * 0.999);
        expect(share).toBeLessThanOrEqual(max * 1.001);
        const isAtBound = fixed || share <= min || share >= max;
        const steps = (share * baseG) / stepG;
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
    meal('fava-stewed', 'bread-baladi', 'tomato'),
    meal('chicken-breast-grilled', 'rice-white-cooked', 'cucumber'),
    meal('egg-hard-boiled', 'bread-baladi', 'banana'),
  ];
  const { shares } = fitDay(meals, eats(2000, 120), SHARES);
  const kcal = meals
    .flat()
    .map(({ food, baseG }, index) => (amountsIn(food, baseG).kcal * (shares[index] ?? 0)) / 2000);
  expect(kcal.reduce((sum, share) => sum + share, 0)).toBeCloseTo(1, 1);
  expect(fitDay([[], [], []], eats(2000, 120), SHARES)).toEqual({ shares: [], loss: 35 });
});
