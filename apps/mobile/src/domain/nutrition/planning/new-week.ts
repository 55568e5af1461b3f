import { localDay } from '@velmo/contracts';
import { foodAllowed, type NutritionPlan, type NutritionPlanDay, summarizeDay } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { appFoods } from '../foods/app-foods';
import { nutritionPrefs } from '../preferences';
import { awaitsTargets } from '../targets/special-care';
import { hasStartingTargets } from '../targets/starting-targets';
import { withTargetsAnew } from '../targets/targets-anew';
import { checkedPlanItems } from './eaten-plan-items';
import { plannedFrom } from './rest-of-day';
import { buildWeekPlan, replacePlanDay, type WeekPlanResult } from './week-plan';

export type NewWeek = { readonly state: AppState; readonly result: WeekPlanResult };

/** Plans the meals of the next seven days. What was ticked today stays ticked; without a plan the old one stays. */
export function withNewWeek(before: AppState, now: string, id: string): NewWeek {
  // Whoever has a goal keeps it: only who has none yet gets one with their first plan.
  const state = hasStartingTargets(before) ? withTargetsAnew(before, before, now) : before;
  const result: WeekPlanResult =
    state.nutritionBody && awaitsTargets(state, now)
      ? { ok: false, reason: 'special_context' }
      : buildWeekPlan(state, now, { id, seed: id });
  if (!result.ok) return { state: before, result };
  const today = localDay(now, state.timezone);
  const { nutritionPlan: old } = state;
  const begun = old?.days.find(({ day }) => day === today);
  const ticked = old ? checkedPlanItems(state, old.id, today) : new Set<string>();
  if (!old || !begun || ticked.size === 0) {
    const first = result.plan.days.find(({ day }) => day === today);
    const plan = first
      ? replacePlanDay(result.plan, plannedFrom(state, first, new Date(now).getHours()))
      : result.plan;
    return { state: { ...state, nutritionPlan: plan }, result: { ok: true, plan } };
  }
  const plan = withBegunDay(state, result.plan, begun, ticked, now);
  const meals = state.meals.map((meal) =>
    meal.planRef?.planId === old.id && meal.planRef.day === today
      ? { ...meal, planRef: { ...meal.planRef, planId: plan.id } }
      : meal,
  );
  return { state: { ...state, meals, nutritionPlan: plan }, result: { ok: true, plan } };
}

/** Brings a plan back that another took the place of. What is ticked of its meals is ticked again. */
export function withOldWeek(state: AppState, old: NutritionPlan): AppState {
  const current = state.nutritionPlan;
  const isOfOld = ({ planRef }: AppState['meals'][number]): boolean =>
    planRef !== undefined &&
    planRef.planId === current?.id &&
    old.days.some(
      ({ day, meals }) =>
        day === planRef.day &&
        meals.some(
          ({ id, items }) =>
            id === planRef.mealId &&
            planRef.itemIds.every((itemId) => items.some((item) => item.id === itemId)),
        ),
    );
  const meals = state.meals.map((meal) =>
    meal.planRef && isOfOld(meal) ? { ...meal, planRef: { ...meal.planRef, planId: old.id } } : meal,
  );
  return { ...state, meals, nutritionPlan: old };
}

/** The new plan goes on with the day as it was begun, without what the user can't eat any more. */
function withBegunDay(
  state: AppState,
  plan: NutritionPlan,
  begun: NutritionPlanDay,
  ticked: ReadonlySet<string>,
  now: string,
): NutritionPlan {
  const fresh = plan.days.find(({ day }) => day === begun.day);
  if (!fresh) return plan;
  const prefs = nutritionPrefs(state, now);
  const foods = new Map(appFoods(state).map((food) => [food.id, food]));
  const isFine = (foodId: string) => {
    const food = foods.get(foodId);
    return food !== undefined && foodAllowed(food, prefs);
  };
  const meals = begun.meals.flatMap((meal) => {
    const stays = meal.items.every((item) => ticked.has(item.id) || isFine(item.foodId));
    if (stays) return [meal];
    if (meal.items.some((item) => ticked.has(item.id))) {
      return [{ ...meal, items: meal.items.filter((item) => ticked.has(item.id) || isFine(item.foodId)) }];
    }
    return fresh.meals.filter(({ slot }) => slot === meal.slot).slice(0, 1);
  });
  return replacePlanDay(plan, summarizeDay({ ...fresh, meals }, foods));
}
