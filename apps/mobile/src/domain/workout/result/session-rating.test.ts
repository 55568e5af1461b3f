/*
 * Checks what a workout's result must hold back when the user told of pain or a warning sign, and
 * how ratings and uncovered results are remembered. Each trouble case lays a few fields over a
 * fresh state and asks about the same workout. The last two tests fold a list through the state
 * updaters, so every step builds on the state before it.
 */
import { describe, expect, it, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import {
  lastWorkoutsWereRough,
  sessionTrouble,
  withResultsRevealed,
  withSessionRating,
} from './session-rating';

const id = sampleId(2, 1);
/**
 * Leaves out the pain afterwards, which each case sets: from 3, a rise to 5 is too much, while 3
 * again is not.
 */
const checkIn = { sessionId: id, atUtc: sampleSession(1).startedAt, painBefore: 3, redFlag: false };

describe('a workout that leaves nothing to cheer', () => {
  // Painful sets are gathered by exercise, so two sets of one drill count once. The check-in from
  // the set-up carries another session id and is matched by its time alone, which is why that case
  // needs the session itself in the state.
  it.each<[string, Partial<AppState>, ReturnType<typeof sessionTrouble>]>([
    ['a painful set', { sets: [sampleSet(1, 1, { painReported: true })] }, 'pain'],
    ['the pain of another workout', { sets: [sampleSet(1, 2, { painReported: true })] }, null],
    ['a rating for pain', { sessionRatings: { [id]: { rating: 2, reason: 'pain' } } }, 'pain'],
    ['pain that rose in care', { careCheckIns: [{ ...checkIn, painAfter: 5 }] }, 'pain'],
    ['mild pain after care', { careCheckIns: [{ ...checkIn, painAfter: 3 }] }, null],
    [
      'care that did good but for one drill',
      {
        careCheckIns: [{ ...checkIn, painAfter: 2 }],
        sets: [sampleSet(1, 1, { painReported: true }), sampleSet(2, 1, { painReported: true })],
      },
      null,
    ],
    [
      'much pain before care that was ended early',
      { careCheckIns: [{ ...checkIn, painBefore: 8, painAfter: null }] },
      'pain',
    ],
    [
      'a warning sign told in the set-up meanwhile',
      {
        sessions: [sampleSession(1)],
        careCheckIns: [{ ...checkIn, sessionId: 'setup', painAfter: null, redFlag: true }],
      },
      'redFlag',
    ],
    [
      'an exercise that was taken out for pain',
      {
        sessions: [sampleSession(1)],
        feedback: { ...initialState().feedback, restRequested: true },
        feedbackReportedAtUtc: sampleSession(1).startedAt,
      },
      'pain',
    ],
    [
      'an exercise that hurt, after a later check-in',
      {
        sessions: [sampleSession(1)],
        profile: {
          ...initialState().profile,
          painfulExercises: [{ exerciseId: 'barbell_bench', atUtc: sampleSession(1).startedAt }],
        },
      },
      'pain',
    ],
    ['a warning sign', { careCheckIns: [{ ...checkIn, painAfter: null, redFlag: true }] }, 'redFlag'],
  ])('%s', (_case, changes, trouble) => {
    expect(sessionTrouble({ ...initialState(), ...changes }, id)).toBe(trouble);
  });
});

// The rating at index n goes to session n, while the sessions lie in the state as 3, 1, 2, 0.
test('three rough workouts count by when they ended, however an import has put them', () => {
  const rate = (ratings: readonly (1 | 2 | 3)[]) =>
    ratings.reduce<AppState>(
      (state, rating, number) => withSessionRating(state, sampleId(2, number), { rating, reason: 'none' }),
      { ...initialState(), sessions: [3, 1, 2, 0].map((number) => sampleSession(number)) },
    );
  // Session 0 has the 3, and 1 to 3 are rough. Taking the last three as they lie would include
  // session 0 and give false.
  expect(lastWorkoutsWereRough(rate([3, 1, 1, 1]))).toBe(true);
  // Session 3 is among the latest three but has no rating, which breaks the row.
  expect(lastWorkoutsWereRough(rate([1, 1, 1]))).toBe(false);
  expect(lastWorkoutsWereRough(rate([1, 1, 2, 1]))).toBe(false);
});

test('the last 60 workouts are known to have been uncovered', () => {
  const numbers = Array.from({ length: 61 }, (_, number) => `${number}`);
  // The 61 ids push out '0'. Telling of '5' again moves it to the end instead of adding it twice,
  // so 60 remain, from '1' to '5'.
  const state = [...numbers, '5'].reduce<AppState>(withResultsRevealed, initialState());
  expect(state.resultsRevealed).toHaveLength(60);
  expect([state.resultsRevealed?.[0], state.resultsRevealed?.at(-1)]).toEqual(['1', '5']);
});
