import { expect, it } from 'vitest';
import { customFoodSchema } from '../foods/food';
import { guardDietTags } from '../guards/diet-tags';
import { isHalal } from '../guards/halal';
import { foodCatalog } from './base-foods';
import { recipeCatalog, recipeFoods } from './recipe-estimates';
import { nutritionCatalogCoverage, searchableFoods } from './searchable-foods';

it('holds only what both guards would leave as it is', () => {
  expect(foodCatalog.filter((food) => guardDietTags(food) !== food).map(({ id }) => id)).toEqual([]);
  expect(searchableFoods.filter((food) => !isHalal(food)).map(({ id }) => id)).toEqual([]);
});

it('knows each food once, in a form that can be stored', () => {
  expect(new Set(searchableFoods.map(({ id }) => id)).size).toBe(60);
  expect(new Set(foodCatalog.map(({ source }) => source.externalId)).size).toBe(foodCatalog.length);
  for (const food of searchableFoods) expect(customFoodSchema.parse(food)).toStrictEqual(food);
  expect(nutritionCatalogCoverage).toMatchObject({ ingredientRecords: 44, recipeEstimates: 16 });
});

/** Energy by weight and by parts can only differ so much when a column was mixed up. */
it('has energy that fits its protein, carbohydrate, fat and fibre', () => {
  for (const { id, nutrientsPer100g } of foodCatalog) {
    const { energyKcal, proteinG, carbG, fatG } = nutrientsPer100g;
    const calculated = 4 * (proteinG ?? 0) + 4 * (carbG ?? 0) + 9 * (fatG ?? 0);
    expect(Math.abs((energyKcal ?? 0) - calculated), id).toBeLessThanOrEqual(5 + calculated * 0.2);
  }
});

it('works out the dishes from their ingredients and the weight of the finished dish', () => {
  const foodOf = (id: string) => recipeFoods.find((food) => food.id === id);
  expect(foodOf('koshari-home')?.portions[0]?.grams).toBeCloseTo(1130 / 3, 10);
  // 200 g eggs, 300 g tomato, 100 g onion, 100 g pepper and 10 g oil become 650 g.
  const kcal = 2 * 143 + 3 * 18 + 40 + 26 + 88.4;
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
