import { type CoachClientSummary, groupBy } from '@velmo/contracts';
import { knownIntake } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { previousNutritionDays } from '../../coach/cards/nutrition-days';
import { type Targeted, targetsForDay } from '../../nutrition/targets/planned-targets';
import { isStartingDay } from '../../nutrition/targets/starting-targets';

type Nutrition = Pick<AppState, 'meals' | 'nutritionEnabled' | 'timezone'> & Targeted;

/** How the last seven days went; today isn't over yet. */
export function nutritionSummary(
  state: Nutrition,
  now: string,
): NonNullable<CoachClientSummary['nutrition']> {
  const { meals, nutritionEnabled, timezone } = state;
  const window = new Set(previousNutritionDays(now, timezone));
  const eaten = meals.filter(({ localDay }) => window.has(localDay));
  const days = [...groupBy(eaten, ({ localDay }) => localDay)];

  const shareOnTarget = (nutrient: 'energyKcal' | 'proteinG', isOnTarget: (percent: number) => boolean) => {
    if (!nutritionEnabled) return null;
    const percents = days.flatMap(([day, ofDay]) => {
      const target = isStartingDay(state, day) ? 0 : targetsForDay(state, day)[nutrient];
      const known = knownIntake(
        ofDay.flatMap(({ components }) => components),
        nutrient,
      );
      return target > 0 && known !== null ? [(100 * known) / target] : [];
    });
    return percents.length > 0
      ? Math.round((100 * percents.filter(isOnTarget).length) / percents.length)
      : null;
  };
  return {
    daysLogged7: days.length,
    caloriesOnTargetPct: shareOnTarget('energyKcal', (percent) => percent >= 90 && percent <= 110),
    proteinOnTargetPct: shareOnTarget('proteinG', (percent) => percent >= 90),
  };
}
