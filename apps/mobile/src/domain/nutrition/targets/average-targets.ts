import type { NutritionTargets } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { computeSmartTargets } from './smart-targets';
import { needsProfessional } from './special-care';
import { acceptedOffsetKcal, withOffset } from './trend-offset';

/** What an average day holds by today's body and activity; null where the numbers aren't the app's own work. */
export function averageTargets(state: AppState, now: string): NutritionTargets | null {
  if (state.nutritionBody?.targetsMode !== 'smart' || needsProfessional(state, now)) return null;
  const smart = computeSmartTargets(state, now);
  if (smart?.status !== 'ok') return null;
  const { energyKcal, proteinG, carbG, fatG } = withOffset(
    smart.average,
    acceptedOffsetKcal(state, smart, now),
  );
  return { energyKcal, proteinG, carbG, fatG };
}
