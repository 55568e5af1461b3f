/*
 * Follows a reported lift from entry to retirement. The first group traces the chain from
 * estimated one-rep max through cap, discounts and rounding to the first load; the single tests
 * cover input checks, confidence and which exercises share a load; the last group covers when
 * logged sets or time end a report. Cases are spread copies of one bench report, so each shows the
 * effect of the fields it changes, and the expected numbers depend on the real exercise catalog.
 */
import type { EquipmentProfile, SetEvent, StartingLift, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { daysAfter, testSet } from '../testing/sample-sets.testing';
import {
  activeStartingLifts,
  type StartingLiftOptions,
  sameStartingLiftMovement,
  startingLiftCapKg,
  startingLiftConfidence,
  startingLiftE1rmKg,
  startingLiftInputError,
  startingLiftPrescription,
} from './starting-lifts';

/**
 * The base report is recorded at this same instant, so no days have elapsed and its age is just
 * the 14 days that '2w' stands for.
 */
const NOW = '2026-03-01T10:00:00.000Z';

/**
 * Intermediate sets the reserve to at least 2 reps, and hypertrophy sets the rep floor to 8.
 */
const lifter: TrainingProfile = {
  ...createDefaultProfile(),
  experience: 'intermediate',
  goal: 'hypertrophy',
};
/**
 * Lists no exact loads or bar weight; the cases that need them add availableLoadsKg or
 * implementWeightsKg.
 */
const gym: EquipmentProfile = {
  id: 'gym',
  name: 'Gym',
  availability: Object.fromEntries(
    ['barbell', 'plates', 'bench', 'rack', 'dumbbells', 'assisted_pullup', 'pullup_bar', 'pulldown'].map(
      (item) => [item, 'present'],
    ),
  ),
  confirmedOnly: false,
  incrementsKg: {},
};

/** 60 kg × 8 with 2 in reserve on the bench, not long ago. */
const bench: StartingLift = {
  id: 'bench',
  slot: 'bench',
  exerciseId: 'barbell_bench',
  loadKg: 60,
  entered: { value: 60, unit: 'kg' },
  reps: 8,
  rir: 2,
  recency: '2w',
  equipmentProfileId: 'gym',
  source: 'onboarding_self_report',
  confidence: 'medium',
  recordedAtUtc: NOW,
};
/**
 * An unknown reserve counts as none: 100 × (1 + 5 / 30) is about 116.7 kg, well over the 70 × 1.25
 * = 87.5 kg allowed to a beginner of 70 kg.
 */
const heavyBench: StartingLift = { ...bench, loadKg: 100, reps: 5, rir: null };
const beginner: TrainingProfile = { ...lifter, experience: 'beginner' };

describe('the first load from a reported lift', () => {
  // The options come last so that a case can replace any default. At 80 kg the bench cap is 80 ×
  // 1.75 = 140 kg, which leaves the base report unclamped.
  const prescribe = (lift: StartingLift, options: Partial<StartingLiftOptions> = {}) =>
    startingLiftPrescription(lift, {
      profile: lifter,
      equipment: gym,
      now: NOW,
      bodyweightKg: 80,
      ...options,
    });

  it('is discounted step by step', () => {
    const prescription = prescribe(bench);
    expect(prescription).toMatchObject({ ageDays: 14, clamped: false, unusual: false });
    // 72 kg for 8 reps with 2 in reserve is 72 / (1 + 10 / 30) = 54 kg. Rounding down to 52.5
    // stands, because the step up to 55 is less than a tenth of the load.
    expect(prescription).toMatchObject({ reps: 8, rir: 2, stepKg: 2.5, startKg: 52.5 });
    // The reserve is added to the reps: 60 × (1 + 10 / 30).
    expect(prescription.e1rmKg).toBeCloseTo(80, 9);
    // 80 × 0.9 for self-report; 14 days cost nothing yet.
    expect(prescription.adjustedKg).toBeCloseTo(72, 9);
  });

  it('starts who tells pounds with plates of pounds', () => {
    const { startKg } = prescribe({ ...bench, entered: { value: 132, unit: 'lb' } });
    // The wished 54 kg is about 119 lb, and the nearest 5 lb step is 120 lb, or 24 steps. Rounding
    // to 52.5 kg first would give about 23.1 steps and fail.
    expect((startKg ?? 0) / 0.453_592_37 / 5).toBeCloseTo(24, 3);
  });

  // Each row reaches a different branch. The confirmed lift is capped as an advanced one, so 116.7
  // × 0.9 = 105 kg gives 76.8 and rounds down to 75. Assistance grows instead: 30 × (2 − 0.9) = 33
  // rounds up to 35. A hack squat of 0 kg falls back to one step, and a pull-up has no start load
  // at all.
  test.each<[string, StartingLift, Partial<StartingLiftOptions>, number | null]>([
    ['a lift of long ago', { ...bench, recency: 'older' }, {}, 42.5],
    ['a strength goal, never above the report', bench, { profile: { ...lifter, goal: 'strength' } }, 60],
    ['an implausible lift', heavyBench, { profile: beginner, bodyweightKg: 70 }, 57.5],
    [
      'an implausible lift that was confirmed',
      { ...heavyBench, unusualConfirmedAtUtc: NOW },
      { profile: beginner, bodyweightKg: 70 },
      75,
    ],
    ['little more than the bar', { ...bench, loadKg: 20 }, {}, 20],
    [
      'little more than a light bar',
      { ...bench, loadKg: 20 },
      { equipment: { ...gym, implementWeightsKg: { barbell: 10 } } },
      17.5,
    ],
    ['a light stack with big steps', { ...bench, exerciseId: 'lat_pulldown', loadKg: 20, reps: 10 }, {}, 20],
    [
      'two pairs of dumbbells, after months without',
      { ...bench, exerciseId: 'db_bench', loadKg: 20, rir: 0, recency: 'older' },
      { equipment: { ...gym, availableLoadsKg: { dumbbells: [5, 20] } } },
      5,
    ],
    ['help on a machine', { ...bench, exerciseId: 'assisted_pullup', loadKg: 30 }, {}, 35],
    ['help long ago', { ...bench, exerciseId: 'assisted_pullup', loadKg: 30, recency: 'older' }, {}, 40],
    ['a belt on pull-ups', { ...bench, exerciseId: 'pullup', loadKg: 10 }, {}, null],
    ['an empty hack squat', { ...bench, exerciseId: 'hack_squat', loadKg: 0 }, {}, 2.5],
    // 54 kg on the bar are 21.6 kg in each hand.
    ['dumbbells by the bar', bench, { exercise: exerciseById('db_bench') }, 20],
    // 81 lb would do; in kilograms first it would be 35 kg, and so 75 lb.
    [
      'a stack with pounds on it',
      {
        ...bench,
        exerciseId: 'lat_pulldown',
        loadKg: 40.82,
        entered: { value: 90, unit: 'lb' },
        reps: 9,
        rir: 1,
      },
      {},
      36.287,
    ],
    ['an unknown exercise', { ...bench, exerciseId: 'gone' }, {}, null],
  ])('%s', (_name, lift, options, startKg) => {
    // Exact equality, so a change in the final rounding shows up here.
    expect(prescribe(lift, options).startKg).toBe(startKg);
  });

  it('tells an unusual number even after it was confirmed', () => {
    const options = { profile: beginner, bodyweightKg: 70 };
    expect(prescribe(heavyBench, options)).toMatchObject({ unusual: true, clamped: true, cappedKg: 87.5 });
    const confirmed = { ...heavyBench, unusualConfirmedAtUtc: NOW };
    // Confirming only lifts the cap to 70 × 2.25 = 157.5 kg; unusual is still judged by the user's
    // own experience.
    expect(prescribe(confirmed, options)).toMatchObject({ unusual: true, clamped: false });
  });
});

it('reads and checks a report by its convention', () => {
  // Reps beyond 12 are cut before estimating: 50 × (1 + 12 / 30) = 70, where 15 reps would give
  // 75.
  expect(startingLiftE1rmKg({ loadKg: 50, reps: 15, rir: null })).toBeCloseTo(70, 9);
  // A bar cap of 80 × 1.75 = 140 kg, read as one dumbbell: 140 / 2.5 = 56.
  expect(startingLiftCapKg({ exerciseId: 'db_bench' }, 'intermediate', 80)).toBeCloseTo(56, 9);
  // A bodyweight outside 30 to 350 kg is replaced by the reference of 75.
  expect(startingLiftCapKg({ exerciseId: 'barbell_bench' }, 'intermediate', 20)).toBe(75 * 1.75);
  expect(startingLiftCapKg({ exerciseId: 'pullup' }, 'intermediate', 80)).toBeNull();

  // Two fields are wrong here and in the next line, which pins the order: variation, then reps,
  // then load.
  expect(startingLiftInputError({ ...bench, exerciseId: 'db_curl', reps: 0 })).toBe('variation');
  expect(startingLiftInputError({ ...bench, reps: 31, loadKg: 1 })).toBe('reps');
  expect(startingLiftInputError({ ...bench, loadKg: 19.9 })).toBe('load');
  // NaN fails both comparisons, so it counts as out of bounds.
  expect(startingLiftInputError({ ...bench, loadKg: Number.NaN })).toBe('load');
  expect(startingLiftInputError({ ...bench, exerciseId: 'hack_squat', loadKg: 0 })).toBeNull();

  expect(startingLiftConfidence(bench)).toBe('medium');
  expect(startingLiftConfidence({ ...bench, rir: null })).toBe('low');
  expect(startingLiftConfidence({ ...bench, recency: 'older' })).toBe('low');
  expect(startingLiftConfidence({ ...bench, exerciseId: 'lat_pulldown' })).toBe('low');
});

test.each([
  ['barbell_deadlift', 'sumo_deadlift', 'home', true],
  ['barbell_deadlift', 'trap_bar_deadlift', 'gym', false],
  ['lat_pulldown', 'close_grip_pulldown', 'gym', true],
  ['lat_pulldown', 'close_grip_pulldown', 'home', false],
  ['lat_pulldown', 'lat_pulldown', 'home', false],
  ['barbell_bench', 'db_bench', 'gym', false],
])('whether %s tells the load of %s at the %s', (exerciseId, plannedId, placeId, tells) => {
  // Should an id leave the catalog, planned is undefined and the row fails even where false is
  // expected.
  const planned = exerciseById(plannedId);
  const lift = { exerciseId, equipmentProfileId: 'gym' };
  expect(planned && sameStartingLiftMovement(lift, planned, placeId)).toBe(tells);
});

describe('a reported lift', () => {
  const isActive = (events: readonly SetEvent[], lift = bench, now = NOW) =>
    activeStartingLifts({ ...lifter, startingLifts: [lift] }, events, now).length === 1;

  it('retires after two sessions of the movement', () => {
    // Two sets of one session count once.
    const once = [set('a'), set('a')];
    expect(isActive(once)).toBe(true);
    expect(isActive([...once, set('b')])).toBe(false);
    // Each of these misses one condition for counting. If a single one counted, session b would be
    // the second and retire the lift.
    const others = [
      set('b', { kind: 'warmup' }),
      set('b', { completion: 'planned' }),
      set('b', { deletedAtUtc: NOW }),
      set('b', { userId: 'someone_else' }),
      set('b', { exerciseId: 'barbell_squat' }),
      set('b', { exerciseId: 'gone' }),
    ];
    expect(isActive([...once, ...others])).toBe(true);
  });

  it('ends after half a year, and at once when it makes no sense', () => {
    const later = (days: number) => daysAfter(NOW, days);
    // Day 180 is still included, and a clock one day behind the record does no harm.
    expect([later(-1), later(180), later(181)].map((now) => isActive([], bench, now))).toEqual([
      true,
      true,
      false,
    ]);
    // An unreadable date gives no day count that passes the age limit.
    expect(isActive([], { ...bench, recordedAtUtc: 'yesterday' })).toBe(false);
    expect(isActive([], { ...bench, loadKg: 5 })).toBe(false);
  });
});

/**
 * The fields come last, so a case can override any of the defaults that make a set count.
 */
function set(sessionId: string, fields: Partial<SetEvent> = {}): SetEvent {
  return testSet({
    sessionId,
    userId: lifter.id,
    exerciseId: 'barbell_bench',
    occurredAtUtc: NOW,
    ...fields,
  });
}
