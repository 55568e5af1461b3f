/*
 * Checks the reward numbers, the moment at which a run of weeks ends, and the level arithmetic.
 * The state is set to Cairo time, so that local days differ from UTC days and a mix-up of the two
 * would show.
 */
import { beforeEach, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { endOfStreak, engagementNumbers } from './engagement';
import { levelOfGems } from './engagement-rules';

/**
 * 22:00 in Cairo, which is two hours ahead of UTC in March.
 */
const MONDAY = '2026-03-02T20:00:00.000Z';
let state = initialState();
beforeEach(() => {
  state = { ...initialState(), timezone: 'Africa/Cairo' };
});

it('begins at the first level', () => {
  expect(engagementNumbers(state, MONDAY)).toMatchObject({
    gems: 0,
    level: 1,
    nextLevelGems: 50,
    levelProgress: 0,
    streakWeeks: 0,
  });
});

it('holds its answer until the training or the local day is another', () => {
  const first = engagementNumbers(state, MONDAY);
  // One second before local midnight. The copied state holds the same field values, and toBe asks
  // for the very same object, not just an equal one.
  expect(engagementNumbers({ ...state }, '2026-03-02T21:59:59.000Z')).toBe(first);
  // Midnight in Cairo.
  const nextDay = engagementNumbers(state, '2026-03-02T22:00:00.000Z');
  expect(nextDay).not.toBe(first);
  // An empty array that is new counts as changed training, as fields are compared by identity.
  expect(engagementNumbers({ ...state, sets: [] }, '2026-03-02T22:00:00.000Z')).not.toBe(nextDay);
});

it('tells when a run of weeks is over, by the clocks of the user', () => {
  // The week's goal isn't met, so Sunday is its last day.
  expect(endOfStreak(state, MONDAY)).toBe('2026-03-08T22:00:00.000Z');
  // Who joins on a Saturday has done all that is left of it with one workout.
  const saturday = '2026-03-07T10:00:00.000Z';
  // Monday and Wednesday have passed, so this Saturday workout meets the week's goal and the run
  // lasts through the following week.
  const session = sampleSession(1, { status: 'completed', startedAt: saturday, finishedAt: saturday });
  const set = sampleSet(1, 1, { userId: state.id, occurredAtUtc: saturday });
  const profile = { ...state.profile, scheduledWeekdays: [1, 3, 6] };
  const joined = { ...state, profile, sessions: [session], sets: [set] };
  expect(endOfStreak(joined, saturday)).toBe('2026-03-15T22:00:00.000Z');
});

// Level n begins at 50 × (n − 1)² gems. For 450: 450 / 50 = 9, its root is 3, so level 4, and the
// next begins at 50 × 16 = 800.
it.each([
  [0, 1, 50],
  [49, 1, 50],
  [50, 2, 200],
  [199, 2, 200],
  [450, 4, 800],
])('makes %d gems level %d', (gems, level, nextLevelGems) => {
  expect(levelOfGems(gems)).toEqual({ level, nextLevelGems });
});
