// @vitest-environment jsdom
import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import { AppProvider } from '../AppProvider';
import { useApp } from '../app-context';
import { services } from '../services';
import { closeStorage } from '../storage';

afterEach(async () => {
  vi.restoreAllMocks();
  await closeStorage();
  removeDatabases();
});

it('tells helpers as soon as there is a network again, while the app stays open', async () => {
  const send = vi.spyOn(services, 'communityAction').mockRejectedValue(new Error('No way to the server'));
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const { result: app } = renderHook(useApp, { wrapper: AppProvider });
  await waitFor(() => expect(app.current.ready).toBe(true));
  await act(() => app.current.update((state) => ({ ...state, cloudOwnerId: 'me', careHelpersLinked: true })));
  await waitFor(() => expect(send).toHaveBeenCalledTimes(1));

  send.mockResolvedValue({});
  online.mockReturnValue(true);
  await act(async () => void window.dispatchEvent(new Event('online')));
  await waitFor(() => expect(app.current.state.careStatusSentKey).toBeDefined());
});
