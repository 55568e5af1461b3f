/*
 * Sums up how the seven days before today were logged and how many of them met the energy and
 * protein targets. Meals are grouped by their local day, and each share is then taken only over
 * days that can be judged.
 */
import { type CoachClientSummary, groupBy } from '@velmo/contracts';
import { knownIntake, lacksProtein } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { previousNutritionDays } from '../../coach/cards/nutrition-days';
import { bodyForProtein, type ProteinBody } from '../../nutrition/targets/body-for-protein';
import { type Targeted, targetsForDay } from '../../nutrition/targets/planned-targets';
import { isStartingDay } from '../../nutrition/targets/starting-targets';

type Nutrition = Pick<AppState, 'meals' | 'nutritionEnabled' | 'timezone'> & Targeted & ProteinBody;

/** How the last seven days went; today isn't over yet. */
export function nutritionSummary(
  state: Nutrition,
  now: string,
): NonNullable<CoachClientSummary['nutrition']> {
  const { meals, nutritionEnabled, timezone } = state;
  const window = new Set(previousNutritionDays(now, timezone));
  const eaten = meals.filter(({ localDay }) => window.has(localDay));
  const days = [...groupBy(eaten, ({ localDay }) => localDay)];

  const shareOnTarget = (
    nutrient: 'energyKcal' | 'proteinG',
    isOnTarget: (eaten: number, target: number) => boolean,
  ) => {
    if (!nutritionEnabled) return null;
    // A day without a target, or whose intake isn't known, is left out of both parts of the
    // fraction rather than counted as a miss.
    const known = days.flatMap(([day, ofDay]) => {
      // The zero marks a day that still runs on the starting targets, and the check below drops
      // it: nobody is judged by targets they didn't choose.
      const target = isStartingDay(state, day) ? 0 : targetsForDay(state, day)[nutrient];
      const eaten = knownIntake(
        ofDay.flatMap(({ components }) => components),
        nutrient,
      );
      return target > 0 && eaten !== null ? [isOnTarget(eaten, target)] : [];
    });
    // Two days on target of three known give 67. With no known day the share is null, which is
    // different from 0 %.
    return known.length > 0 ? Math.round((100 * known.filter(Boolean).length) / known.length) : null;
  };
  const body = bodyForProtein(state);
  return {
    daysLogged7: days.length,
    caloriesOnTargetPct: shareOnTarget(
      'energyKcal',
      (eaten, target) => eaten >= 0.9 * target && eaten <= 1.1 * target,
    ),
    proteinOnTargetPct: shareOnTarget('proteinG', (eaten, target) => !lacksProtein(eaten, target, body)),
  };
}
