/*
 * Checks that the offer comes at 1 and 13 completed workouts, which both leave 1 when divided by
 * 12, while 0 and 12 leave 0.
 */
import { expect, it } from 'vitest';
import { sampleSession } from '../../state/samples';
import { isAccountOffered } from './own-training';

it('an account is offered after the first workout, and not after each', () => {
  const done = { ...sampleSession(1), status: 'completed' as const };
  const after = (count: number) =>
    isAccountOffered({ cloudOwnerId: null, sessions: Array.from({ length: count }, () => done) });
  expect([0, 1, 2, 12, 13].map(after)).toEqual([false, true, false, false, true]);
});
