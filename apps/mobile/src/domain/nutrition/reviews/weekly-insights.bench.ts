import { shiftDate } from '@velmo/contracts';
import { createMealEntry, databaseFoods } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { allowedFoods } from '../foods/allowed-foods';
import { weeklyInsights } from './weekly-insights';

const TODAY = '2026-01-01';
const NOW = `${TODAY}T12:00:00.000Z`;
const MEALS_A_DAY = 4;
const foods = databaseFoods();

/** Two years of meals, of three foods each. */
const meals = Array.from({ length: 2 * 365 * MEALS_A_DAY }, (_, number) => {
  const localDay = shiftDate(TODAY, -Math.floor(number / MEALS_A_DAY));
  return createMealEntry({
    id: sampleId(3, number),
    ownerId: 'me',
    clientMutationId: sampleId(4, number),
    occurredAt: `${localDay}T11:00:00.000Z`,
    localDay,
    localTimeZone: 'Africa/Cairo',
    items: [0, 1, 2].flatMap((place) => {
      const food = foods[(number * 7 + place * 101) % foods.length];
      return food ? [{ food, grams: 150 }] : [];
    }),
  });
});
const state: AppState = {
  ...initialState(),
  meals,
  nutritionBody: {
    sex: 'male',
    heightCm: 180,
    birthYear: 1990,
    context: 'none',
    goal: 'maintain',
    targetsMode: 'smart',
  },
};

export default [
  {
    name: 'the week’s insights, with the foods judged before',
    run: () => weeklyInsights(state, TODAY, NOW),
    /** A look at all foods that may be suggested. */
    yardstick: () => allowedFoods(state, NOW).filter(({ names }) => names.en.includes('fish')),
    limit: 500,
  },
];
