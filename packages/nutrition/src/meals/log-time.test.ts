import { expect, it } from 'vitest';
import { logTime } from './log-time';

it.each([
  ['2026-03-01', 'Asia/Riyadh', '2026-03-01T09:00:00.000Z'],
  // The clocks go forward on the 8th.
  ['2026-03-07', 'America/New_York', '2026-03-07T17:00:00.000Z'],
  ['2026-03-08', 'America/New_York', '2026-03-08T16:00:00.000Z'],
  // Noon there is the evening before in UTC, and the clocks go back between the two.
  ['2026-04-05', 'Pacific/Auckland', '2026-04-05T00:00:00.000Z'],
  ['2026-03-01', 'Mars/Olympus', '2026-03-01T12:00:00.000Z'],
  ['2026-03-01', undefined, '2026-03-01T12:00:00.000Z'],
])('logs a meal of %s in %s at %s', (day, timezone, expected) => {
  expect(logTime(day, '2026-12-31', '2026-12-31T20:00:00.000Z', timezone)).toBe(expected);
});

it('logs a meal of today now', () => {
  expect(logTime('2026-03-01', '2026-03-01', '2026-03-01T20:15:00.000Z', 'Asia/Riyadh')).toBe(
    '2026-03-01T20:15:00.000Z',
  );
});
