import type { NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { UserFoodPrices } from '../foods/food-cost';
import type { MealTemplate } from '../foods/meal-templates';
import type { ReferencePerson } from '../intakes/reference-intakes';
import type { SizedBody } from '../targets/enough-protein';
import type { ResolvedNutritionFormula } from '../targets/nutrition-targets';
import type { NutritionPlanDay } from './meal-plan';

/** A day to plan, with what it is to hold. */
export type PlannedDay = Pick<NutritionPlanDay, 'day' | 'dayType' | 'targets'>;

export type NutritionPlanInput = {
  readonly planId: string;
  readonly now: string;
  /** Decides every choice that is left to chance. */
  readonly seed: string;
  readonly foods: readonly FoodRecord[];
  readonly templates: readonly MealTemplate[];
  readonly prefs: NutritionPreferences;
  readonly formula: ResolvedNutritionFormula;
  readonly days: readonly PlannedDay[];
  /** Tells how much protein is enough; without it the target does. */
  readonly body?: SizedBody | undefined;
  /** With it the plan cares for micronutrients. */
  readonly person?: ReferencePerson | undefined;
  /** By food id. */
  readonly priceOverrides?: UserFoodPrices | undefined;
  /** When the user last had liver. */
  readonly lastLiverDay?: string | undefined;
  /** What the user eats often. */
  readonly recentFoodIds?: readonly string[] | undefined;
};
