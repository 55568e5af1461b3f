// @vitest-environment jsdom
import { screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { services } from '../../../store/services';
import { loadState } from '../../../store/storage';
import { closeApp, openInApp, press } from '../../testing';
import { UsageStatsCard } from './UsageStatsCard';

const track = vi.spyOn(services, 'track');
const offerAnalytics = (analytics: boolean) =>
  vi.spyOn(services, 'telemetryAvailable', 'get').mockReturnValue({ analytics, crashReports: false });
const isAsked = () => screen.queryByText('Help improve Velmo') !== null;

beforeEach(() => void offerAnalytics(true));
afterEach(async () => {
  await closeApp();
  vi.clearAllMocks();
});

it.each([
  ['Allow', 'granted'],
  ['No thanks', 'denied'],
])('asks once: "%s" is %s', async (answer, stored) => {
  await openInApp(<UsageStatsCard />);
  press(answer);
  await waitFor(async () => expect((await loadState())?.analyticsConsent).toBe(stored));
  expect(isAsked()).toBe(false);
  const isTold = track.mock.calls.some(([event]) => event === 'analytics_consent_changed');
  expect(isTold).toBe(stored === 'granted');
});

it.each<[string, Partial<AppState>, boolean]>([
  ['before the first run is done', { onboardingDone: false }, true],
  ['after an answer', { analyticsConsent: 'denied' }, true],
  ['in a build that sends none', {}, false],
])('asks nothing %s', async (_case, changes, hasAnalytics) => {
  offerAnalytics(hasAnalytics);
  await openInApp(<UsageStatsCard />, changes);
  expect(isAsked()).toBe(false);
});
