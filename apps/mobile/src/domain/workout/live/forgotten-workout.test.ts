/*
 * Lets hours pass after a start at 17:00 and checks whether withoutForgottenWorkout leaves the
 * workout alone, closes it or takes it away. The helper `after` boils the outcome down to 'stays'
 * for the very same state, the finishing time for a closed workout, and 'gone' when no session is
 * left.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { withoutForgottenWorkout } from './forgotten-workout';

const START = '2026-03-02T17:00:00.000Z';
const session = sampleSession(1, { status: 'active', startedAt: START, finishedAt: null });
const planned = sampleSet(1, 1, { completion: 'planned' });
const state = { ...initialState(), sessions: [session], sets: [planned] };

it('closes a workout that lay for hours: kept with what was done in it, else taken away', () => {
  const after = (hours: number, changes: Partial<typeof state> = {}) => {
    const before = { ...state, ...changes };
    const now = withoutForgottenWorkout(before, Date.parse(START) + hours * 3_600_000);
    return now === before ? 'stays' : (now.sessions[0]?.finishedAt ?? 'gone');
  };
  expect(after(5)).toBe('gone');
  expect(after(3)).toBe('stays');

  const lastSet = '2026-03-02T17:40:00.000Z';
  const sets = [{ ...planned, completion: 'completed' as const, occurredAtUtc: lastSet }];
  // After five hours the set of 17:40 lies 4 h 20 min back, after four and a half 3 h 50 min,
  // which is not yet long enough.
  expect(after(5, { sets })).toBe(lastSet);
  expect(after(4.5, { sets })).toBe('stays');
  expect(after(5, { sets: sets.map((set) => ({ ...set, kind: 'warmup' })) })).toBe('gone');

  const paused = [{ ...session, pausedAt: lastSet }];
  // In a pause the limit is twelve hours: 4 h 20 min stay below it, 12 h 20 min don't.
  expect(after(5, { sets, sessions: paused })).toBe('stays');
  expect(after(13, { sets, sessions: paused })).toBe(lastSet);

  const resumed = [{ ...session, pausedDurationMs: 5 * 3_600_000 }];
  // Five hours were paused, so after six hours one was active, and after ten, five.
  expect(after(6, { sets, sessions: resumed })).toBe('stays');
  expect(after(10, { sets, sessions: resumed })).toBe(lastSet);

  // A score for the plan counts as something done, though the set is still planned.
  const score = { planId: session.plan.id, atUtc: lastSet } as never;
  expect(after(5, { profile: { ...state.profile, crossfit: { scores: [score] } as never } })).toBe(lastSet);
});
