/*
 * Checks the cap, order and identity of the list of seen tips.
 */
import { expect, it } from 'vitest';
import { hasSeenTip, markTipSeen } from './seen-tips';

it('remembers the last 200 tips, each once', () => {
  const full = Array.from({ length: 200 }, (_, number) => `tip${number}`);
  expect(markTipSeen(full, 'tip7')).toBe(full);
  const next = markTipSeen(full, 'new');
  // The 201st entry pushes out the oldest, so "tip0" goes and "tip1" comes first.
  expect([next.length, next[0], next.at(-1)]).toEqual([200, 'tip1', 'new']);
  expect([hasSeenTip(next, 'tip0'), hasSeenTip(undefined, 'tip0')]).toEqual([false, false]);
  expect(markTipSeen(undefined, 'first')).toEqual(['first']);
});
