/*
 * Pins down when the first day ends and which steps a new user is shown. The cases spread their
 * changes over one shared state whose only session is complete, so the outcome turns on the logged
 * set or on that session's status.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { firstSteps, isFirstDay } from './first-steps';

const session = sampleSession(0, { status: 'completed' });
const set = sampleSet(0, 0, { kind: 'working', completion: 'completed' });
const fresh = { ...initialState(), sessions: [session] };

it.each([
  ['a set of a finished workout', {}, set, false],
  ['a warm-up', {}, { ...set, kind: 'warmup' as const }, true],
  ['a deleted set', {}, { ...set, deletedAtUtc: set.occurredAtUtc }, true],
  ['a set of a running workout', { sessions: [{ ...session, status: 'active' as const }] }, set, true],
])('after %s the first day goes on: %j', (_what, more, logged, goesOn) => {
  // `more` is spread after `fresh`, so the running workout replaces the completed one.
  expect(isFirstDay({ ...fresh, ...more, sets: [logged] })).toBe(goesOn);
});

it('asks for a first meal only of who logs food', () => {
  const steps = (nutritionEnabled: boolean) => firstSteps({ ...fresh, nutritionEnabled }).map(({ id }) => id);
  expect(steps(true)).toEqual(['setup', 'workout', 'meal', 'tour']);
  expect(steps(false)).toEqual(['setup', 'workout', 'tour']);
});
