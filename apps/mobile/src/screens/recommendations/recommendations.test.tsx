// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { MS_PER_DAY } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { hasNewSuggestion } from '../../domain/coach/suggestions';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, pressOnceThere } from '../testing';
import { Recommendations } from './Recommendations';

afterEach(closeApp);

const daysAgo = (days: number) => new Date(Date.now() - days * MS_PER_DAY).toISOString();

/** One workout a week of three planned, always with the same two loads. */
function stalledLifts(): Partial<AppState> {
  const { id, profile } = initialState();
  const weeks = [43, 36, 29, 22, 15, 8, 1];
  return {
    id,
    profile: { ...profile, id, durationMinutes: 45, preferenceVersion: 1 },
    sessions: weeks.map((days, place) =>
      sampleSession(place, { status: 'completed', startedAt: daysAgo(days), finishedAt: daysAgo(days) }),
    ),
    sets: weeks.flatMap((days, place) =>
      ['barbell_bench', 'barbell_squat'].map((exerciseId, index) =>
        sampleSet(place * 10 + index, place, {
          exerciseId,
          userId: id,
          occurredAtUtc: daysAgo(days),
          recordedAtUtc: daysAgo(days),
        }),
      ),
    ),
  };
}

it('proposes one change for all lifts that ask for it, makes it, and takes it back', async () => {
  const { current } = await openInApp(<Recommendations />, stalledLifts());
  await screen.findByText('Duration: 45 → 30 min');
  expect(current().profile.durationMinutes).toBe(45);
  const apply = screen.getByRole('button', { name: 'Apply change' });
  fireEvent.click(apply);
  fireEvent.click(apply);
  await screen.findByText("A change we're trying");
  expect(screen.queryByRole('alert')).toBeNull();
  expect(current().profile).toMatchObject({ durationMinutes: 30, preferenceVersion: 2 });
  expect(screen.queryByText('Apply change')).toBeNull();
  await pressOnceThere('Undo change');
  await waitFor(() => expect(current().profile).toMatchObject({ durationMinutes: 45, preferenceVersion: 3 }));
  expect(screen.queryByText("A change we're trying")).toBeNull();
});

it('is no news any more once it was looked at', async () => {
  const isNews = (state: AppState) => hasNewSuggestion(state, new Date().toISOString());
  expect(isNews({ ...initialState(), ...stalledLifts() })).toBe(true);
  const { current } = await openInApp(<Recommendations />, stalledLifts());
  await waitFor(() => expect(isNews(current())).toBe(false));
});

it('refuses to undo a value that was changed since', async () => {
  const { current, update } = await openInApp(<Recommendations />, stalledLifts());
  await pressOnceThere('Apply change');
  await screen.findByText("A change we're trying");
  await update((state) => ({ ...state, profile: { ...state.profile, durationMinutes: 60 } }));
  await pressOnceThere('Undo change');
  await screen.findByText(/^This setting has changed since/);
  expect(current().profile.durationMinutes).toBe(60);
});

it('puts a card aside, and keeps it among those seen', async () => {
  const many = Array.from({ length: 200 }, (_, index) => `old-${index}`);
  const { current } = await openInApp(<Recommendations />, { recommendationsDismissed: many });
  await screen.findByText(/few more workouts/);
  // With so short a log nothing waits for the user's yes.
  expect(screen.queryByText('Needs your OK')).toBeNull();
  fireEvent.click((await screen.findAllByRole('button', { name: 'Not now' }))[0] as HTMLElement);
  await pressOnceThere('Seen (1)');
  await screen.findByText('Seen');
  expect(current().recommendationsDismissed).toHaveLength(200);
  expect(current().recommendationsDismissed[0]).toBe('old-1');
});

it('lets the user call a food day complete', async () => {
  const day = daysAgo(1).slice(0, 10);
  const { current } = await openInApp(<Recommendations />, {
    nutritionEnabled: true,
    timezone: 'UTC',
    meals: [{ ...sampleMeal(1), localDay: day }],
  });
  await pressOnceThere('Confirm your days');
  await pressOnceThere('All food for this day is logged');
  await screen.findByText('Confirmed as fully logged');
  expect(Object.keys(current().nutritionReview?.confirmations ?? {})).toEqual([day]);
});
