/*
 * Checks the amount, step and bounds that makeItem gives to foods of different kinds. Each row
 * pairs a food and an asked amount with the fields that matter for it, covering dishes, foods
 * counted in pieces and foods weighed in grams.
 */
import { expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import type { FoodMeta } from '../foods/food-meta';
import { sampleFood } from '../foods/sample-food.testing';
import { sampleMeta } from './sample-plan.testing';
import { type ItemAmount, makeItem, type SizedItem } from './sized-item';

/**
 * Without a piece weight the food has no portions, so even eggs or bread would be sized in grams.
 */
const food = (meta: Partial<FoodMeta>, pieceG?: number): FoodRecord =>
  sampleFood({
    meta: sampleMeta(meta),
    portions: pieceG
      ? [{ id: 'one', names: { ar: 'واحدة', en: 'one' }, grams: pieceG, approximate: true }]
      : [],
  });

/**
 * The number in the English name makes the serving indivisible: its step is the full 160 g, not a
 * quarter of it.
 */
const TWO_WITH_TWO = {
  id: 'serving',
  names: { ar: 'بيضتين مع شريحتين', en: '2 eggs with 2 slices' },
  grams: 160,
  approximate: true,
};

// Bounds are multiples of baseG, not grams or counts. Two eggs of 50 g may go from 0.5 to 1.5,
// which is one to three eggs. The stew's 700 g already exceed the 500 g limit, so its max stays at
// 1, while 400 g of koshary may reach 500 / 400 = 1.25.
it.each<[string, FoodRecord, ItemAmount, Partial<SizedItem>]>([
  [
    'a drink as it is',
    food({ kind: 'dish', roles: ['drink'], servingG: 200 }),
    { servings: 1 },
    { baseG: 200, min: 1, max: 1, fixed: true },
  ],
  ['pickles as they are', food({ group: 'pickle' }), { grams: 40 }, { baseG: 40, fixed: true, max: 1 }],
  [
    'one to three eggs',
    food({ group: 'eggs' }, 50),
    { grams: 100 },
    { unit: 'piece', stepG: 50, min: 0.5, max: 1.5 },
  ],
  [
    'half a loaf of bread up to three',
    food({ group: 'bread' }, 90),
    {},
    { baseG: 90, stepG: 45, min: 0.5, max: 3 },
  ],
  [
    'several things all at once',
    { ...food({ kind: 'dish', group: 'eggs', servingG: 160 }), portions: [TWO_WITH_TWO] },
    {},
    { baseG: 160, stepG: 160 },
  ],
  [
    'a large dish no larger',
    food({ kind: 'dish', group: 'stew', servingG: 700 }),
    {},
    { min: 0.5, max: 1, stepG: 175 },
  ],
  [
    'a sandwich and its halves, from one on',
    food({ kind: 'dish', group: 'sandwich', servingG: 150 }),
    { servings: 2 },
    { baseG: 300, stepG: 75, min: 0.5, max: 1.5 },
  ],
  [
    'one box of koshary, and no two',
    food({ kind: 'dish', group: 'street_food', servingG: 400 }),
    {},
    { min: 0.5, max: 1.25, stepG: 100 },
  ],
  [
    'three small sandwiches',
    food({ kind: 'dish', group: 'sandwich', servingG: 180 }),
    {},
    { min: 1, max: 3, stepG: 90 },
  ],
  [
    'two large ones',
    food({ kind: 'dish', group: 'sandwich', servingG: 270 }),
    {},
    { min: 1, max: 2, stepG: 135 },
  ],
  [
    'no more liver than its vitamin A allows',
    { ...food({ group: 'poultry' }), names: { ar: '', en: 'Fried chicken liver' } },
    { grams: 100 },
    { max: 1.5 },
  ],
  ['no more cheese than people eat', food({ group: 'cheese' }), { grams: 200 }, { min: 0.4, max: 0.6 }],
  ['nuts by the handful', food({ group: 'nuts_seeds' }), { grams: 15 }, { min: 1 }],
  ['oil by the spoon', food({ group: 'oils_fats' }), { grams: 10 }, { stepG: 5, max: 3 }],
])('serves %s', (_what, each, amount, sized) => {
  // Only the fields named in a row are compared, so a changed default elsewhere in the item goes
  // unnoticed here.
  expect(makeItem(each, amount)).toMatchObject(sized);
});
