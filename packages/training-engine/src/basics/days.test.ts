/*
 * Checks that weekday formatters follow their zone and are reused.
 */
import { expect, it } from 'vitest';
import { weekdayFormat } from './days';

it("writes a zone's own weekday", () => {
  // Cairo, two hours ahead, already has 01:30 on Monday.
  const lateSunday = Date.parse('2026-03-01T23:30:00.000Z');
  expect(weekdayFormat('UTC').format(lateSunday)).toBe('Sun');
  expect(weekdayFormat('Africa/Cairo').format(lateSunday)).toBe('Mon');
  expect(weekdayFormat('UTC')).toBe(weekdayFormat('UTC'));
  expect(() => weekdayFormat('')).toThrow(RangeError);
});
