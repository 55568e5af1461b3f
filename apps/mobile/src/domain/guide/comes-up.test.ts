import { expect, it } from 'vitest';
import { comesUpNow, type SelfOpening } from './comes-up';

it.each<[string, SelfOpening[], SelfOpening | undefined, boolean, SelfOpening | undefined]>([
  ['the first in line', ['username', 'tour', 'usageStats'], undefined, true, 'tour'],
  ['one after the other, but not in one start', ['username'], 'usageStats', true, undefined],
  ['the same again', ['usageStats', 'tour'], 'usageStats', true, 'usageStats'],
  [
    'no question before the first workout, or during one',
    ['usageStats', 'username'],
    undefined,
    false,
    undefined,
  ],
  ['the tour even then', ['usageStats', 'tour'], undefined, false, 'tour'],
])('lets come up: %s', (_, wanting, shown, mayAsk, expected) => {
  expect(comesUpNow(new Set(wanting), shown, mayAsk)).toBe(expected);
});
