import { dayOrUtcDay } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { dayReader } from './day-reader';

const HOUR_MS = 3_600_000;

it.each([
  // Its clocks change at midnight, so that a day begins at one o'clock or has its last hour twice.
  ['Africa/Cairo', 2026],
  // An hour back for Ramadan, and forward again five weeks later.
  ['Africa/Casablanca', 2026],
  ['Pacific/Chatham', 2026],
  ['America/St_Johns', 2026],
  ['Africa/Atlantis', 2026],
])('tells the days in %s as the calendar does', (timezone, year) => {
  const dayOf = dayReader(timezone);
  const hours = Array.from({ length: 366 * 24 }, (_, hour) => Date.UTC(year, 0, 1) + hour * HOUR_MS);
  const wrong = hours
    .flatMap((hour) => [hour - 1, hour])
    .filter((ms) => dayOf(ms) !== dayOrUtcDay(ms, timezone));
  expect(wrong).toEqual([]);
});
