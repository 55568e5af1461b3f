import { MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { localTimeOn, wall } from './wall-clock';

it.each([
  ['on a usual day', '2025-03-07', 'Africa/Cairo', '18:00', '2025-03-07T16:00:00.000Z'],
  ['that the clocks skip', '2025-03-30', 'Europe/Berlin', '02:30', '2025-03-30T01:00:00.000Z'],
  ['that the clocks show twice', '2025-10-26', 'Europe/Berlin', '02:30', '2025-10-26T00:30:00.000Z'],
  ['in the middle of a skipped midnight', '2025-04-25', 'Africa/Cairo', '00:15', '2025-04-24T22:00:00.000Z'],
  ['far in the east', '2025-03-07', 'Pacific/Kiritimati', '01:00', '2025-03-06T12:00:00.000Z'],
])('finds a time %s', (_when, day, timezone, clock, instant) => {
  expect(localTimeOn(day, timezone, clock)).toBe(instant);
});

it.each([
  ['2025-02-30', '10:00'],
  ['2025-03-01', '24:00'],
  ['yesterday', '10:00'],
])('refuses %s %s', (day, clock) => {
  expect(() => localTimeOn(day, 'Africa/Cairo', clock)).toThrow('Could not resolve reminder time');
});

/** What a look at each minute of two days finds. */
function minuteByMinute(day: string, timezone: string, clock: string): string | undefined {
  const noonMs = Date.parse(`${day}T12:00:00.000Z`);
  let later: { readonly hhmm: string; readonly atMs: number } | undefined;
  for (let atMs = noonMs - MS_PER_DAY; atMs <= noonMs + MS_PER_DAY; atMs += 60_000) {
    const { day: shown, hhmm } = wall(atMs, timezone);
    if (shown !== day) continue;
    if (hhmm === clock) return new Date(atMs).toISOString();
    if (hhmm > clock && (!later || hhmm < later.hhmm)) later = { hhmm, atMs };
  }
  return later && new Date(later.atMs).toISOString();
}

it.each([
  ['Africa/Cairo', '2025-04-25'],
  ['Africa/Cairo', '2025-10-31'],
  ['Africa/Casablanca', '2025-02-23'],
  ['America/New_York', '2025-03-09'],
  ['Australia/Lord_Howe', '2025-04-06'],
])('answers in %s around %s as a look at each minute would', (timezone, change) => {
  for (const day of [-1, 0, 1].map((days) => shiftDate(change, days))) {
    for (const clock of ['00:00', '00:30', '01:00', '01:45', '02:30', '03:00', '12:00', '23:59']) {
      expect(localTimeOn(day, timezone, clock), `${day} ${clock}`).toBe(minuteByMinute(day, timezone, clock));
    }
  }
});
