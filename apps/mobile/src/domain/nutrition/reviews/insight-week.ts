import { shiftDate } from '@velmo/contracts';
import {
  assessMicronutrients,
  dayMicroIntake,
  type MicronutrientAssessment,
  type NutritionPlan,
  projectMicros,
  type ReferencePerson,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { ageFromBody } from '../../person/body/age';
import { findFood } from '../foods/app-foods';
import type { Targeted } from '../targets/planned-targets';
import { wholeDays } from './whole-days';

type Logged = Pick<AppState, 'meals'> &
  Targeted & {
    readonly [Key in 'supplementLogs' | 'customSupplements']?: AppState[Key] | undefined;
  };

type Person = Pick<AppState, 'profile'> & {
  readonly nutritionBody?: AppState['nutritionBody'] | undefined;
};

const WEEK = [1, 2, 3, 4, 5, 6, 7];
const YOUNGEST_WITH_REFERENCES = 14;

/** The seven days before a day, the newest first, or those of some weeks before them. The day itself isn't over yet. */
export const insightWeek = (day: string, weeksBack = 0): string[] =>
  WEEK.map((ago) => shiftDate(day, -(ago + 7 * weeksBack)));

/** Whose reference intakes the user has: nobody's where age or sex isn't known, or for a child. */
export function referencePerson(
  { nutritionBody: body, profile }: Person,
  now: string,
): ReferencePerson | undefined {
  const age = ageFromBody(body, { profile }, now);
  if (!body || age === null || age < YOUNGEST_WITH_REFERENCES) return undefined;
  return { age, sex: body.sex, context: body.context };
}

/**
 * How the food and supplements logged on some days compare with what the person needs. Whoever tells of a nutrient asks
 * this. Days of which only half is logged can tell of enough or too much, never of too little.
 */
export function assessLoggedDays(
  state: Logged,
  days: readonly string[],
  person: ReferencePerson | undefined,
): readonly MicronutrientAssessment[] {
  if (!person) return [];
  const { supplementLogs, customSupplements } = state;
  const meals = state.meals.filter(({ localDay }) => days.includes(localDay));
  const intakes = days.map((day) => dayMicroIntake({ meals, day, supplementLogs, customSupplements }));
  const ofAll = assessMicronutrients({ days: intakes, ...person });
  const whole = wholeDays(state, days);
  if (whole.length === days.length) return ofAll;
  const ofWhole = assessMicronutrients({ days: intakes.filter(({ day }) => whole.includes(day)), ...person });
  return ofWhole.map((known, place) => {
    const all = ofAll[place] ?? known;
    if (known.status !== 'not_enough_data') return known;
    // What was logged is shown all the same.
    return TOO_LITTLE.includes(all.status) ? { ...all, status: 'not_enough_data' } : all;
  });
}

const TOO_LITTLE: readonly MicronutrientAssessment['status'][] = ['borderline', 'possibly_low'];

/** The same for the days of the meal plan, as if it were followed. */
export function assessPlannedDays(
  { customFoods }: Pick<AppState, 'customFoods'>,
  plan: NutritionPlan,
  person: ReferencePerson | undefined,
): readonly MicronutrientAssessment[] {
  if (!person) return [];
  const days = plan.days.map(({ meals }) => {
    const items = meals.flatMap((meal) => meal.items);
    const { energyKcal, micros, coverage } = projectMicros(
      items.flatMap(({ foodId, grams }) => {
        const food = findFood({ customFoods }, foodId);
        return food ? [{ food, grams }] : [];
      }),
    );
    return { energyKcal, food: micros, supplements: {}, coverage };
  });
  // A light day of a plan is still a whole day.
  return assessMicronutrients({ days, minDayKcal: 0, ...person });
}
