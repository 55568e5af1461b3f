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
  if (assessed.every(({ status }) => status === 'not_enough_data')) return null;
  return assessed.filter(({ status }) => WORTH_WATCHING.includes(status)).map(({ nutrient }) => nutrient);
}
