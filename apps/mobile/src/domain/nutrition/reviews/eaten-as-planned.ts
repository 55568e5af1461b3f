import { knownIntake, MANUAL_GRAMS_VERSION, type MealEntry } from '@velmo/nutrition';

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
