/*
 * Makes a thousand meals per language from known foods and amounts, parses the text of each and
 * compares the result with what it was made from. A misread meal turns into a line of text, so a
 * failure lists what was wanted beside what was read.
 */
import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { type MadeItem, madeMeals } from './made-meals.testing';
import { parseMealTextLocal } from './meal-text';

const foods = databaseFoods();

/** Cheese, dips and nuts beside another food weigh less than by themselves. */
const isNear = (grams: number, wanted: MadeItem): boolean =>
  wanted.grams === undefined || Math.abs(grams - wanted.grams) <= Math.max(2, 0.2 * wanted.grams);

it.each([
  ['ar', 'EG'],
  ['en', 'GB'],
] as const)('reads meals that were made from a known reading (%s)', (language, country) => {
  const wrong = madeMeals(language, 1000).flatMap(({ text, items }) => {
    const read = parseMealTextLocal(text, foods, { country });
    // What was eaten twice stands there twice.
    const gramsOf = (id: string) =>
      read.items.filter(({ food }) => food.id === id).reduce((sum, { grams }) => sum + grams, 0);
    // The number of distinct ids catches foods that were made up, and a sum above zero catches
    // missing ones, which isNear alone would let pass where no grams are wanted.
    const isRight =
      read.unmatched.length === 0 &&
      new Set(read.items.map(({ food }) => food.id)).size === items.length &&
      items.every((item) => gramsOf(item.id) > 0 && isNear(gramsOf(item.id), item));
    const told = read.items.map(({ food, grams }) => `${food.id} ${grams}`).join(' | ');
    const wanted = items.map(({ id, grams }) => `${id} ${grams ?? ''}`).join(' | ');
    return isRight ? [] : `${text} is ${wanted}, and no ${told} ?? ${read.unmatched.join()}`;
  });
  expect(wrong).toEqual([]);
});
