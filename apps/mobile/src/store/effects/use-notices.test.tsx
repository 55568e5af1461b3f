// @vitest-environment jsdom

import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import { testPhone } from '../../device/notifications.testing';
import { observeTrainingAlerts } from '../../domain/notices/opened-notices';
import { sampleSession, sampleSet } from '../../state/samples';
import { AppProvider } from '../AppProvider';
import { useApp } from '../app-context';
import { closeStorage } from '../storage';

beforeEach(() => testPhone.reset());
afterEach(async () => {
  await closeStorage();
  removeDatabases();
});

const open = async () => {
  const { result } = renderHook(useApp, { wrapper: AppProvider });
  await waitFor(() => expect(result.current.ready).toBe(true));
  return result;
};

it('tells the phone of a finished workout once, and remembers what the user opened', async () => {
  const app = await open();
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
  const recap = `completed:${sampleSession(1).id}:${finishedAt}`;
  await waitFor(() => expect(app.current.state.trainingNoticeReceipts).toHaveProperty(recap));
  const shown = testPhone.scheduled.find(({ data }) => data.noticeId === recap);
  expect(shown?.data.url).toBe('/progress');

  const stop = observeTrainingAlerts(() => {});
  testPhone.tap(shown ?? { id: '', data: {} });
  stop();
  await waitFor(() =>
    expect(app.current.state.noticeEngagement?.delivered).toMatchObject([{ id: recap, kind: 'completed' }]),
  );

  await act(() => app.current.update((state) => ({ ...state, notifications: false })));
  await waitFor(() => expect(testPhone.scheduled).toEqual([]));
});

it('tells when a rest is over, unless the workout is paused', async () => {
  const app = await open();
  const restEndsAt = new Date(Date.now() + 90_000).toISOString();
  const workout = sampleSession(1, { status: 'active', restEndsAt });
  await act(() => app.current.update((state) => ({ ...state, notifications: true, sessions: [workout] })));
  await waitFor(() => expect(testPhone.scheduled).toMatchObject([{ id: 'velmo-rest-timer' }]));
  const pausedAt = new Date().toISOString();
  await act(() => app.current.update((state) => ({ ...state, sessions: [{ ...workout, pausedAt }] })));
  await waitFor(() => expect(testPhone.scheduled).toEqual([]));
});
