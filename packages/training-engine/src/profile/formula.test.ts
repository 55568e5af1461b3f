/*
 * Pins down how a profile becomes a training formula: first the defaults by goal, experience and
 * age, then the user's own values on top, then what survives of a faulty stored formula. The
 * helpers for age, the lighter week and fading loads are also tested directly. Most cases pass a
 * fixed `NOW`, because age and the lighter week depend on the clock.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import {
  deloadWeekActive,
  detrainingFactor,
  olderAdult,
  profileAge,
  resolveTrainingFormula,
  savedFormula,
  volumeTier,
} from './formula';
import { createDefaultProfile } from './profile';

/**
 * The year matters: in 2026 someone born in 1966 counts as 60, the first age that gets the careful
 * defaults, and someone born in 1967 as 59.
 */
const NOW = '2026-03-01T10:00:00.000Z';

/**
 * `changes` is spread last so that a case can override even the experience. Intermediate is the
 * base because a beginner would get the careful defaults.
 */
const profileWith = (changes: Partial<TrainingProfile>): TrainingProfile => ({
  ...createDefaultProfile(),
  experience: 'intermediate',
  ...changes,
});

describe('the formula of a profile', () => {
  it('comes from goal, experience and age', () => {
    const formula = resolveTrainingFormula(profileWith({ birthYear: 1996 }), NOW);
    // The whole object is compared, so changing any default, or adding a rule, has to be reflected
    // here.
    expect(formula).toEqual({
      compoundRepRange: [8, 12],
      isolationRepRange: [10, 15],
      setsPerExercise: 3,
      targetRir: 2,
      compoundRestSeconds: 120,
      isolationRestSeconds: 90,
      weeklyVolumeMultiplier: 1,
      maxExercisesPerSession: 12,
      progressionPace: 'standard',
      loadIncrementMultiplier: 1,
      deloadAfterMissedSessions: 2,
      deloadFraction: 0.1,
      startingLoadMultiplier: 1,
      compoundBias: 1,
      freeWeightBias: 0,
      bodyweightBias: 0,
      variety: 0.5,
      warmupSets: 0,
      smartWarmupSets: true,
      cardioFinisherMinutes: 0,
      periodization: 'none',
      defaultWave: true,
      mesocycleWeeks: 5,
      recoveryHalfLifeHours: 24,
      autoregulateSets: true,
      repUndulation: true,
      customized: [],
    });
    // Shared by beginners and people from 60 on. Only beginners also get fewer sets and more reps
    // in reserve; for older adults the floor of 1 lies below the usual 2 and changes nothing.
    const carefulRules = { maxExercisesPerSession: 8, defaultWave: false, repUndulation: false };
    const older = resolveTrainingFormula(profileWith({ birthYear: 1966 }), NOW);
    expect(older).toEqual({ ...formula, ...carefulRules });
    const beginner = resolveTrainingFormula(profileWith({ experience: 'beginner' }), NOW);
    expect(beginner).toEqual({ ...formula, ...carefulRules, setsPerExercise: 2, targetRir: 3 });
  });

  // Each row names only the values it is about. With strength's usual 4 to 6, an own minimum of 10
  // would give 10 to 6, so the own bound takes both ends. A chosen `targetRir` of 0 switches the
  // wave off, and from 60 on is lifted to 1 yet still listed as customized. Zero warm-up sets
  // equal the default number, but having been chosen they turn the smart count off.
  test.each<[string, Partial<TrainingProfile>, object]>([
    [
      'strength',
      { goal: 'strength' },
      {
        compoundRepRange: [4, 6],
        isolationRepRange: [4, 6],
        compoundRestSeconds: 180,
        isolationRestSeconds: 120,
      },
    ],
    [
      'endurance',
      { goal: 'endurance' },
      { compoundRepRange: [12, 20], isolationRepRange: [12, 20], defaultWave: false },
    ],
    [
      'cardio',
      { goal: 'cardio' },
      { isolationRepRange: [8, 12], compoundRestSeconds: 0, isolationRestSeconds: 0 },
    ],
    ['stability', { goal: 'stability' }, { compoundRestSeconds: 45, isolationRestSeconds: 45 }],
    ['variety', { varietyPreference: 'varied' }, { variety: 0.85, mesocycleWeeks: 4 }],
    [
      'a minimum above the usual range',
      { goal: 'strength', trainingFormula: { compoundRepMin: 10 } },
      { compoundRepRange: [10, 10] },
    ],
    [
      'a maximum below the usual range',
      { trainingFormula: { compoundRepMax: 5 } },
      { compoundRepRange: [5, 5] },
    ],
    [
      'own effort',
      { trainingFormula: { targetRir: 0 } },
      { targetRir: 0, defaultWave: false, customized: ['targetRir'] },
    ],
    [
      'own effort from 60 on',
      { birthYear: 1966, trainingFormula: { targetRir: 0 } },
      { targetRir: 1, customized: ['targetRir'] },
    ],
    ['no warm-up', { trainingFormula: { warmupSets: 0 } }, { warmupSets: 0, smartWarmupSets: false }],
  ])('follows %s', (_, changes, expected) => {
    expect(resolveTrainingFormula(profileWith(changes), NOW)).toMatchObject(expected);
  });

  it('knows the end of a lighter week only while it runs', () => {
    // In UTC this runs from 26 February 22:00 to 5 March 22:00. The checks below hit both instants
    // exactly: the start belongs to the week, the end doesn't.
    const deloadWeek = {
      startsAtUtc: '2026-02-27T00:00:00+02:00',
      endsAtUtc: '2026-03-06T00:00:00+02:00',
      source: 'user' as const,
    };
    const profile = profileWith({ deloadWeek });
    expect(resolveTrainingFormula(profile, NOW).deloadUntilUtc).toBe(deloadWeek.endsAtUtc);
    expect(resolveTrainingFormula(profile)).not.toHaveProperty('deloadUntilUtc');
    expect(deloadWeekActive(profile, '2026-02-26T22:00:00Z')).toBe(true);
    expect(deloadWeekActive(profile, '2026-03-05T22:00:00Z')).toBe(false);
    // An unreadable time parses to NaN, for which every comparison is false.
    expect(deloadWeekActive(profile, 'soon')).toBe(false);
  });
});

describe('a saved formula', () => {
  it('is used as it is when it is valid, and judged once', () => {
    const saved = { warmupSets: 1, compoundRepMin: 6 };
    // `toBe` asks for the same object, not an equal one: a valid formula is passed through
    // uncopied.
    expect(savedFormula(saved)).toBe(saved);
    expect(resolveTrainingFormula(profileWith({ trainingFormula: saved })).customized).toEqual([
      'warmupSets',
      'compoundRepMin',
    ]);
    const faulty = { variety: 2, targetRir: 1 };
    // Removing faults builds a new object, so this identity holds only if the result is remembered
    // for each stored object.
    expect(savedFormula(faulty)).toBe(savedFormula(faulty));
  });

  // A reversed rep range loses both ends, while the sound compound pair beside it stays. Unknown
  // keys and null values go one by one; an array, null or a string yields an empty formula.
  test.each<[unknown, object]>([
    [
      { isolationRepMin: 15, isolationRepMax: 10, compoundRepMin: 6, compoundRepMax: 8, tempo: 'slow' },
      { compoundRepMin: 6, compoundRepMax: 8 },
    ],
    [{ variety: 2, targetRir: null, setsPerExercise: 4 }, { setsPerExercise: 4 }],
    [[{ setsPerExercise: 4 }], {}],
    [null, {}],
    ['fast', {}],
  ])('%j keeps what can be trusted', (stored, trusted) => {
    expect(savedFormula(stored)).toEqual(trusted);
  });
});

test('age goes by the UTC calendar year', () => {
  // Half past midnight at +02:00 is still 31 December 2025 in UTC, hence 2025 - 1966 = 59.
  expect(profileAge({ birthYear: 1966 }, '2026-01-01T00:30:00+02:00')).toBe(59);
  expect(profileAge({ birthYear: 2027 }, NOW)).toBeNull();
  expect(profileAge({ birthYear: Number.NaN }, NOW)).toBeNull();
  expect(profileAge({}, NOW)).toBeNull();
  expect([1966, 1967, undefined].map((birthYear) => olderAdult({ birthYear }, NOW))).toEqual([
    true,
    false,
    false,
  ]);
  // Without a time the real clock is used; a birth year this early keeps the result independent of
  // the day the test runs.
  expect(olderAdult({ birthYear: 1900 })).toBe(true);
  expect(volumeTier({ experience: 'advanced', birthYear: 1966 }, NOW)).toBe('beginner');
});

test('loads fade after three weeks without an exercise', () => {
  // Up to day 21 nothing is lost, then 1/500 a day: day 71 gives 1 - 50/500 = 0.9. The loss
  // reaches its cap of 0.3 at day 171, and an unknown number of days counts as no loss.
  expect([Number.NaN, 21, 22, 71, 171, 400].map(detrainingFactor)).toEqual([1, 1, 0.998, 0.9, 0.7, 0.7]);
});
