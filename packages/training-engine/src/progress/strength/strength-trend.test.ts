/*
 * Checks the strength trends against small logs built around a fixed `NOW`, so that ages in weeks
 * don't depend on the day of the run. `singles` makes a log of one set a week and `trendOf` asks
 * for its trend; the tests then vary the loads, the sets or the question. Several start from 97,
 * 98, 99 and 100 kg, a straight line of 1 kg a week whose results can be worked out by hand.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { benchSet, daysAfter, testSet } from '../../testing/sample-sets.testing';
import { strengthTrend, topStrengthTrends } from './strength-trend';

const NOW = '2026-03-08T12:00:00.000Z';
type Fields = Parameters<typeof benchSet>[2];

/** One single a week, the oldest first and the last one today. */
const singles = (loadsKg: readonly number[], fields: Fields = {}): SetEvent[] =>
  loadsKg.map((loadKg, place) =>
    benchSet(NOW, 7 * (loadsKg.length - 1 - place), { reps: 1, rir: null, loadKg, ...fields }),
  );
/**
 * `more` is spread last, so a test can replace even `now`.
 */
const trendOf = (events: readonly SetEvent[], more = {}) =>
  strengthTrend({ exerciseId: 'barbell_bench', events, now: NOW, ...more });

describe('the trend of a lift', () => {
  it('tells where it stands and how fast it moves', () => {
    const trend = trendOf(singles([97, 98, 99, 100]));
    expect(trend).toMatchObject({
      points: [
        { weeksAgo: 3, e1rmKg: 97 },
        { weeksAgo: 2, e1rmKg: 98 },
        { weeksAgo: 1, e1rmKg: 99 },
        { weeksAgo: 0, e1rmKg: 100 },
      ],
      status: 'rising',
      currentKg: 100,
      perWeekKg: 1,
      perWeekPct: 1,
    });
    // The slope asks for 8.4 kg in 12 weeks, but the cap for the default experience holds it at
    // about 8.3: 108.3 kg, give or take 2.5.
    expect(trend.message).toEqual({
      ar: 'تقدير: أقصى وزن متوقع ليك بيزيد حوالي ١٪ في الأسبوع. لو كمّلت كده ممكن يبقى بين ١٠٥٫٨ و١١٠٫٨ كجم بعد ١٢ أسبوع (مش وعد).',
      en: 'Estimate: your max is rising about 1% a week. At this pace it could be 105.8–110.8 kg in 12 weeks (not a promise).',
    });
  });

  it('sees no loss in weeks that were planned to be light', () => {
    const lifted = singles([97, 98, 99, 100, 80, 75]);
    // The log runs from old to new, so these are the sessions of 80 and 75 kg. Without them the
    // line from 97 to 100 ends two weeks ago and would reach 102 today; the best that was lifted
    // holds it at 100.
    const easySessionIds = new Set(lifted.slice(4).map(({ sessionId }) => sessionId));
    expect(trendOf(lifted, { easySessionIds }).currentKg).toBe(100);
    expect(trendOf(lifted).currentKg).toBeLessThan(100);
  });

  // The ranges lie 2.5 kg either side of their centre. The beginner's centres, 104 and 108.4 kg,
  // are the full 4 and 8.4 kg of the slope, so no cap applies. The two birth years stand on either
  // side of an age step: 1966 lowers the cap, while 1967 gives the same as no birth year.
  it.each([
    [{}, [100.3, 105.3], [105.8, 110.8]],
    [{ experience: 'beginner' }, [101.5, 106.5], [105.9, 110.9]],
    [{ birthYear: 1966 }, [99.2, 104.2], [102.5, 107.5]],
    [{ birthYear: 1967 }, [100.3, 105.3], [105.8, 110.8]],
  ])('promises %j no more than such a lifter gains', (lifter, in4Weeks, in12Weeks) => {
    expect(trendOf(singles([97, 98, 99, 100]), lifter)).toMatchObject({ in4Weeks, in12Weeks });
  });

  it('never expects to lose more than a tenth', () => {
    // At -5 kg a week the damped change in 12 weeks is -42 kg. It is held at -10, so the centre is
    // 90 kg with 2.5 kg either side.
    expect(trendOf(singles([115, 110, 105, 100]))).toMatchObject({
      status: 'falling',
      in12Weeks: [87.5, 92.5],
    });
  });

  it('ends four weeks after the last time', () => {
    const lifted = singles([97, 98, 99, 100]);
    // Only `now` moves, not the log. After 27 days the last set is 3 full weeks old, after 28 days
    // it is 4, which is where a trend counts as stale.
    const statusAfter = (days: number) => trendOf(lifted, { now: daysAfter(NOW, days) }).status;
    expect([statusAfter(27), statusAfter(28)]).toEqual(['rising', 'tooLittleData']);
  });

  it('stands where records do, whatever was told of the effort', () => {
    // The estimate is made from load and reps alone, so reps in reserve must not change it.
    const currentAfter = (rir: number | null) =>
      trendOf(singles([80, 80, 80, 80], { reps: 8, rir })).currentKg;
    expect([currentAfter(null), currentAfter(2)]).toEqual([101.3, 101.3]);
  });

  it('is not moved by a digit too many', () => {
    const trained = singles([97, 98, 99, 100]);
    const slip = benchSet(NOW, 1, { reps: 1, rir: null, loadKg: 1000 });
    expect(trendOf([...trained, slip])).toEqual(trendOf(trained));
  });

  // The set of 16 November is exactly 112 days old, which is 16 weeks. The window opens one
  // millisecond after that moment, so this also guards its edge.
  it.each<[string, Fields]>([
    ['twenty reps', { reps: 20 }],
    ['a warm-up', { kind: 'warmup' }],
    ['a deleted set', { deletedAtUtc: NOW }],
    ['a set of seventeen weeks ago', { occurredAtUtc: '2025-11-16T12:00:00.000Z' }],
    ['a set to come', { occurredAtUtc: '2026-03-09T12:00:00.000Z' }],
  ])('leaves out %s', (_name, fields) => {
    const [first, ...others] = singles([97, 98, 99, 100]);
    // This takes the place of the oldest single. If it doesn't count, three weekly bests remain,
    // one fewer than a trend needs; the last expectation shows that the same log with the usual
    // set has enough.
    const changed = benchSet(NOW, 21, { reps: 1, rir: null, loadKg: 97, ...fields });
    expect(trendOf([changed, ...others]).status).toBe('tooLittleData');
    expect(trendOf([first as SetEvent, ...others]).status).toBe('rising');
  });

  it('weighs the body together with the belt, and leaves out a set that knows no bodyweight', () => {
    const pullUps = (bodyweightKg: number | null) =>
      [20, 15, 10, 5].map((addedKg, place) => {
        // `singles` lends only its dates here, one a week up to today; its loads of 1 kg are not
        // used.
        const set = testSet({
          exerciseId: 'weighted_pullup',
          occurredAtUtc: singles([1, 1, 1, 1])[place]?.occurredAtUtc ?? NOW,
          reps: 1,
        });
        return {
          ...set,
          load: { ...set.load, value: addedKg, semantics: 'addedToBodyweight' as const, bodyweightKg },
        };
      });
    const ask = { exerciseId: 'weighted_pullup', now: NOW };
    // With 80 kg of bodyweight the four sets weigh 100, 95, 90 and 85 kg, hence 85 now and -5 a
    // week. The belt alone would give 5 kg now.
    expect(strengthTrend({ ...ask, events: pullUps(80) })).toMatchObject({ currentKg: 85, perWeekKg: -5 });
    expect(strengthTrend({ ...ask, events: pullUps(null) }).status).toBe('tooLittleData');
  });
});

it('chooses the lifts that were trained in most weeks', () => {
  // The load stays at 50 kg, so a lift with enough usable weeks comes out flat.
  const of = (exerciseId: string, weeks: number, fields: Fields = {}) =>
    singles(
      Array.from({ length: weeks }, () => 50),
      { exerciseId, ...fields },
    );
  // Each lift tries one rule. Sets of 20 reps count as weeks of training but give no estimate, so
  // the leg press is chosen and still has too little data. Squat and row tie at six weeks and are
  // ordered by id. Three weeks of curls are too few to be chosen.
  const events = [
    ...of('leg_press', 4, { reps: 20 }),
    ...of('barbell_squat', 6),
    ...of('barbell_row', 6),
    ...of('db_curl', 3),
  ];
  const trends = topStrengthTrends({ events, now: NOW });
  expect(trends.map(({ exerciseId, status }) => [exerciseId, status])).toEqual([
    ['barbell_row', 'flat'],
    ['barbell_squat', 'flat'],
    ['leg_press', 'tooLittleData'],
  ]);
  expect(topStrengthTrends({ events, now: NOW, limit: 1 })).toEqual(trends.slice(0, 1));
});
