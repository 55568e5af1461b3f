import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { createCareReport } from './care-report';

it('tells helpers of each change once, and again when it got lost', async () => {
  let state: AppState = { ...initialState(), cloudOwnerId: 'me', careHelpersLinked: true };
  let isOffline = true;
  let sent = 0;
  const report = createCareReport({
    send: async () => {
      sent += 1;
      if (isOffline) throw new Error('offline');
    },
    commit: async (change) => {
      state = change(state);
    },
  });
  const follow = async (change: Partial<AppState>) => {
    state = { ...state, ...change };
    report(state);
    await new Promise((resolve) => setTimeout(resolve));
    return sent;
  };
  expect(await follow({ careHelpersLinked: false })).toBe(0);
  expect(await follow({ careHelpersLinked: true })).toBe(1);
  isOffline = false;
  expect(await follow({ unit: 'lb' })).toBe(1);
  expect(await follow({ sessions: [sampleSession(1)] })).toBe(2);
  expect(await follow({ sessions: [sampleSession(1)] })).toBe(2);
  expect(state.careStatusSentKey).toContain(sampleSession(1).finishedAt);
});
