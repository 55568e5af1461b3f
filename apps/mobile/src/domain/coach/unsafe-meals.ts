import { type ExclusionReason, exclusionReason } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';
import { findFood } from '../nutrition/app-foods';
import { nutritionPrefs } from '../nutrition/preferences';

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
