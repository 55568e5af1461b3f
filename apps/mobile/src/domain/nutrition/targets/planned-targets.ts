import type { NutritionTargets } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';

/** What to eat on a day: as planned, else as set. */
export const targetsForDay = (
  { nutritionPlan, targets }: Pick<AppState, 'nutritionPlan' | 'targets'>,
  day: string,
): NutritionTargets => nutritionPlan?.days.find((each) => each.day === day)?.targets ?? targets;

/** Changes the targets of the planned days from today on, which hold there in place of the user's own. */
export function withPlannedTargets(
  state: AppState,
  today: string,
  change: (targets: NutritionTargets) => NutritionTargets,
): AppState {
  const { nutritionPlan: plan } = state;
  if (!plan?.days.some(({ day }) => day >= today)) return state;
  const days = plan.days.map((each) =>
    each.day < today ? each : { ...each, targets: change(each.targets) },
  );
  return { ...state, nutritionPlan: { ...plan, days } };
}
