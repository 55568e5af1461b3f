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
    const isRight =
      read.unmatched.length === 0 &&
      read.items.length === items.length &&
      items.every((item) => read.items.some(({ food, grams }) => food.id === item.id && isNear(grams, item)));
    const told = read.items.map(({ food, grams }) => `${food.id} ${grams}`).join(' | ');
    const wanted = items.map(({ id, grams }) => `${id} ${grams ?? ''}`).join(' | ');
    return isRight ? [] : `${text} is ${wanted}, and no ${told} ?? ${read.unmatched.join()}`;
  });
  expect(wrong).toEqual([]);
});
