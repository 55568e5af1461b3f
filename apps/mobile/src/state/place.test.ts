/*
 * Checks that week starts are added when the user's country changes, but not while the clock is
 * earlier than a logged workout.
 */
import { expect, it } from 'vitest';
import { initialState } from './initial-state';
import { withPlaceOfState } from './place';
import { sampleSession } from './samples';

it('cuts no week anew by a clock that is behind the log', () => {
  const state = initialState();
  const sessions = [sampleSession(1, { startedAt: '2027-01-20T16:00:00.000Z' })];
  const profile = { ...state.profile, weekStarts: ['2027-01-09'] };
  const trained = { ...state, profile, sessions };
  expect(withPlaceOfState(trained, '2020-01-01T00:00:00.000Z').profile.weekStarts).toEqual(['2027-01-09']);
  // Weeks began on a Saturday, 9 January; the move is seen on Thursday the 21st, so the new start
  // is the next Monday, the 25th.
  const inDubai = { ...trained, region: { country: 'AE', foodPacks: [], englishExerciseSubtitles: false } };
  expect(withPlaceOfState(inDubai, '2027-01-21T10:00:00.000Z').profile.weekStarts).toEqual([
    '2027-01-09',
    '2027-01-25',
  ]);
});
