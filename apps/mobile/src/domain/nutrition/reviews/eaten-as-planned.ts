import { knownIntake, type MealEntry } from '@velmo/nutrition';

const MOST = 0.8;

/** Whether somebody ate what the app had planned for them: then its plan is to blame for too much salt, not they. */
export function eatenAsPlanned(meals: readonly MealEntry[]): boolean {
  const kcalOf = (some: readonly MealEntry[]) =>
    knownIntake(
      some.flatMap(({ components }) => components),
      'energyKcal',
    ) ?? 0;
  const kcal = kcalOf(meals);
  return kcal > 0 && kcalOf(meals.filter(({ planRef }) => planRef)) >= MOST * kcal;
}
