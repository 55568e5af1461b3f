/*
 * Checks the weekly trend and the choice of one weight a day.
 */
import { expect, it } from 'vitest';
import { dailyWeights, weightTrend } from './weight-log';

const NOW = '2026-03-08T12:00:00.000Z';
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();

it.each([
  [[7, 3.5, 0], -0.7],
  [[6, 3, 0], null],
  [[7, 0], null],
  [[7, 3.5, -0.1], null],
  [[28.1, 3.5, 0], null],
])('tells the trend of weights %j days ago', (days, trend) => {
  // Each day back adds 0.1 kg, so a valid trend is -0.7. The null rows keep under three usable
  // weights or span under a week.
  const weights = days.map((ago) => ({ id: '', date: daysAgo(ago), kg: 79.3 + ago / 10 }));
  expect(weightTrend(weights, NOW)).toBe(trend);
});

it('keeps the last weight of each day', () => {
  const weights = ['2026-03-07T23:30:00.000Z', '2026-03-08T06:00:00.000Z', '2026-03-06'].map(
    (date, place) => ({
      id: '',
      date,
      kg: 78 - place,
    }),
  );
  // 23:30 UTC is already 8 March in Cairo, so 77 replaces 78.
  expect(dailyWeights(weights, 'Africa/Cairo').map(({ kg }) => kg)).toEqual([76, 77]);
});
