import { type CoachClientSummary, groupBy } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { previousNutritionDays } from '../../coach/cards/nutrition-days';

type Nutrition = Pick<AppState, 'meals' | 'targets' | 'nutritionEnabled' | 'timezone'>;

/** How the last seven days went; today isn't over yet. */
export function nutritionSummary(
  { meals, targets, nutritionEnabled, timezone }: Nutrition,
  now: string,
): NonNullable<CoachClientSummary['nutrition']> {
  const window = new Set(previousNutritionDays(now, timezone));
  const eaten = meals.filter(({ localDay }) => window.has(localDay));
  const days = [...groupBy(eaten, ({ localDay }) => localDay).values()];

  const shareOnTarget = (nutrient: 'energyKcal' | 'proteinG', isOnTarget: (share: number) => boolean) => {
    const target = targets[nutrient];
    if (!nutritionEnabled || !(target > 0) || days.length === 0) return null;
    const onTarget = days.filter((day) => isOnTarget(percentOf(total(day, nutrient), target)));
    return Math.round((100 * onTarget.length) / days.length);
  };
  return {
    daysLogged7: days.length,
    caloriesOnTargetPct: shareOnTarget('energyKcal', (percent) => percent >= 90 && percent <= 110),
    proteinOnTargetPct: shareOnTarget('proteinG', (percent) => percent >= 90),
  };
}

const percentOf = (value: number, target: number): number => (100 * value) / target;

/** What isn't known counts as nothing. */
const total = (meals: readonly MealEntry[], nutrient: 'energyKcal' | 'proteinG'): number =>
  meals
    .flatMap(({ components }) => components)
    .reduce((sum, { nutrientSnapshot }) => sum + (nutrientSnapshot[nutrient] ?? 0), 0);
