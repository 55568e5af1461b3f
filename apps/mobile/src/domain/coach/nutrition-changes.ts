import type { CoachAction } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { withNewWeek } from '../nutrition/planning/new-week';
import { withSafeMeals } from '../nutrition/planning/unsafe-meals';
import type { ActionOf } from './actions/action-check';

export function withNutritionGoal(
  state: AppState,
  { goal, targetsMode }: ActionOf<'nutritionGoal'>,
): AppState {
  const { nutritionBody: body } = state;
  if (!body) throw new Error('NUTRITION_SETUP');
  return {
    ...state,
    nutritionBody: { ...body, ...(goal && { goal }), ...(targetsMode && { targetsMode }) },
  };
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

/** The meals planned anew, where there is a plan and a change asks for it or makes it unsafe to eat. */
export function withMealsReplanned(
  state: AppState,
  actions: readonly CoachAction[],
  now: string,
  planId: () => string,
): AppState {
  if (!state.nutritionPlan) return state;
  const planned = actions.some(asksForNewMeals) ? withNewWeek(state, now, planId()).state : state;
  return actions.some(({ kind }) => kind === 'nutrition') ? withSafeMeals(planned, now, planId) : planned;
}

const asksForNewMeals = (action: CoachAction): boolean =>
  action.kind === 'nutritionGoal' ||
  action.kind === 'nutritionTargets' ||
  (action.kind === 'nutrition' && action.changes.some(({ field }) => field === 'regenerate'));
