// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, router } from '../testing';
import { Profile } from './Profile';

// Only the date is frozen. The timers stay real, because the queries that wait for an element
// depend on them.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-05T12:00:00.000Z') });
});
afterEach(async () => {
  // The app is closed while the date is still frozen, so its last work sees the same day as the
  // test.
  await closeApp();
  vi.useRealTimers();
});

/**
 * A draft and not a reserved name, which is why the page must not show it.
 */
const identity = {
  firstName: 'Mona',
  usernameDraft: 'mona_lifts',
  usernameStatus: 'draft',
  updatedAt: '2026-03-01T08:00:00.000Z',
} as const;

it('tells who the user is, and asks for no username', async () => {
  await openInApp(<Profile />, { identity });
  await screen.findByRole('heading', { name: 'Mona' });
  expect(screen.queryByText('Copy')).toBeNull();
  expect(screen.queryByText(/mona_lifts/)).toBeNull();
  fireEvent.click(screen.getByText('Search'));
  expect(router.push).toHaveBeenCalledWith('/settings?search=1');
});

it('shows the latest workout for a day', async () => {
  // The start is the same in both cases, so the finish alone decides.
  const session = (finishedAt: string) =>
    sampleSession(1, { status: 'completed', startedAt: '2026-03-04T10:00:00.000Z', finishedAt });
  // Finished 23 hours, 59 minutes and 59 seconds ago, which is just within the day.
  await openInApp(<Profile />, { identity, sessions: [session('2026-03-04T12:00:01.000Z')] });
  fireEvent.click(await screen.findByText('Your latest workout'));
  expect(router.push).toHaveBeenCalledWith(expect.stringMatching(/^\/workout-review\?id=/));
  await closeApp();
  // Exactly 24 hours ago, which is already too old.
  await openInApp(<Profile />, { identity, sessions: [session('2026-03-04T12:00:00.000Z')] });
  // Awaited first, so that the workout is missing from a page that has been drawn.
  await screen.findByText('Your badges');
  expect(screen.queryByText('Your latest workout')).toBeNull();
});

it('asks a first week only for what is left of it, as the other pages do', async () => {
  const { profile } = initialState();
  // Of the planned weekdays 1, 3 and 5, only Friday is still ahead on a Thursday. With the workout
  // done today that makes two, so the page shows 1/2 and not 1/3.
  const aThursday = '2026-03-05T10:00:00.000Z';
  await openInApp(<Profile />, {
    identity,
    profile: { ...profile, daysPerWeek: 3, scheduledWeekdays: [1, 3, 5] },
    sessions: [sampleSession(1, { status: 'completed', startedAt: aThursday, finishedAt: aThursday })],
    sets: [sampleSet(1, 1, { userId: profile.id, completion: 'completed', occurredAtUtc: aThursday })],
  });
  await screen.findByText('1/2');
});
