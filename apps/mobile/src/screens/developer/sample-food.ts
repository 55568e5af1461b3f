import { localDay, type MealSlot, shiftDate } from '@velmo/contracts';
import { createMealEntry, databaseFood, zonedNoonIso } from '@velmo/nutrition';
import { withSavedMeal } from '../../domain/nutrition/log-meals';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';

type Eaten = readonly [daysAgo: number, slot: MealSlot, ...foods: (readonly [id: string, grams: number])[]];

const FUL = [
  ['eg-ful-hot-oil', 200],
  ['egg-hard-boiled', 100],
  ['bread-baladi', 90],
] as const;

const EATEN: readonly Eaten[] = [
  [2, 'breakfast', ...FUL],
  [1, 'breakfast', ...FUL],
  [1, 'lunch', ['eg-koshary', 400]],
  [1, 'dinner', ['yogurt-full-cream', 105], ['banana', 118]],
];

/** Two usual days of food before today, a saved meal and a supplement to take. */
export function withSampleFood(state: AppState): AppState {
  const now = new Date().toISOString();
  const today = localDay(now, state.timezone);
  const meals = EATEN.map(([daysAgo, slot, ...foods]) => {
    const day = shiftDate(today, -daysAgo);
    const meal = createMealEntry({
      id: uuid(),
      ownerId: state.id,
      clientMutationId: uuid(),
      occurredAt: zonedNoonIso(day, state.timezone),
      localDay: day,
      localTimeZone: state.timezone,
      items: foods.flatMap(([id, grams]) => {
        const food = databaseFood(id);
        return food ? [{ food, grams }] : [];
      }),
    });
    return { ...meal, slot };
  });
  const dose = {
    id: uuid(),
    supplementId: 'creatine-5g',
    unitsPerDose: 1,
    days: [],
    startDay: today,
    time: 'any' as const,
    active: true,
  };
  const eaten = { ...state, meals: [...state.meals, ...meals], supplementSchedules: [dose] };
  const snack = { name: state.locale === 'en' ? 'Gym snack' : 'سناك التمرين', slot: 'snack' as const };
  return withSavedMeal(eaten, meals.slice(-1), snack, { now, newId: uuid });
}
