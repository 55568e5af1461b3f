/*
 * Checks on which weekday weeks begin in a country, and how the list of week starts changes when
 * somebody joins, trains or moves. The cases share one Wednesday as today, unless they pass
 * another `now`. Some expect the very same array back, hence `toBe`: an unchanged list must not
 * become a new object.
 */
import { daysOfWeek, weekStartOf } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { calendarWeekStart, weekStartsIn } from './week-start';

it.each([
  ['EG', 6],
  ['SA', 0],
  ['AE', 1],
  ['MA', 1],
  ['US', 0],
  ['MV', 5],
  ['OTHER', 1],
  [undefined, 6],
])('begins the weeks of %s on day %i', (country, weekday) => {
  expect(calendarWeekStart(country)).toBe(weekday);
});

const wednesday = '2027-01-06T10:00:00Z';
const weeksIn = (
  country: string,
  weekStarts: string[] | undefined,
  { now = wednesday, hasTrained = true } = {},
) =>
  weekStartsIn({
    country,
    hasTrained,
    now,
    profile: { timezone: 'Africa/Cairo', ...(weekStarts && { weekStarts }) },
  });

it('begins the weeks of newcomers where they live at once', () => {
  expect(weeksIn('EG', undefined, { hasTrained: false })).toEqual(['2027-01-02']);
  // On the first day of a week the next start is seven days off, not zero, so going back a week
  // gives today.
  expect(weeksIn('EG', undefined, { hasTrained: false, now: '2027-01-02T10:00:00Z' })).toEqual([
    '2027-01-02',
  ]);
  expect(weeksIn('SA', ['2027-01-02'], { hasTrained: false })).toEqual(['2027-01-03']);
  expect(weeksIn('MA', undefined, { hasTrained: false })).toEqual(['2027-01-04']);
  // Without a list weeks begin on Monday, which already suits Morocco, so nothing is stored.
  expect(weeksIn('MA', undefined)).toBeUndefined();
});

it('finishes the week that runs for who has trained', () => {
  expect(weeksIn('EG', undefined)).toEqual(['2027-01-09']);
  // What was trained on a Saturday stays in the week in which it was counted.
  expect(weeksIn('EG', undefined, { now: '2027-01-02T10:00:00Z' })).toEqual(['2027-01-09']);
  const same = ['2027-01-09'];
  expect(weeksIn('EG', same)).toBe(same);
  expect(weeksIn('EG', same, { now: '2027-03-06T10:00:00Z' })).toBe(same);
});

it('puts each day into one week for who moves, or is back before a new week has begun', () => {
  const inBerlin = weeksIn('DE', ['2026-01-03']) ?? [];
  expect(inBerlin).toEqual(['2026-01-03', '2027-01-11']);
  // The move cuts the old Saturday week short: it keeps the 9th and 10th, and Monday the 11th
  // opens the next.
  expect(daysOfWeek('2027-01-10', { weekStarts: inBerlin })).toEqual(['2027-01-09', '2027-01-10']);
  expect(weekStartOf('2027-01-17', { weekStarts: inBerlin })).toBe('2027-01-11');
  // On the 6th the start on the 11th is still to come and is dropped; by the 12th it has begun and
  // stays.
  expect(weeksIn('EG', inBerlin)).toEqual(['2026-01-03']);
  expect(weeksIn('EG', inBerlin, { now: '2027-01-12T10:00:00Z' })).toEqual([...inBerlin, '2027-01-16']);
});

it('mends weeks that were set by a clock that ran years ahead', () => {
  expect(weeksIn('EG', ['2030-01-05'])).toEqual(['2027-01-09']);
});
