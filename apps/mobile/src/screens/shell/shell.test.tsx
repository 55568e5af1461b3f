// @vitest-environment jsdom

import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { services } from '../../store/services';
import { navigation } from '../../ui/router.testing';
import { closeApp, openInApp, router } from '../testing';
import { TabLayout, tabBarHeight, tabTitleSize } from './TabLayout';
import { Telemetry } from './Telemetry';

/**
 * Watches the calls while the real function still runs. It stands outside the tests, so the calls
 * are cleared after each one.
 */
const track = vi.spyOn(services, 'track');

// Closing comes first, so that whatever the app still tells on its way out is cleared too.
afterEach(async () => {
  await closeApp();
  vi.clearAllMocks();
});

it('tells the telemetry of one start, of screens, and of leaving and coming back', async () => {
  const configure = vi.spyOn(services, 'configureTelemetry');
  const shown = vi.spyOn(services, 'screen');
  const flush = vi.spyOn(services, 'flushTelemetry');
  const { current, update } = await openInApp(<Telemetry />, { analyticsConsent: 'granted' });
  // A new unit must configure the telemetry again, but tell neither a second start nor a second
  // screen; the exact lists below would show either.
  await update((state) => ({ ...state, unit: 'lb' }));
  await waitFor(() =>
    expect(configure).toHaveBeenLastCalledWith({
      analytics: true,
      crashReports: true,
      distinctId: current().id,
      context: { locale: 'en', unit: 'lb' },
    }),
  );
  expect(shown.mock.calls).toEqual([['/']]);
  // Plays going to the background and coming back: the document reports the new state, then the
  // event makes the app look.
  for (const state of ['hidden', 'visible'] as const) {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
  // Both changes follow at once, so the time in front rounds to 0 seconds.
  expect(track.mock.calls).toEqual([
    ['app_opened', { cold: true }],
    ['app_backgrounded', { seconds: 0 }],
    ['app_opened', { cold: false }],
  ]);
  // Once for leaving and once for coming back; the start itself doesn't flush.
  expect(flush).toHaveBeenCalledTimes(2);
});

it('leads to the first steps until they are done', async () => {
  const { update } = await openInApp(<TabLayout />, { onboardingDone: false });
  expect(router.replace).toHaveBeenCalledWith('/onboarding');
  await act(() => update((state) => ({ ...state, onboardingDone: true })));
  screen.getByText('tabs');
});

// Cutting the three routes at index 2 leaves only the tabs, now at index 0. The mocked state stays
// at 2, so "exactly once" also shows that the reset isn't repeated.
it('leaves nothing of the setup below the tabs', async () => {
  const routes = [{ name: 'onboarding' }, { name: 'care' }, { name: '(tabs)' }];
  navigation.getState.mockReturnValue({ index: 2, routes });
  await openInApp(<TabLayout />);
  expect(navigation.reset).toHaveBeenCalledExactlyOnceWith({ index: 0, routes: [{ name: '(tabs)' }] });
});

// Text of size 1.3 adds 0.3 × 32 = 9.6, rounded up to 10: 72 + 10 + 24 = 106. Even 1.01 adds a
// whole point, and text smaller than 1 doesn't shrink the bar.
it.each([
  [1, 0, 72],
  [1.01, 0, 73],
  [1.3, 24, 106],
  [0.8, 0, 72],
])('makes the tab bar for text of size %s over an inset of %s %s high', (fontScale, inset, height) => {
  expect(tabBarHeight(fontScale, inset)).toBe(height);
});

// "Progress" is the longest, with 8 × 0.54 = 4.32. At a width of 360 each title has 360 / 5 - 10 =
// 62, which would allow 14.3, so the limit of 12 holds. At font size 1.3 it comes to 11, drawn as
// 14.3: a smaller number, yet larger on the screen.
it('draws the titles of the tabs as large as their words fit', () => {
  const titles = ['Home', 'Workout', 'Food', 'Progress', 'Me'];
  expect(tabTitleSize(titles, 412, 1)).toBe(12);
  expect(tabTitleSize(titles, 360, 1)).toBe(12);
  expect(tabTitleSize(titles, 360, 1.3) * 1.3).toBeGreaterThan(12);
  expect(tabTitleSize(titles, 360, 1.3)).toBeLessThan(12);
});
