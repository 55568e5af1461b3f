import type { MicronutrientAssessment } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { Targeted } from '../targets/planned-targets';
import { assessLoggedDays, insightWeek, referencePerson } from './insight-week';

type Eater = Pick<AppState, 'meals' | 'profile'> &
  Targeted & {
    readonly [Key in 'supplementLogs' | 'customSupplements' | 'nutritionBody']?: AppState[Key] | undefined;
  };

const WORTH_WATCHING: readonly string[] = ['possibly_low', 'above_upper_limit', 'high_sodium'];

/**
 * The micronutrients of which the seven days before today had too little or too much. Null where nobody can tell:
 * too little was logged, or age and sex aren't known.
 */
export function nutrientsToWatch(
  state: Eater,
  today: string,
): readonly MicronutrientAssessment['nutrient'][] | null {
  const week = insightWeek(today);
  const assessed = assessLoggedDays(state, week, referencePerson(state, today));
  const toWatch = assessed.filter(({ status }) => WORTH_WATCHING.includes(status));
  const unknown = assessed.filter(({ status }) => status === 'not_enough_data');
  // The salt of some meals that is fine says nothing of the rest.
  if (toWatch.length === 0 && 2 * unknown.length >= assessed.length) return null;
  return toWatch.map(({ nutrient }) => nutrient);
}
