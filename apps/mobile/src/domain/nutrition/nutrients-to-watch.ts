import { shiftDate } from '@velmo/contracts';
import { assessMicronutrients, dayMicroIntake, type MicronutrientAssessment } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';
import { ageFromBody } from './age';

type Eater = Pick<AppState, 'meals' | 'profile'> & {
  readonly [Key in 'supplementLogs' | 'customSupplements' | 'nutritionBody']?: AppState[Key] | undefined;
};

const DAYS = [1, 2, 3, 4, 5, 6, 7];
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
  const { supplementLogs, customSupplements, nutritionBody: body } = state;
  const age = ageFromBody(body, state, today);
  if (!body || age === null) return null;
  const days = DAYS.map((ago) => shiftDate(today, -ago));
  const meals = state.meals.filter(({ localDay }) => days.includes(localDay));
  const assessed = assessMicronutrients({
    days: days.map((day) => dayMicroIntake({ meals, day, supplementLogs, customSupplements })),
    age: Math.max(YOUNGEST_WITH_REFERENCES, age),
    sex: body.sex,
    context: body.context,
  });
  if (assessed.every(({ status }) => status === 'not_enough_data')) return null;
  return assessed.filter(({ status }) => WORTH_WATCHING.includes(status)).map(({ nutrient }) => nutrient);
}
