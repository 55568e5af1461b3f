/*
 * Checks the weekly effort report on made-up bench sets placed some days before a fixed moment.
 * The cases sit close to the limits of each verdict, so a small change to a threshold shows up
 * here. They also cover which sets are left out of the judgement, how shares are worded, and where
 * one week ends and the next begins.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { benchSet, daysAfter, testSet } from '../testing/sample-sets.testing';
import { effortBand } from './effort';
import { weeklyEffortReport } from './weekly-effort';

const NOW = '2026-03-30T10:00:00.000Z';
const sets = (count: number, daysAgo: number, fields: Partial<SetEvent> = {}) =>
  Array.from({ length: count }, () => benchSet(NOW, daysAgo, fields));
/** The same number of sets in each of three workouts, the latest so many days ago. */
const workouts = (count: number, daysAgo: number, fields?: Partial<SetEvent>) =>
  [0, 2, 4].flatMap((earlier) => sets(count, daysAgo + earlier, fields));
const report = (events: readonly SetEvent[], weeks?: number) =>
  weeklyEffortReport({ events, now: NOW, weeks });

it.each([
  [{ rir: 0 }, 'failure'],
  [{ rpe: 10 }, 'failure'],
  [{ rpe: 7 }, 'stimulating'],
  [{ rpe: 6.5 }, 'easy'],
  [{ effortLabel: 'easy' as const }, 'easy'],
  [{ effortLabel: 'hard' as const, rir: 4 }, 'easy'],
  [{}, 'unknown'],
])('reads the effort of %o as %s', (effort, band) => {
  // The nulls come first, so each case fills in just the fields it is about.
  expect(effortBand({ rir: null, rpe: null, effortLabel: null, ...effort })).toBe(band);
});

describe('the weekly effort', () => {
  // In the third case 20 of 29 sets went to failure, but all in one workout of four, so that isn't
  // the usual way. The fourth has an effort for 3 of 18 sets, below the 0.3 that is needed. The
  // last two differ only in the age of the latest workout: 10 days still count, 10.1 don't.
  it.each([
    ['notEnough', workouts(1, 1, { rir: 0 })],
    ['notEnough', [...sets(9, 1, { rir: 0 }), ...sets(9, 3, { rir: 0 })]],
    ['onTarget', [...workouts(3, 1), ...sets(20, 7, { rir: 0 })]],
    ['logMore', [...workouts(1, 1), ...workouts(5, 1, { rir: null })]],
    ['veryHard', [...workouts(3, 1, { rir: 0 }), ...workouts(3, 1, { rir: 5 })]],
    ['tooEasy', [...workouts(3, 1, { rir: 2 }), ...workouts(3, 1, { rir: 5 })]],
    ['onTarget', workouts(2, 10)],
    ['notEnough', workouts(2, 10.1)],
  ])('is %s', (verdict, events) => {
    expect(report(events)).toMatchObject({ verdict, reasons: [{ code: `EFFORT_${verdict.toUpperCase()}` }] });
  });

  // Twelve of the 18 sets are easy, in four of seven workouts, hence "tooEasy" at first. Each
  // excuse then removes those twelve and leaves the six earlier sets, just enough for a verdict.
  it('asks nobody to try harder who held back in a lighter week, after a holiday, or in pain', () => {
    const before = workouts(2, 9);
    const lately = (fields: Partial<SetEvent>) =>
      [3.5, 3, 2, 1].flatMap((daysAgo) => sets(3, daysAgo, fields));
    const events = [...before, ...lately({ rir: 4 })];
    expect(report(events).verdict).toBe('tooEasy');
    const deloadWeek = {
      startsAtUtc: daysAfter(NOW, -4),
      endsAtUtc: daysAfter(NOW, 3),
      source: 'user' as const,
    };
    expect(weeklyEffortReport({ events, now: NOW, deloadWeek }).verdict).toBe('onTarget');
    // The first six events are the earlier workouts, so only the recent sessions are marked as
    // easy.
    const easySessionIds = new Set(events.slice(6).map(({ sessionId }) => sessionId));
    expect(weeklyEffortReport({ events, now: NOW, easySessionIds }).verdict).toBe('onTarget');
    expect(report([...before, ...lately({ rir: 4, painReported: true })]).verdict).toBe('onTarget');
    const afterHoliday = [
      ...workouts(2, 16),
      ...[6, 4, 2].flatMap((daysAgo) => sets(6, daysAgo, { rir: 4 })),
    ];
    // The sets after the break are dropped, and the six before it are at least 16 days old: enough
    // in number, too old to tell of now.
    expect(report(afterHoliday).verdict).toBe('notEnough');
  });

  it('blames nobody for a load with which the plan itself left no reserve', () => {
    // With the lower limit, 9 of 15 sets are failures. With the higher one, those nine are left
    // out and six good sets remain.
    const events = [...workouts(3, 1, { rir: 0 }), ...workouts(2, 1)];
    const verdictWith = (leastReps: number) =>
      weeklyEffortReport({ events, now: NOW, plannedEffort: () => ({ rir: 2, mostReps: 12, leastReps }) })
        .verdict;
    expect([verdictWith(8), verdictWith(10)]).toEqual(['veryHard', 'onTarget']);
  });

  it('tells the share in both languages, and never more than all of it', () => {
    const { loggedShare, message } = report([...workouts(1, 1), ...workouts(5, 1, { rir: null })]);
    expect(loggedShare).toBe(0.17);
    expect(message.ar).toContain('في ١٧٪ بس');
    expect(message.en).toContain('only 17% of');
    // Of 600 sets, 321 and 279 are shares of 0.535 and 0.465. Rounded up to 0.54 and 0.47 they
    // would make 101%.
    const nearly = report([...workouts(107, 1, { rir: 2 }), ...workouts(93, 1, { rir: 0 })]);
    expect(nearly.message.en).toContain('100% of');
  });

  it('compares this week with the usual one', () => {
    // The first count is this week's, and the others go back from there.
    const trend = (...counts: number[]) =>
      report(counts.flatMap((count, week) => sets(count, 7 * week + 1))).trend;
    // The empty week is ignored, so 10 is held against the median of 12 and 8.
    expect(trend(10, 12, 8, 0)).toBe('steady');
    expect([trend(23, 20), trend(24, 20), trend(17, 20), trend(16, 20)]).toEqual([
      'steady',
      'up',
      'steady',
      'down',
    ]);
    expect(trend(10)).toBe('new');
    // A report of one week has no earlier one to compare with, though the events do.
    expect(report([...sets(9, 1), ...sets(9, 8)], 1).trend).toBe('new');
  });

  it('puts each set in one week, and counts muscles as readiness does', () => {
    // Left and right are two hard sets but count as one set for the biceps.
    const sides = (['left', 'right'] as const).map((side) =>
      testSet({ exerciseId: 'db_curl', occurredAtUtc: daysAfter(NOW, -1), reps: 10, rir: 5, side }),
    );
    // A set exactly seven days old falls in the earlier week, and one at this very moment in the
    // latest. The warm-up counts in neither.
    const { weeks } = report([...sides, ...sets(1, 7), ...sets(1, 1, { kind: 'warmup' }), ...sets(1, 0)], 2);
    expect(weeks).toMatchObject([
      { startUtc: daysAfter(NOW, -14), hardSets: 1, sessions: 1, averageRir: 2 },
      {
        startUtc: daysAfter(NOW, -7),
        hardSets: 3,
        sessions: 2,
        bands: { unknown: 0, easy: 2, stimulating: 1, failure: 0 },
        averageRir: 4,
        muscleSets: { biceps: 1 },
        muscleStimulus: { biceps: 0.8 },
      },
    ]);
    expect(weeks[1]?.muscleSets).not.toHaveProperty('calves');
  });
});
