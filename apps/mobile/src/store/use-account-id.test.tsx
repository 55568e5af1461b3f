// @vitest-environment jsdom
import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { removeDatabases } from '../device/database.testing';
import { sampleId } from '../state/samples';
import { AppProvider } from './AppProvider';
import { useApp } from './app-context';
import { account } from './cloud';
import { closeStorage } from './storage';
import { useAccountId } from './use-account-id';

// The database is closed before it is removed, and real timers are back before that close is
// awaited.
afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  await closeStorage();
  removeDatabases();
});

it('takes nobody for signed out because the phone’s store fails for a moment', async () => {
  // Undefined stands for a session that isn't known yet, unlike the null further down, which means
  // that there is none.
  const stored = vi.spyOn(account, 'storedSession').mockReturnValue(undefined);
  const read = vi.spyOn(account, 'readSession').mockRejectedValue(new Error('The phone is locked'));
  // The faked timeouts still move along with real time, so loading isn't held up, yet the test can
  // jump ahead.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  const shown = renderHook(() => ({ id: useAccountId(), ...useApp() }), { wrapper: AppProvider }).result;
  await waitFor(() => expect(shown.current.ready).toBe(true));
  const owner = sampleId(7, 1);
  // The update resolves only once the owner is saved and shown, so the id can be checked right
  // after it.
  await act(() => shown.current.update((state) => ({ ...state, cloudOwnerId: owner })));
  expect(shown.current.id).toBe(owner);

  stored.mockReturnValue(null);
  read.mockResolvedValue();
  // Nothing else prompts another look at the session, so a timer has to find the new answer within
  // these five seconds.
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(shown.current.id).toBeNull();
});
