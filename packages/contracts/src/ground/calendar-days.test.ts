/*
 * Tests turning instants into calendar days and counting between days. Cairo serves as the zone
 * because its clocks change, so a day there can last 23 or 25 hours.
 */
import { expect, it } from 'vitest';
import {
  dayOrUtcDay,
  daysBetween,
  instantInDays,
  localDay,
  mondayOf,
  shiftDate,
  weekdayOf,
} from './calendar-days';

it('gives the day of an instant where the user is', () => {
  expect(localDay('2026-03-01T22:30:00Z', 'Africa/Cairo')).toBe('2026-03-02');
  // Months count from 0, so 6 is July. Cairo is then three hours ahead of UTC: 20:59 is 23:59
  // there, and 21:00 is already the next day.
  expect(localDay(Date.UTC(2026, 6, 1, 20, 59), 'Africa/Cairo')).toBe('2026-07-01');
  expect(localDay(Date.UTC(2026, 6, 1, 21), 'Africa/Cairo')).toBe('2026-07-02');
  expect(localDay(new Date(2026, 2, 1, 12).getTime())).toBe('2026-03-01');
  expect(() => localDay('soon', 'Africa/Cairo')).toThrow(RangeError);
  expect(() => localDay(0, 'Africa/Atlantis')).toThrow(RangeError);
  expect(dayOrUtcDay('2026-03-01T22:30:00Z', 'Africa/Cairo')).toBe('2026-03-02');
  // An unknown zone falls back to the UTC day instead of throwing: 00:30 at +02:00 is 22:30 UTC on
  // the day before.
  expect(dayOrUtcDay('2026-03-02T00:30:00+02:00', 'Africa/Atlantis')).toBe('2026-03-01');
});

it('counts days over months, leap days, years and changed clocks', () => {
  expect(shiftDate('2026-03-28', 3)).toBe('2026-03-31');
  expect(shiftDate('2028-03-01', -1)).toBe('2028-02-29');
  expect(shiftDate('2026-12-31', 1)).toBe('2027-01-01');
  expect(daysBetween('2026-03-01', '2027-03-01')).toBe(365);
  expect(daysBetween('2026-03-02', '2026-03-01')).toBe(-1);
});

it('comes to each later day around midnight, though the clocks change on the way', () => {
  const daysAfter = (now: string) =>
    [1, 2, 3].map((days) => localDay(instantInDays(now, days, 'Africa/Cairo'), 'Africa/Cairo').slice(5));
  // Thursday has 25 hours, and Friday 23.
  expect(daysAfter('2026-10-27T21:25:00Z')).toEqual(['10-29', '10-30', '10-31']);
  // It is 23:30 on 22 April in Cairo. Adding 48 plain hours would land at 00:30 on the 25th and
  // skip the short Friday.
  expect(daysAfter('2026-04-22T21:30:00Z')).toEqual(['04-23', '04-24', '04-25']);
});

// Sunday is weekday 0 but closes a week that starts on Monday, so 1 March belongs to the week of
// 23 February.
it.each([
  ['2026-03-01', 0, '2026-02-23'],
  ['2026-03-02', 1, '2026-03-02'],
  ['2026-03-07', 6, '2026-03-02'],
])('knows the weekday and the week of %s', (day, weekday, monday) => {
  expect([weekdayOf(day), mondayOf(day)]).toEqual([weekday, monday]);
});
