// @vitest-environment jsdom
import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import { sampleSnapshot } from '../../domain/cloud/community/community-samples.testing';
import { AppProvider } from '../AppProvider';
import { useApp } from '../app-context';
import { community } from '../cloud';
import { closeStorage } from '../storage';

afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  await closeStorage();
  removeDatabases();
});

it('learns of a helper who said yes while the app stayed open', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-12-23T12:00:00.000Z') });
  const share = { activity: true, pain: true, alerts: true };
  const helper = (status: 'pending' | 'accepted') =>
    sampleSnapshot({
      care: {
        helpers: [{ id: 'me:omar', userId: 'omar', displayName: 'Omar', status, share }],
        caringFor: [],
      },
    });
  const asked = vi.spyOn(community, 'getCommunity').mockResolvedValue(helper('pending'));
  const { result: app } = renderHook(useApp, { wrapper: AppProvider });
  await waitFor(() => expect(app.current.ready).toBe(true));
  await act(() => app.current.update((state) => ({ ...state, cloudOwnerId: 'me' })));
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(1));

  asked.mockResolvedValue(helper('accepted'));
  const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  await comeBack();
  expect(asked).toHaveBeenCalledTimes(1);
  vi.setSystemTime(Date.parse('2026-12-23T13:00:00.000Z'));
  await comeBack();
  await waitFor(() => expect(app.current.state.careHelpersLinked).toBe(true));
});
