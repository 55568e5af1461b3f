/*
 * Checks an untyped proposal against the current profile and turns it into a new profile or a list
 * of issue codes. The envelope is checked first, then each field present in the patch goes to its
 * entry in `FIELD_CHECKS`, which returns either the profile fields to change or its codes. Changes
 * gather on a copy that is handed out only if no code was raised, so the profile passed in stays
 * as it was and serves as the undo. Tuning, formula and program adjustments are refused unless the
 * scope is lasting and a valid time is given.
 */
import {
  checks,
  isRecord,
  type MuscleId,
  mergeTrainingFormula,
  muscleIdSchema,
  type ProgramAdjustment,
  programAdjustmentSchema,
  TRAINING_FORMULA_KEYS,
  type TrainingFormula,
  type TrainingFormulaChange,
  type TrainingProfile,
  type TrainingTuning,
  trainingGoalSchema,
  trainingSplitSchema,
  trainingTuningSchema,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import * as z from 'zod/mini';
import { firstById } from '../basics/catalog-index';
import { spreadWeekdays } from '../basics/weekdays';
import { savedFormula } from './formula';
import { rescheduleWeekdays } from './profile';
import { endAdjustment, isAdjustmentActive, pruneProgramAdjustments } from './program-adjustments';

/** A change of training preferences from outside the settings screens. */
export type PreferenceProposal = {
  /**
   * Any other number is refused with `SCHEMA_VERSION`.
   */
  readonly schemaVersion: 1;
  /** The version of the preferences that the patch was made from. */
  readonly basePreferenceVersion: number;
  /**
   * Must equal the `id` of the profile being changed.
   */
  readonly userId: string;
  /** Whether the change is for the next workout alone or for good. */
  readonly scope: 'nextUnstartedSession' | 'preferences';
  readonly patch: PreferencePatch;
};

/**
 * A field that is absent or undefined leaves the profile's value alone; null isn't skipped and
 * goes through the field's check.
 */
export type PreferencePatch = {
  readonly trainingTuning?: TrainingTuning;
  /**
   * Accepted from 10 to 180, then rounded and held within `PREFERENCE_MINUTES`.
   */
  readonly durationMinutes?: number;
  readonly daysPerWeek?: number;
  readonly goal?: TrainingProfile['goal'];
  readonly split?: TrainingProfile['split'];
  readonly preferUnilateral?: boolean;
  /**
   * Added to the exclusions already stored; a patch can't take one away.
   */
  readonly excludeExerciseIds?: readonly string[];
  /**
   * Weights from 0.5 to 2, merged by muscle, so muscles left out keep their weight.
   */
  readonly musclePriority?: Readonly<Partial<Record<MuscleId, number>>>;
  readonly trainingFormula?: Readonly<Partial<TrainingFormulaChange>>;
  readonly programAdjustments?: {
    readonly add?: readonly ProgramAdjustment[];
    /**
     * Ids that no stored adjustment has are ignored without a code.
     */
    readonly endIds?: readonly string[];
  };
};

/**
 * The same code can occur more than once in a result, for example `UNEXPOSED_FIELD` for the
 * envelope and again for the patch.
 */
export type PreferencePatchIssue =
  | 'INVALID_PATCH'
  | 'UNEXPOSED_FIELD'
  | 'SCHEMA_VERSION'
  | 'STALE_PREFERENCE_VERSION'
  | 'OWNER_MISMATCH'
  | 'INVALID_SCOPE'
  | 'INVALID_TRAINING_TUNING'
  | 'TUNING_REQUIRES_PREFERENCE_SCOPE'
  | 'TUNING_REQUIRES_TIMESTAMP'
  | 'DURATION_RANGE'
  | 'DAYS_RANGE'
  | 'UNKNOWN_GOAL'
  | 'UNKNOWN_SPLIT'
  | 'INVALID_BOOLEAN'
  | 'UNKNOWN_EXERCISE'
  | 'INVALID_PRIORITY'
  | 'PRIORITY_RANGE'
  | 'INVALID_TRAINING_FORMULA'
  | 'FORMULA_REQUIRES_PREFERENCE_SCOPE'
  | 'FORMULA_REQUIRES_TIMESTAMP'
  | 'INVALID_PROGRAM_ADJUSTMENTS'
  | 'ADJUSTMENTS_REQUIRE_PREFERENCE_SCOPE'
  | 'ADJUSTMENTS_REQUIRE_TIMESTAMP'
  | 'DUPLICATE_ADJUSTMENT';

/**
 * `undo` is the profile object that was passed in, still at its old version.
 */
export type PreferencePatchResult =
  | { readonly ok: true; readonly profile: TrainingProfile; readonly undo: TrainingProfile }
  | { readonly ok: false; readonly issues: readonly PreferencePatchIssue[] };

/** The shortest and the longest session that a profile keeps; a patch for one day may go beyond. */
export const PREFERENCE_MINUTES: readonly [number, number] = Object.freeze([15, 120] as const);

type Context = {
  readonly profile: TrainingProfile;
  /** Whether the change is for good. */
  readonly isLasting: boolean;
  /** Absent when the caller gave no valid time. */
  readonly now: string | undefined;
  /**
   * Takes unknown values because it also runs over raw arrays from the patch.
   */
  readonly isKnownExercise: (id: unknown) => boolean;
};

/** What a valid value changes in the profile, or what is wrong with it. */
type FieldCheck = (
  value: unknown,
  context: Context,
) => Partial<TrainingProfile> | readonly PreferencePatchIssue[];

const PROPOSAL_KEYS = ['schemaVersion', 'basePreferenceVersion', 'userId', 'scope', 'patch'];
/**
 * `resetToDefaults` is an instruction within a change, so it is allowed here beside the formula's
 * own keys.
 */
const FORMULA_CHANGE_KEYS = [...TRAINING_FORMULA_KEYS, 'resetToDefaults'];
const SCOPES: readonly unknown[] = ['nextUnstartedSession', 'preferences'];

const patchMinutes = checks.numberIn(10, 180);
const patchDays = checks.integerIn(1, 7);
const patchWeight = checks.numberIn(0.5, 2);
/**
 * Either list may be left out and is then empty, so an empty object is a valid change that adds
 * and ends nothing.
 */
const adjustmentChanges = checks.closedRecord({
  add: z._default(z.array(programAdjustmentSchema), []),
  endIds: z._default(z.array(z.string()), []),
});

/** In the order in which problems are told. */
const FIELD_CHECKS: Readonly<Record<keyof PreferencePatch, FieldCheck>> = {
  trainingTuning: (value, { isLasting, now }) => {
    const tuning = trainingTuningSchema.safeParse(value);
    if (tuning.success && isLasting && now !== undefined) {
      return { trainingTuning: tuning.data, trainingTuningStartedAtUtc: now };
    }
    // Reached only if at least one of these conditions holds, so the list is never empty. An empty
    // list would count as no problem, and the tuning would be dropped without a word.
    return raised({
      INVALID_TRAINING_TUNING: !tuning.success,
      TUNING_REQUIRES_PREFERENCE_SCOPE: !isLasting,
      TUNING_REQUIRES_TIMESTAMP: now === undefined,
    });
  },
  durationMinutes: (value) => {
    const minutes = patchMinutes.safeParse(value);
    return minutes.success ? { durationMinutes: storedMinutes(minutes.data) } : ['DURATION_RANGE'];
  },
  daysPerWeek: (value, { profile }) => {
    const days = patchDays.safeParse(value);
    if (!days.success) return ['DAYS_RANGE'];
    // Whoever goes back to fewer days gets those with the widest gaps, which are mostly the ones from before.
    const kept = spreadWeekdays(profile.scheduledWeekdays, days.data);
    // Number and weekdays are returned together so that they can't disagree in the profile.
    return { daysPerWeek: days.data, scheduledWeekdays: rescheduleWeekdays(kept, days.data) };
  },
  goal: (value) => {
    const goal = trainingGoalSchema.safeParse(value);
    return goal.success ? { goal: goal.data } : ['UNKNOWN_GOAL'];
  },
  split: (value) => {
    const split = trainingSplitSchema.safeParse(value);
    return split.success ? { split: split.data } : ['UNKNOWN_SPLIT'];
  },
  preferUnilateral: (value) =>
    typeof value === 'boolean' ? { preferUnilateral: value } : ['INVALID_BOOLEAN'],
  // An empty list passes and changes nothing. Doubles are left in here and removed once all fields
  // are done.
  excludeExerciseIds: (value, { profile, isKnownExercise }) =>
    Array.isArray(value) && value.every(isKnownExercise)
      ? { excludedExerciseIds: [...profile.excludedExerciseIds, ...value] }
      : ['UNKNOWN_EXERCISE'],
  musclePriority: (value, { profile }) => {
    if (!isRecord(value)) return ['INVALID_PRIORITY'];
    const faults = Object.entries(value).filter(
      ([muscle, weight]) =>
        !muscleIdSchema.safeParse(muscle).success || !patchWeight.safeParse(weight).success,
    );
    // One code for each faulty entry; a single fault refuses the whole map.
    return faults.length === 0
      ? { musclePriority: { ...profile.musclePriority, ...value } }
      : faults.map(() => 'PRIORITY_RANGE');
  },
  // An accepted change sets the start to now, even if only one rule of the formula changed.
  trainingFormula: (value, { profile, isLasting, now }) => {
    const formula = changedFormula(profile, value);
    if (formula && isLasting && now !== undefined) {
      return { trainingFormula: formula, trainingFormulaStartedAtUtc: now };
    }
    return raised({
      INVALID_TRAINING_FORMULA: !formula,
      FORMULA_REQUIRES_PREFERENCE_SCOPE: !isLasting,
      FORMULA_REQUIRES_TIMESTAMP: now === undefined,
    });
  },
  // Shape, scope, time and content are checked in turn, and each failure returns at once. Only the
  // last step, with unknown exercises and duplicate ids, can report two codes together.
  programAdjustments: (value, { profile, isLasting, now, isKnownExercise }) => {
    if (!isRecord(value) || hasOtherKeys(value, ['add', 'endIds'])) return ['INVALID_PROGRAM_ADJUSTMENTS'];
    if (!isLasting) return ['ADJUSTMENTS_REQUIRE_PREFERENCE_SCOPE'];
    if (now === undefined) return ['ADJUSTMENTS_REQUIRE_TIMESTAMP'];
    const changes = adjustmentChanges.safeParse(value);
    if (!changes.success) return ['INVALID_PROGRAM_ADJUSTMENTS'];

    const { add, endIds } = changes.data;
    // An id that is both ended and added means a replacement: the old adjustment is taken out
    // before the search for duplicates, so the new one may carry the same id. Without the id in
    // `endIds`, the same addition is refused.
    const isReplaced = ({ id }: ProgramAdjustment) => endIds.includes(id) && add.some((one) => one.id === id);
    const held = (profile.programAdjustments ?? []).filter((adjustment) => !isReplaced(adjustment));
    const heldIds = held.map(({ id }) => id);
    // Ids must be unique both against what stays in the profile and among the additions
    // themselves.
    const issues = raised({
      UNKNOWN_EXERCISE: !add.every(({ exerciseIds }) => exerciseIds.every(isKnownExercise)),
      DUPLICATE_ADJUSTMENT:
        add.some(({ id }) => heldIds.includes(id)) || !checks.allUnique(add, ({ id }) => id),
    });
    if (issues.length > 0) return issues;
    // Ending applies only to adjustments active now. One that is over or still to come is left as
    // it is, even if its id is named.
    const kept = held.map((adjustment) =>
      endIds.includes(adjustment.id) && isAdjustmentActive(adjustment, now)
        ? endAdjustment(adjustment, now)
        : adjustment,
    );
    // Pruning comes last so that it also sees those ended just above.
    return { programAdjustments: pruneProgramAdjustments([...kept, ...add], now) };
  },
};

/** The profile after a proposed change, or every problem of the proposal; never a part of a change. */
export function validatePreferencePatch({
  proposal,
  profile,
  now,
  catalog = EXERCISES,
}: {
  /** A `PreferenceProposal`, once it has passed. */
  readonly proposal: unknown;
  readonly profile: TrainingProfile;
  readonly now?: string | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
}): PreferencePatchResult {
  if (!isRecord(proposal)) return { ok: false, issues: ['INVALID_PATCH'] };
  // Envelope problems don't stop the checks, so a stale proposal still hears about its wrong
  // values.
  const issues = envelopeIssues(proposal, profile);
  const { patch, scope } = proposal;
  if (!isRecord(patch)) return { ok: false, issues: [...issues, 'INVALID_PATCH'] };
  // Raised once, however many unknown keys the patch has.
  if (hasOtherKeys(patch, Object.keys(FIELD_CHECKS))) issues.push('UNEXPOSED_FIELD');

  const exercises = firstById(catalog);
  // An invalid scope counts as not lasting, so such a proposal can get the scope code of a field
  // on top of `INVALID_SCOPE`. A time that can't be parsed is treated like a missing one.
  const context: Context = {
    profile,
    isLasting: scope === 'preferences',
    now: now !== undefined && Number.isFinite(Date.parse(now)) ? now : undefined,
    isKnownExercise: (id) => typeof id === 'string' && exercises.has(id),
  };
  // A shallow copy: the checks must return new arrays and objects and not alter those of
  // `profile`, or the undo would change too. The version rises by one even for an empty patch, so
  // once this profile is stored, another proposal made from the old version is stale.
  const changed = { ...profile, preferenceVersion: profile.preferenceVersion + 1 };
  // Goes through the checks and not the patch, which keeps the order of codes independent of the
  // order of its keys.
  for (const [field, check] of Object.entries(FIELD_CHECKS)) {
    if (patch[field] === undefined) continue;
    // Each check sees the original profile, not what earlier fields have changed.
    const outcome = check(patch[field], context);
    if (isIssueList(outcome)) issues.push(...outcome);
    else Object.assign(changed, outcome);
  }
  // Fields that passed may already be on the copy; returning here discards them.
  if (issues.length > 0) return { ok: false, issues };
  // Runs on every success, so doubles stored earlier go too. A set keeps the first place of each
  // id.
  changed.excludedExerciseIds = [...new Set(changed.excludedExerciseIds)];
  return { ok: true, profile: changed, undo: profile };
}

/**
 * All five conditions are evaluated, so one envelope can raise up to five codes.
 */
const envelopeIssues = (
  proposal: Readonly<Record<string, unknown>>,
  profile: TrainingProfile,
): PreferencePatchIssue[] =>
  raised({
    UNEXPOSED_FIELD: hasOtherKeys(proposal, PROPOSAL_KEYS),
    SCHEMA_VERSION: proposal.schemaVersion !== 1,
    STALE_PREFERENCE_VERSION: proposal.basePreferenceVersion !== profile.preferenceVersion,
    OWNER_MISMATCH: proposal.userId !== profile.id,
    INVALID_SCOPE: !SCOPES.includes(proposal.scope),
  });

/** The codes whose condition holds, in the order given. */
const raised = (
  conditions: Readonly<Partial<Record<PreferencePatchIssue, boolean>>>,
): PreferencePatchIssue[] =>
  (Object.keys(conditions) as PreferencePatchIssue[]).filter((code) => conditions[code]);

/**
 * A check returns either an object of profile fields or an array of codes, so being an array is
 * enough to tell them apart.
 */
const isIssueList = (outcome: ReturnType<FieldCheck>): outcome is readonly PreferencePatchIssue[] =>
  Array.isArray(outcome);

const hasOtherKeys = (value: Readonly<Record<string, unknown>>, allowed: readonly string[]): boolean =>
  Object.keys(value).some((key) => !allowed.includes(key));

/**
 * Rounds first, then applies the limits: 45.6 becomes 46, 10 becomes 15 and 150 becomes 120.
 */
function storedMinutes(minutes: number): number {
  const [least, most] = PREFERENCE_MINUTES;
  return Math.min(most, Math.max(least, Math.round(minutes)));
}

/** The user's formula after a change; undefined when the change or its outcome isn't valid. */
function changedFormula(profile: TrainingProfile, change: unknown): TrainingFormula | undefined {
  // Unknown keys in the change are refused here, whereas the stored formula goes through
  // `savedFormula` before the merge.
  if (!isRecord(change) || hasOtherKeys(change, FORMULA_CHANGE_KEYS)) return undefined;
  // An exception from reading or merging becomes undefined, which the caller reports as
  // `INVALID_TRAINING_FORMULA`.
  try {
    return mergeTrainingFormula(savedFormula(profile.trainingFormula), change);
  } catch {
    // Which value is at fault isn't told apart.
    return undefined;
  }
}
