// @vitest-environment jsdom

import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { loadProgressTab, saveProgressTab } from '../../domain/progress/progress-tab';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, route, router } from '../testing';
import { Progress } from './Progress';

afterEach(closeApp);

const USER = sampleId(7, 1);
const DONE = Array.from({ length: 9 }, (_, place) => ({
  ...sampleSession(place + 1),
  status: 'completed' as const,
  startedAt: new Date(Date.now() - (place + 1) * 86_400_000 - 3_600_000).toISOString(),
  finishedAt: new Date(Date.now() - (place + 1) * 86_400_000).toISOString(),
}));

const open = (changes = {}) =>
  openInApp(<Progress />, { timezone: 'UTC', id: USER, sessions: DONE, ...changes });
const isChosen = (name: string) => screen.getByRole('tab', { name }).getAttribute('aria-selected') === 'true';

it('opens where the user was last, unless a link names another part', async () => {
  await saveProgressTab('history');
  await open();
  await waitFor(() => expect(isChosen('History')).toBe(true));
  fireEvent.click(screen.getByRole('tab', { name: 'Summary' }));
  await waitFor(async () => expect(await loadProgressTab()).toBe('summary'));
  cleanup();

  route.params = { tab: 'weekly', section: 'history' };
  await open();
  expect(isChosen('History')).toBe(true);
  expect(await loadProgressTab()).toBe('summary');
  // The same link works again once the user has left its part.
  fireEvent.click(screen.getByRole('tab', { name: 'Summary' }));
  expect(router.setParams).toHaveBeenCalledWith({ tab: undefined, section: undefined, imported: undefined });
});

it('offers a lighter week once, and ends it', async () => {
  const now = Date.now();
  const { current } = await open({
    sets: DONE.map((session, place) =>
      sampleSet(place + 1, place + 1, {
        userId: USER,
        sessionId: session.id,
        occurredAtUtc: session.finishedAt,
      }),
    ),
    profile: {
      ...initialState().profile,
      id: USER,
      deloadWeek: {
        startsAtUtc: new Date(now - 2 * 86_400_000).toISOString(),
        endsAtUtc: new Date(now + 5 * 86_400_000).toISOString(),
        source: 'user',
      },
    },
  });
  fireEvent.click(await screen.findByRole('button', { name: 'End the lighter week' }));
  await waitFor(() =>
    expect(Date.parse(current().profile.deloadWeek?.endsAtUtc ?? '')).toBeLessThan(now + 60_000),
  );
});

it('counts the gentle sets of the week too', async () => {
  const startedAt = new Date().toISOString();
  const sessions = DONE.slice(0, 1).map((session) => ({ ...session, startedAt, finishedAt: startedAt }));
  const sets = sessions.flatMap(({ id: sessionId, finishedAt: occurredAtUtc }) =>
    [1, 2].map((number) =>
      sampleSet(number, 1, {
        userId: USER,
        sessionId,
        occurredAtUtc,
        exerciseId: 'quad_set',
      }),
    ),
  );
  await open({ sessions, sets });
  await screen.findByLabelText(/Working sets: 2/);
});

it('shows a log that was brought along where it ends', async () => {
  route.params = { tab: 'history', imported: '1' };
  const startedAt = new Date(Date.now() - 100 * 86_400_000).toISOString();
  const sessions = DONE.slice(0, 1).map((session) => ({ ...session, startedAt, finishedAt: startedAt }));
  const sets = sessions.map(({ id: sessionId }) =>
    sampleSet(1, 1, { userId: USER, sessionId, occurredAtUtc: startedAt, recordedAtUtc: startedAt }),
  );
  await open({ sessions, sets });
  await screen.findByText('1 training day');
});

it('lists the workouts by name and month, a few at a time', async () => {
  route.params = { tab: 'history', imported: '9' };
  await open();
  screen.getByText(/^We've imported your log: 9 workouts/);
  const rows = () =>
    screen.getAllByRole('button').filter((one) => /, \w{3}, /.test(one.getAttribute('aria-label') ?? ''));
  await waitFor(() => expect(rows()).toHaveLength(8));
  fireEvent.click(screen.getByRole('button', { name: 'Show older workouts' }));
  expect(rows()).toHaveLength(9);
  const search = (value: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value } });
  search('push');
  await waitFor(() => expect(rows()).toHaveLength(8));
  search('no such thing');
  await screen.findByText(/^No matching workouts/);
});
