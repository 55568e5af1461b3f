/*
 * Checks that a lighter week is recognised by comparing lifting with lifting, however many runs
 * and stretches lie between.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { easySessions } from './easy-sessions';

it('knows the lighter week of who runs more often than they lift', () => {
  // Each pair is a workout's focus and its reps in reserve. Were the three 5s counted, the median
  // would be 5 and the push with 4 wouldn't stand out; among the lifts alone it does, and is the
  // only one returned.
  const planned = [
    ['push', 2],
    ['cardio', 5],
    ['mobility', 5],
    ['push', 4],
    ['cardio', 5],
  ] as const;
  const sessions = planned.map(([focus, targetRir], number) => {
    const session = sampleSession(number);
    const blocks = session.plan.blocks.map((block) => ({ ...block, targetRir }));
    return { ...session, plan: { ...session.plan, focus, blocks } };
  });
  const { profile } = initialState();
  expect([...easySessions({ profile, sessions }, '2026-03-04T09:00:00.000Z')]).toEqual([sessions[3]?.id]);
});
