// @vitest-environment jsdom

import { fireEvent, screen, within } from '@testing-library/react';
import type { Supplement } from '@velmo/contracts';
import { databaseFood, databaseFoods } from '@velmo/nutrition';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { withLoggedFood } from '../../../domain/nutrition/meals/log-food';
import { buildWeekPlan } from '../../../domain/nutrition/planning/week-plan';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { uuid } from '../../../state/uuid';
import { closeApp, openInApp, router } from '../../testing';
import { NutritionMicros } from './NutritionMicros';

/**
 * The evening of 22 March, so the last finished day is the 21st, from which ate counts back.
 */
const NOW = '2026-03-22T18:00:00.000Z';
beforeEach(() => {
  // Only Date is faked. Real timers keep running, which findByText needs for its polling.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(NOW) });
});
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

/**
 * One tablet of 60 mg a day puts iron past its upper limit, which the first test relies on for
 * both the order and the warning.
 */
const iron: Supplement = {
  id: 'iron',
  names: { ar: 'حديد', en: 'Iron' },
  unit: 'tablet',
  custom: true,
  perUnit: { ironMg: 60 },
};

/** Ate rice alone on so many days before today, with an iron tablet each. */
function ate(days: number, birthYear = 1990): AppState {
  const rice = databaseFood('rice-white-cooked');
  if (!rice) throw new Error('No rice');
  const state: AppState = {
    ...initialState(),
    locale: 'en',
    onboardingDone: true,
    customSupplements: [iron],
    nutritionBody: {
      sex: 'female',
      heightCm: 165,
      birthYear,
      context: 'none',
      goal: 'maintain',
      targetsMode: 'smart',
    },
  };
  // Three days give 2026-03-21, 2026-03-20 and 2026-03-19. The day isn't padded, so days must stay
  // at 12 or fewer to keep two digits. Each round builds on the state of the one before.
  return Array.from({ length: days }, (_, ago) => `2026-03-${21 - ago}`).reduce((eaten, day): AppState => {
    // A large portion, because a day far below the calorie target isn't counted as usable.
    const meal = { food: rice, grams: 1200, slot: undefined, day };
    const log = {
      id: uuid(),
      supplementId: iron.id,
      localDay: day,
      units: 1,
      takenAtUtc: `${day}T09:00:00.000Z`,
    };
    return {
      ...withLoggedFood(eaten, meal, NOW, uuid),
      supplementLogs: [...(eaten.supplementLogs ?? []), log],
    };
  }, state);
}

/**
 * Cuts off the 11 characters of "micros.row.", so "micros.row.ironMg" becomes "ironMg".
 */
const shownRows = () =>
  screen.getAllByTestId(/^micros\.row\./).map((row) => row.getAttribute('data-testid')?.slice(11));

it('puts what needs a look first, and offers no food that may hold an allergen', async () => {
  await openInApp(<NutritionMicros />, { ...ate(3), allergies: ['milk', 'fish'] });
  const rows = shownRows();
  expect(rows[0]).toBe('ironMg');
  expect(rows).toHaveLength(12);
  expect(screen.getByText('Daily average · 60 mg from supplements')).toBeDefined();

  fireEvent.click(screen.getByTestId('micros.row.calciumMg'));
  const head = await screen.findByText('For more of this nutrient:');
  const offered = within(head.parentElement as HTMLElement).getAllByRole('button');
  // Buttons are traced back to database foods by their English label. One that matches no food
  // gives undefined allergens and fails the comparison below.
  const named = offered.map((button) => databaseFoods().find(({ names }) => names.en === button.ariaLabel));
  expect(named.map((food) => [food?.allergens.milk, food?.allergens.fish])).toEqual(
    offered.map(() => ['absent', 'absent']),
  );
  fireEvent.click(offered[0] as HTMLElement);
  expect(router.push).toHaveBeenCalledWith({ pathname: '/food-detail', params: { id: named[0]?.id } });

  // Too much of it already: no food is offered for more.
  fireEvent.click(screen.getByTestId('micros.row.ironMg'));
  await screen.findByText(/^Above the safe limit/);
  // Checked only once the warning has appeared, since an absent heading proves nothing before the
  // iron sheet has opened.
  expect(screen.queryByText('For more of this nutrient:')).toBeNull();

  fireEvent.click(screen.getByTestId('micros.all'));
  expect(shownRows()).toHaveLength(24);
  expect(shownRows()).not.toContain('omega3Ala');
});

// The child has three logged days and still gets the message for zero, as usableDays is 0 without
// a reference person.
it.each([
  ['nothing logged', 0, 1990, /^To compare, we need at least 3 days/],
  ['one day', 1, 1990, /^Your food log is complete enough on only 1 day\./],
  ['a child', 3, 2015, /^To compare, we need at least 3 days/],
])('says with %s that it can’t compare yet', async (_, days, birthYear, message) => {
  await openInApp(<NutritionMicros />, ate(days, birthYear));
  expect(screen.getByText(message)).toBeDefined();
  expect(screen.queryByTestId('micros.setup')).toBeNull();
  // The list doesn't wait for logged days: with nothing logged, the 12 key nutrients are still
  // there.
  expect(screen.queryAllByTestId(/^micros\.row\./)).toHaveLength(birthYear === 2015 ? 0 : 12);
});

it('asks for age and sex first', async () => {
  // Drops nutritionBody and keeps the three logged days, so the rows are missing for want of body
  // data and not of food.
  const { nutritionBody: _, ...state } = ate(3);
  await openInApp(<NutritionMicros />, state);
  fireEvent.click(screen.getByText('Add age and sex'));
  expect(router.push).toHaveBeenCalledWith({ pathname: '/nutrition-setup', params: { step: 'body' } });
  expect(screen.queryAllByTestId(/^micros\.row\./)).toEqual([]);
});

it('shows what the meal plan would bring, tablets left out', async () => {
  const state = { ...ate(1), bodyweights: [{ id: uuid(), date: NOW, kg: 65 }] };
  const made = buildWeekPlan(state, NOW, { id: uuid() });
  if (!made.ok) throw new Error(made.reason);
  await openInApp(<NutritionMicros />, { ...state, nutritionPlan: made.plan });
  // The protein card is looked for before the switch too, so its absence afterwards is down to the
  // mode.
  expect(screen.getByTestId('micros.protein')).toBeDefined();
  fireEvent.click(screen.getByTestId('micros.mode-plan'));
  expect(screen.queryByText(/enough food (?:is )?logged|from supplements|^Build a plan$/i)).toBeNull();
  expect(screen.queryByTestId('micros.protein')).toBeNull();
  const folate = within(screen.getByTestId('micros.row.folateUg'));
  expect(folate.queryByText('Not enough data')).toBeNull();
});
