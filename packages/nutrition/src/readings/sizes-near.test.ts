import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { parseMealTextLocal } from './meal-text';
import { isSizeOpen, sizesNear } from './sizes-near';

it.each([
  ['a plate of kabsa', true, '300 400 600'],
  ['a large plate of kabsa', false, '400 600'],
  ['kabsa 350 g', false, ''],
  // No sizes of it are known, yet slices differ.
  ['حتة كيكة', true, '50 70 95'],
  ['2 بانيه', true, '160 220 300'],
  ['ممبار', true, '86 172 250'],
  ['طبق محشي مشكل', true, '150 300 375'],
  ['٤ ممبار', false, '86 172 250'],
  ['3 eggs', false, '100 150 200'],
  ['رغيف عيش', false, '45 90 180'],
  // "Bread" may be two loaves and "chicken" any amount, where a sandwich is one.
  ['عيش', true, '45 90 180'],
  ['grilled chicken', true, '100 150 300'],
  ['a grilled chicken breast', false, '100 150 300'],
  ['ساندوتش فول', false, '75 150 300'],
  // Whatever the glass, it hardly counts.
  ['tea', false, '130 200 280'],
])('%s: the size is open: %s, from %s g', (meal, isOpen, grams) => {
  const [item] = parseMealTextLocal(meal, databaseFoods(), { country: 'EG' }).items;
  if (!item) throw new Error(`Nothing read from ${meal}`);
  expect([
    isSizeOpen(item),
    sizesNear(item)
      .map((size) => size.grams)
      .join(' '),
  ]).toEqual([isOpen, grams]);
});
