/*
 * Checks the schema of a typed food request against one complete, valid request. Both tests spread
 * that request and replace a field or two, so a refusal can be put down to the change.
 */
import { expect, test } from 'vitest';
import { type FoodPlanTextIntent, foodPlanTextIntentSchema } from './food-intents';

/**
 * The repeated allergen is deliberate input: the list is limited in length, but its entries
 * needn't differ.
 */
const intent: FoodPlanTextIntent = {
  ingredients: [{ name: 'rice', quantity: null, unit: null }],
  pantryOnly: true,
  mealType: 'any',
  servings: null,
  targetCalories: null,
  maxCalories: 600,
  targetProteinG: null,
  allergies: ['milk', 'milk'],
  excludedIngredients: [],
  cuisine: 'egyptian',
  maxMinutes: null,
  needsClarification: false,
  clarification: null,
  safetyFlags: [],
};

test('names lose the space around them, and a name of spaces is none', () => {
  const named = (name: string) =>
    foodPlanTextIntentSchema.safeParse({
      ...intent,
      ingredients: [{ name, quantity: 0.5, unit: 'kg' }],
      excludedIngredients: [name],
    });
  expect(named('  eggs\n').data).toMatchObject({
    ingredients: [{ name: 'eggs' }],
    excludedIngredients: ['eggs'],
  });
  // Three spaces trim to an empty name, which is below the minimum of one character.
  expect(named('   ').success).toBe(false);
});

test.each<[string, object]>([
  ['an amount of nothing', { ingredients: [{ name: 'rice', quantity: 0, unit: 'g' }] }],
  ['an intolerance among the allergies', { allergies: ['gluten'] }],
  ['a limit left out instead of null', { maxMinutes: undefined }],
  ['part of a serving', { servings: 1.5 }],
])('refuses %s', (_fault, change) => {
  // Without this check, a broken base would make every refusal below pass for the wrong reason.
  expect(foodPlanTextIntentSchema.safeParse(intent).success).toBe(true);
  expect(foodPlanTextIntentSchema.safeParse({ ...intent, ...change }).success).toBe(false);
});
