// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { AppProvider } from '../../store/AppProvider';
import { services } from '../../store/services';
import { loadState, saveState } from '../../store/storage';
import { renderWith } from '../../ui/testing';
import { closeApp, goTo, openInApp, route, router } from '../testing';
import { AnalyticsConsentSheet } from './AnalyticsConsentSheet';
import { TabLayout, tabBarHeight, tabTitleSize } from './TabLayout';
import { Telemetry } from './Telemetry';

const track = vi.spyOn(services, 'track');
const offerAnalytics = (analytics: boolean) =>
  vi.spyOn(services, 'telemetryAvailable', 'get').mockReturnValue({ analytics, crashReports: false });

afterEach(async () => {
  await closeApp();
  vi.clearAllMocks();
});

describe('the question about usage stats', () => {
  beforeEach(() => void offerAnalytics(true));
  // On the days of a workout it waits until that is done.
  const trained = {
    sessions: [sampleSession(1)],
    profile: { ...initialState().profile, scheduledWeekdays: [] },
  };
  const isAsked = () => screen.queryByText('Help improve Velmo') !== null;
  const comeBack = () => {
    for (const path of ['/food', '/']) act(() => goTo(path));
  };

  it.each([
    ['Allow', 'granted'],
    ['No thanks', 'denied'],
    ['Close', 'denied'],
  ])('is asked once: "%s" is %s', async (answer, stored) => {
    await openInApp(<AnalyticsConsentSheet />, { ...trained });
    // They have opened the app for something else.
    expect(isAsked()).toBe(false);
    comeBack();
    expect(isAsked()).toBe(true);
    fireEvent.click(screen.getAllByRole('button', { name: answer })[0] as HTMLElement);
    await waitFor(async () => expect((await loadState())?.analyticsConsent).toBe(stored));
    expect(track.mock.calls.some(([event]) => event === 'analytics_consent_changed')).toBe(
      stored === 'granted',
    );
  });

  it.each<[string, Partial<AppState>, boolean]>([
    ['before the first run is done', { onboardingDone: false }, true],
    ['after an answer', { analyticsConsent: 'denied' }, true],
    ['before the first workout', { sessions: [] }, true],
    ['in a build that sends none', {}, false],
  ])('is not asked %s', async (_case, changes, hasAnalytics) => {
    offerAnalytics(hasAnalytics);
    await openInApp(<AnalyticsConsentSheet />, { ...trained, ...changes });
    comeBack();
    expect(isAsked()).toBe(false);
  });

  it('waits for home, where nobody is in the middle of something', async () => {
    route.path = '/quick-log';
    await openInApp(<AnalyticsConsentSheet />, { ...trained });
    expect(isAsked()).toBe(false);
  });

  it('waits for its turn from before the saved data is there', async () => {
    const usual = { onboardingDone: true, ...trained };
    await saveState({ ...initialState(), locale: 'en', languageTag: 'en', ...usual });
    renderWith(
      { locale: 'en' },
      <AppProvider>
        <AnalyticsConsentSheet />
      </AppProvider>,
    );
    comeBack();
    await waitFor(() => expect(isAsked()).toBe(true));
  });
});

it('tells the telemetry of one start, of screens, and of leaving and coming back', async () => {
  const configure = vi.spyOn(services, 'configureTelemetry');
  const shown = vi.spyOn(services, 'screen');
  const flush = vi.spyOn(services, 'flushTelemetry');
  const { current, update } = await openInApp(<Telemetry />, { analyticsConsent: 'granted' });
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
  for (const state of ['hidden', 'visible'] as const) {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
  expect(track.mock.calls).toEqual([
    ['app_opened', { cold: true }],
    ['app_backgrounded', { seconds: 0 }],
    ['app_opened', { cold: false }],
  ]);
  expect(flush).toHaveBeenCalledTimes(2);
});

it('leads to the first steps until they are done', async () => {
  const { update } = await openInApp(<TabLayout />, { onboardingDone: false });
  expect(router.replace).toHaveBeenCalledWith('/onboarding');
  await act(() => update((state) => ({ ...state, onboardingDone: true })));
  screen.getByText('tabs');
});

it.each([
  [1, 0, 72],
  [1.01, 0, 73],
  [1.3, 24, 106],
  [0.8, 0, 72],
])('makes the tab bar for text of size %s over an inset of %s %s high', (fontScale, inset, height) => {
  expect(tabBarHeight(fontScale, inset)).toBe(height);
});

it('draws the titles of the tabs as large as their words fit', () => {
  const titles = ['Home', 'Workout', 'Food', 'Progress', 'Me'];
  expect(tabTitleSize(titles, 412, 1)).toBe(12);
  expect(tabTitleSize(titles, 360, 1)).toBe(12);
  expect(tabTitleSize(titles, 360, 1.3) * 1.3).toBeGreaterThan(12);
  expect(tabTitleSize(titles, 360, 1.3)).toBeLessThan(12);
});
