/*
 * Checks which hand measures a food is offered and what they weigh. Both follow from the kind of
 * food, which is worked out from its group, icon and English name, so the rows mostly probe which
 * of these clues wins.
 */
import { expect, it } from 'vitest';
import type { FoodMeta } from '../foods/food-meta';
import { sampleFood } from '../foods/sample-food.testing';
import { handMeasuresFor, handPortionGrams } from './hand-portions';

/**
 * Without a group no `meta` is passed, so `change` has no effect then.
 */
const foodOf = (en: string, group?: string, change: Partial<FoodMeta> = {}) => {
  const meta: FoodMeta = {
    kind: 'ingredient',
    group: group ?? '',
    slots: [],
    roles: [],
    costTier: 1,
    popular: 1,
    icon: 'plate',
    tier: 'curated',
    ...change,
  };
  return sampleFood({ names: { ar: 'أكلة', en }, ...(group && { meta }) });
};
const dish = { kind: 'dish' } as const;

// The order of the measures counts, as they are offered in it. A dish goes by its group alone, so
// butter in its name doesn't make it a fat. Cheese stays cheese whatever its icon, and "Boiled"
// doesn't match the whole word "oil".
it.each([
  ['Grilled chicken', 'poultry', {}, ['palm', 'fist', 'cupped_hand']],
  ['Chicken roll', 'side', { icon: 'chicken' }, ['palm', 'fist', 'cupped_hand']],
  ['White cheese', 'cheese', { icon: 'meat' }, ['two_fingers', 'palm', 'thumb']],
  ['Shawarma', 'sandwich', dish, []],
  ['Garlic dip', 'sauce_dip', dish, ['thumb', 'thumb_tip']],
  ['Butter beans', 'main', dish, ['fist', 'cupped_hand']],
  ['Butter beans', 'legumes', {}, ['thumb', 'thumb_tip']],
  ['Boiled walnuts', 'nuts_seeds', {}, ['cupped_hand', 'thumb', 'fist']],
  ['Something', undefined, {}, ['fist', 'cupped_hand', 'palm', 'thumb', 'thumb_tip']],
])('offers for %s of the group %s with %j the measures %j', (en, group, change, measures) => {
  expect(handMeasuresFor(foodOf(en, group, change))).toEqual(measures);
});

// Two palms for a woman are 100 × 2 × 0.85 = 170 g, and the range is 127.5 to 212.5, rounded up to
// 128 and 213. Tahini weighs 16 g a thumb, not the 10 g of nuts, because its name is tested before
// its group.
it.each([
  ['Grilled chicken', 'poultry', 'palm', 1, 'male', 100, [75, 125]],
  ['Grilled chicken', 'poultry', 'palm', 2, 'female', 170, [128, 213]],
  // The range follows from the 5 g that are shown, not from 4.5.
  ['Corn oil', 'oils_fats', 'thumb_tip', 1, 'male', 5, [4, 6]],
  ['Corn oil', 'oils_fats', 'thumb_tip', 1, 'female', 4, [3, 5]],
  ['Rice', 'grains', 'fist', 1.5, 'male', 240, [180, 300]],
  ['Tahini', 'nuts_seeds', 'thumb', 1, 'male', 16, [12, 20]],
  ['Diet cola, no sugar', 'drinks', 'thumb', 1, 'male', 20, [15, 25]],
  ['Baby spinach', 'vegetables', 'fist', 1, 'male', 40, [30, 50]],
  ['Carrot', 'vegetables', 'fist', 1, 'male', 120, [90, 150]],
] as const)(
  'weighs %s of the group %s by %s, %d times, for a %s, as %d g',
  (en, group, measure, count, sex, grams, range) => {
    expect(handPortionGrams(foodOf(en, group), measure, count, sex)).toEqual({ grams, range });
  },
);

it('weighs nothing by a measure that does not suit, nor by an impossible count', () => {
  const rice = foodOf('Rice', 'grains');
  // Grains have no palm measure.
  expect(handPortionGrams(rice, 'palm', 1)).toBeNull();
  for (const count of [0, -1, Number.NaN, Number.POSITIVE_INFINITY]) {
    expect(handPortionGrams(rice, 'fist', count)).toBeNull();
  }
});
