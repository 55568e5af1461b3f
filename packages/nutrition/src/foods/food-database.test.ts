/*
 * Checks the shipped food data itself, read through the same functions that the app calls. Reading
 * runs no guards and folds no names, but relies on that having been done when the documents were
 * made, so these tests are where data that breaks the rules shows up. The lists are remembered
 * within the module, so the tests share one reading of each document.
 */
import { expect, it } from 'vitest';
import { guardDietTags } from '../guards/diet-tags';
import { haramReason } from '../guards/halal';
import { foodProteinQuality } from '../intakes/protein-quality';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { foldedNames } from './decode-food';
import {
  databaseFood,
  databaseFoods,
  foodDbVersion,
  foodIconIds,
  haramWithheld,
  referenceFood,
  referenceFoods,
} from './food-database';
import { CATEGORY_NAMES, CUISINE_NAMES, GROUP_NAMES } from './food-names';
import { mealTemplates } from './meal-templates';

const allFoods = () => [...databaseFoods(), ...referenceFoods()];

it('ships foods that the guards would neither change nor withhold', () => {
  for (const food of allFoods()) {
    // `toBe` asks for the very same object: a guard that had to correct the tags would hand back
    // another one.
    expect(guardDietTags(food), food.id).toBe(food);
    expect(haramReason(food), food.id).toBeNull();
  }
});

it('ships names and other names as the search folds them', () => {
  for (const food of allFoods()) {
    const { ar, en, arEG = '' } = food.names;
    const names = new Set([ar, en, arEG].map(normalizeFoodSearch).filter(Boolean));
    const others = food.aliases.map(normalizeFoodSearch);
    expect(foldedNames(food), food.id).toEqual([[...names].join('|'), others.join('|')]);
    expect(others, food.id).toEqual(food.aliases);
  }
});

it('remembers what it withholds and leaves out, and never offers it', () => {
  // The maps of withheld foods are filled by reading the documents, so both must be read before
  // they are looked at.
  allFoods();
  expect(haramWithheld.database.get('vanilla-extract')).toBe('alcohol');
  expect(haramWithheld.reference.get('ref-167514')).toBe('pork');
  for (const id of ['vanilla-extract', 'ref-167514', 'in-boondi-ladoo', 'no-such-food']) {
    expect(databaseFood(id), id).toBeUndefined();
  }
  // This one is left out for another reason than halal, so it must not be listed with the withheld
  // foods.
  expect(haramWithheld.database.has('in-boondi-ladoo')).toBe(false);
});

it('finds foods of both documents by id', () => {
  expect(databaseFood('cheese-qarish')).toMatchObject({
    version: foodDbVersion,
    countryCodes: [],
    allergens: { milk: 'contains', egg: 'absent' },
    nutrientsPer100g: { energyKcal: 72, proteinG: 12.4 },
    meta: { kind: 'ingredient', slots: ['breakfast', 'dinner', 'snack', 'suhoor'], costPer100g: { EG: 9 } },
  });
  // The prefix "ref-" sends the lookup to the reference foods, which must yield the same object
  // and not a second copy.
  expect(databaseFood('ref-167512')).toBe(referenceFood('ref-167512'));
  expect(databaseFood('ref-167512')?.meta?.tier).toBe('reference');
  expect(foodDbVersion).toMatch(/^fooddb-[0-9a-f]{10}-accuracy-20261018$/);
  expect(databaseFoods()).toBe(databaseFoods());
});

it.each([
  ['grilled chicken breast', 'chicken-breast-grilled'],
  ['egyptian white rice', 'eg-white-rice'],
  ['tea without sugar', 'tea-plain'],
  ['tea with sugar', 'tea-sugar'],
  ['كشري', 'eg-koshary'],
  ['عيش بلدي', 'bread-baladi'],
  ['شاورما فراخ', 'eg-sandwich-shawarma-chicken'],
])('has a food called "%s"', (name, id) => {
  const food = databaseFood(id);
  const { ar = '', en = '', arEG = '' } = food?.names ?? {};
  const names = [ar, en, arEG, ...(food?.aliases ?? [])].map(normalizeFoodSearch);
  expect(names).toContain(normalizeFoodSearch(name));
});

it.each([
  ['beef-mince-cooked', 'excellent'],
  ['eg-kofta-grilled', 'excellent'],
  ['eg-koshary', 'good'],
])('rates the protein of %s as %s', (id, band) => {
  const food = databaseFood(id);
  // A food that is missing gives undefined here and fails the comparison.
  expect(food && foodProteinQuality(food)?.band).toBe(band);
});

it('uses only ids, groups, cuisines and icons that the app knows', () => {
  const foods = allFoods();
  // Uniqueness has to hold across both documents together.
  expect(new Set(foods.map(({ id }) => id)).size).toBe(foods.length);
  for (const { id, meta } of foods) {
    expect(meta && (meta.group in CATEGORY_NAMES || meta.group in GROUP_NAMES), id).toBe(true);
    if (meta?.cuisine) expect(CUISINE_NAMES, id).toHaveProperty(meta.cuisine);
    expect(foodIconIds).toContain(meta?.icon);
  }
});

it('calls the usual portion by a name that weighs as much', () => {
  for (const { id, portions, meta } of databaseFoods()) {
    const named = portions.find(({ names }) => names.en === meta?.servingName?.en);
    // Foods whose serving name matches none of their portions are passed over.
    if (named) expect(meta?.servingG, id).toBe(named.grams);
  }
});

it('offers ready-made meals for every slot, of foods that it has', () => {
  const meals = mealTemplates();
  expect(meals.length).toBeGreaterThanOrEqual(60);
  expect(new Set(meals.map(({ slot }) => slot)).size).toBe(6);
  for (const { id, items } of meals) {
    for (const { foodId } of items) expect(databaseFood(foodId), id).toBeDefined();
  }
  expect(meals.flatMap(({ items }) => items)).toContainEqual({ foodId: 'eg-ful-oil-lemon', servings: 1 });
});
