/*
 * Checks the built-in foods against the guards, the storage schema, the USDA data file and
 * hand-worked recipe sums. The staples in foodCatalog are compared with their USDA rows, while the
 * dishes are tested through recipeFoods and recipeCatalog. searchableFoods joins both lists, so
 * its tests cover staples and dishes together.
 */
import { expect, it } from 'vitest';
import usdaFoods from '../../data/usda-foods.json';
import type { UsdaFood } from '../build/tables';
import { customFoodSchema } from '../foods/food';
import { documentNutrientKeys } from '../foods/food-documents';
import { nutrientKeys } from '../foods/nutrients';
import { guardDietTags } from '../guards/diet-tags';
import { isHalal } from '../guards/halal';
import { foodCatalog } from './base-foods';
import { recipeCatalog, recipeFoods } from './recipe-estimates';
import { nutritionCatalogCoverage, searchableFoods } from './searchable-foods';

it('holds only what both guards would leave as it is', () => {
  // Compared by reference: a guard that returned an equal copy would fail here too.
  expect(foodCatalog.filter((food) => guardDietTags(food) !== food).map(({ id }) => id)).toEqual([]);
  expect(searchableFoods.filter((food) => !isHalal(food)).map(({ id }) => id)).toEqual([]);
});

it('knows each food once, in a form that can be stored', () => {
  // The list has 44 + 16 = 60 entries, so one repeated id would leave 59 in the set.
  expect(new Set(searchableFoods.map(({ id }) => id)).size).toBe(60);
  expect(new Set(foodCatalog.map(({ source }) => source.externalId)).size).toBe(foodCatalog.length);
  // Parsing may not drop, add or convert a field.
  for (const food of searchableFoods) expect(customFoodSchema.parse(food)).toStrictEqual(food);
  expect(nutritionCatalogCoverage).toMatchObject({ ingredientRecords: 44, recipeEstimates: 16 });
});

it('has the values of the USDA foods that it names', () => {
  const usdaById = new Map((usdaFoods as unknown as readonly UsdaFood[]).map((food) => [food.id, food]));
  for (const { id, nutrientsPer100g, source } of foodCatalog) {
    const usda = usdaById.get(Number(source.externalId));
    // The values in v are found by position, in the order of documentNutrientKeys; a missing one
    // becomes null.
    const values = nutrientKeys.map((key) => usda?.v[documentNutrientKeys.indexOf(key)] ?? null);
    // Object.values follows insertion order, so nutrientsPer100g must list its keys in the order
    // of nutrientKeys.
    expect([usda?.name, ...values], id).toEqual([
      source.sourceDescription,
      ...Object.values(nutrientsPer100g),
    ]);
  }
});

it('works out the dishes from their ingredients and the weight of the finished dish', () => {
  const foodOf = (id: string) => recipeFoods.find((food) => food.id === id);
  expect(foodOf('koshari-home')?.portions[0]?.grams).toBeCloseTo(1130 / 3, 10);
  // 200 g eggs, 300 g tomato, 100 g onion, 100 g pepper and 10 g oil become 650 g.
  const kcal = 2 * 143 + 3 * 18 + 40 + 26 + 88.4;
  // 494.4 kcal in 650 g gives about 76.06 kcal per 100 g.
  expect(foodOf('shakshuka-inspired')?.nutrientsPer100g.energyKcal).toBeCloseTo((kcal * 100) / 650, 8);
  expect(foodOf('egg-kareesh-breakfast')?.allergens).toMatchObject({
    milk: 'contains',
    egg: 'contains',
    wheat: 'contains',
    fish: 'absent',
  });
  const states = recipeCatalog.flatMap(({ ingredients }) =>
    ingredients.map(({ expectedState }) => expectedState),
  );
  expect(states).not.toContain(undefined);
});
