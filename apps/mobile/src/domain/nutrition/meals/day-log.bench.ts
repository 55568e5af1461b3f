import type { MealSlot } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleMeal } from '../../../state/samples';
import { eaterRules } from '../foods/allowed-foods';
import { completeNutritionDays, confirmFoodDay } from '../reviews/food-days';
import { dayLog } from './day-log';

// Five years of eating, the last of them confirmed day by day.
const MEALS_A_DAY = 5;
const DAYS = 1826;
const CONFIRMED = 365;
const SLOTS: readonly MealSlot[] = ['suhoor', 'breakfast', 'lunch', 'iftar', 'snack', 'dinner'];

const meals = Array.from({ length: DAYS * MEALS_A_DAY }, (_, number): MealEntry => {
  const { localDay, occurredAt } = sampleMeal(Math.floor(number / MEALS_A_DAY));
  return { ...sampleMeal(number), localDay, occurredAt };
});
const lastDay = meals.at(-1)?.localDay ?? '';
const days = [...new Set(meals.map(({ localDay }) => localDay))].slice(-CONFIRMED);
const now = '2100-01-01T00:00:00.000Z';
const eaten: AppState = { ...initialState(), meals };
const before = days.reduce((known, day) => confirmFoodDay(known, day, true, now), eaten);

let count = meals.length;
/** Each time another one, to the same day as it was: nobody eats hundreds of meals a day. */
function logOneMore(): void {
  count += 1;
  const meal = { ...sampleMeal(count), id: sampleId(3, count), localDay: lastDay };
  const state = { ...before, meals: [...before.meals, meal] };
  dayLog(state.meals, lastDay, SLOTS, { ...eaterRules(state, now), customFoods: state.customFoods });
  completeNutritionDays(state);
}
logOneMore();

export default [
  {
    name: 'one more meal after five years',
    run: logOneMore,
    /** The least that it costs: a copy of the list, and a look at each meal's day. */
    yardstick: () => before.meals.concat().filter(({ localDay }) => localDay === lastDay),
    limit: 30,
  },
];
