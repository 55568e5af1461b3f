// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { twelveWeeks } from '../../../domain/nutrition/twelve-weeks.testing';
import { newWeightGoal } from '../../../domain/person/body/weight-goal';
import type { AppState } from '../../../state/app-state';
import { closeApp, openInApp, router } from '../../testing';
import { TodayMoreRows } from './TodayMoreRows';

afterEach(closeApp);

it('leads who loses weight without wanting to where more food is suggested', async () => {
  const [, second] = twelveWeeks({ sex: 'female', age: 21, heightCm: 163, weightKg: 56, goal: 'maintain' });
  const review = second?.state.nutritionReview;
  if (!review) throw new Error('She has agreed to reviews');
  const open = (changes: Partial<AppState> = {}) =>
    openInApp(<TodayMoreRows now="2026-01-17T06:00:00.000Z" />, {
      ...second.state,
      locale: 'en',
      ...changes,
    });
  await open();
  fireEvent.click(screen.getByText('Your weight trend suggests a change to your calories'));
  expect(router.push).toHaveBeenLastCalledWith('/nutrition-review');
  await closeApp();

  const { trendConsent: _, ...settings } = review.settings;
  await open({ nutritionReview: { ...review, settings } });
  fireEvent.click(screen.getByText('Your weight is moving away from your goal: change your food targets'));
  expect(router.push).toHaveBeenLastCalledWith('/nutrition-targets');
  await closeApp();

  // Whom a doctor looks after hears of no targets to change, whatever goal they had set before.
  const specialContext = { ...settings, specialContext: true };
  const weightGoal = newWeightGoal(57, 59, 8, second.state.bodyweights[0]?.date ?? '');
  await open({ weightGoal, nutritionReview: { ...review, settings } });
  expect(screen.getByText(/change your food targets$/)).toBeTruthy();
  await closeApp();
  await open({ weightGoal, nutritionReview: { ...review, settings: specialContext } });
  expect(screen.getByText(/^Weight /)).toBeTruthy();
  expect(screen.queryByText(/change your food targets$/)).toBeNull();
});
