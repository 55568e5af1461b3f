/*
 * Drives `validatePreferencePatch` with proposals built by `proposalOf` on a default profile at
 * version 7. Refusals go through `issuesOf`, which compares the codes and their order; accepted
 * changes go through `apply`, which also checks what must hold for every success. Time and catalog
 * are fixed, so results depend only on the patch, the envelope and the stored profile.
 */
import {
  type ProgramAdjustment,
  type TrainingProfile,
  trainingProfileSnapshotSchema,
} from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { type PreferencePatch, validatePreferencePatch } from './preference-patch';
import { createDefaultProfile } from './profile';

const NOW = '2026-03-10T10:00:00.000Z';
/**
 * The version must equal `basePreferenceVersion` in `proposalOf`, or every proposal here would be
 * refused as stale.
 */
const profile: TrainingProfile = { ...createDefaultProfile(), preferenceVersion: 7 };
/**
 * Bare ids are enough, as validation only asks whether an id is in the catalog.
 */
const catalog = [{ id: 'barbell_bench' }, { id: 'plank' }] as ExerciseRecord[];

/**
 * The envelope is spread last, so a test can override any field or add an unexpected one.
 */
const proposalOf = (patch: unknown, envelope: object = {}) => ({
  schemaVersion: 1,
  basePreferenceVersion: 7,
  userId: 'local',
  scope: 'preferences',
  patch,
  ...envelope,
});

/**
 * Throws on a refusal, with the codes as its message, so a test that expects success can't pass by
 * accident.
 */
function apply(patch: PreferencePatch, changes: Partial<TrainingProfile> = {}): TrainingProfile {
  const before = { ...profile, ...changes };
  const result = validatePreferencePatch({ proposal: proposalOf(patch), profile: before, now: NOW, catalog });
  if (!result.ok) throw new Error(result.issues.join());
  // Undo must be the very object passed in, not an equal copy.
  expect(result.undo).toBe(before);
  // Parsing must give back an equal profile, which shows that a patch never produces something the
  // snapshot schema rejects or alters.
  expect(trainingProfileSnapshotSchema.parse(result.profile)).toEqual(result.profile);
  return result.profile;
}

/**
 * Passing undefined for `now` would bring in the default `NOW`, so tests of a missing time use
 * text that isn't a date, such as 'soon' or an empty string.
 */
function issuesOf(proposal: unknown, now: string | undefined = NOW, before = profile): readonly string[] {
  const result = validatePreferencePatch({ proposal, profile: before, now, catalog });
  return result.ok ? [] : result.issues;
}

/**
 * By default an open-ended one that avoids a known exercise, so only the field under test can
 * cause a refusal.
 */
const adjustment = (
  id: string,
  startsAtUtc: string,
  changes: Partial<ProgramAdjustment> = {},
): ProgramAdjustment => ({
  id,
  kind: 'avoidExercise',
  muscles: [],
  exerciseIds: ['plank'],
  regions: [],
  startsAtUtc,
  endsAtUtc: null,
  source: 'user',
  ...changes,
});

describe('a proposal that is refused', () => {
  const nextSession = { scope: 'nextUnstartedSession' };
  const tuning = { focusMuscles: ['chest'], preferredStimulus: 'auto', volumeStep: 1, reviewAfterDays: 28 };

  // Envelope codes come first, then unknown patch keys, then the fields in the order of the
  // checks, not of the patch: 'wrong values' lists its fields backwards to show this. Its three
  // `PRIORITY_RANGE` codes stand for two unknown muscles and a weight of 2.5, while `lats` passes
  // at the upper limit of 2.
  test.each<[string, unknown, string[]]>([
    ['a list', [], ['INVALID_PATCH']],
    [
      'a wrong envelope',
      {
        ...proposalOf('patch'),
        extra: 1,
        schemaVersion: 2,
        basePreferenceVersion: 6,
        userId: 'other',
        scope: 'today',
      },
      [
        'UNEXPOSED_FIELD',
        'SCHEMA_VERSION',
        'STALE_PREFERENCE_VERSION',
        'OWNER_MISMATCH',
        'INVALID_SCOPE',
        'INVALID_PATCH',
      ],
    ],
    ['unknown keys', proposalOf({ adult: true }, { extra: 1 }), ['UNEXPOSED_FIELD', 'UNEXPOSED_FIELD']],
    [
      'wrong values',
      proposalOf({
        musclePriority: { tail: 1, wing: 1, chest: 2.5, lats: 2 },
        excludeExerciseIds: ['plank', 'flying'],
        preferUnilateral: 1,
        split: 'constructor',
        goal: 'fame',
        daysPerWeek: 2.5,
        durationMinutes: 9,
      }),
      [
        'DURATION_RANGE',
        'DAYS_RANGE',
        'UNKNOWN_GOAL',
        'UNKNOWN_SPLIT',
        'INVALID_BOOLEAN',
        'UNKNOWN_EXERCISE',
        'PRIORITY_RANGE',
        'PRIORITY_RANGE',
        'PRIORITY_RANGE',
      ],
    ],
    [
      'too long a session',
      proposalOf({ durationMinutes: 181, musclePriority: [] }),
      ['DURATION_RANGE', 'INVALID_PRIORITY'],
    ],
    ['an unknown rule', proposalOf({ trainingFormula: { tempo: 1 } }), ['INVALID_TRAINING_FORMULA']],
    ['a rule out of range', proposalOf({ trainingFormula: { variety: 3 } }), ['INVALID_TRAINING_FORMULA']],
    [
      'an adjustment list of another kind',
      proposalOf({ programAdjustments: { add: {} } }),
      ['INVALID_PROGRAM_ADJUSTMENTS'],
    ],
    [
      'an adjustment of an unknown exercise',
      proposalOf({ programAdjustments: { add: [adjustment('a', NOW, { exerciseIds: ['flying'] })] } }),
      ['UNKNOWN_EXERCISE'],
    ],
    [
      'two adjustments with one id',
      proposalOf({ programAdjustments: { add: [adjustment('a', NOW), adjustment('a', NOW)] } }),
      ['DUPLICATE_ADJUSTMENT'],
    ],
  ])('%s', (_, proposal, issues) => {
    expect(issuesOf(proposal)).toEqual(issues);
  });

  it('is a lasting change for one session, or one without a time', () => {
    // Tuning and formula report scope and time together, but adjustments stop at the first of the
    // two, which is why five codes are expected and not six.
    const lasting = proposalOf(
      { trainingTuning: tuning, trainingFormula: { variety: 1 }, programAdjustments: {} },
      nextSession,
    );
    expect(issuesOf(lasting, 'soon')).toEqual([
      'TUNING_REQUIRES_PREFERENCE_SCOPE',
      'TUNING_REQUIRES_TIMESTAMP',
      'FORMULA_REQUIRES_PREFERENCE_SCOPE',
      'FORMULA_REQUIRES_TIMESTAMP',
      'ADJUSTMENTS_REQUIRE_PREFERENCE_SCOPE',
    ]);
    // With a lasting scope the missing time is what stops the adjustments.
    expect(issuesOf(proposalOf({ programAdjustments: {} }), '')).toEqual(['ADJUSTMENTS_REQUIRE_TIMESTAMP']);
    expect(issuesOf(proposalOf({ trainingTuning: { ...tuning, volumeStep: 3 } }))).toEqual([
      'INVALID_TRAINING_TUNING',
    ]);
  });

  it('adds an adjustment that the profile holds', () => {
    // The held adjustment isn't named in `endIds`, so the new one with its id counts as a
    // duplicate and not as a replacement.
    const holder = { ...profile, programAdjustments: [adjustment('a', '2026-01-01T00:00:00Z')] };
    const proposal = proposalOf({ programAdjustments: { add: [adjustment('a', NOW)] } });
    expect(issuesOf(proposal, NOW, holder)).toEqual(['DUPLICATE_ADJUSTMENT']);
  });
});

describe('the profile after a change', () => {
  it('keeps what the patch leaves out', () => {
    // Even an empty patch removes the second 'plank'. 'old' stays though the catalog lacks it,
    // since only ids in the patch are checked.
    const cluttered = { excludedExerciseIds: ['plank', 'old', 'plank'] };
    expect(apply({}, cluttered)).toEqual({
      ...profile,
      preferenceVersion: 8,
      excludedExerciseIds: ['plank', 'old'],
    });
    // Stored ids keep their places and new ones follow; 'plank' from the patch adds nothing.
    expect(apply({ excludeExerciseIds: ['barbell_bench', 'plank'] }, cluttered).excludedExerciseIds).toEqual([
      'plank',
      'old',
      'barbell_bench',
    ]);
    expect(
      apply({ musclePriority: { chest: 2 } }, { musclePriority: { chest: 1, lats: 1.5 } }).musclePriority,
    ).toEqual({ chest: 2, lats: 1.5 });
  });

  // A patch may ask for 10 to 180 minutes, but the profile keeps whole minutes from 15 to 120. So
  // 10 is accepted and raised to 15, and 150 is accepted and lowered to 120.
  test.each([
    [10, 15],
    [45.6, 46],
    [150, 120],
  ])('a session of %d minutes is kept as %d', (durationMinutes, kept) => {
    expect(apply({ durationMinutes }).durationMinutes).toBe(kept);
  });

  it('moves the weekdays with their number', () => {
    // Comparing the whole profile also proves that no other field moved.
    expect(apply({ daysPerWeek: 4, split: 'chest_back_arms', goal: 'strength' })).toEqual({
      ...profile,
      preferenceVersion: 8,
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 2, 4],
      split: 'chest_back_arms',
      goal: 'strength',
    });
  });

  it('goes back to the days from before a fourth one', () => {
    const days = { scheduledWeekdays: [0, 1, 2, 4] };
    // Of the four days, 0, 2 and 4 lie 2, 2 and 3 days apart around the week; dropping day 4
    // instead would leave gaps of 1, 1 and 5.
    expect(apply({ daysPerWeek: 3 }, days).scheduledWeekdays).toEqual([0, 2, 4]);
  });

  it('merges the formula with what can be trusted of the stored one', () => {
    const stored = {
      compoundRepMin: 6,
      compoundRepMax: 10,
      retired: true,
    } as TrainingProfile['trainingFormula'];
    // The new minimum of 12 passes the stored maximum of 10, so the maximum is lifted to 12 as
    // well. The stored key `retired`, which the formula doesn't know, is dropped instead of
    // causing a refusal.
    const changed = apply({ trainingFormula: { compoundRepMin: 12 } }, stored && { trainingFormula: stored });
    expect(changed.trainingFormula).toEqual({ compoundRepMin: 12, compoundRepMax: 12 });
    expect(changed.trainingFormulaStartedAtUtc).toBe(NOW);
    expect(
      apply({ trainingFormula: { resetToDefaults: true } }, { trainingFormula: { variety: 1 } })
        .trainingFormula,
    ).toEqual({});
  });

  it('ends, adds and tidies program adjustments', () => {
    const [running, over, later, other] = [
      adjustment('running', '2026-02-01T00:00:00Z'),
      adjustment('over', '2026-01-01T00:00:00Z', { endsAtUtc: '2026-02-01T00:00:00Z' }),
      adjustment('later', '2026-04-01T00:00:00Z'),
      adjustment('other', '2026-01-15T00:00:00Z'),
    ];
    const added = adjustment('added', NOW);
    // All three ids are asked to end, but only 'running' is under way at `NOW`.
    const change = { add: [added], endIds: ['running', 'over', 'later'] };
    const changed = apply(
      { programAdjustments: change },
      { programAdjustments: [running, over, later, other] },
    );
    // 'running' ends now and is tidied away, and 'over' had already ended. 'later' hasn't begun,
    // so ending doesn't touch it. The rest come out by start: January, March, April.
    expect(changed.programAdjustments).toEqual([other, added, later]);
  });
});
