/*
 * Checks the limits of the profile, starting-lift and training-mix schemas. Complete valid objects
 * serve as the base, and each case spreads one small change over a copy, so a refusal can only
 * come from that change. The cases lean on edges: the last accepted value, the first refused one,
 * and keys that may be missing.
 */
import { expect, it } from 'vitest';
import {
  type StartingLift,
  startingLiftSchema,
  type TrainingProfile,
  trainingMixSchema,
  trainingProfileSnapshotSchema,
} from './training-profile';

const profile: TrainingProfile = {
  id: 'local',
  preferenceVersion: 1,
  adult: true,
  goal: 'hypertrophy',
  experience: 'beginner',
  split: 'auto',
  daysPerWeek: 3,
  durationMinutes: 45,
  timezone: 'Africa/Cairo',
  equipmentProfileId: 'gym',
  musclePriority: {},
  weeklyTargets: { chest: 10.5 },
  excludedExerciseIds: [],
  restrictedPatterns: [],
  restrictedMuscles: [],
  favoriteExerciseIds: [],
  preferUnilateral: false,
  scheduledWeekdays: [0, 2, 4],
  minimumRestHours: 24,
  approvedSpecialPopulation: false,
};

const lift: StartingLift = {
  id: 'lift-1',
  slot: 'bench',
  exerciseId: 'barbell_bench_press',
  loadKg: 60,
  entered: { value: 60, unit: 'kg' },
  reps: 8,
  rir: null,
  recency: '2w',
  equipmentProfileId: 'gym',
  source: 'settings_self_report',
  confidence: 'medium',
  recordedAtUtc: '2026-01-01T00:00:00.000Z',
};

// Closed records refuse unknown keys, at the top (nickname) and inside a custom slot (name). Lists
// are held to a length but not to distinct entries: [0, 0] passes, while eight zeros exceed the
// seven allowed weekdays.
it.each<[change: object, accepted: boolean]>([
  [{}, true],
  [{ split: 'chest_back_arms' }, true],
  [{ nickname: 'Mona' }, false],
  [{ musclePriority: { neck: 1 } }, false],
  [{ scheduledWeekdays: [0, 0] }, true],
  [{ scheduledWeekdays: Array(8).fill(0) }, false],
  [{ startingLifts: Array(4).fill(lift) }, true],
  [{ startingLifts: Array(5).fill(lift) }, false],
  [{ customSlots: [{ id: 'a', muscles: ['chest'], name: 'A' }] }, false],
])('judges a profile with %j', (change, accepted) => {
  expect(trainingProfileSnapshotSchema.safeParse({ ...profile, ...change }).success).toBe(accepted);
});

it('holds a starting load to its limit in kilograms, however it was typed', () => {
  const accepts = (change: object) => startingLiftSchema.safeParse({ ...lift, ...change }).success;
  // 900 lb is the highest value that may be entered, yet it comes to about 408.2 kg, above the 400
  // kg limit of loadKg. The schema doesn't compare the two fields, so 400 beside 900 lb passes.
  const entered = { value: 900, unit: 'lb' };
  expect(accepts({ entered, loadKg: 400 })).toBe(true);
  expect(accepts({ entered, loadKg: 408.2 })).toBe(false);
  expect([{ rir: 5 }, { rir: 6 }, { reps: 0 }].map(accepts)).toEqual([true, false, false]);
});

const mix = {
  warmupMinutes: 0,
  cooldownMinutes: 3,
  cardioDaysPerWeek: 1,
  cardioStyle: 'zone2',
  cardioSessionMinutes: 20,
  mobilityBlockMinutes: 8,
  mobilitySessionsPerWeek: 0,
  mobilitySessionMinutes: 10,
  weeklyCardioMinutes: 90,
  weeklyMobilitySessions: 2,
  nudges: true,
};

// Only the five keys with a default are added; the optional extrasInsideDuration and running stay
// out.
it('fills in what older training mixes lack', () => {
  expect(trainingMixSchema.parse(mix)).toEqual({
    ...mix,
    stretchSessionsPerWeek: 0,
    stretchSessionMinutes: 15,
    functionalBlockMinutes: 0,
    functionalSessionsPerWeek: 0,
    functionalSessionMinutes: 20,
  });
});

it('wants a block of the mix either off or of a useful length', () => {
  const messages = (change: object) =>
    trainingMixSchema.safeParse({ ...mix, ...change }).error?.issues.map((issue) => issue.message);
  for (const warmupMinutes of [1, 2, 9]) expect(messages({ warmupMinutes })).toEqual(['0 or 3–8']);
  // A fraction fails the integer check first, which keeps the range rule from adding a second
  // message.
  expect(messages({ warmupMinutes: 2.5 })).toEqual([expect.not.stringContaining('0 or')]);
  expect(messages({ functionalBlockMinutes: 7 })).toEqual(['0 or 8–15']);
  // A successful parse has no error, so the helper gives undefined, not an empty list.
  expect(messages({ functionalBlockMinutes: 15 })).toBeUndefined();
});
