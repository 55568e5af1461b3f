/*
 * Checks the way of a recipe from typed text to a stored recipe, a logged meal and a grocery list.
 * One valid draft is the base, and each case changes only the fields it is about. Saving throws on
 * a conflict or a full list, while wrong input and servings beyond the limit give undefined, and
 * groceries that don't fit give a reason as text.
 */
import { databaseFoods, groceryTotals, type UserRecipe } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { uuid } from '../../../state/uuid';
import {
  draftOf,
  groceriesFor,
  NEW_RECIPE,
  type RecipeDraft,
  recipeOf,
  servingsGrams,
  withGroceriesTicked,
  withoutBoughtGroceries,
  withRecipe,
  withRecipeLogged,
} from './recipes';

const moment = { now: '2026-02-03T12:00:00.000Z', newId: uuid };
const food = (id: string) => {
  const found = databaseFoods().find((each) => each.id === id);
  if (!found) throw new Error(`No food ${id}`);
  return found;
};
/**
 * The amounts are texts, as typed. The yield is in Arabic-Indic digits and must be read as 800;
 * the blanks around the name must go.
 */
const draft: RecipeDraft = {
  ...NEW_RECIPE,
  name: ' Lentils ',
  cookedYield: '٨٠٠',
  servings: '4',
  ingredients: [
    { food: food('lentils-red-dry'), grams: '200' },
    { food: food('oil-sunflower'), grams: '20' },
  ],
};
/**
 * Without changes, each call makes a separate recipe from the same draft.
 */
const made = (change: Partial<RecipeDraft> = {}): UserRecipe => {
  const recipe = recipeOf({ ...draft, ...change }, moment);
  if (!recipe) throw new Error('No recipe');
  return recipe;
};

it('makes a recipe of what is typed, unless something can’t be right', () => {
  expect(made()).toMatchObject({ revision: 1, names: { ar: 'Lentils' }, cookedYieldG: 800, servings: 4 });
  // Each change spoils a single field, so no other fault can hide that its check is missing.
  const wrong: Partial<RecipeDraft>[] = [
    { name: ' ' },
    { cookedYield: '0.5' },
    { servings: '0' },
    { ingredients: [] },
    { ingredients: [{ food: food('oil-sunflower'), grams: '0' }] },
  ];
  expect(wrong.map((change) => recipeOf({ ...draft, ...change }, moment))).toEqual(
    wrong.map(() => undefined),
  );
});

it('keeps 50 recipes, and never overwrites one that changed meanwhile', () => {
  const recipe = made();
  const state = withRecipe(initialState(), recipe);
  // The draft of a stored recipe remembers where it came from, so saving replaces that recipe
  // instead of adding a second.
  const changed = made({ ...draftOf(recipe, 'Yellow lentils') });
  const next = withRecipe(state, changed);
  expect(next.userRecipes).toEqual([changed]);
  // A change fits only on the revision it was made from. The first refusal is for one that is
  // already stored, the second for one whose recipe isn't there.
  expect(() => withRecipe(next, changed)).toThrow('stale recipe');
  expect(() => withRecipe(initialState(), changed)).toThrow('stale recipe');
  const full = { ...state, userRecipes: Array.from({ length: 50 }, () => made()) };
  expect(() => withRecipe(full, made())).toThrow('recipe limit');
});

it('logs servings as grams of the cooked dish, as long as they can be a meal', () => {
  const recipe = made();
  // 800 g in 4 servings is 200 g each, so 2 servings are 400 g. 51 would be 10,200 g, which is
  // refused.
  expect(servingsGrams(recipe, 2)).toBe(400);
  expect(servingsGrams(recipe, 51)).toBeUndefined();
  const [meal] = withRecipeLogged(initialState(), recipe, 400, moment).meals;
  expect(meal?.components[0]).toMatchObject({ foodId: `recipe-${recipe.id}`, quantity: { value: 400 } });
});

it('buys for the servings, refuses what the list can’t hold, and ticks a line as a whole', () => {
  const recipe = made();
  const empty = initialState();
  const bought = (servings: number) => {
    const items = groceriesFor(empty, recipe, servings, uuid);
    if (typeof items === 'string') throw new Error(items);
    return items;
  };
  const items = bought(2);
  // Two of four servings need half of each ingredient: 100 g of 200 and 10 g of 20.
  expect(items.map(({ grams }) => grams)).toEqual([100, 10]);
  const heavy = made({ servings: '0.1' });
  // 1000 servings of a recipe for 0.1 multiply everything by 10,000, which makes 2,000,000 g of
  // lentils.
  expect(groceriesFor(empty, heavy, 1000, uuid)).toBe('too_much');
  const full = {
    ...empty,
    groceryItems: Array.from({ length: 999 }, () => items)
      .flat()
      .slice(0, 999),
  };
  // The recipe needs two items and they don't fit beside 999, so nothing is added in part.
  expect(groceriesFor(full, recipe, 2, uuid)).toBe('full');

  const more = bought(4);
  const state = { ...empty, groceryItems: [...items, ...more] };
  const [line] = groceryTotals(state.groceryItems);
  const ticked = withGroceriesTicked(state, line?.itemIds ?? [], true);
  // Both purchases of lentils share one line, 100 + 200 = 300 g, and its itemIds tick both. The
  // oil stays open.
  expect(groceryTotals(ticked.groceryItems ?? []).map(({ grams, checked }) => [grams, checked])).toEqual([
    [300, true],
    [30, false],
  ]);
  // Four items were on the list; the two ticked ones for lentils go and the two for oil stay.
  expect(withoutBoughtGroceries(ticked).groceryItems).toHaveLength(2);
});
