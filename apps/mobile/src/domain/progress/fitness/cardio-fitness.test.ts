import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import type { HealthObservation } from '../../../state/records/health-observation';
import { testSet } from '../../workout/sample-workout.testing';
import {
  cardioFitnessGap,
  estimateCardioFitness,
  outingVo2max,
  recentRestingHr,
  trendOf,
} from './cardio-fitness';
import { cardioOutings, lastLoggedIncline, metresPerBeat, outingPace } from './cardio-outings';
import { fitnessBand } from './fitness-bands';

const NOW = '2026-03-02T17:00:00.000Z';
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();

let made = 0;
/** 3 km in half an hour up a slope of 5 %, at 130 beats. */
function walk(fields: Partial<SetEvent> = {}): SetEvent {
  made += 1;
  return testSet(made, 'treadmill_walk', {
    kind: 'cardio',
    durationSeconds: 1800,
    distanceMeters: 3000,
    avgHeartRate: 130,
    incline: 5,
    occurredAtUtc: NOW,
    ...fields,
  });
}

const vo2maxOf = (sets: readonly SetEvent[], age = 40, restingHr = 70) => {
  const [outing] = cardioOutings(sets);
  return outing ? outingVo2max(outing, age, restingHr) : undefined;
};

describe('one outing', () => {
  it.each<[string, Partial<SetEvent>, number | null]>([
    ['a walk uphill', {}, 38.3],
    ['as steep as it may be', { incline: 15 }, 71.3],
    ['steeper', { incline: 16 }, null],
    ['downhill', { incline: -2 }, null],
    ['too easy', { avgHeartRate: 100 }, null],
    ['too short', { durationSeconds: 599, distanceMeters: 998 }, null],
    ['without a distance', { distanceMeters: null }, null],
    ['on a bike', { exerciseId: 'cycling' }, null],
    ['at 110 m a minute, walked', { distanceMeters: 3300, incline: null }, 23.7],
    ['at 110 m a minute, run', { distanceMeters: 3300, incline: null, exerciseId: 'treadmill_run' }, 43.8],
  ])('%s', (_case, fields, vo2max) => {
    expect(vo2maxOf([walk(fields)])).toBe(vo2max);
  });

  test('a run, by a younger heart', () => {
    const run = { exerciseId: 'outdoor_run', durationSeconds: 1200, avgHeartRate: 160, incline: null };
    expect(vo2maxOf([walk(run)], 30, 60)).toBe(41.6);
  });

  test('is made of what was done in a workout, and needs every set measured', () => {
    const bout = { durationSeconds: 300, distanceMeters: 500 };
    const [outing] = cardioOutings([
      walk({ ...bout, occurredAtUtc: daysAgo(0.01), avgHeartRate: 120 }),
      walk({ durationSeconds: 900, distanceMeters: 1500, avgHeartRate: 140, incline: 7 }),
      walk({ completion: 'planned' }),
      walk({ deletedAtUtc: NOW }),
      walk({ kind: 'working' }),
    ]);
    expect(outing).toMatchObject({ at: daysAgo(0.01), seconds: 1200, meters: 2000, avgHr: 135, incline: 6 });
    expect(outing?.steady).toBe(true);
    expect(cardioOutings([walk(bout), walk({ durationSeconds: 240 })])[0]?.steady).toBe(false);
    expect(cardioOutings([walk(), walk({ avgHeartRate: null })])[0]).toMatchObject({
      avgHr: null,
      meters: 6000,
    });
    expect(cardioOutings([walk(), walk({ exerciseId: 'walking' })], 'walking')).toHaveLength(1);
  });

  test('has a pace and metres per beat', () => {
    const [outing] = cardioOutings([walk()]);
    if (!outing) throw new Error('no outing');
    expect([outingPace(outing), metresPerBeat(outing)]).toEqual([600, 0.77]);
    expect([outingPace({ ...outing, meters: 199 }), metresPerBeat({ ...outing, avgHr: 59 })]).toEqual([
      null,
      null,
    ]);
  });
});

describe('the estimate', () => {
  const ask = (events: readonly SetEvent[], more = {}) =>
    estimateCardioFitness({ events, now: NOW, age: 40, restingHr: null, ...more });
  const outingsAt = (...pulses: number[]) =>
    pulses.map((avgHeartRate, index) =>
      walk({ avgHeartRate, sessionId: `s${index}`, occurredAtUtc: daysAgo(pulses.length - index) }),
    );

  test('is the middle of the newest five', () => {
    const sets = outingsAt(150, 130, 126, 128, 127, 132);
    const old = walk({ sessionId: 'old', occurredAtUtc: daysAgo(120.1) });
    const estimate = ask([old, ...sets], { sex: 'male' });
    const values = estimate?.points.map(({ y }) => y) ?? [];
    expect(values).toEqual([29.6, 38.3, 40.8, 39.5, 40.2, 37.2]);
    expect(estimate).toMatchObject({ vo2max: 40, low: 37, high: 41, outings: 6, band: 'good' });
  });

  test('takes the watch at its word only where that can be', () => {
    expect(ask([walk()])).toMatchObject({ restingHrSource: 'typical', band: null, vo2max: 38 });
    expect(ask([walk()], { restingHr: 101 })?.restingHrSource).toBe('typical');
    expect(ask([walk()], { restingHr: 60 })?.restingHrSource).toBe('watch');
  });

  it.each([
    ['age', [walk()], undefined],
    ['age', [walk()], 12],
    ['easy', [walk({ avgHeartRate: 95 })], 40],
    ['easy', [walk()], 16],
    ['data', [walk({ avgHeartRate: null })], 40],
    ['data', [], 16],
  ] as const)('lacks %s', (gap, events, age) => {
    expect(ask(events, { age })).toBeNull();
    expect(cardioFitnessGap({ events, now: NOW, age })).toBe(gap);
  });
});

test('the usual resting pulse is that of two weeks', () => {
  const readings = (...values: [value: number, daysAgo: number][]) =>
    values.map(([value, days]) => ({ kind: 'resting_hr', value, start: daysAgo(days) }) as HealthObservation);
  expect(recentRestingHr(readings([60, 1], [62, 2], [90, 15]), NOW)).toBeNull();
  expect(recentRestingHr(readings([60.5, 1], [62, 2], [50, 14]), NOW)).toBe(60.5);
  expect(recentRestingHr(readings([60, 1], [63, 2], [50, 3], [70, 4]), NOW)).toBe(62);
});

it.each([
  [[10, 10, 10], true, null],
  [[0, 0, 5, 5], true, null],
  [[10, 10, 99, 12, 12], true, 'better'],
  [[10, 10, 12, 12], false, 'worse'],
  [[100, 100, 102, 102], true, 'steady'],
])('%j, where more is better: %s, goes %s', (values, higherIsBetter, trend) => {
  expect(
    trendOf(
      values.map((y, x) => ({ x, y })),
      higherIsBetter,
    ),
  ).toBe(trend);
});

test('bands begin at their own number, by age and sex', () => {
  expect([37, 38, 44, 51].map((vo2max) => fitnessBand(vo2max, 29, 'male'))).toEqual([
    'low',
    'fair',
    'good',
    'excellent',
  ]);
  expect([fitnessBand(38, 30, 'male'), fitnessBand(38, 49, 'female')]).toEqual(['fair', 'excellent']);
});

test('the treadmill is set as it was the last time', () => {
  const sets = [
    walk({ incline: 4, occurredAtUtc: daysAgo(1) }),
    walk({ incline: 6, occurredAtUtc: daysAgo(3) }),
  ];
  const state = { id: 'local', sets: [...sets, walk({ incline: null }), walk({ userId: 'another' })] };
  expect(lastLoggedIncline(state, { exerciseId: 'treadmill_walk' })).toBe(4);
  expect(lastLoggedIncline(state, { exerciseId: 'treadmill_run' })).toBeNull();
});
