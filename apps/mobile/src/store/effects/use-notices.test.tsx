// @vitest-environment jsdom

import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openDatabase, removeDatabases } from '../../device/database.testing';
import { testPhone } from '../../device/notifications.testing';
import { at, lifeOf, TODAY } from '../../domain/coach/notices/lives.testing';
import { observeTrainingAlerts } from '../../domain/coach/notices/opened-notices';
import {
  EMPTY_PLAN_CACHE,
  getPlanBundleCache,
  setPlanBundleCache,
} from '../../domain/training/plans/plan-cache';
import type { CoachNotice } from '../../state/records/notices';
import { sampleSession, sampleSet } from '../../state/samples';
import { AppProvider } from '../AppProvider';
import { useApp } from '../app-context';
import { services } from '../services';
import { closeStorage } from '../storage';

beforeEach(() => testPhone.reset());
// Two tests fake the date, so the real one comes back first. Storage is closed before its
// databases are removed.
afterEach(async () => {
  vi.useRealTimers();
  await closeStorage();
  removeDatabases();
});

/**
 * Waits until the stored state is loaded, since an update before that would not test the running
 * app. Callers keep the result object and read current anew, because each render replaces it.
 */
const open = async () => {
  const { result } = renderHook(useApp, { wrapper: AppProvider });
  await waitFor(() => expect(result.current.ready).toBe(true));
  return result;
};

it('tells the phone of a finished workout once, and remembers what the user opened', async () => {
  const app = await open();
  // The workout ended 60 seconds ago and began 3,660 seconds ago, so it lasted exactly an hour.
  const finishedAt = new Date(Date.now() - 60_000).toISOString();
  const startedAt = new Date(Date.now() - 3_660_000).toISOString();
  await act(() =>
    app.current.update((state) => ({
      ...state,
      notifications: true,
      onboardingDone: true,
      sessions: [sampleSession(1, { startedAt, finishedAt })],
      sets: [{ ...sampleSet(1, 1), userId: state.id, occurredAtUtc: startedAt }],
    })),
  );
  // The id joins the session with its finishing time. The receipt under this id is what keeps a
  // later run from writing it again.
  const recap = `completed:${sampleSession(1).id}:${finishedAt}`;
  await waitFor(() => expect(app.current.state.trainingNoticeReceipts).toHaveProperty(recap));
  const shown = testPhone.scheduled.find(({ data }) => data.noticeId === recap);
  expect(shown?.data.url).toBe('/progress');

  const stop = observeTrainingAlerts(() => {});
  // The fallback only satisfies the types: without a shown notice the expectation on its url has
  // already failed.
  testPhone.tap(shown ?? { id: '', data: {} });
  stop();
  await waitFor(() =>
    expect(app.current.state.noticeEngagement?.delivered).toMatchObject([{ id: recap, kind: 'completed' }]),
  );

  // The switch is among the keys that the notice keeper compares, so this change alone starts a
  // new round, which must leave the phone with nothing scheduled.
  await act(() => app.current.update((state) => ({ ...state, notifications: false })));
  await waitFor(() => expect(testPhone.scheduled).toEqual([]));
});

it('reminds of a workout as soon as its plan has come', async () => {
  // Only the date is faked. Timers stay real, because waitFor and the delayed run in
  // useStateEffect depend on them.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(at('08:30')) });
  const life = lifeOf([{ daysAgo: 2 }]);
  // The plans are held aside and the cache is emptied before the app opens, so the first round
  // knows of no workout for today.
  const plans = getPlanBundleCache();
  setPlanBundleCache(EMPTY_PLAN_CACHE);
  const app = await open();
  await act(() => app.current.update((state) => ({ ...state, ...life })));
  const ids = () => testPhone.scheduled.map(({ data }) => data.noticeId);
  // Waiting for this notice proves that a round has finished. Otherwise the next check would pass
  // simply because nothing was scheduled yet.
  await waitFor(() => expect(ids()).toContain('return-7'));
  expect(ids()).not.toContain(`workout-${TODAY}`);
  // The app state stays the same here. New bundles make useNotices build a new keeper, which has
  // seen no state and so schedules for the current one again.
  act(() => setPlanBundleCache(plans));
  await waitFor(() => expect(ids()).toContain(`workout-${TODAY}`));
});

it('shows nothing again that came while the app was closed', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(at('08:30')) });
  const app = await open();
  const ids = () => testPhone.scheduled.map(({ data }) => data.noticeId);
  const regular = lifeOf([2, 4, 6, 8, 10, 12, 14].map((daysAgo) => ({ daysAgo })));
  await act(() => app.current.update((state) => ({ ...state, ...regular })));
  await waitFor(() => expect(ids()).toContain('physique-first'));
  const yesterday = { id: 'physique-first', kind: 'physique', atUtc: at('10:00', '2026-03-03') };
  // The notice keeper doesn't compare noticeEngagement, so changing that alone would start no
  // round. The copied sessions array is a new reference with the same content, and that sets it
  // off.
  await act(() =>
    app.current.update((state) => ({
      ...state,
      sessions: [...state.sessions],
      noticeEngagement: { scheduled: [yesterday], delivered: [] },
    })),
  );
  await waitFor(() => expect(ids()).not.toContain('physique-first'));
  // The notice moves from scheduled to delivered because its time has passed on the faked clock.
  await waitFor(() => expect(app.current.state.noticeEngagement?.delivered).toEqual([yesterday]));
});

it('shows a message of the coach once, though it stays due for a minute', async () => {
  const app = await open();
  // It reads atUtc, which is declared further down. That works because the function is first
  // called after that line has run.
  const message = (id: string): CoachNotice => ({
    id,
    topic: 'checkin',
    title: { ar: 'إيه الأخبار؟', en: 'How is it?' },
    body: { ar: 'قولّي', en: 'Tell me' },
    path: '/coach',
    atUtc,
    source: 'coach_local',
    createdAtUtc: atUtc,
    reason: { ar: 'متابعة', en: 'A follow-up' },
  });
  // Twenty seconds past its time a message is still due, so both are candidates. Only the note of
  // an earlier scheduling tells coach-shown from coach-late.
  const atUtc = new Date(Date.now() - 20_000).toISOString();
  await act(() =>
    app.current.update((state) => ({
      ...state,
      notifications: true,
      onboardingDone: true,
      coachNotices: [message('coach-shown'), message('coach-late')],
      noticeEngagement: { scheduled: [{ id: 'coach-shown', kind: 'coach', atUtc }], delivered: [] },
    })),
  );
  const ids = () => testPhone.scheduled.map(({ data }) => data.noticeId);
  // The late message has to arrive first, or the absence of the other would prove nothing.
  await waitFor(() => expect(ids()).toContain('coach-late'));
  expect(ids()).not.toContain('coach-shown');
});

it('tells when a rest is over, unless the workout is paused', async () => {
  const app = await open();
  const restEndsAt = new Date(Date.now() + 90_000).toISOString();
  const workout = sampleSession(1, { status: 'active', restEndsAt });
  await act(() => app.current.update((state) => ({ ...state, notifications: true, sessions: [workout] })));
  // The array must match in length too, so the rest alert is the one notice on the phone.
  await waitFor(() => expect(testPhone.scheduled).toMatchObject([{ id: 'velmo-rest-timer' }]));
  const pausedAt = new Date().toISOString();
  await act(() => app.current.update((state) => ({ ...state, sessions: [{ ...workout, pausedAt }] })));
  await waitFor(() => expect(testPhone.scheduled).toEqual([]));
});

it('lets a rest go on where it stood when the clock is put back', async () => {
  const app = await open();
  const startMs = Date.now();
  const rest = { status: 'active', restEndsAt: new Date(startMs + 90_000).toISOString() } as const;
  // Each rest begins with a set.
  const set = sampleSet(1, 1, { recordedAtUtc: new Date(startMs).toISOString() });
  // The set carries the starting time, which useRestClock takes as the last time seen when it
  // first meets a rest.
  const resting = { sessions: [sampleSession(1, rest)], sets: [set] };
  await act(() => app.current.update((state) => ({ ...state, ...resting })));
  // Three hours back turn the 90 seconds left into 10,890, until the rest clock moves the end of
  // the rest. The mocked time stands still, so the remainder doesn't shrink while the test waits.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => startMs - 3 * 3_600_000);
  const leftSeconds = () =>
    Math.round((Date.parse(app.current.state.sessions[0]?.restEndsAt ?? '') - Date.now()) / 1000);
  // The rest clock checks once a second, so the wait is given five seconds.
  await waitFor(() => expect(leftSeconds()).toBeLessThanOrEqual(90), { timeout: 5000 });
  // The lower bound shows that the rest was moved and not simply ended.
  expect(leftSeconds()).toBeGreaterThan(80);
  clock.mockRestore();
});

it('reports what the phone has no room to remember', async () => {
  const reported = vi.spyOn(services, 'reportError').mockImplementation(() => {});
  const app = await open();
  const database = await openDatabase('velmo-v1.db');
  // The trigger aborts each insert into state_slices, as a full phone would. It is added once the
  // app is ready, so loading is not disturbed.
  await database.script(
    "CREATE TRIGGER refuse BEFORE INSERT ON state_slices BEGIN SELECT RAISE(ABORT, 'no room'); END",
  );
  const stop = observeTrainingAlerts(() => {});
  testPhone.tap({ id: '', data: { noticeId: 'physique-first' } });
  stop();
  await waitFor(() => expect(reported).toHaveBeenCalledWith(expect.anything(), 'notices'));
  // An update that could not be stored must not show in the state either.
  expect(app.current.state.noticeEngagement?.delivered ?? []).toEqual([]);
  reported.mockRestore();
});
