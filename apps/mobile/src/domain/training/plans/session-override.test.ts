/*
 * Checks that a wish for the evening of the 2nd still holds ten minutes past midnight in Cairo,
 * but not the next afternoon.
 */
import { expect, it } from 'vitest';
import { sessionOverrideAt } from './session-override';

it.each([
  ['at midnight', '2026-03-02T22:10:00.000Z', 30],
  ['in the afternoon after it', '2026-03-03T14:00:00.000Z', undefined],
])('minds what was said of the evening still %s', (_, now, minutes) => {
  const state = {
    timezone: 'Africa/Cairo',
    nextSessionOverride: { localDay: '2026-03-02', durationMinutes: 30 },
  };
  expect(sessionOverrideAt(state, now)?.durationMinutes).toBe(minutes);
});
