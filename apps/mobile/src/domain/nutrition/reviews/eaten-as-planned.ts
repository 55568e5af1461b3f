import {
  knownIntake,
  MANUAL_GRAMS_VERSION,
  type MealEntry,
  type MicronutrientAssessment,
} from '@velmo/nutrition';

const MOST = 0.8;

/** Whether somebody ate what the app had planned for them: then its plan is to blame for too much salt, not they. */
export function eatenAsPlanned(meals: readonly MealEntry[]): boolean {
  const kcalOf = (some: readonly MealEntry[]) =>
    knownIntake(
      some.flatMap(({ components }) => components),
      'energyKcal',
    ) ?? 0;
  const planned = meals.filter(
    ({ planRef, components }) =>
      planRef && components.every(({ quantity }) => quantity.conversionVersion !== MANUAL_GRAMS_VERSION),
  );
  return planned.length > 0 && kcalOf(planned) >= MOST * kcalOf(meals);
}

/**
 * What tips and notices may ask somebody to make up for. Who ate as planned sees in the week's figures what budget and taste left
 * short, and isn't told off for it; only vitamin D is left to them, since no food makes up for the sun.
 */
export const lacksToTell = (
  adequacy: readonly MicronutrientAssessment[],
  meals: readonly MealEntry[],
): readonly MicronutrientAssessment[] =>
  eatenAsPlanned(meals)
    ? adequacy.filter(({ nutrient, status }) => nutrient === 'vitDUg' || status !== 'possibly_low')
    : adequacy;
