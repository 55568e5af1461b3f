// @vitest-environment jsdom

import { cleanup, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';

it("draws the first screen anew once exercises have their country's names", async () => {
  // The names are read once for all.
  vi.resetModules();
  const { AppProvider } = await import('../AppProvider');
  const { useDisplay } = await import('../../display/display-context');
  const { closeStorage, saveState } = await import('../storage');
  const { initialState } = await import('../../state/initial-state');
  await saveState({ ...initialState(), locale: 'en', languageTag: 'en-GB', languagePreference: 'en-GB' });
  const { result } = renderHook(() => useDisplay().text('ضغط أرضي', 'Push-up'), { wrapper: AppProvider });
  expect(result.current).toBe('Push-up');
  await waitFor(() => expect(result.current).toBe('Press-up'), { timeout: 10_000 });
  cleanup();
  await closeStorage();
});
