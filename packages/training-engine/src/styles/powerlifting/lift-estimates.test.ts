/*
 * Checks how logged sets and entered maxes become the one-rep max that a lift is planned with,
 * which lift lags behind the others, and how heavy deadlifts tax the spine. Sets are built at
 * fixed distances from one NOW, so the windows of days can be tested exactly. Most estimates use
 * singles at RPE 10, where the load itself is the expected max.
 */
import type { PowerliftingSettings, SetEvent } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { type LiftEstimate, laggingLiftFromRatios, liftEstimates, planningFromDays } from './lift-estimates';
import { perLift } from './lifts';
import { axialSummary } from './spine-load';

const NOW = '2026-03-10T12:00:00.000Z';
const daysAgo = (days: number) => daysAfter(NOW, -days);

/** One squat at RPE 10, so that its load is its estimate. */
const single = (loadKg: number, days: number, fields: Partial<SetEvent> = {}) =>
  testSet({ exerciseId: 'barbell_squat', occurredAtUtc: daysAgo(days), reps: 1, rpe: 10, loadKg, ...fields });

/**
 * Runs the estimate of all three lifts but returns the squat alone.
 */
const squat = (events: SetEvent[], settings: PowerliftingSettings = {}, beginner = false): LiftEstimate =>
  liftEstimates({ events, settings, now: NOW, beginner }).squat;

// Of 160, 155, 150 and 140 only the top three count, and their median is 155; two days give the
// mean of 150 and 160. From 8 February to NOW is 30 days, past the 21 that are recent, so 150 ×
// 0.95 = 142.5. Among old days the latest wins, even over a heavier 170.
test.each<[string, [string, number][], number | undefined]>([
  [
    'four recent days',
    [
      ['03-01', 150],
      ['03-03', 160],
      ['03-05', 155],
      ['03-07', 140],
    ],
    155,
  ],
  [
    'two recent days',
    [
      ['03-01', 150],
      ['03-03', 160],
    ],
    155,
  ],
  ['one old day', [['02-08', 150]], 142.5],
  [
    'the latest of old days',
    [
      ['02-08', 150],
      ['01-08', 170],
    ],
    142.5,
  ],
  ['no day', [], undefined],
])('the max to plan with after %s', (_name, days, expected) => {
  const bests = new Map(days.map(([day, kg]) => [`2026-${day}`, kg]));
  expect(planningFromDays(bests, Date.parse(NOW))).toBe(expected);
});

describe('liftEstimates', () => {
  it('lets no typing error decide in the first week', () => {
    // dailyBest keeps the highest set that reaches it, so 80 is only possible if the 800 is
    // dropped before that.
    const firstDay = [single(80, 4), single(800, 4), single(80, 4)];
    expect(squat(firstDay).e1rmKg).toBe(80);
    // A second day brings the median of 80 and 82.
    expect(squat([...firstDay, single(82, 2)]).e1rmKg).toBe(81);
  });

  it('takes the best set of each day, whichever squat was done', () => {
    // Nine days ago 150 beats 140, and five days ago the other squat gives 160: two days with a
    // median of 155. The 200 lies outside the 84 days, and the front squat is no competition
    // movement.
    const events = [
      single(150, 9),
      single(140, 9),
      single(160, 5, { exerciseId: 'dataset_1435' }),
      single(200, 90),
      single(300, 3, { exerciseId: 'front_squat' }),
    ];
    expect(squat(events)).toEqual({
      lift: 'squat',
      e1rmKg: 155,
      source: 'history',
      sessions: 2,
      recentBestKg: 160,
    });
  });

  // The set is the only one logged, so leaving it out must empty the history. Thirteen reps fail
  // the limit of 12 in dailyBest.
  it.each<[string, Partial<SetEvent>]>([
    ['a warm-up', { kind: 'warmup' }],
    ['a set that hurt', { painReported: true }],
    ['a set with another technique', { techniqueChange: true }],
    ['an unfinished set', { completion: 'partial' }],
    ['a deleted set', { deletedAtUtc: daysAgo(1) }],
    ['a set of 13', { reps: 13 }],
  ])('leaves out %s', (_name, fields) => {
    expect(squat([single(150, 2, fields)])).toMatchObject({ e1rmKg: undefined, source: 'none', sessions: 0 });
  });

  it('leaves out loads that are not the whole bar', () => {
    const set = single(150, 2);
    // setLoadKg answers only for "barTotal"; a load per side gives undefined and the set is
    // skipped.
    expect(squat([{ ...set, load: { ...set.load, semantics: 'plateLoadedPerSide' } }]).source).toBe('none');
  });

  it("leaves out a beginner's singles and long sets", () => {
    // A beginner's sets count from 3 to 8 reps, so the single and the nine are dropped and the
    // five at 100 kg decides.
    const events = [single(150, 2), single(100, 3, { reps: 9 }), single(100, 4, { reps: 5 })];
    expect(squat(events, {}, true)).toMatchObject({ e1rmKg: 115.9, sessions: 1 });
  });

  it('reads pounds', () => {
    const set = single(300, 1);
    // 300 lb × 0.4536 = 136.08 kg, rounded to one decimal.
    expect(squat([{ ...set, load: { ...set.load, unit: 'lb' } }]).e1rmKg).toBe(136.1);
  });

  // An entered max is fresh for 28 days and then beats the history. At 40 days it gives way to the
  // logged 150, or without a history shrinks to 180 × 0.95 = 171 and keeps its source. A stored
  // max with the source "e1rm" is ignored.
  it.each<[string, 'user' | 'tested' | 'e1rm', number, boolean, number | undefined, LiftEstimate['source']]>([
    ['typed 10 days ago', 'user', 10, true, 180, 'user'],
    ['tested 40 days ago, with a history', 'tested', 40, true, 150, 'history'],
    ['tested 40 days ago, without one', 'tested', 40, false, 171, 'tested'],
    ['told to the coach', 'e1rm', 1, false, undefined, 'none'],
  ])('a max %s', (_name, source, days, hasHistory, e1rmKg, expectedSource) => {
    const settings: PowerliftingSettings = { maxes: { squat: { kg: 180, source, atUtc: daysAgo(days) } } };
    expect(squat(hasHistory ? [single(150, 2)] : [], settings)).toMatchObject({
      e1rmKg,
      source: expectedSource,
    });
  });
});

// In the first row both 110 / 200 = 0.55 and 210 / 200 = 1.05 are too low, and the bench wins
// because it is checked first. The third row fails on 140 / 200 = 0.7, below 0.75. One missing max
// leaves nothing to compare.
test.each([
  [200, 110, 210, 'bench'],
  [200, 130, 210, 'deadlift'],
  [140, 100, 200, 'squat'],
  [200, 130, 230, undefined],
  [undefined, 130, 230, undefined],
])(
  'of a squat of %s, a bench of %s and a deadlift of %s kg, %s lags',
  (squatKg, benchKg, deadliftKg, lagging) => {
    const maxes = { squat: squatKg, bench: benchKg, deadlift: deadliftKg };
    const estimates = perLift((lift) => ({
      lift,
      e1rmKg: maxes[lift],
      source: 'history' as const,
      sessions: 1,
      recentBestKg: undefined,
    }));
    expect(laggingLiftFromRatios(estimates)).toBe(lagging);
  },
);

describe('axialSummary', () => {
  const deadlift = (fields: Partial<SetEvent> & { loadKg?: number }, days = 1) =>
    testSet({ exerciseId: 'barbell_deadlift', occurredAtUtc: daysAgo(days), reps: 5, ...fields });
  // With this max, 170 kg is 85 % and 100 kg is 50 %.
  const estimates = { deadlift: { e1rmKg: 200 } };

  it('recovers by half in two days', () => {
    // 1 × 1 × 1.25 × 1 × √½ = 0.884.
    const heavy = deadlift({ loadKg: 170, rpe: 9 });
    expect(axialSummary([heavy], NOW, estimates)).toEqual({
      readiness: 80,
      heavy48h: true,
      heavyDays7: 1,
      lastHeavyAtUtc: heavy.occurredAtUtc,
    });
  });

  it('tells heavy days from light ones', () => {
    // The 180 and 175 kg days are the two heavy ones, at 90 % and 87.5 %. Half the max is light,
    // though it is the most recent, and the 200 kg lie eight days back, outside the seven.
    const events = [
      deadlift({ loadKg: 180 }, 5),
      deadlift({ loadKg: 175 }, 3),
      deadlift({ loadKg: 100 }, 1),
      deadlift({ loadKg: 200 }, 8),
    ];
    expect(axialSummary(events, NOW, estimates)).toMatchObject({
      heavy48h: false,
      heavyDays7: 2,
      lastHeavyAtUtc: daysAgo(3),
    });
  });

  it('goes by the reps where there is no estimate', () => {
    // A triple without a rating is read as 88 %: 1.3 × √0.6 × √½ = 0.712.
    expect(axialSummary([deadlift({ reps: 3 })], NOW)).toMatchObject({ readiness: 84, heavy48h: true });
    // Five at RPE 7 are 78.6 %: 0.8 × 0.8 × √½ = 0.453.
    expect(axialSummary([deadlift({ rpe: 7 })], NOW)).toMatchObject({ readiness: 89, heavy48h: false });
  });

  it('leaves the spine alone when only the bench was pressed', () => {
    // As heavy as it gets by its rating, so only the choice of exercise can keep readiness at 100.
    const bench = deadlift({ exerciseId: 'barbell_bench', loadKg: 150, rpe: 10 });
    expect(axialSummary([bench], NOW)).toMatchObject({
      readiness: 100,
      heavyDays7: 0,
      lastHeavyAtUtc: undefined,
    });
  });
});
