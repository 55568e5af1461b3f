import { localDay } from '@velmo/contracts';
import { type ExclusionReason, exclusionReason } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { findFood } from '../foods/app-foods';
import { fastsOn } from '../meals/slot-now';
import { nutritionPrefs } from '../preferences';
import { checkedPlanItems } from './eaten-plan-items';
import { withNewWeek } from './new-week';

type Planned = Pick<AppState, 'nutritionPlan' | 'nutritionPrefs' | 'allergies' | 'region' | 'customFoods'>;

/** Other reasons are of taste or of the kitchen, and harm nobody. */
const HARMFUL: readonly (ExclusionReason | null)[] = ['haram', 'allergy', 'intolerance'];

/** Whether the planned meals hold something that the user must not eat. */
export function hasUnsafeMeals(state: Planned): boolean {
  const { nutritionPlan: plan } = state;
  if (!plan) return false;
  const prefs = nutritionPrefs(state, plan.createdAtUtc);
  const foodIds = plan.days.flatMap(({ meals }) =>
    meals.flatMap(({ items }) => items.map(({ foodId }) => foodId)),
  );
  return [...new Set(foodIds)].some((id) => {
    const food = findFood(state, id);
    return food !== undefined && HARMFUL.includes(exclusionReason(food, prefs));
  });
}

/** Whether a coming day has a lunch planned though the user fasts, or the meals of a fast that they don't keep. */
function missesFast(state: AppState, now: string): boolean {
  const { nutritionPlan: plan } = state;
  if (!plan) return false;
  const today = localDay(now, state.timezone);
  return plan.days.some(({ day, meals }) => {
    const hasBegun = day === today && checkedPlanItems(state, plan.id, day).size > 0;
    if (day < today || hasBegun || meals.length === 0) return false;
    return meals.some(({ slot }) => slot === 'iftar') !== fastsOn(state, day, now);
  });
}

/** Meals that the user must not eat, or not at that time, are planned anew. When none can be made, the old ones go. */
export function withSafeMeals(state: AppState, now: string, planId: () => string): AppState {
  if (!hasUnsafeMeals(state) && !missesFast(state, now)) return state;
  const { nutritionPlan: _unsafe, ...withoutMeals } = state;
  const week = withNewWeek(state, now, planId());
  return week.result.ok ? week.state : withoutMeals;
}
