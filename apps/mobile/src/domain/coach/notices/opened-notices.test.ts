/*
 * Checks how taps on notifications become opened notices and screen changes, with a fake phone in
 * place of the device. Taps that nobody listens for yet wait in a list held by the module, so it
 * outlives a single test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { testPhone } from '../../../device/notifications.testing';
import { observeTrainingAlerts, onTrainingNoticeOpened, openedNoticeId } from './opened-notices';

const shown = (noticeId: string, url = '/training') => ({
  id: `velmo-training-me:${noticeId}`,
  data: { url, noticeId },
});

beforeEach(() => testPhone.reset());

it('opens the screens that a notice may name, beginning with the tap that opened the app', () => {
  testPhone.launchTap = shown('first', '/food');
  const navigate = vi.fn();
  const stop = observeTrainingAlerts(navigate);
  testPhone.tap(shown('second'));
  testPhone.tap(shown('third', '/exercise/squat'));
  testPhone.tap(shown('fourth', 'https://example.com'));
  // The launch tap is followed at once, so its path comes first. The other two paths aren't on the
  // allowed list and open nothing.
  expect(navigate.mock.calls).toEqual([['/food'], ['/training']]);
  stop();
});

it('keeps the last taps for who listens first', () => {
  const stop = observeTrainingAlerts(() => {});
  // Takes up whatever the earlier test left waiting, so that only the taps below count.
  const drain = onTrainingNoticeOpened(() => {});
  drain();
  for (let tap = 1; tap <= 21; tap++) testPhone.tap(shown(`tap-${tap}`));
  const [first, second] = [vi.fn(), vi.fn()];
  const ends = [onTrainingNoticeOpened(first), onTrainingNoticeOpened(second)];
  // Of 21 taps the list keeps the latest 20, so tap-1 is gone and tap-2 comes first.
  expect(first.mock.calls.map(([id]) => id)).toEqual(
    Array.from({ length: 20 }, (_, index) => `tap-${index + 2}`),
  );
  // The first listener has emptied the list.
  expect(second).not.toHaveBeenCalled();
  for (const end of ends) end();
  stop();
});

// An empty noticeId falls back to the part after the first colon, later colons included. A colon
// alone isn't enough: the id must begin as a training one.
it.each([
  [{ id: 'velmo-training-me:completed:a:b', data: { noticeId: '' } }, 'completed:a:b'],
  [{ id: 'velmo-rest-timer', data: {} }, undefined],
  [{ id: 'velmo-pelvic-floor:0', data: { url: '/pelvic-floor' } }, undefined],
])('finds the notice behind %j', (notification, noticeId) => {
  expect(openedNoticeId(notification)).toBe(noticeId);
});
