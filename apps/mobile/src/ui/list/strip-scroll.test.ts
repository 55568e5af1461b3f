/*
 * Checks both scroll calculations on a view of 300 over content of 1000, where distances run from
 * 0 to 700.
 */
import { expect, it } from 'vitest';
import { scrollToMiddle, stripOffset } from './strip-scroll';

const WIDTHS = { view: 300, content: 1000 };

// The first middle is 450, less half the view is 300. The others come to -100 and 800 before the
// ends hold them.
it.each([
  ['in the middle', { start: 400, width: 100 }, 300],
  ['at the start', { start: 0, width: 100 }, 0],
  ['at the end', { start: 900, width: 100 }, 700],
])('brings a child %s as near to the middle as the ends allow', (_case, child, distance) => {
  expect(scrollToMiddle(child, WIDTHS)).toBe(distance);
});

it.each([
  ['from left to right', false, false, 200],
  ['from right to left in a browser', true, true, -200],
  ['from right to left on a phone', true, false, 500],
])('%s turns a distance into an offset and back', (_case, rtl, isWeb, offset) => {
  expect(stripOffset(200, WIDTHS, rtl, isWeb)).toBe(offset);
  expect(Math.abs(stripOffset(offset, WIDTHS, rtl, isWeb))).toBe(200);
});
