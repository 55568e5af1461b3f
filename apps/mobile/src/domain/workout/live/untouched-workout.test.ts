/*
 * Checks when a workout left alone stays, is taken away, or is closed and kept. The cases vary one
 * state, an active session with a single planned set, by the hours passed and by replaced fields.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { withoutUntouchedWorkout } from './untouched-workout';

const START = '2026-03-02T17:00:00.000Z';
const session = sampleSession(1, { status: 'active', startedAt: START, finishedAt: null });
const planned = sampleSet(1, 1, { completion: 'planned' });
const state = { ...initialState(), sessions: [session], sets: [planned] };

it('takes away a workout that was begun hours ago and never touched', () => {
  const after = (hours: number, changes: Partial<typeof state> = {}) => {
    const before = { ...state, ...changes };
    const now = withoutUntouchedWorkout(before, Date.parse(START) + hours * 3_600_000);
    // An untouched workout gives back the very same state object, hence the identity check. The
    // counts tell a discarded workout, [0, 0], from one closed after its warm-up, [1, 1].
    return now === before ? 'stays' : [now.sessions.length, now.sets.length];
  };
  expect(after(5)).toEqual([0, 0]);
  expect(after(3)).toBe('stays');
  expect(after(5, { sets: [{ ...planned, completion: 'completed' }] })).toBe('stays');
  const warmedUp = { sets: [{ ...planned, completion: 'completed' as const, kind: 'warmup' as const }] };
  expect(after(5, warmedUp)).toEqual([1, 1]);
  expect(after(3, warmedUp)).toBe('stays');
  expect(after(5, { sessions: [{ ...session, pausedAt: START }] })).toBe('stays');
  // A score is matched by planId alone, so it keeps the workout though its set is still planned.
  const score = { planId: session.plan.id } as never;
  expect(after(5, { profile: { ...state.profile, crossfit: { scores: [score] } as never } })).toBe('stays');
});
