import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { daysAfter, testSet } from '../testing/sample-sets.testing';
import { asWrittenDown, isMistyped } from './mistyped-loads';
import { latestSetEvents, performedSets } from './performed-sets';
import { loadToKg } from './set-log';

const NOW = '2026-03-10T12:00:00.000Z';
const FIRST = daysAfter(NOW, -700);

/** Workouts three days apart, each a list of loads for 8 reps; a number in place of one is a break of as many days. */
type History = readonly (number | readonly number[])[];

function logOf(history: History, fieldsOf: (set: SetEvent) => Partial<SetEvent> = () => ({})): SetEvent[] {
  let day = 0;
  return history.flatMap((workout, place) => {
    if (typeof workout === 'number') {
      day += workout;
      return [];
    }
    day += 3;
    return workout.map((loadKg, index) => {
      const set = testSet({
        exerciseId: 'barbell_squat',
        occurredAtUtc: daysAfter(FIRST, day),
        loadKg,
        reps: 8,
      });
      const named = {
        ...set,
        id: `${String(place).padStart(3, '0')}-${index}`,
        sessionId: `session-${place}`,
      };
      return { ...named, ...fieldsOf(named) };
    });
  });
}

/** The loads that don't count, of the workouts so far. */
const mistypedIn = (...log: Parameters<typeof logOf>): (number | null)[] =>
  performedSets(logOf(...log), NOW)
    .filter(isMistyped)
    .map((set) => loadToKg(asWrittenDown(set).load));

const usual = [60, 60, 60];
const times = (count: number, workout: readonly number[]) => Array.from({ length: count }, () => workout);
const grownInAYear = Array.from({ length: 100 }, (_, at) => [20 + at * 0.45, 20 + at * 0.45]);

it.each<[string, History]>([
  ['a year from 20 to 65 kg', grownInAYear],
  [
    'a beginner who finds their load',
    [
      [10, 20, 30],
      [40, 40],
      [45, 45],
      [55, 55],
    ],
  ],
  [
    'twice the load from one workout on',
    [
      [20, 20],
      [20, 20],
      [45, 45],
      [45, 45],
      [47.5, 47.5],
    ],
  ],
  ['half the load after a long break', [[100, 100], 150, [45, 45], [50, 50], [55, 55]]],
  ['an injury', [...times(8, [100, 100]), 14, ...times(6, [30, 30])]],
  ['light days between heavy ones', [[100], [65], [102.5], [65], [105]]],
  [
    'small steps that are many times the load',
    [
      [1, 1],
      [2, 2],
      [4, 4],
      [5, 5],
    ],
  ],
])('keeps every load of %s, after each workout', (_name, history) => {
  for (const upTo of history.keys()) expect(mistypedIn(history.slice(0, upTo + 1))).toEqual([]);
});

it.each<[string, History, number[]]>([
  ['one set of 600 for 60, on the day itself', [usual, [60, 600, 60]], [600]],
  ['the same on the first day', [[60, 600, 60]], [600]],
  ['160 for 60 on the first day, where the next sets went back', [[60, 160, 60]], [160]],
  ['160 for 60, on the day itself', [usual, [60, 160, 60]], [160]],
  ['a forgotten point, time after time', [[22.5], [22.5], [225], [25], [225], [25], [25]], [225, 225]],
  ['a whole day of ten times as much', [usual, usual, [600, 600, 600]], [600, 600, 600]],
  [
    'a first day in pounds, once the next one tells',
    [
      [132, 132],
      [60, 60],
    ],
    [132, 132],
  ],
  ['a later day in pounds, once the next one tells', [usual, usual, [132, 132], [60, 60]], [132, 132]],
  ['two first days in pounds', [[132], [132], [60], [60], [62.5]], [132, 132]],
])('leaves out %s', (_name, history, mistyped) => {
  expect(mistypedIn(history)).toEqual(mistyped);
});

it('believes a whole day until another one tells', () => {
  expect(mistypedIn([usual, usual, [132, 132]])).toEqual([]);
  // A day that is far too light makes none of those before it doubtful.
  expect(mistypedIn([usual, usual, [6, 6]])).toEqual([]);
});

it('knows the loads of a second gym once it was seen three times, and never doubts them again', () => {
  const inTurn = Array.from({ length: 20 }, (_, at) => (at % 4 === 1 ? [100, 100] : [50, 50]));
  const doubted = inTurn.map((_, at) => mistypedIn(inTurn.slice(0, at + 1)).length);
  expect(doubted.slice(0, 9)).toEqual([0, 0, 2, 2, 2, 2, 4, 4, 4]);
  expect(doubted.slice(9)).toEqual(Array(11).fill(0));
  const seldom = Array.from({ length: 60 }, (_, at) => (at % 12 === 5 ? [100, 100] : [50, 50]));
  expect(mistypedIn(seldom)).toEqual([]);
});

it('lets nobody’s light dumbbells at home, for many reps, put the loads of the gym in doubt', () => {
  const atHome = ({ load }: SetEvent) => (load.value === 20 ? { reps: 20 } : {});
  const inTurn = [[60], [20], [60], [20], [20]];
  for (const upTo of inTurn.keys()) expect(mistypedIn(inTurn.slice(0, upTo + 1), atHome)).toEqual([]);
  expect(mistypedIn([[60], [20]])).toEqual([60]);
  const inPounds = [usual, usual, [132, 132], [60, 60], [60, 60]];
  expect(mistypedIn(inPounds, () => ({ reps: 15 }))).toEqual([132, 132]);
});

it('compares one leg with one leg, and both with both', () => {
  const inTurn = [
    [100, 100],
    [45, 45],
    [100, 100],
    [45, 45],
    [100, 100],
  ];
  const ofLegs = ({ load }: SetEvent) => ({ side: load.value === 45 ? 'left' : 'bilateral' }) as const;
  for (const upTo of inTurn.keys()) expect(mistypedIn(inTurn.slice(0, upTo + 1), ofLegs)).toEqual([]);
});

it('takes less help for more strength', () => {
  const onMachine = ({ load }: SetEvent) => ({
    load: { ...load, semantics: 'assistance' as const, bodyweightKg: 80 },
  });
  expect(
    mistypedIn(
      [
        [50, 50],
        [50, 50],
        [50, 5, 50],
      ],
      onMachine,
    ),
  ).toEqual([5]);
  expect(
    mistypedIn(
      [
        [60, 60],
        [45, 45],
        [30, 30],
        [15, 10],
        [5, 5],
      ],
      onMachine,
    ),
  ).toEqual([]);
});

it('judges a part of what was judged no differently', () => {
  const performed = performedSets(logOf([usual, usual, [132, 132], usual]), NOW);
  const ofOneDay = performed.filter(({ sessionId }) => sessionId === 'session-2');
  expect(performedSets(ofOneDay, NOW).map(isMistyped)).toEqual([true, true]);
});

it('counts a mistyped set with its reps, and gives it back as it was written', () => {
  const log = logOf([usual, [60, 600, 60]]);
  const performed = performedSets(log, NOW);
  expect(performed.map(({ reps }) => reps)).toEqual(log.map(({ reps }) => reps));
  expect(performed.map(asWrittenDown)).toEqual(latestSetEvents(log, NOW));
  expect(latestSetEvents(log, NOW)).toEqual(log);
});
