import type { CoachAction } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { withNewWeek } from '../../nutrition/planning/new-week';
import { withSafeMeals } from '../../nutrition/planning/unsafe-meals';
import { withTargetsAnew } from '../../nutrition/targets/targets-anew';
import type { ActionOf } from './action-check';

export function withNutritionGoal(
  state: AppState,
  { goal, targetsMode }: ActionOf<'nutritionGoal'>,
  now: string,
): AppState {
  const { nutritionBody: old } = state;
  if (!old) throw new Error('NUTRITION_SETUP');
  const nutritionBody = { ...old, ...(goal && { goal }), ...(targetsMode && { targetsMode }) };
  return withTargetsAnew(state, { ...state, nutritionBody }, now);
}

export function withNutritionTargets(
  state: AppState,
  { energyKcal, proteinG, carbG, fatG }: ActionOf<'nutritionTargets'>,
): AppState {
  const { nutritionBody: body } = state;
  return {
    ...state,
    targets: { energyKcal, proteinG, carbG, fatG },
    ...(body && { nutritionBody: { ...body, targetsMode: 'manual' as const } }),
  };
}

/** The meals planned anew where a change asks for it, or where it makes those of the plan unsafe to eat. */
export function withMealsReplanned(
  state: AppState,
  actions: readonly CoachAction[],
  now: string,
  planId: () => string,
): AppState {
  if (!state.nutritionPlan && !actions.some(promisesMeals)) return state;
  const planned = actions.some(asksForNewMeals) ? withNewWeek(state, now, planId()).state : state;
  return actions.some(({ kind }) => kind === 'nutrition') ? withSafeMeals(planned, now, planId) : planned;
}

const asksForNewMeals = (action: CoachAction): boolean =>
  action.kind === 'nutritionGoal' || action.kind === 'nutritionTargets' || promisesMeals(action);

/** "A new week of meals" was agreed to. */
const promisesMeals = (action: CoachAction): boolean =>
  action.kind === 'nutrition' && action.changes.some(({ field }) => field === 'regenerate');
