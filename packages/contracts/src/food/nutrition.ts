import * as z from 'zod/mini';
import {
  closedRecord,
  countryCode,
  dateTime,
  integerIn,
  lenientRecord,
  listOf,
  numberIn,
  positiveNumber,
  text,
  trimmedText,
  uuidSchema,
} from '../ground/schema';
import { allergenSchema } from './food-intents';
import { nutritionGoalSchema } from './nutrition-goal';

export const mealSlotSchema = z.enum(['breakfast', 'lunch', 'dinner', 'snack', 'suhoor', 'iftar']);
export type MealSlot = z.infer<typeof mealSlotSchema>;

export const dietSchema = z.enum(['omnivore', 'vegetarian', 'vegan', 'pescatarian']);
export type Diet = z.infer<typeof dietSchema>;

/** What the user can cook with. */
export const kitchenSchema = z.enum(['none', 'microwave', 'basic', 'full']);
export type Kitchen = z.infer<typeof kitchenSchema>;

/** Where the user mostly eats. */
export const eatingContextSchema = z.enum(['cook_myself', 'family_home', 'eat_out', 'mixed', 'dorm']);

export const shoppingReachSchema = z.enum(['everywhere', 'supermarket', 'specialty']);

export const fastingSchema = z.enum(['none', 'ramadan', 'window_16_8']);
export type Fasting = z.infer<typeof fastingSchema>;

/** With "cycle", carbohydrates follow the training days. */
export const carbStyleSchema = z.enum(['balanced', 'lower', 'higher', 'cycle']);

/** How much the meal plan varies. */
export const varietySchema = z.enum(['low', 'medium', 'high']);
export type Variety = z.infer<typeof varietySchema>;

export const intoleranceSchema = z.enum(['lactose', 'gluten']);
export type Intolerance = z.infer<typeof intoleranceSchema>;

export const jobActivitySchema = z.enum(['desk', 'standing', 'active', 'manual']);
export type JobActivity = z.infer<typeof jobActivitySchema>;

const budgetSchema = lenientRecord({
  tier: integerIn(1, 5),
  perDay: z.optional(positiveNumber().check(z.lte(100_000))),
  currency: text(3, 3),
});

/** How the user eats, shops and cooks. */
export const nutritionPreferencesSchema = closedRecord({
  version: z.literal(1),
  diet: dietSchema,
  excludePork: z.boolean(),
  excludeAlcohol: z.boolean(),
  allergies: listOf(allergenSchema, 0, 9),
  intolerances: listOf(intoleranceSchema, 0, 2),
  dislikedFoodIds: listOf(text(1, 120), 0, 300),
  dislikedKeywords: listOf(text(1, 40), 0, 60),
  likedFoodIds: listOf(text(1, 120), 0, 300),
  cuisines: listOf(text(1, 40), 0, 30),
  country: countryCode(),
  mealsPerDay: integerIn(2, 6),
  snacks: integerIn(0, 3),
  fasting: fastingSchema,
  kitchen: kitchenSchema,
  maxPrepMinutes: integerIn(0, 240),
  eatingContext: eatingContextSchema,
  packedLunch: z.boolean(),
  shoppingReach: shoppingReachSchema,
  budget: budgetSchema,
  proteinPowder: z.boolean(),
  jobActivity: jobActivitySchema,
  updatedAtUtc: dateTime(),
});
export type NutritionPreferences = z.infer<typeof nutritionPreferencesSchema>;

/** The rules of the formula's fields, each required here. */
export const nutritionFormulaShape = Object.freeze({
  proteinGPerKg: numberIn(1.2, 2.6),
  fatEnergyFraction: numberIn(0.2, 0.4),
  carbStyle: carbStyleSchema,
  trainingDayKcalShift: integerIn(0, 400),
  rateKgPerWeek: numberIn(0, 1),
  variety: varietySchema,
  /** A dish may come back the next day in the same meal slot. */
  allowLeftovers: z.boolean(),
  /** The main meal's share of the day's energy. */
  mainMealShare: numberIn(0, 0.6),
});

/** What the user or the coach set apart from the usual targets; an absent field keeps its default. */
export const nutritionFormulaSchema = z.partial(closedRecord(nutritionFormulaShape));
export type NutritionFormula = z.infer<typeof nutritionFormulaSchema>;

/** One change to the preferences, the formula or the meal plan. */
export const nutritionChangeSchema = z.discriminatedUnion('field', [
  closedRecord({ field: z.literal('formula'), value: nutritionFormulaSchema }),
  closedRecord({
    field: z.literal('preferences'),
    value: z.partial(z.omit(nutritionPreferencesSchema, { version: true, updatedAtUtc: true })),
  }),
  closedRecord({
    field: z.literal('dislike'),
    foodIds: z.optional(listOf(text(0, 120), 0, 20)),
    keywords: z.optional(listOf(text(0, 40), 0, 10)),
  }),
  /** What the user eats again: the very entries of their lists. An allergy is never among them. */
  closedRecord({
    field: z.literal('eatAgain'),
    foodIds: listOf(text(1, 120), 0, 300),
    keywords: listOf(text(1, 40), 0, 60),
  }),
  closedRecord({
    field: z.literal('regenerate'),
    scope: z.enum(['today', 'week', 'meal']),
    slot: z.optional(mealSlotSchema),
  }),
]);
export type NutritionChange = z.infer<typeof nutritionChangeSchema>;

/** A wish for the meal plan that the phone doesn't understand by itself, and what it is to change. */
export const nutritionCoachRequestSchema = closedRecord({
  requestId: uuidSchema,
  prompt: trimmedText(1, 1000),
  context: closedRecord({
    languageTag: text(1, 35),
    preferences: z.omit(nutritionPreferencesSchema, { updatedAtUtc: true }),
    formula: nutritionFormulaSchema,
    goal: z.optional(nutritionGoalSchema),
  }),
});
export type NutritionCoachRequest = z.infer<typeof nutritionCoachRequestSchema>;

/** The cloud nutrition coach's answer: what it says and what it would change. */
export const nutritionCoachReplySchema = closedRecord({
  changes: listOf(nutritionChangeSchema, 0, 8),
  message: text(0, 600),
  needsClarification: z.boolean(),
  safetyFlag: z.enum(['none', 'eating_disorder', 'medical', 'pregnancy']),
});
export type NutritionCoachReply = z.infer<typeof nutritionCoachReplySchema>;
