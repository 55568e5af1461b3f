// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { confirmFoodDay } from '../../../domain/nutrition/reviews/food-days';
import { setTrendConsent } from '../../../domain/nutrition/targets/trend-consent';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleMeal } from '../../../state/samples';
import { closeApp, openInApp } from '../../testing';
import { NutritionReview } from './NutritionReview';

const NOW = '2026-03-22T18:00:00.000Z';
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(NOW) });
});
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

const TARGETS = { energyKcal: 2200, proteinG: 150, carbG: 250, fatG: 65 };
/** Of the sample dish, which has 175 kcal in 100 g. */
const GRAMS = (TARGETS.energyKcal / 175) * 100;
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();

/** Eats as planned to lose weight, and loses none. */
function stalled(): AppState {
  const meals = Array.from({ length: 12 }, (_, index) => ({
    ...sampleMeal(index + 1, GRAMS),
    localDay: daysAgo(index + 1).slice(0, 10),
  }));
  const state: AppState = {
    ...initialState(),
    locale: 'en',
    timezone: 'Africa/Cairo',
    timezonePreference: 'manual',
    onboardingDone: true,
    targets: TARGETS,
    meals,
    bodyweights: [20, 17, 14, 11, 8, 5, 2].map((days) => ({
      id: sampleId(5, days),
      date: daysAgo(days),
      kg: 90,
    })),
    nutritionBody: {
      sex: 'male',
      heightCm: 180,
      birthYear: 1990,
      context: 'none',
      goal: 'lose',
      targetsMode: 'smart',
    },
  };
  const consenting = setTrendConsent(state, true, daysAgo(30));
  return meals.reduce((all, { localDay }) => confirmFoodDay(all, localDay, true, NOW), consenting);
}

it('changes the targets once accepted, and back', async () => {
  const { current } = await openInApp(<NutritionReview />, stalled());
  expect(screen.getByText('We suggest −100 kcal: 2,200 → 2,100')).toBeDefined();
  fireEvent.click(screen.getByTestId('review.accept'));
  await screen.findByText('Change saved.');
  expect(current().targets).toEqual({ ...TARGETS, energyKcal: 2100, carbG: 225 });
  expect(screen.getByTestId('review.status.other')).toBeDefined();
  fireEvent.click(screen.getByTestId('review.undo'));
  await screen.findByText('Change undone.');
  expect(current().targets).toEqual(TARGETS);
});

it('tells the trend in the unit in which the user weighs himself', async () => {
  const state = stalled();
  // Each weighs 0.15 kg less than the one three days before: 0.35 kg a week.
  const bodyweights = state.bodyweights.map((entry, index) => ({ ...entry, kg: 90 - index * 0.15 }));
  await openInApp(<NutritionReview />, { ...state, bodyweights, unit: 'lb' });
  expect(screen.getByText('Your weight trend: −0.77 lb a week')).toBeDefined();
});

it('counts the days that the user calls complete, and stops for a professional', async () => {
  const { current } = await openInApp(<NutritionReview />, stalled());
  for (const days of [1, 2, 3]) {
    fireEvent.click(screen.getByTestId(`review.day.${daysAgo(days).slice(0, 10)}`));
    await waitFor(() => expect(screen.getAllByText('Confirm')).toHaveLength(days));
  }
  expect(screen.getByText('Days you confirmed your food log: 9 of 10')).toBeDefined();
  fireEvent.click(screen.getByTestId('review.settings'));
  fireEvent.click(screen.getByLabelText(/^An illness or treatment/));
  await screen.findByText(/^Only adults who use smart targets get calorie suggestions/);
  expect(current().nutritionReview?.settings.specialContext).toBe(true);
});
