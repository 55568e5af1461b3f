/*
 * Checks the advice for a stage, the reasons to ease off, the pain trend and the adjustment for a
 * single day, then the functions that answer the same from the app's state. Check-ins and sets are
 * built from day numbers counted from one start, and share session ids of the form "day 20", which
 * is how a painful set finds its session. Most stage cases add a few reports to six good sessions,
 * so that the added ones decide the outcome.
 */
import type { CareCheckIn } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { DAY_MS } from '../basics/numbers';
import { createDefaultProfile } from '../profile/profile';
import { testSet } from '../testing/sample-sets.testing';
import { careAdvice, carePainTrendFor, careTodayAdjustment } from './care-advice';
import { newCareMode, withCareStage } from './care-mode';
import { careDayAdjustment } from './day-adjustment';
import { carePainTrend } from './pain-trend';
import { careStageAdvice } from './stage-advice';

const START = '2026-03-01T10:00:00.000Z';
/** A moment so many days after the start. */
const day = (days: number) => new Date(Date.parse(START) + days * DAY_MS).toISOString();

/**
 * A null painAfter is a check-in without a completed session; it still counts as a report of
 * resting pain.
 */
type Report = readonly [days: number, painBefore: number, painAfter: number | null, redFlag?: true];
const checkIns = (...reports: Report[]): CareCheckIn[] =>
  reports.map(([days, painBefore, painAfter, redFlag = false]) => ({
    sessionId: `day ${days}`,
    atUtc: day(days),
    painBefore,
    painAfter,
    redFlag,
  }));

const care = newCareMode({
  areas: ['knee'],
  plan: 'careFirst',
  sessionsPerWeek: 3,
  sessionMinutes: 20,
  now: START,
});
/**
 * Enough sessions for a stage, all settled. The last, on day 5 with resting pain 2, is also what
 * later reports are compared with.
 */
const SIX_GREEN: Report[] = [0, 1, 2, 3, 4, 5].map((days) => [days, 2, 2]);
const hurting = (days: number, ...exerciseIds: string[]) =>
  exerciseIds.map((exerciseId) =>
    testSet({ exerciseId, occurredAtUtc: day(days), sessionId: `day ${days}`, painReported: true }),
  );

test('a stage needs six sessions and two weeks', () => {
  const advice = (now: string, ...reports: Report[]) =>
    careStageAdvice({ care, area: 'knee', checkIns: checkIns(...reports), now });
  // Days and sessions are counted separately: 3 of 14 days are over, and none of 6 sessions is
  // done.
  expect(advice(day(3))).toEqual({
    stage: 1,
    sessionsInStage: 0,
    daysInStage: 3,
    sessionsNeeded: 6,
    daysNeeded: 11,
    action: 'stay',
  });
  // The last day needs no full 24 hours.
  expect(advice(day(13.5), ...SIX_GREEN)).toMatchObject({ daysNeeded: 1, action: 'stay' });
  // Calendar days count: 13.9 days after 10:00 on 1 March is 07:36 on the 15th, the 14th day. 13.5
  // days is still 22:00 on the 14th, hence the missing day above.
  expect(advice(day(13.9), ...SIX_GREEN)).toMatchObject({ daysNeeded: 0, action: 'advance' });
  expect(advice(day(14), ...SIX_GREEN.slice(1))).toMatchObject({ sessionsNeeded: 1, action: 'stay' });
  const last = withCareStage(care, 'knee', 3, START);
  expect(
    careStageAdvice({ care: last, area: 'knee', checkIns: checkIns(...SIX_GREEN), now: day(14) }).action,
  ).toBe('graduate');
  // Sessions and days suffice and each session went well, but resting pain stays at 4. That is a
  // reason for a referral, which holds back 'graduate'.
  const steady: Report[] = [0, 10, 20, 30, 38, 40].map((days) => [days, 4, 3]);
  expect(
    careStageAdvice({ care: last, area: 'knee', checkIns: checkIns(...steady), now: day(42) }).action,
  ).toBe('stay');
  // Who ended one in its first exercise has hardly done it.
  const events = ['quad_set', 'clamshell'].map((exerciseId, place) =>
    testSet({ exerciseId, occurredAtUtc: day(place), sessionId: 'day 1' }),
  );
  const after = (sets: typeof events) =>
    careStageAdvice({ care, area: 'knee', checkIns: checkIns(...SIX_GREEN), events: sets, now: day(14) });
  // Two different exercises make the session count. The other five have no sets in the log and
  // count as well, since nothing shows they were brief.
  expect(after(events).sessionsNeeded).toBe(0);
  // With one exercise left, "day 1" is brief, and 5 of 6 sessions remain.
  expect(after(events.slice(1)).sessionsNeeded).toBe(1);
  // Only sessions of the stage count for it.
  const second = withCareStage(care, 'knee', 2, day(3));
  // The sessions of days 3, 4 and 5 count, the one at the very start of the stage included; 30 - 3
  // gives 27 days.
  expect(
    careStageAdvice({ care: second, area: 'knee', checkIns: checkIns(...SIX_GREEN), now: day(30) }),
  ).toMatchObject({ stage: 2, sessionsInStage: 3, daysInStage: 27, action: 'stay' });
});

// Pain before a session is compared with a report 5 to 9 days older. Day 10 with pain 5 is 5 days
// after day 5 with pain 2, a rise of 3, so it eases; day 15 is 10 days after and has nothing to
// compare with. Painful drills count by distinct exercise: 'chin_tuck' twice is one, which is no
// reason to ease but keeps the session from being a good one.
test.each<[string, string, Report[], ReturnType<typeof hurting>?]>([
  ['a warning sign', 'stop', [[20, 0, null, true]]],
  ['very high pain afterwards', 'stop', [[20, 7, 7]]],
  ['very high pain before', 'stop', [[20, 8, 3]]],
  ['very high pain that kept the user from the session', 'stop', [[20, 8, null]]],
  [
    'a stop that no session has ended',
    'stop',
    [
      [20, 8, null],
      [21, 2, null],
    ],
  ],
  [
    'a stop that a session has ended',
    'advance',
    [
      [16, 8, null],
      [21, 2, 2],
    ],
  ],
  ['pain afterwards', 'ease', [[20, 5, 5]]],
  ['a rise', 'ease', [[20, 2, 4]]],
  [
    'a flare one session ago',
    'ease',
    [
      [20, 2, 5],
      [21, 2, 2],
    ],
  ],
  ['more resting pain than five days before', 'ease', [[10, 5, 4]]],
  ['more resting pain than nine days before', 'ease', [[14, 4, 3]]],
  ['more resting pain than ten days before', 'stay', [[15, 5, 4]]],
  ['more resting pain, and no session', 'ease', [[12, 4, null]]],
  ['two painful drills', 'ease', [[20, 2, 2]], hurting(20, 'chin_tuck', 'short_foot')],
  ['one painful drill', 'stay', [[20, 2, 2]], hurting(20, 'chin_tuck', 'chin_tuck')],
  ['a session that was a little too much', 'stay', [[20, 4, 4]]],
  ['another good session', 'advance', [[20, 3, 3]]],
])('%s: %s', (_case, action, reports, events = []) => {
  const all = checkIns(...SIX_GREEN, ...reports);
  // On day 25 sessions and days are both sufficient, so a 'stay' here comes from the last
  // sessions, not from the counts.
  expect(careStageAdvice({ care, area: 'knee', checkIns: all, events, now: day(25) }).action).toBe(action);
});

// The reasons are tried in this order. Pain 5 after 6 is high without having risen; 6 against 3
// six days earlier is a rise between sessions, though 4 afterwards is no flare.
test.each<[string, Report[], ReturnType<typeof hurting>?]>([
  ['rose', [[20, 2, 4]]],
  ['high', [[20, 6, 5]]],
  // It was lower after each session than before.
  [
    'higherBefore',
    [
      [14, 3, 3],
      [20, 6, 4],
    ],
  ],
  ['drills', [[20, 2, 2]], hurting(20, 'chin_tuck', 'short_foot')],
])('says why to ease off: %s', (easedFor, reports, events = []) => {
  const all = checkIns(...reports);
  // Easing is decided before the counts: one or two sessions are far from six, and the action is
  // still 'ease'.
  expect(careStageAdvice({ care, area: 'knee', checkIns: all, events, now: day(21) })).toMatchObject({
    action: 'ease',
    easedFor,
  });
});

// The last number is the days between reports: four reports 2 days apart span 6 days, too few for
// a direction, and three are too few even over 14.
test.each<[string, ReturnType<typeof carePainTrend>['direction'], number[], number?]>([
  ['six days only', 'unknown', [6, 6, 2, 2], 2],
  ['three reports', 'unknown', [6, 4, 2], 7],
  ['down by two', 'better', [3, 3, 3, 1, 1, 1], 3],
  ['up from 2.3 to 4.3', 'worse', [2, 2, 3, 4, 4, 5], 3],
  ['down by a point, from little', 'same', [2, 2, 2, 1, 1, 1], 3],
  ['down by a point, from much', 'same', [7, 7, 7, 6, 6, 6], 3],
  ['up by two', 'worse', [6, 6, 6, 8, 8, 8], 3],
])('trend %s: %s', (_case, direction, pains, gap = 3) => {
  // No session was completed for these, so the trend rests on the pain before alone.
  const reports = pains.map((pain, index): Report => [index * gap, pain, null]);
  expect(carePainTrend({ checkIns: checkIns(...reports), now: day(20) }).direction).toBe(direction);
});

test('the trend compares means to the tenth', () => {
  const at = (...pains: number[]) =>
    carePainTrend({
      checkIns: checkIns(...pains.map((pain, index): Report => [index * 2, pain, 1])),
      now: day(20),
    });
  // The first three reports against the last three: 4 to 2.7 is a fall of 1.3.
  expect(at(4, 4, 4, 3, 3, 2)).toMatchObject({ firstAvg: 4, lastAvg: 2.7, direction: 'better' });
  // 11/3 and 8/3 round to 3.7 and 2.7, a fall of 1 point, which isn't enough for 'better'.
  expect(at(4, 4, 3, 3, 3, 2)).toMatchObject({ firstAvg: 3.7, lastAvg: 2.7, direction: 'same' });
});

test('the trend has a mean for each week, and leaves out warning signs and what is older', () => {
  const now = day(42);
  const reports = checkIns(
    [0, 9, 9],
    [0.1, 4, null],
    [7, 5, 2],
    [7.1, 8, null],
    [36, 1, 1],
    [42, 2, null],
    [41, 9, null, true],
    [43, 9, 9],
  );
  // The six weeks run from Monday 2 March to Sunday 12 April, so both reports of 1 March drop out,
  // as do the warning sign and the one after now. Pains 5, 8, 1 and 2 remain: the first three
  // average 4.7, the last three 3.7, and 'sessions' counts all four, completed or not.
  expect(carePainTrend({ checkIns: reports, now })).toMatchObject({
    weekly: [6.5, null, null, null, null, 1.5],
    sessions: 4,
    firstAvg: 4.7,
    lastAvg: 3.7,
  });
  // Day 35 is the Sunday before, with which weeks begin for some.
  const profile = { timezone: 'UTC', weekStarts: ['2026-01-04'] };
  // With weeks from Sunday, days 34 and 35 fall into different weeks; from Monday they would share
  // one.
  expect(carePainTrend({ checkIns: checkIns([34, 6, 5], [35, 4, 3]), now: day(41), profile }).weekly).toEqual(
    [null, null, null, null, 6, 4],
  );
  expect(carePainTrend({ now, weeks: 2 })).toEqual({
    weekly: [null, null],
    sessions: 0,
    firstAvg: null,
    lastAvg: null,
    direction: 'unknown',
  });
});

// Pain of 7 now means rest, whatever came before, and 4 or more a gentle day. At 3 the earlier
// check-in decides: a flare a week ago still counts.
test.each<[string, string | null, number, Report?]>([
  ['rest', 'pain_very_high', 7, [9, 2, 6]],
  ['gentle', 'pain_high', 6],
  ['gentle', 'pain_high', 4],
  ['gentle', 'recent_flare', 3, [3, 2, 4]],
  // There was no session for the pain.
  ['gentle', 'recent_flare', 3, [9, 7, null]],
  ['normal', null, 3, [9, 2, null]],
  ['normal', null, 3, [9, 2, 3]],
  // The session's own earlier check-in.
  ['normal', null, 3, [10, 2, 6]],
])('a day is %s for %s', (level, reason, painBefore, ...earlier) => {
  const reports = checkIns(...earlier.filter((report) => report !== undefined));
  // "day 10" is also the id of the check-in in the last row, which must not be taken for an
  // earlier flare.
  const adjustment = careDayAdjustment({ painBefore, checkIns: reports, now: day(10), sessionId: 'day 10' });
  expect(adjustment).toEqual({ level, reason });
});

test('answers from the state', () => {
  const profile = createDefaultProfile();
  const on = { profile: { ...profile, careMode: care }, sets: [], careCheckIns: checkIns([1, 6, null]) };
  expect(careAdvice(on, 'knee', day(2))?.action).toBe('stay');
  expect(careAdvice({ ...on, profile }, 'knee', day(2))).toBeNull();
  expect(careTodayAdjustment(on, 'day 1', day(1))?.level).toBe('gentle');
  // Another session has no check-in of its own, and the one of "day 1" isn't borrowed for it.
  expect(careTodayAdjustment(on, 'other', day(1))).toBeNull();
  // A check-in with a warning sign gets no adjustment, not even 'rest' for pain 9.
  expect(careTodayAdjustment({ careCheckIns: checkIns([1, 9, null, true]) }, 'day 1', day(1))).toBeNull();
  expect(carePainTrendFor(on, day(2)).weekly).toHaveLength(6);
});
