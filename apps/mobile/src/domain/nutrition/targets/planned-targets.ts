import { localDay } from '@velmo/contracts';
import type { NutritionTargets } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';

/** What decides how much to eat. */
export type Targeted = Pick<AppState, 'targets'> & {
  readonly nutritionPlan?: AppState['nutritionPlan'] | undefined;
};

/** What to eat on a day: as planned, else as set. Whoever names a day's target asks this. */
export const targetsForDay = ({ nutritionPlan, targets }: Targeted, day: string): NutritionTargets =>
  nutritionPlan?.days.find((each) => each.day === day)?.targets ?? targets;

/**
 * The state after a change. Where that changed the targets, the days planned from today on follow them, whoever it was:
 * the user, a review, or another phone. A new plan has them already.
 */
export function withPlannedTargets(before: AppState, state: AppState, now: string): AppState {
  const { nutritionPlan: plan, targets } = state;
  if (!plan || plan !== before.nutritionPlan || targets === before.targets) return state;
  const today = localDay(now, state.timezone);
  const move = (planned: NutritionTargets): NutritionTargets => {
    // Own numbers are the same on each day.
    if (state.nutritionBody?.targetsMode === 'manual') return targets;
    const moved = (key: keyof NutritionTargets) =>
      Math.max(0, planned[key] + targets[key] - before.targets[key]);
    return {
      ...planned,
      energyKcal: moved('energyKcal'),
      proteinG: moved('proteinG'),
      carbG: moved('carbG'),
      fatG: moved('fatG'),
    };
  };
  const days = plan.days.map((each) => (each.day < today ? each : { ...each, targets: move(each.targets) }));
  return { ...state, nutritionPlan: { ...plan, days } };
}
