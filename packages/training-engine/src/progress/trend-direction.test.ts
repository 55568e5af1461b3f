/*
 * Checks trend readings at their edges: exactly 5% is flat, and an odd series leaves out its
 * middle value.
 */
import { expect, it } from 'vitest';
import { trendDirection } from './trend-direction';

it.each([
  [[1, 2, 3], null],
  [[100, 100, 106, 106], 'up'],
  [[10, 10, 10.5, 10.5], 'flat'],
  [[10, 10, 9.5, 9.5], 'flat'],
  [[0, 0, 5, 5], 'up'],
  [[0, 0, 0, 0], null],
  [[10, 99, 10, 10, 10], 'down'],
])('reads %j as %s', (values, direction) => {
  expect(trendDirection(values)).toBe(direction);
});
