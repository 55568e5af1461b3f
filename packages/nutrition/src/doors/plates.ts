export { type BoughtDish, boughtReadyIn, isBoughtReady, partedPlan } from '../planning/bought-ready';
export { type CheaperSwap, cheaperSwaps } from '../planning/cheaper-swaps';
export {
  fittingReason,
  type RestaurantPick,
  type RestaurantRequest,
  restaurantCuisines,
  restaurantPicks,
} from '../planning/eating-out';
export { EATING_OUT_TIPS } from '../planning/eating-out-texts';
export { type ExclusionReason, exclusionReason, foodAllowed } from '../planning/food-exclusions';
export { dailyBudget, defaultNutritionPreferences, preferenceAffinity } from '../planning/food-preferences';
export { FRIDGE_DAYS, type MealPrepItem, type MealPrepSession, mealPrepPlan } from '../planning/meal-prep';
export type { PantryAnswer, PantryReason, PantryRefusal, PantrySuggestion } from '../planning/pantry-answer';
export { PANTRY_STAPLE_IDS, type PantryPrice, type PantryRequest } from '../planning/pantry-request';
export { summarizeDay, summarizeMeal } from '../planning/plan-summaries';
export { type RebalanceRequest, rebalanceDay } from '../planning/rebalance-day';
export { suggestPantryMeals } from '../planning/suggest-pantry-meals';
export { applySwap, applySwapEverywhere, type SwapChoice, type SwapTarget } from '../planning/swap-items';
export {
  SWAP_KCAL_TOLERANCE,
  type SwapOption,
  type SwapRequest,
  swapOptions,
} from '../planning/swap-options';
