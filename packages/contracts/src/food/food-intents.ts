import * as z from 'zod/mini';
import { closedRecord, integerIn, listOf, positiveNumber, text, trimmedText } from '../ground/schema';

/** The allergens that the app tracks; gluten and lactose are intolerances. */
export const allergenSchema = z.enum([
  'milk',
  'egg',
  'wheat',
  'soy',
  'peanut',
  'tree_nut',
  'sesame',
  'fish',
  'shellfish',
]);
export type Allergen = z.infer<typeof allergenSchema>;

/** The units in which a user says what is in the kitchen. */
export const pantryUnitSchema = z.enum(['g', 'kg', 'ml', 'l', 'piece', 'cup', 'tbsp', 'tsp', 'serving']);
export type PantryUnit = z.infer<typeof pantryUnitSchema>;

const ingredientSchema = closedRecord({
  name: trimmedText(1, 80),
  quantity: z.nullable(positiveNumber().check(z.lte(10_000))),
  unit: z.nullable(pantryUnitSchema),
});

/** A typed food request as understood, whether the phone or the server read it. */
export const foodPlanTextIntentSchema = closedRecord({
  ingredients: listOf(ingredientSchema, 0, 20),
  pantryOnly: z.boolean(),
  mealType: z.enum(['breakfast', 'lunch', 'dinner', 'snack', 'any']),
  servings: z.nullable(integerIn(1, 8)),
  targetCalories: z.nullable(integerIn(100, 3000)),
  maxCalories: z.nullable(integerIn(100, 3000)),
  targetProteinG: z.nullable(integerIn(5, 200)),
  allergies: listOf(allergenSchema, 0, 9),
  excludedIngredients: listOf(trimmedText(1, 80), 0, 20),
  cuisine: z.enum(['egyptian', 'levantine', 'gulf', 'mediterranean', 'any']),
  maxMinutes: z.nullable(integerIn(5, 240)),
  needsClarification: z.boolean(),
  clarification: z.nullable(text(0, 300)),
  safetyFlags: listOf(z.enum(['eating_disorder', 'medical']), 0, 2),
});
export type FoodPlanTextIntent = z.infer<typeof foodPlanTextIntentSchema>;
