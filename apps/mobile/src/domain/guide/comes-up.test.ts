/*
 * Runs two tables of cases: one for which page may open by itself, one for whether the user has
 * time for a question. The first passes its own answer on asking, so the order of pages is tested
 * apart from the state. The second builds a state around a fixed Monday.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { comesUpNow, hasTimeForQuestions, type SelfOpening } from './comes-up';

it.each<[string, SelfOpening[], SelfOpening | undefined, boolean, SelfOpening | undefined]>([
  ['the first in line', ['usageStats', 'tour'], undefined, true, 'tour'],
  ['one after the other, but not in one start', ['usageStats'], 'tour', true, undefined],
  ['the same again', ['usageStats', 'tour'], 'usageStats', true, 'usageStats'],
  ['no question before the first workout, or during one', ['usageStats'], undefined, false, undefined],
  ['the tour even then', ['usageStats', 'tour'], undefined, false, 'tour'],
])('lets come up: %s', (_, wanting, shown, mayAsk, expected) => {
  expect(comesUpNow(new Set(wanting), shown, mayAsk)).toBe(expected);
});

// A Monday.
const NOW = '2026-03-02T15:00:00.000Z';
// Weekday 1 is Monday, so [1, 4] plans a workout for today and [2, 4] doesn't. With [1, 4], only a
// workout already done today frees the user.
it.each<[string, string | undefined, number[], boolean]>([
  ['before the first workout', undefined, [], false],
  ['on the way to a workout', '2026-02-27T15:00:00.000Z', [1, 4], false],
  ['when it is done', '2026-03-02T08:00:00.000Z', [1, 4], true],
  ['on a day without one', '2026-02-27T15:00:00.000Z', [2, 4], true],
])('has time for questions or not %s', (_, trainedAt, scheduledWeekdays, expected) => {
  const state = initialState();
  const sessions = trainedAt ? [{ ...sampleSession(1), startedAt: trainedAt }] : [];
  const asked = { ...state, sessions, profile: { ...state.profile, scheduledWeekdays } };
  expect(hasTimeForQuestions(asked, NOW)).toBe(expected);
  // Pain after the last workout overrules a free day. Only the last two cases show it, since the
  // first two are false already.
  const sessionRatings = { [sampleSession(1).id]: { rating: 1, reason: 'pain' } } as const;
  expect(hasTimeForQuestions({ ...asked, sessionRatings }, NOW)).toBe(false);
});
