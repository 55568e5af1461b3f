import { localDay, shiftDate } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { dayWeighed } from '../../person/body/weight-log';
import { completeNutritionDays } from './food-days';

type Logged = Pick<AppState, 'meals' | 'bodyweights' | 'nutritionReview' | 'timezone'>;

const WINDOW_DAYS = 21;

/** What the next look at the weight's trend has to go by. */
export type TrendEvidence = {
  /** Days with food in the log, newest first; today isn't over yet. */
  readonly foodDays: readonly string[];
  /** Those of them that the user called complete. */
  readonly completeDays: readonly string[];
  readonly weighInDays: number;
};

export function trendEvidence(state: Logged, now: string): TrendEvidence {
  const today = localDay(now, state.timezone);
  const firstDay = shiftDate(today, -WINDOW_DAYS);
  const isPast = (day: string) => day >= firstDay && day < today;
  const foodDays = new Set(state.meals.map((meal) => meal.localDay).filter(isPast));
  const weighIns = state.bodyweights
    .map((entry) => dayWeighed(entry, state.timezone))
    .filter((day) => day >= firstDay);
  return {
    foodDays: [...foodDays].sort().reverse(),
    completeDays: completeNutritionDays(state, firstDay).filter(isPast),
    weighInDays: new Set(weighIns).size,
  };
}
