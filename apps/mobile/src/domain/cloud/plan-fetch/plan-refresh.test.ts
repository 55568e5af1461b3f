import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession } from '../../../state/samples';
import { createApiClient } from '../api/api-client';
import { createPlanFetcher } from './plan-fetcher';
import { createPlanRefresh } from './plan-refresh';

const NOW = Date.parse('2026-03-01T10:00:00.000Z');

let state: AppState;
/** When a plan was asked for, in seconds. */
let attempts: number[];
let isOffline: boolean;
let refresh: ReturnType<typeof createPlanRefresh>;

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  attempts = [];
  isOffline = false;
  state = { ...initialState(), cloudOwnerId: sampleId(7, 1) };
  const account = {
    getAccessToken: async () => null,
    renewSession: async () => null,
    getSession: async () => {
      attempts.push((Date.now() - NOW) / 1000);
      if (isOffline) throw new Error('No way to the server');
      return null;
    },
  };
  const fetcher = createPlanFetcher({
    account,
    api: createApiClient('https://api.velmo.example', account),
    load: async () => null,
    save: async () => undefined,
    trustedKeys: [],
  });
  refresh = createPlanRefresh({ current: () => state, fetcher });
  refresh.follow();
});
afterEach(() => {
  refresh.stop();
  vi.useRealTimers();
});

const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
function change(part: Partial<AppState>): void {
  state = { ...state, ...part };
  refresh.follow();
}

it('fetches at the start, after changes of the settings, and after a workout', async () => {
  await seconds(10);
  change({ timezone: 'Asia/Riyadh' });
  await seconds(15);
  change({ timezone: 'Africa/Cairo' });
  await seconds(25);
  change({ sessions: [sampleSession(1, { status: 'active', finishedAt: null })] });
  change({ timezone: 'Asia/Riyadh' });
  await seconds(50);
  change({ sessions: [sampleSession(1)] });
  await seconds(10);
  change({ unit: 'lb' });
  await seconds(100);
  expect(attempts).toEqual([1.5, 45, 100.5]);
});

it('waits after a failure, but not once the network is back', async () => {
  refresh.online();
  isOffline = true;
  await seconds(2);
  refresh.schedule('foreground');
  await seconds(3);
  expect(attempts).toEqual([1.5]);
  refresh.online();
  await seconds(2);
  expect(attempts).toEqual([1.5, 6]);
});
