import type { LocalizedText, MealSlot } from '@velmo/contracts';
import type { NutritionTargets, ResolvedNutritionFormula } from '../targets/nutrition-targets';

/** A meal plan; costs are in `currency`, null where a food has no price. */
export type NutritionPlan = {
  readonly id: string;
  readonly version: 1;
  readonly createdAtUtc: string;
  /** The planner that made it. */
  readonly engineVersion: string;
  readonly country: string;
  readonly currency: string;
  /** Tells whether the preferences have changed since. */
  readonly preferencesFingerprint: string;
  readonly formula: ResolvedNutritionFormula;
  readonly days: readonly NutritionPlanDay[];
  readonly weekCost: number | null;
  readonly gaps: readonly NutritionPlanGap[];
  readonly notes: readonly NutritionPlanNote[];
};

export type NutritionPlanDay = {
  readonly day: string;
  readonly dayType: 'training' | 'rest';
  readonly targets: NutritionTargets;
  /** In the order in which the day shows them. */
  readonly meals: readonly NutritionPlanMeal[];
  readonly totals: NutritionTargets & { readonly fiberG: number };
  readonly cost: number | null;
  /** The share of the protein that comes from foods of good protein quality, 0 to 1. */
  readonly qualityProteinShare: number | null;
};

export type NutritionPlanMeal = {
  readonly id: string;
  readonly slot: MealSlot;
  /** Set, as `names`, where the meal is a whole meal template. */
  readonly templateId?: string;
  readonly names?: LocalizedText;
  readonly items: readonly NutritionPlanItem[];
  readonly kcal: number;
  readonly proteinG: number;
  readonly carbG: number;
  readonly fatG: number;
  readonly cost: number | null;
};

export type NutritionPlanItem = {
  readonly id: string;
  readonly foodId: string;
  /** Edible grams. */
  readonly grams: number;
  readonly portion: {
    readonly value: number;
    readonly unit: 'g' | 'serving' | 'piece';
    readonly portionId?: string;
  };
  readonly kcal: number;
  readonly proteinG: number;
  readonly carbG: number;
  readonly fatG: number;
  readonly cost: number | null;
  /** The food that stood here before the first swap. */
  readonly swappedFrom?: string;
};

/** A micronutrient that the plan leaves short. */
export type NutritionPlanGap = {
  readonly nutrient: string;
  readonly percentOfTarget: number;
  /** Foods that would help. */
  readonly suggestions: readonly string[];
};

export type NutritionPlanNote =
  'over_budget' | 'protein_short' | 'empty_meal_constraints_too_strict' | 'kcal_off_target';
