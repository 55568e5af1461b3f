/*
 * Checks what the log says about progress: sets today, training days in the week, a change of
 * level, and when a review is due. Days are calendar days in the user's time zone, so several
 * times lie close to midnight.
 */
import { describe, expect, test } from 'vitest';
import type { PelvicFloorSession } from './practice-log';
import {
  pelvicDaysThisWeek,
  pelvicLevelSuggestion,
  pelvicReviewDue,
  pelvicSetsToday,
} from './practice-progress';

/**
 * The time is also the id. 206 seconds are a level 3 strength set.
 */
const at = (completedAtUtc: string, changes: Partial<PelvicFloorSession> = {}): PelvicFloorSession => ({
  id: completedAtUtc,
  level: 3,
  focus: 'strength',
  completedAtUtc,
  durationSeconds: 206,
  ...changes,
});

describe('counts', () => {
  test('days are those of the user', () => {
    const sessions = ['2026-03-09T21:59:00Z', '2026-03-09T22:00:00Z', '2026-03-10T08:00:00Z'].map((time) =>
      at(time),
    );
    // Cairo is two hours ahead of UTC here, so 21:59 is still 9 March and 22:00 is midnight of the
    // 10th. The unknown zone gives 1, the count by UTC days.
    expect(pelvicSetsToday(sessions, '2026-03-10T12:00:00Z', 'Africa/Cairo')).toBe(2);
    expect(pelvicSetsToday(sessions, '2026-03-10T12:00:00Z', 'Nowhere/Land')).toBe(1);
    expect(pelvicSetsToday(undefined, '2026-03-10T12:00:00Z', 'Africa/Cairo')).toBe(0);
  });

  test('a week is seven calendar days, today among them', () => {
    const sessions = ['2026-03-03', '2026-03-04', '2026-03-08', '2026-03-08', '2026-03-10'].map((day) =>
      at(`${day}T12:00:00Z`),
    );
    // The week goes from 4 to 10 March: the 3rd is outside, and the two sets of the 8th make one
    // day.
    expect(pelvicDaysThisWeek(sessions, '2026-03-10T12:00:00Z', 'Africa/Cairo')).toBe(3);
  });

  test('a day of 23 or 25 hours is a day like any other', () => {
    // New York: Sunday 8 March 2026 has 23 hours, Sunday 1 November 25.
    const spring = [at('2026-03-08T16:00:00Z')];
    // It is 00:30 on Monday in New York, and 24 hours earlier is 23:30 on Saturday, so steps of 24
    // hours would jump over Sunday.
    expect(pelvicDaysThisWeek(spring, '2026-03-09T04:30:00Z', 'America/New_York')).toBe(1);
    const autumn = [at('2026-10-26T16:00:00Z')];
    // It is 23:30 on Sunday, and 24 hours earlier is 00:30 on the same day, so six such steps
    // would reach only 27 October and miss the set of the 26th.
    expect(pelvicDaysThisWeek(autumn, '2026-11-02T04:30:00Z', 'America/New_York')).toBe(1);
  });
});

describe('the next level', () => {
  const strength = { level: 3, focus: 'strength' } as const;
  // Nine sets on 1 to 5 March, with the ratings on the last ones of the list. With three ratings,
  // index 6 gets the first; smaller ones look at negative places and stay unrated.
  const ratedLast = (
    ratings: readonly PelvicFloorSession['rating'][],
    changes: Partial<PelvicFloorSession> = {},
  ) =>
    Array.from({ length: 9 }, (_, index) => {
      const rating = ratings[index - 9 + ratings.length];
      const time = `2026-03-0${1 + (index % 5)}T${10 + index}:00:00Z`;
      return at(time, { ...(rating && { rating }), ...changes });
    });
  const easy = ratedLast(['easy', 'easy', 'easy']);
  const hard = ratedLast(['easy', 'hard', 'hard']);

  // Without its first set the list still covers five days, but with eight sets. A level changed on
  // 2 March leaves seven sets on four days, though all three easy ratings are later.
  test.each<
    [string, Parameters<typeof pelvicLevelSuggestion>[0], PelvicFloorSession[], 'up' | 'down' | undefined]
  >([
    ['nine sets on five days, the last three easy', strength, easy, 'up'],
    ['one set too few', strength, easy.slice(1), undefined],
    [
      'one day too few',
      strength,
      easy.map((each) => ({ ...each, completedAtUtc: '2026-03-01T09:00:00Z' })),
      undefined,
    ],
    ['an unrated set between the ratings', strength, [...easy, at('2026-03-06T09:00:00Z')], 'up'],
    ['two easy ratings', strength, ratedLast(['easy', 'easy']), undefined],
    ['sets of another level', { ...strength, level: 2 }, easy, undefined],
    ['sets of breathing alone', strength, ratedLast(['hard', 'hard'], { focus: 'relax' }), undefined],
    [
      'sets before the level changed',
      { ...strength, levelChangedAtUtc: '2026-03-02T00:00:00Z' },
      easy,
      undefined,
    ],
    [
      'the highest level',
      { ...strength, level: 5 },
      ratedLast(['easy', 'easy', 'easy'], { level: 5 }),
      undefined,
    ],
    ['the last two hard', strength, hard, 'down'],
    ['the lowest level', { ...strength, level: 1 }, ratedLast(['hard', 'hard'], { level: 1 }), undefined],
    ['the focus on breathing', { ...strength, focus: 'relax' }, easy, undefined],
  ])('%s', (_, settings, sessions, expected) => {
    expect(pelvicLevelSuggestion(settings, sessions, 'Africa/Cairo')).toBe(expected);
  });
});

test('a review is due twelve weeks after the first set', () => {
  // The first set is the earliest by time, here second in the list. From 1 January, 84 days end on
  // 26 March at 09:00, and a second less isn't enough.
  const sessions = [at('2026-03-20T09:00:00Z'), at('2026-01-01T09:00:00Z')];
  expect(pelvicReviewDue(sessions, '2026-03-26T09:00:00Z')).toBe(true);
  expect(pelvicReviewDue(sessions, '2026-03-26T08:59:59Z')).toBe(false);
  expect(pelvicReviewDue([], '2026-03-26T09:00:00Z')).toBe(false);
});
