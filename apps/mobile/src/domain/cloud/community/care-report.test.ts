import type { CareSummary } from '@velmo/contracts';
import { newCareMode } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { withSetupSign } from '../../training/care/setup-sign';
import { createCareReport } from './care-report';

let state: AppState;
let isOffline: boolean;
let sent: CareSummary[];
let report: ReturnType<typeof createCareReport>;
beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2026-12-23T12:00:00.000Z') });
  state = { ...initialState(), cloudOwnerId: 'me', careHelpersLinked: true };
  isOffline = false;
  sent = [];
  report = createCareReport({
    send: async (_, { summary }) => {
      sent.push(summary as CareSummary);
      if (isOffline) throw new Error('offline');
    },
    commit: async (change) => {
      state = change(state);
    },
  });
});
afterEach(() => void vi.useRealTimers());

const follow = async (change: Partial<AppState>) => {
  state = { ...state, ...change };
  report.follow(state);
  await vi.advanceTimersByTimeAsync(0);
  return sent.length;
};

it('tells helpers of each change once, and again when it got lost', async () => {
  isOffline = true;
  expect(await follow({ careHelpersLinked: false })).toBe(0);
  expect(await follow({ careHelpersLinked: true })).toBe(1);
  isOffline = false;
  expect(await follow({ unit: 'lb' })).toBe(1);
  expect(await follow({ sessions: [sampleSession(1)] })).toBe(2);
  expect(await follow({ sessions: [sampleSession(1)] })).toBe(2);
  expect(state.careStatusSentKey).toContain(sampleSession(1).finishedAt);
});

it('leaves time to take back a warning sign, and loses none', async () => {
  const { profile } = state;
  const careMode = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: '2026-12-20T12:00:00.000Z',
  });
  await follow({ profile: { ...profile, careMode } });
  const mark = (isMarked: boolean) =>
    follow(withSetupSign(state, 'setup', isMarked, new Date().toISOString()));
  const signsSent = () => sent.filter(({ redFlag }) => redFlag).length;

  await mark(true);
  await vi.advanceTimersByTimeAsync(5000);
  await mark(false);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(signsSent()).toBe(0);

  await mark(true);
  await vi.advanceTimersByTimeAsync(8000);
  expect(signsSent()).toBe(1);
  await mark(false);

  await mark(true);
  isOffline = true;
  report.catchUp(state);
  expect(signsSent()).toBe(2);
  await vi.advanceTimersByTimeAsync(60_000);
  isOffline = false;
  report.catchUp(state);
  expect(signsSent()).toBe(3);
});
