import { mealsOfDay, type NutritionPlanDay, rebalanceDay, summarizeDay } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { appFoods } from '../foods/app-foods';
import { bodyForProtein } from '../targets/body-for-protein';
import { dayAsEaten, dayEaten, openMeals } from './eaten-plan-items';
import { mealsAhead } from './next-planned-meal';
import { isOffKcal } from './plan-checks';

/** The day with what is still to be eaten fitted to what is left of its targets, to the energy first. */
export function withRestFitted(state: AppState, planDay: NutritionPlanDay, hour: number): NutritionPlanDay {
  const open = openMeals(state, planDay, hour);
  const openIds = new Set(open.map(({ id }) => id));
  const request = {
    day: planDay,
    foods: appFoods(state),
    eaten: dayEaten(state, planDay.day),
    doneMealIds: new Set(planDay.meals.map(({ id }) => id).filter((id) => !openIds.has(id))),
    body: bodyForProtein(state),
  };
  const fitted = rebalanceDay(request);
  if (open.length === 0 || reachesKcal(state, fitted, hour)) return fitted;
  // Foods that were kept for their protein shrink like the others.
  return rebalanceDay({ ...request, byEnergyAlone: true });
}

export const reachesKcal = (state: AppState, planDay: NutritionPlanDay, hour: number): boolean =>
  !isOffKcal(dayAsEaten(state, planDay, hour) ?? planDay.totals, planDay.targets);

/** A day that is planned when part of it is over has only the meals to come, fitted to what was eaten before them. */
export function plannedFrom(state: AppState, planDay: NutritionPlanDay, hour: number): NutritionPlanDay {
  const open = openMeals(state, planDay, hour);
  const meals = mealsAhead(planDay.meals, hour).filter((meal) => open.includes(meal));
  if (meals.length === 0) return planDay;
  const foods = new Map(appFoods(state).map((food) => [food.id, food]));
  const rest = meals.length < planDay.meals.length ? summarizeDay({ ...planDay, meals }, foods) : planDay;
  return mealsOfDay(state.meals, planDay.day).length > 0 ? withRestFitted(state, rest, hour) : rest;
}
