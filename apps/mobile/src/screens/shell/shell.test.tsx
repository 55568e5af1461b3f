// @vitest-environment jsdom

import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { AppProvider } from '../../store/AppProvider';
import { useApp } from '../../store/app-context';
import { provideServices } from '../../store/services';
import { closeStorage, loadState, saveState } from '../../store/storage';
import { renderWith } from '../../ui/testing';
import { AnalyticsConsentSheet } from './AnalyticsConsentSheet';
import { tabBarHeight } from './TabLayout';
import { useTelemetry } from './use-telemetry';

const phone = vi.hoisted(() => ({ pathname: '/', onActivity: (_isActive: boolean) => {} }));
vi.mock('expo-router', () => ({ usePathname: () => phone.pathname, Tabs: () => null }));
vi.mock('../../device/foreground', () => ({
  onForeground: () => () => {},
  onAppActivity: (listener: typeof phone.onActivity) => {
    phone.onActivity = listener;
    return () => {};
  },
}));

const telemetry = { hasAnalytics: true, configure: vi.fn(), screen: vi.fn(), flush: vi.fn() };
const track = vi.fn();

function Telemetry() {
  useTelemetry();
  return useApp().ready ? <Text>ready</Text> : null;
}

const open = async (changes: Partial<AppState>) => {
  const state: AppState = {
    ...initialState(),
    locale: 'en',
    languageTag: 'en',
    languagePreference: 'en',
    ...changes,
  };
  await saveState(state);
  renderWith(
    { locale: 'en' },
    <AppProvider>
      <Telemetry />
      <AnalyticsConsentSheet />
    </AppProvider>,
  );
  await screen.findByText('ready');
  return state;
};

beforeEach(() => provideServices({ telemetry, track }));
afterEach(async () => {
  cleanup();
  vi.clearAllMocks();
  telemetry.hasAnalytics = true;
  await closeStorage();
  removeDatabases();
});

describe('the question about usage stats', () => {
  const isAsked = () => screen.queryByText('Help improve Velmo') !== null;

  it.each([
    ['Allow', 'granted'],
    ['No thanks', 'denied'],
    ['Close', 'denied'],
  ])('is asked once: "%s" is %s', async (answer, stored) => {
    await open({ onboardingDone: true });
    expect(isAsked()).toBe(true);
    fireEvent.click(screen.getAllByRole('button', { name: answer })[0] as HTMLElement);
    await waitFor(async () => expect((await loadState())?.analyticsConsent).toBe(stored));
    expect(track.mock.calls.some(([event]) => event === 'analytics_consent_changed')).toBe(
      stored === 'granted',
    );
  });

  it.each<[string, Partial<AppState>, boolean]>([
    ['before the first run is done', {}, true],
    ['after an answer', { onboardingDone: true, analyticsConsent: 'denied' }, true],
    ['in a build that sends none', { onboardingDone: true }, false],
  ])('is not asked %s', async (_case, changes, hasAnalytics) => {
    telemetry.hasAnalytics = hasAnalytics;
    await open(changes);
    expect(isAsked()).toBe(false);
  });
});

it('tells the telemetry of one start, of screens, and of leaving and coming back', async () => {
  const state = await open({ onboardingDone: true, analyticsConsent: 'granted' });
  expect(telemetry.configure).toHaveBeenLastCalledWith({
    analytics: true,
    crashReports: true,
    distinctId: state.id,
    context: { locale: 'en', unit: state.unit },
  });
  expect(telemetry.screen).toHaveBeenCalledWith('/');
  phone.onActivity(false);
  phone.onActivity(true);
  expect(track.mock.calls).toEqual([
    ['app_opened', { cold: true }],
    ['app_backgrounded', { seconds: 0 }],
    ['app_opened', { cold: false }],
  ]);
  expect(telemetry.flush).toHaveBeenCalledTimes(2);
});

it.each([
  [1, 0, 72],
  [1.01, 0, 73],
  [1.3, 24, 106],
  [0.8, 0, 72],
])('makes the tab bar for text of size %s over an inset of %s %s high', (fontScale, inset, height) => {
  expect(tabBarHeight(fontScale, inset)).toBe(height);
});
