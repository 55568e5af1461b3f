/*
 * Checks the steps that turn USDA data into food rows: computing a recipe, filling gaps,
 * suspecting pork, building Arabic names and choosing portions. Each test feeds a few made-up
 * foods straight to one step, without building whole documents. The values stand in the order of
 * the document's nutrient keys, with energy, protein, carbohydrate, fat and fibre first.
 */
import { expect, it } from 'vitest';
import { documentNutrientKeys } from '../foods/food-documents';
import { mayBePork } from './pork-suspects';
import { valuesOfRecipe } from './recipe';
import { arabicNamesOf, phrasebookOf } from './reference-names';
import { referencePortions } from './reference-portions';
import type { UsdaFood } from './tables';
import { usdaFoodsById } from './usda-foods';

const SUGAR = documentNutrientKeys.indexOf('sugarG');

/**
 * Fills in what a test doesn't care about. The group matters to some steps, so tests that depend
 * on another one pass it in `more`.
 */
const usdaFood = (
  id: number,
  name: string,
  v: (number | null)[],
  more: Partial<UsdaFood> = {},
): UsdaFood => ({
  id,
  src: 'sr',
  name,
  group: 'Cereal Grains and Pasta',
  v,
  ...more,
});

it('computes a dish from its ingredients, and knows what nobody can know', () => {
  const foods = usdaFoodsById({
    usda: [
      usdaFood(1, 'Rice, white, raw', [360, 7, 79, 1, null, 0]),
      usdaFood(2, 'Oil', [900, 0, 0, 100, 0, null]),
      usdaFood(3, 'Water, bottled, generic', [0, 0, 0, 0, 0]),
      usdaFood(4, 'Salt', [0, 0, 0, 0, 0, null]),
    ],
    borrowed: [],
  });
  const { v } = valuesOfRecipe(
    {
      yieldG: 300,
      items: [
        [1, 100],
        [2, 20],
        [3, 500],
        [4, 2],
      ],
    },
    foods,
  );
  // Amounts are summed and spread over the yield, not over the weight of the ingredients: 360 kcal
  // from rice and 180 from 20 g of oil make 540, which is 180 in each 100 g of a 300 g dish.
  expect(v.slice(0, 4)).toEqual([180, 7 / 3, 79 / 3, 7]);
  // The rice's fibre is unknown, and so is the dish's; a sixth of the weight has no sugar on record either.
  expect([v[4], v[SUGAR]]).toEqual([null, null]);
  // Here just the 2 g of salt lack a sugar value, beside 100 g of rice that has one. So small a
  // gap doesn't make the dish's sugar unknown.
  const withSalt = valuesOfRecipe(
    {
      yieldG: 300,
      items: [
        [1, 100],
        [4, 2],
      ],
    },
    foods,
  );
  expect(withSalt.v[SUGAR]).toBe(0);
});

it('closes gaps in the values from a relative, and from what meat never has', () => {
  const foods = usdaFoodsById({
    usda: [
      usdaFood(1, 'Rice, short-grain', [358, 6.5, 79, 0.5, null]),
      usdaFood(2, 'Rice, long-grain', [365, 7, 80, 0.7, 1.3]),
      usdaFood(3, 'Shrimp', [71, 14, 1, 1, null], { group: 'Finfish and Shellfish Products' }),
    ],
    borrowed: [[1, 2]],
  });
  // The pair [1, 2] lets food 1 borrow from food 2, but only the missing fibre comes over; its own
  // energy, protein, carbohydrate and fat stay.
  expect(foods(1).v.slice(0, 5)).toEqual([358, 6.5, 79, 0.5, 1.3]);
  // Shrimp has no relative to borrow from; its group is what makes the fibre 0.
  expect(foods(3).v[4]).toBe(0);
});

// The second case is caught by its other names alone. Naming another meat, or none, clears a
// sausage, and "hamburger or hotdog" rolls are bread, so that phrase is removed before the search.
it.each([
  ['Salami, NFS', '', true],
  ['Biscuit with egg', 'sausage biscuit', true],
  ['Salami, cooked, beef', '', false],
  ['Frankfurter, meatless', '', false],
  ['Rolls, hamburger or hotdog, plain', '', false],
])('takes "%s" (%s) for pork: %s', (name, more, isSuspect) => {
  expect(mayBePork({ name, more })).toBe(isSuspect);
});

it('puts Arabic names together from the pieces of the English ones', () => {
  const book = phrasebookOf([
    { p: 'beef', ar: 'لحم بقري', eg: 'لحمة بقري', at: 'head', fem: 'eg', of: ['بقري'] },
    { p: 'shank, fore', ar: 'موزة ~ أمامية', eg: 'موزة ~ قدمانية', at: 'before', fem: 'ar,eg' },
    { p: 'raw', ar: 'نيء', arF: 'نيئة', eg: 'ني', egF: 'نية', at: 'end' },
    { p: 'lean (only)', ar: '(بدون دهن)', at: 'after' },
    { p: 'all grades', at: 'drop' },
  ]);
  const named = (name: string) => arabicNamesOf(name, 'meat', book);
  // The tilde marks where the head goes, and there beef takes its short form from `of`. The shank
  // is feminine in both kinds of Arabic, so "raw" is too.
  expect(named('Beef, shank, fore, all grades, raw')).toEqual({
    ar: 'موزة بقري أمامية نيئة',
    arEG: 'موزة بقري قدمانية نية',
  });
  // Beef alone is feminine in Egyptian only, so "raw" differs between the two names.
  expect(named('Beef, raw, lean (only) (Includes foods for schools)')).toEqual({
    ar: 'لحم بقري نيء (بدون دهن)',
    arEG: 'لحمة بقري نية (بدون دهن)',
  });
  // One unknown piece leaves the whole food without a name, which stops the build of the reference
  // rows.
  expect(named('Beef, smoked')).toBeUndefined();
});

it('keeps the portions that a kitchen knows', () => {
  const p = [
    ['1 cup, chopped', 91],
    ['1 oz', 28],
    ['0.5 cup', 45],
    ['1 cup with ice', 250],
    ['1 piece, excluding refuse (yield from 1 lb raw meat)', 300],
  ] as const;
  // Ids count the portions kept, not those given: the half cup is third in the list and becomes
  // p1.
  expect(referencePortions(usdaFood(1, 'Broccoli, raw', [], { p }))).toEqual([
    ['p0', '1 cup', 'كوباية', 91],
    ['p1', 'half a cup', 'نص كوباية', 45],
  ]);
  expect(referencePortions(usdaFood(1, 'Cheese (as ingredient)', [], { p }))).toEqual([]);
});
