/*
 * Checks that the log takes a finished set once, holds 500 at most, refuses a set that doesn't fit
 * its plan, and changes the rating of a single set.
 */
import { expect, test } from 'vitest';
import { type PelvicFloorSession, ratePelvicFloorSession, recordPelvicFloorSession } from './practice-log';

/**
 * 105 seconds are just what a level 1 strength set takes: 20 for breathing, 45 for holds, 20 for
 * quick squeezes and 20 for breathing again.
 */
const session = (id: string, changes: Partial<PelvicFloorSession> = {}): PelvicFloorSession => ({
  id,
  level: 1,
  focus: 'strength',
  completedAtUtc: '2026-03-01T09:00:00.000Z',
  durationSeconds: 105,
  ...changes,
});

test('a finished set is logged once, and the oldest of 501 falls away', () => {
  const log = Array.from({ length: 500 }, (_, index) => session(`${index}`));
  const full = { unit: 'kg', pelvicFloorSessions: log };
  const next = recordPelvicFloorSession(full, session('new', { focus: 'relax', durationSeconds: 100 }));
  expect(next.unit).toBe('kg');
  expect(next.pelvicFloorSessions.map(({ id }) => id)).toEqual([...log.slice(1).map(({ id }) => id), 'new']);
  expect(recordPelvicFloorSession(full, session('7'))).toBe(full);
  expect(recordPelvicFloorSession({}, session('first'))).toEqual({ pelvicFloorSessions: [session('first')] });
});

// Each row spoils one field. Level 0 would be planned as level 1 with the same 105 seconds, so the
// duration can't catch it; breathing alone takes 100.
test.each<Partial<PelvicFloorSession>>([
  { id: '' },
  { level: 0 },
  { completedAtUtc: 'yesterday' },
  { durationSeconds: 104 },
  { focus: 'relax' },
])('a set with %j is refused', (changes) => {
  expect(() => recordPelvicFloorSession({}, session('a', changes))).toThrow('Invalid pelvic floor session');
});

test('a rating replaces the earlier one of its set alone', () => {
  const state = { pelvicFloorSessions: [session('a', { rating: 'hard' }), session('b')] };
  expect(ratePelvicFloorSession(state, 'a', 'easy').pelvicFloorSessions).toEqual([
    session('a', { rating: 'easy' }),
    session('b'),
  ]);
  // An unknown id and a rating already given both leave the state the same object.
  expect(ratePelvicFloorSession(state, 'c', 'easy')).toBe(state);
  expect(ratePelvicFloorSession(state, 'a', 'hard')).toBe(state);
});
