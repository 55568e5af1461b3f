/*
 * Plans each requested day with one shared planner and wraps the days with their cost, gaps and
 * notes. The kitchen comes first, since the planner cooks from it and the gaps and notes read it
 * again. The planner's intakes are read only once every day is planned, so that step has to stay
 * after the mapping.
 */
import { DayPlanner } from './day-planner';
import { foodsFor } from './foods-for';
import type { NutritionPlan } from './meal-plan';
import { planGaps } from './plan-gaps';
import type { NutritionPlanInput } from './plan-input';
import { planNotes } from './plan-notes';
import { totalCost } from './plan-summaries';
import { plannerKitchen } from './planner-kitchen';
import { preferencesFingerprint } from './preferences-fingerprint';

export const PLANNER_VERSION = 'planner-1.1.0';

/** Plans the meals of some days. The same input gives the same plan. */
export function generateNutritionPlan(input: NutritionPlanInput): NutritionPlan {
  // Without a person, foodsFor gets an undefined context and the gaps stay an empty list.
  const { prefs, formula, person, body } = input;
  const kitchen = plannerKitchen(foodsFor(person?.context, input.foods), input.templates, prefs);
  const planner = new DayPlanner(input, kitchen);
  const days = input.days.map((day) => planner.plan(day));
  const weekCost = days.length > 0 ? totalCost(days) : 0;
  return {
    id: input.planId,
    version: 1,
    createdAtUtc: input.now,
    engineVersion: PLANNER_VERSION,
    country: prefs.country,
    currency: prefs.budget.currency,
    preferencesFingerprint: preferencesFingerprint(prefs),
    formula,
    days,
    weekCost,
    gaps: person ? planGaps(planner.intakes, person, kitchen) : [],
    notes: planNotes({ days, weekCost }, kitchen.dailyBudget, body),
  };
}
