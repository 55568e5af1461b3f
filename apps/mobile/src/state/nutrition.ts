import type {
  Allergen,
  NutritionFormula,
  NutritionPreferences,
  Supplement,
  SupplementLog,
  SupplementSchedule,
} from '@velmo/contracts';
import type {
  FoodRecord,
  GroceryItem,
  MealEntry,
  NutritionBody,
  NutritionPlan,
  NutritionReviewState,
  NutritionTargets,
  SavedMeal,
  UserRecipe,
} from '@velmo/nutrition';
import type { ScanHistoryEntry } from './records/scan-history';

/** Meals, foods and the targets of a day. */
export type NutritionState = {
  readonly nutritionEnabled: boolean;
  readonly targets: NutritionTargets;
  readonly meals: readonly MealEntry[];
  readonly customFoods: readonly FoodRecord[];
  readonly allergies: readonly Allergen[];
  readonly nutritionBody?: NutritionBody;
  readonly nutritionPrefs?: NutritionPreferences;
  readonly nutritionFormula?: NutritionFormula;
  readonly nutritionPlan?: NutritionPlan;
  readonly nutritionReview?: NutritionReviewState;
  readonly savedMeals?: readonly SavedMeal[];
  readonly userRecipes?: readonly UserRecipe[];
  readonly groceryItems?: readonly GroceryItem[];
  readonly customSupplements?: readonly Supplement[];
  readonly supplementSchedules?: readonly SupplementSchedule[];
  readonly supplementLogs?: readonly SupplementLog[];
  /** The user's own price of 100 g, by food id. */
  readonly priceOverrides?: Readonly<Record<string, number>>;
  /** Newest first. */
  readonly scanHistory?: readonly ScanHistoryEntry[];
};
