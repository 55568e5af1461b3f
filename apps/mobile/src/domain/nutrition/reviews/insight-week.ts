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

type Logged = Pick<AppState, 'meals'> & {
  readonly [Key in 'supplementLogs' | 'customSupplements']?: AppState[Key] | undefined;
};

const WEEK = [1, 2, 3, 4, 5, 6, 7];
const YOUNGEST_WITH_REFERENCES = 14;

/** The seven days before a day, the newest first, or those of some weeks before them. The day itself isn't over yet. */
export const insightWeek = (day: string, weeksBack = 0): string[] =>
  WEEK.map((ago) => shiftDate(day, -(ago + 7 * weeksBack)));

/** Whose reference intakes the user has: nobody's where age or sex isn't known, or for a child. */
export function referencePerson(
  { nutritionBody: body, profile }: Pick<AppState, 'profile' | 'nutritionBody'>,
  now: string,
): ReferencePerson | undefined {
  const age = ageFromBody(body, { profile }, now);
  if (!body || age === null || age < YOUNGEST_WITH_REFERENCES) return undefined;
  return { age, sex: body.sex, context: body.context };
}

/** How the food and supplements logged on some days compare with what the person needs. */
export function assessLoggedDays(
  { meals, supplementLogs, customSupplements }: Logged,
  days: readonly string[],
  person: ReferencePerson | undefined,
): readonly MicronutrientAssessment[] {
  if (!person) return [];
  const eaten = meals.filter(({ localDay }) => days.includes(localDay));
  const intakes = days.map((day) => dayMicroIntake({ meals: eaten, day, supplementLogs, customSupplements }));
  return assessMicronutrients({ days: intakes, ...person });
}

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
