/*
 * Meals for the samples are written down as tables of food ids and grams, and `mealsOf` turns a
 * table into dated meal entries in the state's own time zone. One table covers the last two days
 * and the other the five days before them, so applying both exported functions fills the seven
 * days before today. Each adds to the meals already there.
 */
import { localDay, type MealSlot, shiftDate } from '@velmo/contracts';
import { createMealEntry, databaseFood, zonedNoonIso } from '@velmo/nutrition';
import { withSavedMeal } from '../../domain/nutrition/meals/log-meals';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';

/**
 * Foods follow as a rest element, so one row holds a meal of any length: `[1, 'lunch',
 * ['eg-koshary', 400]]` is 400 g of one food, yesterday.
 */
type Eaten = readonly [daysAgo: number, slot: MealSlot, ...foods: (readonly [id: string, grams: number])[]];

const FUL = [
  ['eg-ful-hot-oil', 200],
  ['egg-hard-boiled', 100],
  ['bread-baladi', 90],
] as const;

/**
 * The last row is also the meal that `withSampleFood` saves, so a row added after it changes the
 * saved snack.
 */
const EATEN: readonly Eaten[] = [
  [2, 'breakfast', ...FUL],
  [1, 'breakfast', ...FUL],
  [1, 'lunch', ['eg-koshary', 400]],
  [1, 'dinner', ['yogurt-full-cream', 105], ['banana', 118]],
];

/** The days before those, with too much salt and little green. */
const EATEN_BEFORE: readonly Eaten[] = [3, 4, 5, 6, 7].flatMap((daysAgo): readonly Eaten[] => [
  [daysAgo, 'breakfast', ...FUL, ['cheese-feta', 80]],
  [daysAgo, 'lunch', ['rice-white-cooked', 350], ['chicken-breast-grilled', 150]],
  [daysAgo, 'dinner', ['eg-koshary', 400], ['cola', 330]],
]);

/** Enough days for what looks at a whole week, and somebody whose needs are known. */
export const withWeekOfFood = (state: AppState): AppState => ({
  ...state,
  nutritionBody: state.nutritionBody ?? {
    sex: 'male',
    heightCm: 178,
    birthYear: 1992,
    context: 'none',
    goal: 'maintain',
    targetsMode: 'smart',
  },
  meals: [...state.meals, ...mealsOf(state, EATEN_BEFORE)],
});

/** Two usual days of food before today, a saved meal and a supplement to take. */
export function withSampleFood(state: AppState): AppState {
  const now = new Date().toISOString();
  const today = localDay(now, state.timezone);
  const meals = mealsOf(state, EATEN);
  const dose = {
    id: uuid(),
    supplementId: 'creatine-5g',
    unitsPerDose: 1,
    days: [],
    startDay: today,
    time: 'any' as const,
    active: true,
  };
  // Meals are added to, but the supplement schedules are replaced: afterwards this dose is the
  // only one.
  const eaten = { ...state, meals: [...state.meals, ...meals], supplementSchedules: [dose] };
  const snack = { name: state.locale === 'en' ? 'Gym snack' : 'سناك التمرين', slot: 'snack' as const };
  return withSavedMeal(eaten, meals.slice(-1), snack, { now, newId: uuid });
}

/**
 * Days are counted back from today in the user's time zone, not in UTC. Every meal of a day is put
 * at noon, so the slot, not the time, tells breakfast from dinner.
 */
function mealsOf(state: AppState, eaten: readonly Eaten[]) {
  const today = localDay(Date.now(), state.timezone);
  return eaten.map(([daysAgo, slot, ...foods]) => {
    const day = shiftDate(today, -daysAgo);
    const meal = createMealEntry({
      id: uuid(),
      ownerId: state.id,
      clientMutationId: uuid(),
      occurredAt: zonedNoonIso(day, state.timezone),
      localDay: day,
      localTimeZone: state.timezone,
      items: foods.flatMap(([id, grams]) => {
        // A food id that the database does not have is left out and the rest of the meal stays.
        const food = databaseFood(id);
        return food ? [{ food, grams }] : [];
      }),
    });
    return { ...meal, slot };
  });
}
