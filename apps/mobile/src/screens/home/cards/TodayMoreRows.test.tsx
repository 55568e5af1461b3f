// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { twelveWeeks } from '../../../domain/nutrition/twelve-weeks.testing';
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
});
