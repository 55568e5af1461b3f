/*
 * Feeds hand-built plans and tiny food tables to planGroceries and compares the rows it returns,
 * heaviest first. The lookup and the choice of language are passed in as functions, so no real
 * catalogue is needed. Fixtures are cast to the full types and hold little more than the fields
 * that the calculation reads.
 */
import type { FoodRecord, NutritionPlan } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { planGroceries } from './plan-groceries';

const names = (en: string) => ({ en, ar: `${en}-ar` });
const foods: Readonly<Record<string, Pick<FoodRecord, 'names' | 'meta'>>> = {
  rice: { names: names('Rice') } as FoodRecord,
  soup: {
    names: names('Soup'),
    meta: {
      kind: 'dish',
      servingG: 250,
      ingredients: [
        { names: names('Water'), g: 150 },
        { names: names('Lentils'), g: 100 },
        { names: names('Salt'), g: 1 },
      ],
    },
  } as unknown as FoodRecord,
  loose: { names: names('Loose dish'), meta: { kind: 'dish', ingredients: [] } } as unknown as FoodRecord,
};
/**
 * An id such as 'gone' gives undefined, and the list then shows the id itself.
 */
const find = (id: string) => foods[id] as FoodRecord | undefined;

/**
 * Each argument is one day, with a single meal made of pairs of food id and grams.
 */
const planOf = (...days: [string, number][][]) =>
  ({
    days: days.map((items) => ({ meals: [{ items: items.map(([foodId, grams]) => ({ foodId, grams })) }] })),
  }) as unknown as NutritionPlan;

it('adds up what the week needs, dishes by their ingredients, and sells nobody water', () => {
  const plan = planOf(
    [
      ['soup', 300],
      ['rice', 150],
    ],
    [
      ['rice', 150],
      ['loose', 80],
    ],
    [['gone', 40]],
  );
  // 300 g of a soup served at 250 g scales its ingredients by 1.2: lentils come to 120 g, salt to
  // 1.2 g, below the 15 g minimum. The dish without ingredients is listed under its own name.
  expect(planGroceries(plan, find, ({ en }) => en).map(({ name, grams }) => [name, grams])).toEqual([
    ['Rice', 300],
    ['Lentils', 120],
    ['Loose dish', 80],
    ['gone', 40],
  ]);
});

it('weighs rice and beans as they are bought, be they cooked for a dish or by themselves', () => {
  const kitchen: Readonly<Record<string, object>> = {
    boiled: {
      names: names('Boiled rice'),
      state: 'cooked',
      nutrientsPer100g: { energyKcal: 142 },
      meta: { kind: 'ingredient', group: 'grains' },
    },
    dish: {
      names: names('Rice with beans'),
      meta: {
        kind: 'dish',
        servingG: 200,
        ingredients: [
          { names: names('Rice'), g: 60 },
          { names: names('Beans'), g: 100, dryG: 36 },
        ],
      },
    },
  };
  const plan = planOf([
    ['boiled', 250],
    ['dish', 400],
  ]);
  const rows = planGroceries(
    plan,
    (id) => kitchen[id] as FoodRecord,
    ({ en }) => en,
  );
  // The dish is two servings: 120 g of rice, and beans by their dry 36 g, so 72 and not 200. The
  // boiled rice adds the remaining 100 g, its dry weight.
  expect(rows.map(({ name, grams }) => [name, Math.round(grams)])).toEqual([
    ['Rice', 220],
    ['Beans', 72],
  ]);
});

it('writes one thing once, however it is cooked', () => {
  const kitchen: Readonly<Record<string, string>> = {
    boiled: 'Boiled egg',
    omelette: 'Egg-white omelette',
    rice: 'Boiled rice',
    dry: 'Rice (dry)',
    seared: 'Pan-seared chicken breast',
    raw: 'Chicken breast',
  };
  const plan = planOf(Object.keys(kitchen).map((id) => [id, 100]));
  const findCooked = (id: string) => ({ names: names(kitchen[id] ?? id) }) as FoodRecord;
  // 100 g at 50 g an egg is 2, and 100 g of whites at 33 g is 3.03; the sum of 5.03 is rounded up
  // to 6. Rows of equal weight keep the order of the plan.
  expect(planGroceries(plan, findCooked, ({ en }) => en)).toEqual([
    { name: 'Eggs', grams: 200, pieces: 6 },
    { name: 'Rice', grams: 200 },
    { name: 'Chicken breast', grams: 200 },
  ]);
});

it('adds up one thing whose names differ in Arabic alone', () => {
  const fish: Readonly<Record<string, FoodRecord['names']>> = {
    grilled: { en: 'Grilled tilapia (bolti)', ar: 'سمك بلطي مشوي' },
    raw: { en: 'Tilapia', ar: 'بلطي' },
  };
  const plan = planOf(Object.keys(fish).map((id) => [id, 100]));
  const findFish = (id: string) => ({ names: fish[id] }) as FoodRecord;
  // Both English names come down to "Tilapia", which joins the rows; of the two Arabic names the
  // shorter is kept.
  expect(planGroceries(plan, findFish, ({ ar }) => ar)).toEqual([{ name: 'بلطي', grams: 200 }]);
});
