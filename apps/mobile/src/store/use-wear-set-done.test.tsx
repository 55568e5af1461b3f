// @vitest-environment jsdom
import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as watch from '../device/watch';
import { plannedSessionEvents } from '../domain/workout/planned-sets';
import {
  countedIds,
  TEST_SESSION,
  TEST_START,
  testBlock,
  testPlan,
} from '../domain/workout/sample-workout.testing';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleSession } from '../state/samples';
import { services } from './services';
import { useWearSetDone } from './use-wear-set-done';

const listeners = new Set<(payload: unknown) => void>();
// Keeps the hook's listener within reach of the test, and drops it again when the hook
// unsubscribes.
vi.spyOn(watch, 'onWatchMessage').mockImplementation((listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
});

it('logs what the watch tells against the newest state, until its caller is gone', async () => {
  const reportError = vi.spyOn(services, 'reportError').mockReturnValue();
  const plan = testPlan([testBlock('barbell_bench')]);
  const fresh = initialState();
  const session = sampleSession(1, { id: TEST_SESSION, plan, status: 'active', finishedAt: null });
  const options = { userId: fresh.id, sessionId: TEST_SESSION, now: TEST_START, unit: 'kg' as const };
  const sets = plannedSessionEvents(plan, { ...options, id: countedIds() });
  const training: AppState = { ...fresh, sessions: [session], sets };

  // It fails on purpose: one call shows both what is logged and how a failure is told.
  const logSet = vi.fn().mockRejectedValue(new Error('The disk is full'));
  // Each draw hands the hook a new `current` that closes over that draw's state.
  const { rerender, unmount } = renderHook(({ state }) => useWearSetDone(() => state, logSet), {
    initialProps: { state: fresh },
  });
  const message = {
    v: 1,
    type: 'setDone',
    sessionId: TEST_SESSION,
    eventId: sets[0]?.id,
    reps: 8,
    sentAtMs: 1,
  };
  const send = (payload: unknown) => {
    for (const listener of listeners) listener(payload);
  };

  // The fresh state has no such session or set yet, so the message leads to nothing.
  send(JSON.stringify(message));
  expect(logSet).not.toHaveBeenCalled();
  rerender({ state: training });
  // Text that isn't whole JSON must neither throw nor log; the single call expected below proves
  // that it was passed over.
  send('{');
  send(JSON.stringify(message));
  expect(logSet.mock.calls).toEqual([[expect.objectContaining({ id: sets[0]?.id, reps: 8 }), 90]]);
  unmount();
  send(JSON.stringify(message));
  // Still the one call from before: the message sent after the unmount reached nobody.
  expect(logSet).toHaveBeenCalledOnce();
  // The rejection arrives after the call has returned, so its report has to be waited for.
  await vi.waitFor(() =>
    expect(reportError).toHaveBeenCalledWith(new Error('The disk is full'), 'watch_set'),
  );
});
