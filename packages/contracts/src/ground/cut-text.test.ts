/*
 * A table of cuts for `cutText`: at 5 units, the emoji's first half goes too.
 */
import { expect, it } from 'vitest';
import { cutText } from './cut-text';

it.each([
  ['جيم 💪', 10, 'جيم 💪'],
  ['جيم 💪', 6, 'جيم 💪'],
  ['جيم 💪', 5, 'جيم '],
  ['جيم', 2, 'جي'],
])('cuts %s to %s as %s', (text, length, cut) => {
  expect(cutText(text, length)).toBe(cut);
});
