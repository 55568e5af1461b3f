/*
 * Finds the nutrients that the planned days leave short and names foods to make up for them.
 * Suggestions come only from ingredients the user may eat, and may cost one tier more than the
 * budget.
 */
import { type AssessedDay, assessMicronutrients } from '../intakes/assess-micronutrients';
import { nutrientBoosters } from '../intakes/nutrient-boosters';
import type { ReferencePerson } from '../intakes/reference-intakes';
import type { NutritionPlanGap } from './meal-plan';
import type { PlannerKitchen } from './planner-kitchen';

/**
 * Compared before rounding, so 69.6% counts as short although it is reported as 70.
 */
const SHORT_PERCENT = 70;
/**
 * Below this coverage a nutrient is left out, however low its percentage looks.
 */
const MIN_COVERAGE = 0.6;
const MOST_SUGGESTIONS = 4;
/** Sodium is never short, and foods seldom report these fats. */
const PASSED_OVER = ['sodiumMg', 'epaDhaG', 'omega3Ala'];

/** The micronutrients that a plan leaves short, with foods that would help. */
export function planGaps(
  days: readonly AssessedDay[],
  person: ReferencePerson,
  { allowed, prefs }: PlannerKitchen,
): NutritionPlanGap[] {
  if (days.length === 0) return [];
  // Dishes are left out, so each suggestion is a single ingredient.
  const ingredients = [...allowed.values()].filter(({ meta }) => meta?.kind === 'ingredient');
  return assessMicronutrients({ ...person, days, minDayKcal: 0 })
    .filter(
      ({ nutrient, target, percentOfTarget, coverage }) =>
        !PASSED_OVER.includes(nutrient) &&
        target > 0 &&
        percentOfTarget < SHORT_PERCENT &&
        coverage >= MIN_COVERAGE,
    )
    .map(({ nutrient, percentOfTarget }) => ({
      nutrient,
      percentOfTarget: Math.round(percentOfTarget),
      suggestions: nutrientBoosters(nutrient, ingredients, {
        country: prefs.country,
        limit: MOST_SUGGESTIONS,
        maxCostTier: prefs.budget.tier + 1,
      }).map(({ id }) => id),
    }));
}
