/*
 * Declares the food part of the state and, key by key, how it is checked, stored and carried in
 * the profile. The type and the table go together: `stateKeys` ties each entry to its field, so a
 * new field needs an entry of the matching kind. Meals get a deeper check than the rest, down to
 * the nutrients of each component, because a single bad number would spoil the totals of a day.
 */
import {
  type Allergen,
  allergenSchema,
  checks,
  isRecord,
  type NutritionFormula,
  type NutritionPreferences,
  nutritionFormulaSchema,
  nutritionPreferencesSchema,
  type Supplement,
  type SupplementLog,
  type SupplementSchedule,
  supplementScheduleSchema,
  supplementSchema,
} from '@velmo/contracts';
import {
  customFoodSchema,
  type FoodRecord,
  type GroceryItem,
  groceryItemSchema,
  type MealComponent,
  type MealEntry,
  type Nutrients,
  type NutritionBody,
  type NutritionPlan,
  type NutritionReviewState,
  type NutritionTargets,
  nutritionBodySchema,
  nutritionPlanSchema,
  nutritionReviewStateSchema,
  nutritionTargetsSchema,
  type SavedMeal,
  type UserRecipe,
  userRecipeSchema,
} from '@velmo/nutrition';
import * as z from 'zod/mini';
import type { ScanHistoryEntry } from './records/scan-history';
import { type Damaged, stateKeys } from './state-key';

/** Meals, foods and the targets of a day. */
export type NutritionState = {
  readonly nutritionEnabled: boolean;
  /**
   * Required, so a state that lost it gets the targets of a fresh state instead of going without.
   */
  readonly targets: NutritionTargets;
  /**
   * A meal is judged as a whole: one unsound component makes the entire entry unsound.
   */
  readonly meals: readonly MealEntry[];
  readonly customFoods: readonly FoodRecord[];
  readonly allergies: readonly Allergen[];
  readonly nutritionBody?: NutritionBody;
  readonly nutritionPrefs?: NutritionPreferences;
  readonly nutritionFormula?: NutritionFormula;
  readonly nutritionPlan?: NutritionPlan;
  readonly nutritionReview?: NutritionReviewState;
  /**
   * Unlike recipes and groceries, these have neither a profile schema nor a limit in the table.
   */
  readonly savedMeals?: readonly SavedMeal[];
  readonly userRecipes?: readonly UserRecipe[];
  readonly groceryItems?: readonly GroceryItem[];
  readonly customSupplements?: readonly Supplement[];
  readonly supplementSchedules?: readonly SupplementSchedule[];
  /**
   * Kept as rows under an entity of their own, as meals are, and not as part of the profile.
   */
  readonly supplementLogs?: readonly SupplementLog[];
  /** The user's own price of 100 g, by food id. */
  readonly priceOverrides?: Readonly<Record<string, number>>;
  /** Newest first. */
  readonly scanHistory?: readonly ScanHistoryEntry[];
};

/**
 * Each of these limits is used twice in the table, as the longest list the profile's schema takes
 * and as `newest`. Both must stay the same number, so change it here and not in an entry.
 */
const MAX_CUSTOM_FOODS = 1000;
export const MAX_RECIPES = 50;
export const MAX_GROCERIES = 1000;
/**
 * Holds for supplements and for schedules separately: 100 of each, not 100 together.
 */
const MAX_SUPPLEMENTS = 100;

// It is asked about every food of years, and each call of an imported function costs a phone twice as much.
const [isPart] = [isRecord];

/** The totals of a day are made of these. */
const isSoundComponent = ({ foodId, names, quantity, nutrientSnapshot }: Damaged<MealComponent>): boolean =>
  typeof foodId === 'string' &&
  isPart(names) &&
  isPart(quantity) &&
  isPart(nutrientSnapshot) &&
  Number.isFinite(sumOf(nutrientSnapshot as Amounts));

/**
 * What is cast to this may still hold anything, and the sum shows it. 120 + null stays 120, 120 +
 * undefined is NaN, and 120 + '8' becomes the text "1208". `Number.isFinite` converts nothing, so
 * it refuses the last two.
 */
type Amounts = Readonly<Record<keyof Nutrients, number>>;

/** A nutrient that nobody knows is null, and adds nothing. One that is missing or no number spoils the sum. */
const sumOf = ({ energyKcal, proteinG, carbG, fatG, fiberG, sodiumMg }: Amounts): number =>
  energyKcal + proteinG + carbG + fatG + fiberG + sodiumMg;

/**
 * The schemas stand behind functions, so the lists among them are put together only when somebody
 * asks for them, not while the module loads.
 */
export const nutritionKeys = stateKeys<NutritionState>({
  nutritionEnabled: { kind: 'switch', inProfile: () => z.boolean() },
  targets: { kind: 'record', inProfile: () => nutritionTargetsSchema },
  meals: {
    kind: 'records',
    // The order of the checks matters: `every` needs a list, and `isSoundComponent` takes its
    // argument apart, which would throw on null if `isPart` didn't come first. A meal with an
    // empty list of components passes.
    isSound: ({ components }) =>
      Array.isArray(components) && components.every((each) => isPart(each) && isSoundComponent(each)),
    stored: 'rows',
    atFirst: 1000,
    entities: ['food_log'],
  },
  customFoods: {
    kind: 'records',
    stored: 'record',
    // Its type leaves `meta` open, which foods of the database alone have.
    inProfile: () =>
      checks.listOf(customFoodSchema as unknown as z.ZodMiniType<FoodRecord>, 0, MAX_CUSTOM_FOODS),
    newest: MAX_CUSTOM_FOODS,
  },
  allergies: { kind: 'texts', inProfile: () => checks.listOf(allergenSchema, 0, 9) },
  nutritionBody: { kind: 'record?', inProfile: () => nutritionBodySchema },
  nutritionPrefs: { kind: 'record?', inProfile: () => nutritionPreferencesSchema },
  nutritionFormula: { kind: 'record?', inProfile: () => nutritionFormulaSchema },
  nutritionPlan: { kind: 'record?', stored: 'record', inProfile: () => nutritionPlanSchema },
  nutritionReview: { kind: 'record?', inProfile: () => nutritionReviewStateSchema },
  savedMeals: { kind: 'records?', stored: 'record' },
  userRecipes: {
    kind: 'records?',
    stored: 'record',
    inProfile: () => checks.listOf(userRecipeSchema, 0, MAX_RECIPES),
    newest: MAX_RECIPES,
  },
  groceryItems: {
    kind: 'records?',
    stored: 'record',
    inProfile: () => checks.listOf(groceryItemSchema, 0, MAX_GROCERIES),
    newest: MAX_GROCERIES,
  },
  customSupplements: {
    kind: 'records?',
    inProfile: () => checks.listOf(supplementSchema, 0, MAX_SUPPLEMENTS),
    newest: MAX_SUPPLEMENTS,
  },
  supplementSchedules: {
    kind: 'records?',
    inProfile: () => checks.listOf(supplementScheduleSchema, 0, MAX_SUPPLEMENTS),
    newest: MAX_SUPPLEMENTS,
  },
  supplementLogs: { kind: 'records?', stored: 'rows', entities: ['supplement_log'] },
  priceOverrides: {
    kind: 'record?',
    // Bounds the food ids and the prices, but not how many entries there are; the lists above are
    // limited in number as well.
    inProfile: () => z.record(checks.text(1, 200), checks.numberIn(0, 100_000)),
  },
  scanHistory: { kind: 'records?', stored: 'record' },
});
