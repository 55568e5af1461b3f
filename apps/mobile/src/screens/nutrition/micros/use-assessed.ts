/*
 * Gathers from the app state what the micronutrient screen shows. Rows come from the meal plan or
 * from the logged week, depending on the mode, while the missing-data report, the usable days and
 * the protein flag are taken from logged meals in either mode. Both computations are memoised on
 * the state they read, so they run again when that or the local day changes.
 */
import { type MicronutrientAssessment, type MissingMicroReport, missingMicroReport } from '@velmo/nutrition';
import { useMemo } from 'react';
import {
  assessLoggedDays,
  assessPlannedDays,
  insightWeek,
  referencePerson,
} from '../../../domain/nutrition/reviews/insight-week';
import { wholeDays } from '../../../domain/nutrition/reviews/whole-days';
import { ageFromBody } from '../../../domain/person/body/age';
import { partsOf } from '../../../state/parts-of';
import { useAppState } from '../../../store/app-context';
import { useLocalDay } from '../../../ui/use-local-day';

export type MicrosMode = 'logged' | 'plan';

export type Assessed = {
  readonly rows: readonly MicronutrientAssessment[];
  /** How many days were logged from morning to night. */
  readonly usableDays: number;
  /** Age or sex is missing. */
  readonly needsBody: boolean;
  /** What the logged foods don't tell. */
  readonly missing: MissingMicroReport;
  readonly hasProtein: boolean;
};

const SMALLEST_UNKNOWN_SHARE = 0.05;

/**
 * Built once outside the hook, so each render passes the same selector.
 */
const loggedParts = partsOf('meals', 'supplementLogs', 'customSupplements', 'targets', 'nutritionPlan');

/** How the food of the past week, or of the meal plan, compares with the user's reference intakes. */
export function useAssessed(mode: MicrosMode): Assessed {
  const today = useLocalDay();
  const person = useAppState((state) => referencePerson(state, today));
  // Kept apart from person: someone may have given age and sex and still have no reference person,
  // as the child in the tests does.
  const needsBody = useAppState(
    (state) => ageFromBody(state.nutritionBody, state, today) === null || !state.nutritionBody,
  );
  const logged = useAppState(loggedParts);
  const customFoods = useAppState((state) => state.customFoods);
  // Undefined in logged mode, and also in plan mode with no saved plan; rows then come from the
  // logged days.
  const plan = useAppState(({ nutritionPlan }) => (mode === 'plan' ? nutritionPlan : undefined));
  const rows = useMemo(
    () =>
      plan
        ? assessPlannedDays({ customFoods }, plan, person)
        : assessLoggedDays(logged, insightWeek(today), person),
    [customFoods, plan, logged, person, today],
  );
  // Without a reference person no day counts as usable, however much was logged.
  const week = useMemo(() => {
    const days = insightWeek(today);
    const meals = logged.meals.filter(({ localDay }) => days.includes(localDay));
    const components = meals.flatMap((meal) => meal.components);
    return {
      missing: missingMicroReport(meals, { minShare: SMALLEST_UNKNOWN_SHARE }),
      usableDays: person ? wholeDays(logged, days).length : 0,
      hasProtein: components.some(({ nutrientSnapshot }) => (nutrientSnapshot.proteinG ?? 0) > 0),
    };
  }, [logged, person, today]);
  return { ...week, rows, needsBody };
}
