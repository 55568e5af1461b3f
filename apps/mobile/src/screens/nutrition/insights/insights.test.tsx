// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import {
  createMealEntry,
  type DeficiencyRisk,
  databaseFood,
  type MealEntry,
  riskOf as riskLevel,
} from '@velmo/nutrition';
import { afterEach, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { sampleId } from '../../../state/samples';
import { renderWith } from '../../../ui/testing';
import { closeApp, openInApp, router } from '../../testing';
import { Headline } from './Headline';
import { NutritionInsights } from './NutritionInsights';

// Also runs when a test fails halfway, so no open app leaks into the next one.
afterEach(closeApp);

/**
 * Big enough for a day to count as full, and salty enough for sodium to be flagged, as the first
 * test expects.
 */
const SALTY = [
  ['eg-white-rice', 700],
  ['cheese-feta', 300],
] as const;
/**
 * Builds one meal for a day in the past. The ids derive from daysAgo, so two meals made for the
 * same day would share theirs.
 */
function eatenOn(daysAgo: number, foods: readonly (readonly [id: string, grams: number])[]): MealEntry {
  // The day is 86,400,000 ms long and the local day is cut from the UTC timestamp, which agrees
  // with the UTC zone set below.
  const occurredAt = new Date(Date.now() - daysAgo * 86_400_000).toISOString();
  return createMealEntry({
    id: sampleId(3, daysAgo),
    ownerId: 'me',
    clientMutationId: sampleId(4, daysAgo),
    occurredAt,
    localDay: occurredAt.slice(0, 10),
    localTimeZone: 'UTC',
    items: foods.map(([id, grams]) => {
      // An unknown id stops the test with its name instead of producing a meal without that food.
      const food = databaseFood(id);
      if (!food) throw new Error(`No food ${id}`);
      return { food, grams };
    }),
  });
}
/**
 * The time zone is fixed by hand so that day boundaries don't depend on the machine. Changes are
 * spread last and override the defaults, meals included.
 */
const open = (meals: readonly MealEntry[], changes: Partial<AppState> = {}) =>
  openInApp(<NutritionInsights />, {
    timezone: 'UTC',
    timezonePreference: 'manual',
    nutritionBody: {
      sex: 'male',
      heightCm: 180,
      birthYear: 1990,
      context: 'none',
      goal: 'maintain',
      targetsMode: 'smart',
    },
    meals,
    ...changes,
  });

// The first app is closed before the second opens, so the later queries see one page.
it('says what it needs first, and still shows what two days tell', async () => {
  await open([]);
  screen.getByText('No full days logged yet. We need at least 3 days of food for a useful summary.');
  screen.getByText('Not enough data yet.');
  expect(screen.queryByText(/^Your week:|this week/)).toBeNull();
  await closeApp();
  await open([eatenOn(1, SALTY), eatenOn(2, SALTY)]);
  screen.getByText('Full days so far: 2. We need at least 3 for a useful summary.');
  expect(screen.getByTestId('insights.risk.sodiumMg').textContent).toMatch(/Check the amount/);
});

/**
 * The level is derived from the status by the library, so the two can't contradict each other. The
 * percentage and coverage are fillers that the headline doesn't read.
 */
const riskOf = (nutrient: DeficiencyRisk['nutrient'], status: DeficiencyRisk['status']): DeficiencyRisk => ({
  nutrient,
  status,
  risk: riskLevel(status),
  percentOfTarget: 50,
  coverage: 1,
});
// No average is passed, so the share is 1 and the risks decide. The third case lists the excess
// first, yet the sentence starts with the shortage.
it.each<[string, ...DeficiencyRisk[]]>([
  [
    'Below the reference amount this week: Iron and Zinc.',
    riskOf('ironMg', 'possibly_low'),
    riskOf('zincMg', 'possibly_low'),
  ],
  [
    'Above the limit this week: Sodium (from salt).',
    riskOf('sodiumMg', 'high_sodium'),
    riskOf('ironMg', 'borderline'),
  ],
  [
    'Your week: Iron below the reference amount, Vitamin D above the limit.',
    riskOf('vitDUg', 'above_upper_limit'),
    riskOf('ironMg', 'possibly_low'),
  ],
  ['Nothing unusual in what you logged this week.', riskOf('ironMg', 'borderline')],
])('heads the week with “%s”', (sentence, ...risks) => {
  renderWith({ locale: 'en' }, <Headline risks={risks} />);
  screen.getByText(sentence);
});

// Against 1965 kcal the shares are about 0.52, 0.97 and 1.22: below, within and above the bounds.
it.each([
  [1024, 'You logged much less than your target.'],
  [1900, 'Nothing unusual in what you logged this week.'],
  [2400, 'You ate more than your target.'],
])('says first how %i kcal a day compare with the target', (energyKcal, sentence) => {
  const eaten = { energyKcal, targetKcal: 1965, proteinG: 57, targetProteinG: 168 };
  renderWith({ locale: 'en' }, <Headline risks={[]} eaten={eaten} />);
  screen.getByText(sentence);
  screen.getByText(/of 1,?965 kcal and 57 of 168 g of protein a day/);
});

// Three full days are needed, since tips are not rendered with fewer.
it('leads to the foods that it suggests and to the portions that it doubts', async () => {
  const meals = [1, 2, 3].map((day) => eatenOn(day, SALTY));
  await open(meals);
  fireEvent.click(screen.getAllByText('Correct the portion')[0] as HTMLElement);
  expect(router.push).toHaveBeenLastCalledWith({
    pathname: '/meal-edit',
    params: { id: expect.any(String) },
  });
  fireEvent.click(screen.getAllByLabelText(/bean|lentil|chickpea/i)[0] as HTMLElement);
  expect(router.push).toHaveBeenLastCalledWith({
    pathname: '/food-detail',
    params: { id: expect.any(String) },
  });
});
