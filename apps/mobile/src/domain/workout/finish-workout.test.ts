/*
 * Checks how long a finished workout is said to have lasted, and at which moment it ends, when it
 * is resumed, paused, forgotten or timed by a wrong clock. The cases start from one shared
 * `state`: a session begun at 18:00 with sets up to 18:40. Sets go in through `withLoggedSet`,
 * `withFinishedWorkout` closes the session, and `activeDurationMs` reads the length from it. Times
 * are fixed UTC stamps and the present is passed in as a number, so no result depends on the real
 * clock.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { activeDurationMs, resumeSession } from '../basics/log/session-clock';
import { withFinishedWorkout } from './finish-workout';
import { withLoggedSet } from './log-set';
import { TEST_SESSION, testPlan, testSet } from './sample-workout.testing';

const evening = (time: string) => `2026-03-02T${time}:00.000Z`;
/**
 * The set at 18:50 is only planned, so the last one that was done is at 18:40. Most expected
 * lengths below start from those 40 minutes after 18:00, and change if either time is moved.
 */
const state = {
  ...initialState(),
  sessions: [
    {
      id: TEST_SESSION,
      plan: testPlan([]),
      startedAt: evening('18:00'),
      finishedAt: null,
      status: 'active' as const,
      restEndsAt: null,
      pausedAt: null,
      note: '',
    },
  ],
  sets: [
    testSet(4, 'db_bench', { occurredAtUtc: evening('18:20') }),
    testSet(1, 'db_bench', { occurredAtUtc: evening('18:40') }),
    testSet(2, 'db_bench', { occurredAtUtc: evening('18:50'), completion: 'planned' }),
  ],
};

const nextMorning = (time: string) => `2026-03-03T${time}:00.000Z`;
const MINUTE = 60_000;
/** Logs a set at that time, and ends the workout ten minutes later. */
function minutesWhenContinued(before: AppState, time: string, durationSeconds: number | null = null): number {
  // A duration tells a long set from a break. Three hours ending at 21:45 began at 18:45, five
  // minutes after the set before, so the whole time from 18:00 to 21:55 counts: 235 minutes.
  const set = testSet(3, 'db_bench', { occurredAtUtc: time, recordedAtUtc: time, durationSeconds });
  const logged = withLoggedSet(before, set, 90, Date.parse(time));
  // The same set is logged again as a later revision, as after a correction. The break before it
  // must not be taken off a second time.
  const again = withLoggedSet(logged, { ...set, revision: 2 }, 90, Date.parse(time));
  const [session] = withFinishedWorkout(again, TEST_SESSION, Date.parse(time) + 10 * MINUTE).sessions;
  // NaN equals none of the expected numbers, so a session that is missing fails the test.
  return session ? activeDurationMs(session) / MINUTE : Number.NaN;
}

test('a workout that goes on the next morning has not lasted the night', () => {
  // Ten minutes after the set at 18:40 is an ordinary rest, so everything from 18:00 to 19:00
  // counts.
  expect(minutesWhenContinued(state, evening('18:50'))).toBe(60);
  // 18:00 to 18:40 and 07:00 to 07:10 count; the night between the two sets does not.
  expect(minutesWhenContinued(state, nextMorning('07:00'))).toBe(40 + 10);
  // With no set before the night, nothing shows training in the evening, and only the ten minutes
  // after the morning's set are left.
  expect(minutesWhenContinued({ ...state, sets: [] }, nextMorning('07:00'))).toBe(10);
  // Three hours on the bike are no break.
  expect(minutesWhenContinued(state, evening('21:45'), 3 * 3600)).toBe(235);
});

test('half an hour with the app closed is no training, but sets that are written down late were done', () => {
  const log = (before: AppState, place: number, time: string) => {
    const set = testSet(10 + place, 'db_bench', { occurredAtUtc: time, recordedAtUtc: time });
    return withLoggedSet(before, set, 90, Date.parse(time));
  };
  // The workout ends at the very moment of its last set, so no minutes after it are in these sums.
  const minutesWith = (...times: string[]) => {
    const logged = times.map((time) => `2026-03-02T${time}.000Z`);
    const all = logged.reduce((before, time, place) => log(before, place, time), { ...state } as AppState);
    const [session] = withFinishedWorkout(all, TEST_SESSION, Date.parse(logged.at(-1) ?? '')).sessions;
    return session ? activeDurationMs(session) / MINUTE : Number.NaN;
  };
  // The half hour from 18:40 to 19:10 is left out as a break: 40 minutes before it and 5 after it.
  expect(minutesWith('19:10:00', '19:15:00')).toBe(40 + 5);
  // Three sets within nine seconds can't have been done in that time, so they were written down
  // late and the half hour before them was training. All of 18:00 to 19:15 counts, which is 75.
  expect(minutesWith('19:10:00', '19:10:04', '19:10:09', '19:15:00')).toBe(75);
});

test('a night that was a pause counts once', () => {
  const sessions = state.sessions.map((session) => ({ ...session, pausedAt: evening('18:40') }));
  const resumed = sessions.map((session) => resumeSession(session, Date.parse(nextMorning('06:55'))));
  // The pause already covers 18:40 to 06:55. Taking the whole gap between the sets off as well
  // would count the night twice. The five minutes from resuming to the set at 07:00 are no
  // training either.
  expect(minutesWhenContinued({ ...state, sessions: resumed }, nextMorning('07:00'))).toBe(40 + 10);
  // Here the pause was never ended, so neither the morning's set nor the ten minutes after it add
  // to the 40.
  expect(minutesWhenContinued({ ...state, sessions }, nextMorning('07:00'))).toBe(40);
});

test('a workout that was never closed lasts as long as its days of training, not the nights between them', () => {
  const logged = ['2026-03-03T07:00:00.000Z', '2026-03-03T07:15:00.000Z', '2026-03-04T18:00:00.000Z'].reduce(
    (before, time, place) =>
      withLoggedSet(
        before,
        testSet(10 + place, 'db_bench', { occurredAtUtc: time, recordedAtUtc: time }),
        90,
        Date.parse(time),
      ),
    state as AppState,
  );
  const [session] = withFinishedWorkout(
    logged,
    TEST_SESSION,
    Date.parse('2026-03-04T18:05:00.000Z'),
  ).sessions;
  // 18:00 to 18:40 on the first day, 07:00 to 07:15 on the second, and five minutes from the last
  // set to the end on the third. Both gaps between the days are left out.
  expect(session && activeDurationMs(session) / MINUTE).toBe(40 + 15 + 5);
});

const left = (changes: Partial<WorkoutSession>): AppState => ({
  ...state,
  sessions: state.sessions.map((session) => ({ ...session, ...changes })),
});
/**
 * The result alone says when the work was done: 900 seconds ending at 18:20 began at 18:05. It
 * belongs to this workout through the id of its plan.
 */
const scored: AppState = {
  ...state,
  sets: [],
  profile: {
    ...state.profile,
    crossfit: {
      scores: [
        {
          id: 'wod',
          atUtc: evening('18:20'),
          format: 'for_time',
          tier: 'scaled',
          planId: state.sessions[0]?.plan.id,
          timeSeconds: 900,
        },
      ],
    },
  },
};

// Each row holds the name, the state before, the moment of closing, the expected end and the
// expected active minutes. Closing 15 minutes after the last set keeps the present as the end;
// from 30 minutes on, the end goes back to the set at 18:40. The planned set at 18:50 doesn't hold
// it later. A pause of 12 hours can't lie within those 40 minutes and takes nothing from them,
// while one of 10 minutes leaves 30.
test.each<[string, AppState, string, string, number]>([
  ['now', state, evening('18:55'), evening('18:55'), 55],
  ['with its last set half an hour later', state, evening('19:10'), evening('18:40'), 40],
  ['with its last set when it was forgotten', state, nextMorning('07:00'), evening('18:40'), 40],
  ['with its last set when it was closed late in the evening', state, evening('21:30'), evening('18:40'), 40],
  [
    'with its last set out of a pause',
    left({ pausedAt: evening('18:45') }),
    nextMorning('07:00'),
    evening('18:40'),
    40,
  ],
  [
    'with its last set after a pause that lasted the night',
    left({ pausedDurationMs: 12 * 60 * MINUTE }),
    nextMorning('07:00'),
    evening('18:40'),
    40,
  ],
  [
    'with its last set, and without a short pause before it',
    left({ pausedDurationMs: 10 * MINUTE, pausedAt: evening('18:45') }),
    nextMorning('07:00'),
    evening('18:40'),
    30,
  ],
  ['with its result where no set was written down', scored, nextMorning('07:00'), evening('18:20'), 20],
])('a workout ends %s', (_when, before, now, end, minutes) => {
  const [session] = withFinishedWorkout(before, TEST_SESSION, Date.parse(now)).sessions;
  expect(session?.finishedAt).toBe(end);
  expect(session && activeDurationMs(session) / MINUTE).toBe(minutes);
});

test('a workout whose clock was put right on the way has its day and its length', () => {
  // The clock was three days ahead, until the second set was done.
  const sets = [
    testSet(1, 'db_bench', { occurredAtUtc: evening('18:10'), recordedAtUtc: evening('18:10') }),
    testSet(2, 'db_bench', {
      occurredAtUtc: '2026-02-27T18:14:00.000Z',
      recordedAtUtc: '2026-02-27T18:14:00.000Z',
    }),
  ];
  const end = Date.parse('2026-02-27T18:20:00.000Z');
  const finished = withFinishedWorkout({ ...state, sets }, TEST_SESSION, end);
  // The first set moves from 18:10 on 2 March to 18:14 on 27 February, the moment of the second.
  // The start moves by the same amount, from 18:00 to 18:04, so the ten minutes between them stay.
  expect(finished.sessions).toMatchObject([
    { startedAt: '2026-02-27T18:04:00.000Z', finishedAt: '2026-02-27T18:20:00.000Z' },
  ]);
  expect(finished.sets.map(({ occurredAtUtc }) => occurredAtUtc)).toEqual([
    '2026-02-27T18:14:00.000Z',
    '2026-02-27T18:14:00.000Z',
  ]);
  // Nothing was done since.
  const [first] = sets;
  // The end at 18:20 is now the only moment known from the right clock. The start keeps its ten
  // minutes before the set and lands at 18:10.
  const all = withFinishedWorkout({ ...state, sets: first ? [first] : [] }, TEST_SESSION, end);
  expect(all.sessions).toMatchObject([{ startedAt: '2026-02-27T18:10:00.000Z' }]);
  // The clock of a phone that lost its time says nothing of when the sets were.
  const earlier = state.sessions.map((session) => ({
    ...session,
    id: 'earlier',
    finishedAt: evening('09:00'),
  }));
  const lost = withFinishedWorkout(
    { ...state, sets, sessions: [...earlier, ...state.sessions] },
    TEST_SESSION,
    0,
  );
  // `toBe` asks for the very same array: with a present of 0, which is 1970, no set may be moved.
  expect(lost.sets).toBe(sets);
});
