import type { MicronutrientAssessment } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { ageFromBody } from '../../person/body/age';
import type { Targeted } from '../targets/planned-targets';
import { eatenAsPlanned } from './eaten-as-planned';
import { assessLoggedDays, insightWeek } from './insight-week';
import { wholeDays } from './whole-days';

type Eater = Pick<AppState, 'meals' | 'profile'> &
  Targeted & {
    readonly [Key in 'supplementLogs' | 'customSupplements' | 'nutritionBody']?: AppState[Key] | undefined;
  };

const YOUNGEST_WITH_REFERENCES = 14;
const WORTH_WATCHING: readonly string[] = ['possibly_low', 'above_upper_limit', 'high_sodium'];

/**
 * The micronutrients of which the seven days before today had too little or too much. Null where nobody can tell:
 * too little was logged, or age and sex aren't known.
 */
export function nutrientsToWatch(
  state: Eater,
  today: string,
): readonly MicronutrientAssessment['nutrient'][] | null {
  const { nutritionBody: body } = state;
  const age = ageFromBody(body, state, today);
  if (!body || age === null) return null;
  const week = wholeDays(state, insightWeek(today));
  const assessed = assessLoggedDays(state, week, {
    age: Math.max(YOUNGEST_WITH_REFERENCES, age),
    sex: body.sex,
    context: body.context,
  });
  if (assessed.every(({ status }) => status === 'not_enough_data')) return null;
  const isPlanned = eatenAsPlanned(state.meals.filter(({ localDay }) => week.includes(localDay)));
  return assessed
    .filter(({ status }) => WORTH_WATCHING.includes(status) && !(isPlanned && status === 'high_sodium'))
    .map(({ nutrient }) => nutrient);
}
