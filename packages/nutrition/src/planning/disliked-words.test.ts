/*
 * Runs isDisliked on foods looked up by id, with one typed text as the sole disliked keyword, to
 * pin plurals, lists and look-alike names.
 */
import { expect, it } from 'vitest';
import { databaseFood } from '../foods/food-database';
import { isDisliked } from './disliked-words';

// In the last row "cherries" is sought as " cherry ", after "cherry tomato" is cut from the names.
it.each([
  ['cucumbers', ['eg-salad-baladi'], ['zucchini-raw']],
  ['peanuts', ['peanut-butter'], ['pear']],
  ['Strawberries and tomatoes', ['milk-strawberry', 'tomato-paste'], ['peach']],
  ['peas', ['peas-boiled'], ['peach', 'pear']],
  ['oats', ['oats', 'oats-milk-cooked', 'milk-oat'], ['rice-white-cooked']],
  ['peppers', ['pepper-green'], ['chicken-baked-potato']],
  ['grapes', ['juice-grape'], ['grapefruit', 'eg-mahshi-vine', 'lev-vine-leaves-yalanji']],
  ['cherries, sweets, greens', [], ['tomato-cherry', 'sweet-potato-baked', 'green-beans-boiled']],
])('leaves out what is made of %s, and nothing that only sounds like it', (typed, out, left) => {
  const prefs = { dislikedFoodIds: [], dislikedKeywords: [typed] };
  const isOut = (id: string) => {
    const food = databaseFood(id);
    if (!food) throw new Error(id);
    return isDisliked(food, prefs);
  };
  // Filtering keeps the order, so a missed food and a wrongly dropped one both fail here.
  expect([...out, ...left].filter(isOut)).toEqual(out);
});
