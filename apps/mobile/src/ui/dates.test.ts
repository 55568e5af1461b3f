/*
 * Checks the date and time texts against exact strings in English and Arabic, with fixed instants
 * and named zones so that the machine's own clock and zone play no part. Language and digits are
 * settings shared by the whole module, so tests that change them must put them back.
 */
import { setLanguageTag, setNumerals } from '@velmo/localisation';
import { afterEach, expect, it } from 'vitest';
import {
  durationClock,
  formatClock,
  formatDate,
  formatDateTime,
  formatDayAndClock,
  formatDayOnly,
  formatWeekdayClock,
  timezoneLabel,
} from './dates';

/**
 * Two hours ahead of UTC in February, so 22:30 UTC is already 00:30 on the next day there.
 */
const CAIRO = 'Africa/Cairo';

// Without this the en-GB tag set by one test would carry over into those after it.
afterEach(() => setLanguageTag('ar-EG', 'ar-EG'));

/** Newer data puts a narrow space before "PM". */
const plain = (text: string) => text.replace(/\s/g, ' ');

it('formats an instant in a zone', () => {
  const instant = '2026-02-03T22:30:00Z';
  expect(plain(formatDateTime(instant, 'en', CAIRO))).toBe('Wed, Feb 4, 12:30 AM');
  expect(formatDate(Date.parse(instant), 'en', CAIRO)).toBe('Feb 4');
  // An unknown zone gives way to UTC, where it is still February 3.
  expect(formatDate(instant, 'en', 'Mars/Olympus')).toBe('Feb 3');
  expect(formatDate(instant, 'ar-EG', CAIRO)).toBe('٤ فبراير');
  expect(formatDateTime('', 'en', CAIRO)).toBe('—');
  expect(plain(formatDayAndClock(instant, 'en', CAIRO))).toBe('Wed, February 4 • 12:30 AM');
});

it('calls the weekdays in Egyptian Arabic what people call them', () => {
  expect(formatDayOnly('2026-02-03', 'ar-EG')).toBe('التلات، ٣ فبراير');
  expect(formatDateTime('2026-02-03T22:30:00Z', 'ar-EG', CAIRO)).toMatch(/^الأربع، ٤ فبراير/);
  expect(formatDayOnly('2026-02-03', 'ar')).toContain('الثلاثاء');
});

it('follows the digits of the user', () => {
  setNumerals('western', 'ar-EG', 'ar-EG');
  expect(formatDate('2026-02-03T12:00:00Z', 'ar-EG', CAIRO)).toBe('3 فبراير');
  expect(durationClock(75, 'ar-EG')).toBe('1:15');
  // Undefined drops the user's choice, and the locale's own digits return.
  setNumerals(undefined, 'ar-EG', 'ar-EG');
  expect(durationClock(75, 'ar-EG')).toBe('١:١٥');
});

it.each([
  ['2026-02-03', 'Tue, Feb 3'],
  ['2026-02-30', '2026-02-30'],
  ['Tuesday', 'Tuesday'],
  ['', ''],
])('formats the calendar day "%s"', (day, shown) => {
  expect(formatDayOnly(day, 'en')).toBe(shown);
});

// Only two digits on each side count as a clock time, so "7:00" comes back untouched, while hour
// 25 rolls over to 1:00 on the next day.
it.each([
  ['19:30', '7:30 PM'],
  ['25:00', '1:00 AM'],
  ['7:00', '7:00'],
])('formats the clock time %s', (clock, shown) => {
  expect(plain(formatClock(clock, 'en'))).toBe(shown);
});

it('has two digits for an hour wherever a day has 24', () => {
  // British English counts hours from 00 to 23, which makes the formatter ask for two digits.
  setLanguageTag('en-GB', 'en');
  expect([formatClock('08:05', 'en'), formatWeekdayClock('2026-02-03T08:05:00Z', 'en', 'UTC')]).toEqual([
    '08:05',
    'Tue 08:05',
  ]);
});

it.each([
  [75, '1:15'],
  [59.9, '0:59'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
  [-5, '0:00'],
])('writes %d seconds as %s', (seconds, shown) => {
  expect(durationClock(seconds, 'en')).toBe(shown);
});

it('names a zone, if need be by its place', () => {
  const moment = '2026-02-03T12:00:00Z';
  expect(timezoneLabel(CAIRO, 'en', moment)).toBe('Eastern European Time');
  expect(timezoneLabel('Africa/Casablanca', 'ar', moment)).toBe('الدار البيضاء');
  expect(timezoneLabel('Mars/Olympus_Mons', 'en', moment)).toBe('Olympus Mons');
});
