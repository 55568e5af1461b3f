/*
 * Feeds plannedMax with short bench logs and checks how the max moves from day to day. Most tests
 * compare two results as a ratio, so that they hold whatever the exact percentages of the rep
 * chart are. A day is written as how long ago it was and its sets, and logOf turns it into events,
 * with the same reps in reserve for each set, or null where the lifter tells nothing.
 */
import type { SetEvent, StartingLift } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { plannedMax } from './planned-max';
import { powerliftingSettings } from './settings';

const NOW = '2026-03-10T12:00:00.000Z';
const profile = { ...createDefaultProfile(), experience: 'intermediate' as const };

type Day = readonly [daysAgo: number, ...sets: readonly (readonly [kg: number, reps: number])[]];

const logOf = (days: readonly Day[], rir: number | null): SetEvent[] =>
  days.flatMap(([daysAgo, ...sets]) =>
    sets.map(([loadKg, reps]) =>
      testSet({ exerciseId: 'barbell_bench', occurredAtUtc: daysAfter(NOW, -daysAgo), loadKg, reps, rir }),
    ),
  );
const maxOf = (days: readonly Day[], now = NOW, rir: number | null = null): number =>
  plannedMax('barbell_bench', {
    profile,
    events: logOf(days, rir),
    now,
    resolved: powerliftingSettings(profile, now),
  }).dueKg;

const fives = (kg: number) => [5, 5, 5, 5].map((reps) => [kg, reps] as const);
/**
 * A week apart and done in full: the usual course that other tests cut short, spoil or leave
 * behind.
 */
const WEEKS: readonly Day[] = [
  [30, ...fives(80)],
  [23, ...fives(80)],
  [16, ...fives(82.5)],
  [9, ...fives(82.5)],
  [2, ...fives(82.5)],
];

it('takes the practice of a first attempt for no failure, also after a bad day', () => {
  const badSets = [5, 5, 4, 3].map((reps) => [82.5, reps] as const);
  const before: readonly Day[] = [...WEEKS.slice(0, 3), [9, ...badSets]];
  // A leading single is matched with the week of singles, so that the lighter triples after it
  // count as no miss. 90 kg is too little to prove a new max, and the old one stays.
  expect(maxOf([...before, [2, [90, 1], [72.5, 3], [72.5, 3]]])).toBeCloseTo(maxOf(before));
  // One bad day just holds the max; a second in a row brings the deload, here more than 5 %.
  expect(maxOf([...before, [2, ...badSets]])).toBeLessThan(0.95 * maxOf(before));
});

it('takes too few reps of the first day that it knows for no easy practice', () => {
  // The day counts by its fewest reps, 4. Read as light work, 84 kg for 4 would stand for a far
  // higher max, so plannedMax accepts no light work while it knows no max.
  expect(maxOf([[2, [84, 5], [84, 5], [84, 5], [84, 4]]])).toBeLessThan(100);
});

// The 55 reps are beyond the 12 that plannedMax reads, so that this set is left out and the other
// three speak for the day.
it.each([
  { times: 10, reps: 5, rir: null },
  { times: 2, reps: 5, rir: 2 },
  { times: 1, reps: 55, rir: 2 },
])('lets no typing error decide, whichever day it was on: $times times the load for $reps', (slip) => {
  const { times, reps, rir } = slip;
  const usual = maxOf(WEEKS, NOW, rir);
  for (const place of WEEKS.keys()) {
    const days = WEEKS.map((day, at): Day => {
      const [daysAgo, [kg, done] = [0, 0], ...others] = day;
      // Just the first set of one day gets the slip; the rest of that day and the other days stay
      // as they were.
      return at === place ? [daysAgo, [kg * times, reps], ...others] : [daysAgo, [kg, done], ...others];
    });
    expect(Math.abs(maxOf(days, NOW, rir) / usual - 1), `day ${place}`).toBeLessThan(0.05);
  }
});

it('takes the next plates after easy days, but not so many that a light bar gets far too heavy', () => {
  const easy = (days: readonly Day[]) => maxOf(days, NOW, 5);
  for (const kg of [35, 120]) {
    const once: readonly Day[] = [[9, ...fives(kg)]];
    // The first easy day adds 2.6 kg and the second 5.2 kg, but no more than a tenth of the load.
    // At 120 kg that is 125.2 over 122.6, about 2 % more; at 35 kg the second is held to 3.5 kg,
    // so 38.5 over 37.6, also about 2 %.
    const rise = easy([...once, [2, ...fives(kg)]]) / easy(once);
    expect(rise).toBeGreaterThan(1.01);
    expect(rise).toBeLessThan(1.05);
  }
});

it('hears from who tells of a set to the last rep how much too heavy it was, though later ones fell short', () => {
  const before = logOf([[9, ...fives(80)]], 2);
  const missed = logOf([[2, [87.5, 5], [87.5, 4], [87.5, 3]]], 0);
  const dueKg = (events: SetEvent[]) =>
    plannedMax('barbell_bench', { profile, events, now: NOW, resolved: powerliftingSettings(profile, NOW) })
      .dueKg;
  const tooHeavy = logOf([[5, ...fives(87.5)]], 3);
  // The first set, 5 reps with none left, tells how much 87.5 kg really was, and the max moves
  // half the way there. The 4 and 3 reps after it do not enter that figure.
  expect(dueKg([...before, ...tooHeavy, ...missed])).toBeLessThan(0.99 * dueKg([...before, ...tooHeavy]));
});

it.each([
  { name: 'the sets as they were planned', days: [[2, ...fives(85)]], least: 0.97, most: 1.03 },
  { name: 'a single rep of six', days: [[2, [87.5, 1], [72.5, 6], [72.5, 6]]], least: 0.8, most: 0.9 },
  { name: 'a day before it', days: [[20, [87.5, 1], [72.5, 6], [72.5, 6]]], least: 1, most: 1 },
] satisfies { name: string; days: Day[]; least: number; most: number }[])(
  'goes on from an entered max until the reps fall short of it: $name',
  ({ days, least, most }) => {
    const resolved = powerliftingSettings(profile, NOW);
    const known = { kg: 110, atMs: Date.parse(daysAfter(NOW, -10)) };
    // A single of six planned reps was all that went, so it is told with none in reserve, the
    // other days with two.
    for (const rir of [null, days[0]?.[1]?.[1] === 1 ? 0 : 2]) {
      const lifter = { profile, events: logOf(days, rir), now: NOW, resolved };
      // The single stands for 87.5 kg, below the 99 kg that are nine tenths of the entered max, so
      // the plan goes halfway: 98.75 kg, a share of 0.9. Days before the entry are left out, which
      // keeps the share at exactly 1.
      const share = plannedMax('barbell_bench', lifter, known).dueKg / known.kg;
      expect(share).toBeGreaterThanOrEqual(least);
      expect(share).toBeLessThanOrEqual(most);
    }
  },
);

it('expects no more after time away than before it', () => {
  const later = (weeks: number) => maxOf(WEEKS, daysAfter(NOW, 7 * weeks));
  expect(later(2)).toBeGreaterThan(maxOf(WEEKS));
  expect(later(6)).toBeLessThan(0.98 * maxOf(WEEKS));
  // After nine weeks the two days with 80 kg are more than 84 days old and no longer read; the
  // loss comes from the 65 days since the last session.
  expect(later(9)).toBeLessThan(later(6));
});

it('comes back to the strength that somebody has told, unless their reps fall short on the way', () => {
  const told: StartingLift = {
    ...{
      id: 'bench',
      slot: 'bench',
      exerciseId: 'barbell_bench',
      loadKg: 85,
      reps: 5,
      rir: 2,
      recency: '2w',
    },
    ...{ entered: { value: 85, unit: 'kg' }, equipmentProfileId: 'gym', source: 'onboarding_self_report' },
    ...{ confidence: 'medium', recordedAtUtc: daysAfter(NOW, -40) },
  };
  const dueKg = (days: readonly Day[], startingLifts: StartingLift[]) =>
    plannedMax('barbell_bench', {
      profile: { ...profile, startingLifts },
      events: logOf(days, null),
      now: NOW,
      resolved: powerliftingSettings(profile, NOW),
    }).dueKg;
  const sixes = (kg: number, last = 6) => [6, 6, 6, last].map((reps) => [kg, reps] as const);
  const went: readonly Day[] = [
    [16, ...sixes(62.5)],
    [9, ...sixes(65)],
    [2, ...sixes(67.5)],
  ];
  // The same days with and without the told lift, so that the ratio shows what the telling alone
  // brings.
  const gain = (days: readonly Day[]) => dueKg(days, [told]) / dueKg(days, []);
  expect(gain(went)).toBeGreaterThan(1.02);
  // The set of 3 comes before the other days, and from a miss on the told strength is ignored,
  // however well later days go.
  expect(gain([[23, ...sixes(70, 3)], ...went])).toBeCloseTo(1, 2);
});
