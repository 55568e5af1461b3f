// @vitest-environment jsdom

import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PhoneNotification } from './notification-types';

const MINUTE = 60_000;

class ShownNotification {
  static permission = 'granted';
  static readonly shown: { readonly title: string; onclick?: () => void }[] = [];
  onclick?: () => void;
  constructor(readonly title: string) {
    ShownNotification.shown.push(this);
  }
}

const titles = () => ShownNotification.shown.map(({ title }) => title);
const notification = (id: string, trigger: PhoneNotification['trigger']): PhoneNotification => ({
  id,
  title: id,
  data: { url: '/food' },
  hasSound: true,
  trigger,
  channel: 'training',
});
/** The page as it is opened anew, with the browser's storage. */
const openPage = () => {
  vi.resetModules();
  return import('./notifications.web');
};

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-04T08:00:00') });
  vi.stubGlobal('Notification', ShownNotification);
  localStorage.clear();
  ShownNotification.shown.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('shows what is due, unless it was taken back', async () => {
  const browser = await openPage();
  await browser.scheduleNotification(notification('soon', { seconds: 60 }));
  await browser.scheduleNotification(notification('never', { seconds: 60 }));
  await browser.scheduleNotification(
    notification('later', { atUtc: new Date(Date.now() + 40 * 24 * 60 * MINUTE).toISOString() }),
  );
  await browser.cancelNotification('never');
  vi.advanceTimersByTime(2 * MINUTE);
  expect(titles()).toEqual(['soon']);
  expect(await browser.scheduledIds()).toEqual(['later']);
  vi.advanceTimersByTime(40 * 24 * 60 * MINUTE);
  expect(titles()).toEqual(['soon', 'later']);
});

it('keeps to itself what came due long before the page was opened', async () => {
  const before = await openPage();
  await before.scheduleNotification(notification('old', { seconds: 60 }));
  await before.scheduleNotification(notification('practice', { hour: 9, minute: 0 }));
  vi.clearAllTimers();
  vi.setSystemTime(new Date('2026-03-06T12:00:00'));
  await openPage();
  vi.advanceTimersByTime(MINUTE);
  expect(titles()).toEqual([]);
  vi.advanceTimersByTime(21 * 60 * MINUTE);
  expect(titles()).toEqual(['practice']);
});

it('goes on after the page was closed, every day where it should', async () => {
  const before = await openPage();
  await before.scheduleNotification(notification('practice', { hour: 9, minute: 0 }));
  vi.clearAllTimers();
  const tapped = vi.fn();
  (await openPage()).onNotificationTap(tapped);
  vi.advanceTimersByTime(60 * MINUTE);
  vi.advanceTimersByTime(24 * 60 * MINUTE);
  expect(titles()).toEqual(['practice', 'practice']);
  ShownNotification.shown[0]?.onclick?.();
  expect(tapped).toHaveBeenCalledWith({ id: 'practice', data: { url: '/food' } });
});
