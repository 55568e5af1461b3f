/*
 * Checks local times against fixed UTC instants, mostly for Cairo: across changes of the clocks,
 * with malformed input, and for invites whose time has passed.
 */
import { expect, it } from 'vitest';
import { plannedInviteAt, zonedDay, zonedTimeToIso } from './zoned-times';

const CAIRO = 'Africa/Cairo';

// For the skipped 00:30 the first guess, with +3 hours, is 21:30Z. There +2 still holds, so the
// answer is 22:30Z, which Cairo's clocks show as 01:30.
it.each([
  ['in winter', '2026-01-15', '19:00', CAIRO, '2026-01-15T17:00:00.000Z'],
  ['in summer', '2026-06-01', '19:00', CAIRO, '2026-06-01T16:00:00.000Z'],
  ['that the clocks skip', '2026-04-24', '00:30', CAIRO, '2026-04-23T22:30:00.000Z'],
  ['in an unknown zone', '2026-01-15', '19:00', 'Mars/Olympus', '2026-01-15T19:00:00.000Z'],
])('finds a time %s', (_case, day, clock, zone, instant) => {
  expect(zonedTimeToIso(day, clock, zone)).toBe(instant);
});

it.each([
  ['2026-02-30', '10:00'],
  ['2026-02-03', '7:00'],
  ['', ''],
])('refuses the day "%s" with the time "%s"', (day, clock) => {
  expect(() => zonedTimeToIso(day, clock, CAIRO)).toThrow('Invalid local time');
});

it('plans an invite for a time that is still to come', () => {
  // Already 00:30 on the 16th in Cairo, so "today" is a day ahead of the UTC date.
  const now = '2026-01-15T22:30:00Z';
  expect(zonedDay(now, CAIRO)).toBe('2026-01-16');
  expect(plannedInviteAt('now', '07:00', CAIRO, now)).toBeUndefined();
  expect(plannedInviteAt('today', '07:00', CAIRO, now)).toBe('2026-01-16T05:00:00.000Z');
  // A time that is exactly now counts as passed.
  expect(plannedInviteAt('today', '07:00', CAIRO, '2026-01-16T05:00:00Z')).toBeUndefined();
  expect(plannedInviteAt('tomorrow', '07:00', CAIRO, now)).toBe('2026-01-17T05:00:00.000Z');
});
