/*
 * Pins down the borders and roundings of the trainer's summary: which workouts, sets, weights and
 * meals count, which week they fall into, and when a section or a number is missing. Small helpers
 * lay changes over the initial state and run the real summary at one fixed moment, so each
 * expected number can be worked out by hand. Times are given relative to that moment, often one
 * millisecond to either side of a border. The last test ties the summary to the upload schema and
 * to its key.
 */
import {
  type CareCheckIn,
  type CoachScopes,
  coachSummaryUploadSchema,
  type SetEvent,
} from '@velmo/contracts';
import type { NutritionPlan } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { initialState, STARTING_TARGETS } from '../../../state/initial-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../../../state/samples';
import { coachSummaryFor, coachSummaryKey, type SummaryState } from './coach-summary';

/** A Wednesday. */
const NOW = '2026-12-23T12:00:00.000Z';
const MINUTE_MS = 60_000;
/**
 * The second argument moves the time forward again: daysAgo(28, 1) is one millisecond inside a
 * window of 28 days, and daysAgo(0, 1) lies one millisecond ahead of NOW.
 */
const daysAgo = (days: number, ms = 0): string =>
  new Date(Date.parse(NOW) - days * 86_400_000 + ms).toISOString();

const NONE: CoachScopes = {
  workouts: false,
  strength: false,
  bodyWeight: false,
  nutrition: false,
  carePain: false,
};
const ALL: CoachScopes = {
  workouts: true,
  strength: true,
  bodyWeight: true,
  nutrition: true,
  carePain: true,
};

/**
 * The changes are spread last, so a test can replace the Cairo time zone as well. Cairo is two
 * hours ahead of UTC in December, which is why evening times in UTC can belong to the next day.
 */
const summaryOf = (changes: Partial<SummaryState>, scopes = ALL, now = NOW) =>
  coachSummaryFor({ ...initialState(), timezone: 'Africa/Cairo', ...changes }, scopes, now);

/**
 * Works back from the end, so the length is exactly the given minutes. A negative number makes a
 * workout that starts after it ends.
 */
const workout = (number: number, finishedAt: string, minutes = 60, focus = 'push') => {
  const startedAt = new Date(Date.parse(finishedAt) - minutes * MINUTE_MS).toISOString();
  const { plan } = sampleSession(number);
  return sampleSession(number, { startedAt, finishedAt, pausedDurationMs: 0, plan: { ...plan, focus } });
};

// Unshared sections must be absent: toStrictEqual also fails on a key that is there but undefined.
// Without any workouts the counts are 0, while the last workout and the mean length are null.
it('looks only at what the user shares', () => {
  const { sets: _, ...state } = initialState();
  const withoutSets = { ...state, sets: undefined as never };
  const summary = coachSummaryFor(withoutSets, { ...NONE, workouts: true }, NOW);
  expect(summary).toStrictEqual({
    generatedAt: NOW,
    workouts: {
      lastWorkoutAt: null,
      sessionsLast7Days: 0,
      sessionsLast28Days: 0,
      plannedPerWeek: state.profile.daysPerWeek,
      avgMinutes: null,
    },
  });
});

// A workout that ended exactly 28 or 7 days ago is already outside that window, so number 1 counts
// nowhere and number 3 only in the longer one. Number 6 ends after NOW and number 7 is still
// active, so neither counts.
it('counts workouts up to the border of each window, and the care among them', () => {
  const sessions = [
    workout(1, daysAgo(28), 30),
    workout(2, daysAgo(28, 1), 50),
    workout(3, daysAgo(7), 600),
    workout(4, daysAgo(7, 1), -5, 'care'),
    { ...workout(5, NOW, 90), pausedDurationMs: 9 * MINUTE_MS },
    workout(6, daysAgo(0, 1), 10, 'care'),
    { ...workout(7, daysAgo(1)), status: 'active' as const },
  ];
  // Numbers 2 to 5 are the four of 28 days, and 4 and 5 the two of 7 days. Lengths of 600 and -5
  // minutes stay out of the mean but in the counts: (50 + (90 - 9)) / 2 = 65.5, rounded to 66. Of
  // the two care sessions, only number 4 has already ended.
  const { workouts, carePain } = summaryOf({ sessions });
  expect(workouts).toMatchObject({
    lastWorkoutAt: NOW,
    sessionsLast7Days: 2,
    sessionsLast28Days: 4,
    avgMinutes: 66,
  });
  expect(carePain).toEqual({ direction: null, careSessionsLast7Days: 1 });
});

// Pain before the session falls from 5 to 3 over check-ins made nine to six days ago.
it('tells how pain moves', () => {
  const careCheckIns = [5, 4, 3, 3].map(
    (painBefore, index) => ({ atUtc: daysAgo(9 - index), painBefore, redFlag: false }) as CareCheckIn,
  );
  expect(summaryOf({ careCheckIns }).carePain?.direction).toBe('better');
});

let count = 0;
/**
 * One rep by default, so the estimate is the weight itself. A load among the changes is spread
 * last and wins over kg, which lets the assistance case keep its own value.
 */
const lift = (changes: Partial<SetEvent> = {}, kg = 100) => {
  const set = sampleSet(++count, 1, { occurredAtUtc: daysAgo(1), reps: 1, ...changes });
  return { ...set, load: { ...set.load, value: kg, ...changes.load } };
};
const strengthOf = (...sets: SetEvent[]) => summaryOf({ sets }).strength?.lifts ?? [];

// Halves come from rounding the double: 101.3 gives 202.6, then 203, then 101.5. Twelve reps of
// 100 kg make 140, so 900 kg would make 1260 and is cut to 1000. The set from the other zone was
// done at 12:01 UTC on 30 September, one minute inside the 84 days, though its text sorts before
// the border. A set that doesn't count leaves no lift at all, hence undefined.
it.each<[string, SetEvent, number | undefined]>([
  ['to half a kilogram, up', lift({}, 101.3), 101.5],
  ['to half a kilogram, down', lift({}, 101.2), 101],
  ['twelve reps', lift({ reps: 12 }), 140],
  ['thirteen reps', lift({ reps: 13 }), undefined],
  ['more than anyone lifts', lift({ reps: 12 }, 900), 1000],
  ['the body alone', lift({}, 0), undefined],
  ['a warm-up', lift({ kind: 'warmup' }), undefined],
  ['a set that was only planned', lift({ completion: 'planned' }), undefined],
  ['a deleted set', lift({ deletedAtUtc: NOW }), undefined],
  ['help from a machine', lift({ load: { ...lift().load, semantics: 'assistance' } }), undefined],
  ['84 days ago', lift({ occurredAtUtc: daysAgo(84) }), undefined],
  ['a moment less', lift({ occurredAtUtc: daysAgo(84, 1) }), 100],
  ['a moment less, in another zone', lift({ occurredAtUtc: '2026-09-29T22:01:00-14:00' }), 100],
  ['a moment ahead', lift({ occurredAtUtc: daysAgo(0, 1) }), undefined],
])('reads strength from sets: %s', (_, set, kg) => {
  expect(strengthOf(set)[0]?.points[0]?.e1rmKg).toBe(kg);
});

// Squat precedes bench despite fewer sets, as main lifts go by their fixed order. The others go by
// number of sets, and cable_row and leg_press, with three each, by id. The single leg_curl would
// be seventh and is cut.
it('shows the main lifts first, then what is trained most, six at most', () => {
  const times = (sets: number, exerciseId: string) =>
    Array.from({ length: sets }, () => lift({ exerciseId }));
  const lifts = strengthOf(
    ...times(9, 'db_curl'),
    ...times(3, 'leg_press'),
    ...times(3, 'cable_row'),
    ...times(2, 'plank'),
    ...times(1, 'leg_curl'),
    ...times(2, 'barbell_bench'),
    ...times(1, 'barbell_squat'),
  );
  expect(lifts.map(({ exerciseId }) => exerciseId)).toEqual([
    'barbell_squat',
    'barbell_bench',
    'db_curl',
    'cable_row',
    'leg_press',
    'plank',
  ]);
});

it('gives the best of each week, which begins on the Monday of the user', () => {
  // Still Sunday in London, and Monday in Cairo.
  const sundayNight = lift({ occurredAtUtc: '2026-12-20T22:30:00.000Z' }, 90);
  // These fall on Wednesdays of the twelve weeks before the current one, the oldest 83.9 days back
  // and so still counted. With the current week that makes thirteen, of which the oldest is
  // dropped.
  const weeks = Array.from({ length: 12 }, (_, week) =>
    lift({ occurredAtUtc: daysAgo(week * 7 + 6.9) }, 50 + week),
  );
  const points = strengthOf(sundayNight, lift({}, 80), ...weeks)[0]?.points ?? [];
  expect(points).toHaveLength(12);
  expect(points.slice(-2)).toEqual([
    { week: '2026-12-14', e1rmKg: 50 },
    { week: '2026-12-21', e1rmKg: 90 },
  ]);
});

// In Cairo the squat is at 23:30 on Sunday and the bench at 00:15 on Monday. The bench alone would
// open a new week, but so soon after the squat it belongs to Sunday's workout.
it('keeps a workout past midnight in one week', () => {
  const squat = lift({ exerciseId: 'barbell_squat', occurredAtUtc: '2026-12-20T21:30:00.000Z' });
  const bench = lift({ exerciseId: 'barbell_bench', occurredAtUtc: '2026-12-20T22:15:00.000Z' });
  const weeks = strengthOf(squat, bench).flatMap(({ points }) => points.map(({ week }) => week));
  expect(weeks).toEqual(['2026-12-14', '2026-12-14']);
});

// The first week is (79.8 + 80.4) / 2 = 80.1, since 15 and 401 kg are outside the accepted range.
// A date one day ahead still counts, two days ahead doesn't, and 30 September lies exactly on the
// border and is left out.
it('gives the mean weight of each week, without what no body weighs', () => {
  const weights: [string, number][] = [
    ['2026-12-14T23:00:00.000Z', 79.8],
    ['2026-12-20T01:00:00.000Z', 80.4],
    ['2026-12-20T01:00:00.000Z', 15],
    ['2026-12-20T01:00:00.000Z', 401],
    ['2026-12-24T20:00:00.000Z', 82],
    ['2026-12-25T00:00:00.000Z', 99],
    ['2026-09-30T20:00:00.000Z', 99],
  ];
  const bodyweights = weights.map(([date, kg], index) => ({ id: sampleId(5, index), date, kg }));
  expect(summaryOf({ bodyweights }).bodyWeight?.points).toEqual([
    { week: '2026-12-14', kg: 80.1 },
    { week: '2026-12-21', kg: 82 },
  ]);
});

// The window runs from 16 to 22 December. Two days have 612.5 kcal, one of them in two halves, and
// the 16th has 700, above the 673.75 that 110 % allows: 2 of 3 is 67 %. Its protein is enough, so
// that share is 100 %.
it('judges the logged days before today by the targets', () => {
  // A portion has 612.5 kcal and 21 g of protein.
  const eaten = (number: number, localDay: string, grams = 350) => ({
    ...sampleMeal(number, grams),
    localDay,
  });
  const meals = [
    eaten(1, '2026-12-23'),
    eaten(2, '2026-12-22'),
    eaten(3, '2026-12-21', 175),
    eaten(4, '2026-12-21', 175),
    eaten(5, '2026-12-16', 400),
    eaten(6, '2026-12-15'),
  ];
  const targets = { energyKcal: 612.5, proteinG: 21, carbG: 0, fatG: 0 };
  const nutritionOf = (changes: Partial<SummaryState>, now = NOW) =>
    summaryOf({ meals, targets, nutritionEnabled: true, ...changes }, ALL, now).nutrition;
  expect(nutritionOf({})).toEqual({ daysLogged7: 3, caloriesOnTargetPct: 67, proteinOnTargetPct: 100 });
  const untold = { caloriesOnTargetPct: null, proteinOnTargetPct: null };
  expect(nutritionOf({ nutritionEnabled: false })).toEqual({ daysLogged7: 3, ...untold });
  expect(nutritionOf({ targets: { ...targets, energyKcal: 0 } })?.caloriesOnTargetPct).toBeNull();
  expect(nutritionOf({ meals: [] })).toEqual({ daysLogged7: 0, ...untold });
  // As on the day itself: by its plan, and by nothing where the user has no target of their own.
  const days = [{ day: '2026-12-22', targets: { ...targets, energyKcal: 900 } }];
  // The plan raises only the 22nd to 900 kcal, so 612.5 falls short there. The other days keep the
  // general targets, which leaves 1 of 3.
  const nutritionPlan = { days } as unknown as NutritionPlan;
  expect(nutritionOf({ nutritionPlan })?.caloriesOnTargetPct).toBe(33);
  expect(nutritionOf({ targets: STARTING_TARGETS })).toEqual({ daysLogged7: 3, ...untold });
  // The day on which clocks go back has 25 hours, and its last one is still today.
  const longDay = [eaten(1, '2026-10-25')];
  // Going back 24 hours from here would land at 00:30 on the same local day and take it for a past
  // one.
  expect(
    nutritionOf({ meals: longDay, timezone: 'Europe/London' }, '2026-10-25T23:30:00Z')?.daysLogged7,
  ).toBe(0);
});

// A minute later only generatedAt differs, so the key stays. Taking away this week's squat or the
// whole carePain section changes what is said, and the key with it.
it('has a key that fits the upload and changes with the content alone', () => {
  const sets = ['barbell_squat', 'barbell_bench', 'barbell_row'].flatMap((exerciseId) =>
    Array.from({ length: 12 }, (_, week) => lift({ exerciseId, occurredAtUtc: daysAgo(week * 7) })),
  );
  const summary = summaryOf({ sets });
  const key = coachSummaryKey(summary);
  expect(coachSummaryUploadSchema.parse({ summary, key })).toEqual({ summary, key });
  expect(coachSummaryKey(summaryOf({ sets }, ALL, daysAgo(0, 60_000)))).toBe(key);
  expect(coachSummaryKey(summaryOf({ sets: sets.slice(1) }))).not.toBe(key);
  expect(coachSummaryKey(summaryOf({ sets }, { ...ALL, carePain: false }))).not.toBe(key);
});
