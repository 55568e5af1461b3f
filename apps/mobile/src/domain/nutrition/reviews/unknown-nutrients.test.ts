import { createMealEntry, databaseFoods, type MealEntry, quickAddComponent } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { foodQualityNotice } from '../../coach/notices/food-quality-notice';
import { microNotice } from '../../coach/notices/micro-notice';
import { proteinNotice } from '../../coach/notices/protein-notice';
import { nutrientsToWatch } from './nutrients-to-watch';
import { weeklyInsights } from './weekly-insights';

const TODAY = '2024-03-10';
const NOW = `${TODAY}T08:00:00.000Z`;
const KCAL = 2200;
const at = (day: string, time: string) => `${day}T${time}:00.000Z`;
const rice = databaseFoods().filter(({ id }) => id === 'eg-white-rice' || id === 'cola');

/** A week of white rice and cola, which has next to nothing else. */
const week: readonly MealEntry[] = [3, 4, 5, 6, 7, 8, 9].map((day) =>
  createMealEntry({
    id: sampleId(3, day),
    ownerId: 'me',
    clientMutationId: sampleId(4, day),
    occurredAt: `2024-03-0${day}T11:00:00.000Z`,
    localDay: `2024-03-0${day}`,
    localTimeZone: 'Africa/Cairo',
    items: rice.map((food) => ({ food, grams: food.id === 'cola' ? 1300 : 1100 })),
  }),
);
/** The same energy, of which nobody knows what else was in it. */
const untold = week.map((meal) => ({ ...meal, components: [quickAddComponent({ kcal: KCAL, now: NOW })] }));

const eater: AppState = {
  ...initialState(),
  timezone: 'Africa/Cairo',
  nutritionEnabled: true,
  nutritionBody: {
    sex: 'male',
    heightCm: 180,
    birthYear: 1990,
    context: 'none',
    goal: 'maintain',
    targetsMode: 'manual',
  },
  targets: { ...initialState().targets, energyKcal: KCAL, proteinG: 140 },
};

it.each<[string, (state: AppState) => unknown]>([
  ['the notice about vitamins, minerals and fibre', (state) => microNotice(state, NOW, at)],
  ['the notice about protein', (state) => proteinNotice(state, NOW, at)],
  ['the food tip of the week', (state) => foodQualityNotice(state, NOW, at)],
  ['what to watch', (state) => nutrientsToWatch(state, TODAY)?.[0]],
  ['the risks of the week', (state) => weeklyInsights(state, TODAY, NOW).risks[0]],
  ['the tips of the week', (state) => weeklyInsights(state, TODAY, NOW).tips[0]],
])('judges in %s what the log knows, and nothing else', (_, judged) => {
  expect(judged({ ...eater, meals: week })).toBeTruthy();
  expect(judged({ ...eater, meals: untold })).toBeUndefined();
});

it('calls nothing too little on days of which only half is logged', () => {
  const half = (sodiumMg: number) =>
    week.map((meal) => ({
      ...meal,
      components: meal.components
        .filter(({ foodId }) => foodId === 'eg-white-rice')
        .map((rice) => ({ ...rice, nutrientSnapshot: { ...rice.nutrientSnapshot, sodiumMg } })),
    }));
  const asked = { ...eater, targets: { ...eater.targets, energyKcal: 2 * KCAL }, meals: half(5000) };
  expect(nutrientsToWatch({ ...eater, meals: week }, TODAY)).toContain('calciumMg');
  // Nor does a little salt make all the rest good.
  expect(nutrientsToWatch({ ...asked, meals: half(500) }, TODAY)).toBeNull();
  // Too much is too much on half a day.
  expect(nutrientsToWatch(asked, TODAY)).toEqual(['sodiumMg']);
  expect(weeklyInsights(asked, TODAY, NOW).risks.map(({ nutrient }) => nutrient)).toEqual(['sodiumMg']);
});
