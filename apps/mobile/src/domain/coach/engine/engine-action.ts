/*
 * Applies a change that the user has confirmed to a training profile. `applyCoachEngineAction`
 * picks a path by the action's kind; the helper behind it checks whether the change still fits,
 * then returns either the new profile with its changed top-level keys, or one issue code. A
 * refusal carries no profile, so a change is taken whole or not at all. Nothing is stored here:
 * that is left to the caller.
 */
import {
  dayOrUtcDay,
  mergeTrainingFormula,
  type SetEvent,
  shiftDate,
  type TrainingFormula,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  deloadWeekActive,
  endDeloadWeek,
  olderAdult,
  type RecalibrationProposal,
  startDeloadWeek,
} from '@velmo/training-engine';
import { patchedProfile } from '../../training/profile-patch';
import { BLOCK_KEYS, endOf } from '../actions/endless-changes';
import { isCaredFor } from '../actions/protections';
import type { BlockPlanAction, CoachEngineAction } from './engine-draft';

export type EngineActionIssue =
  | 'DELOAD_ACTIVE'
  | 'NO_DELOAD'
  | 'NOTHING_TO_END'
  | 'INVALID_TRAINING_FORMULA'
  | 'DAYS_RANGE'
  | 'WEEKDAYS'
  | 'DURATION_RANGE'
  | 'EMPTY';

export type EngineActionResult =
  | {
      readonly ok: true;
      readonly profile: TrainingProfile;
      /** Those that changed, for the undo. */
      readonly keys: readonly (keyof TrainingProfile)[];
    }
  | { readonly ok: false; readonly issue: EngineActionIssue };

/** The profile after a change that the user has confirmed, unless it no longer fits. */
export function applyCoachEngineAction(
  profile: TrainingProfile,
  action: CoachEngineAction,
  now: string,
  events: readonly SetEvent[] = [],
): EngineActionResult {
  switch (action.kind) {
    case 'deloadStart':
      return startLighterWeek(profile, now, action.inDays);
    case 'deloadEnd':
      return endLighterWeek(profile, now, events);
    case 'blockPlan':
      return startBlock(profile, action, now);
    // The keys come from the patch itself, and `Object.keys` also lists a field whose value is
    // undefined, so a field that the patch clears can still be put back.
    case 'end': {
      const end = endOf(action.change, profile, now);
      if (!end) return refused('NOTHING_TO_END');
      return {
        ok: true,
        profile: patchedProfile(raised(profile), end),
        keys: Object.keys(end) as (keyof TrainingProfile)[],
      };
    }
    // A comeback only starts a lighter week, at once; the patches of its proposal aren't read.
    case 'recalibrate':
      return action.proposal.kind === 'comeback'
        ? startLighterWeek(profile, now)
        : recalibrate(profile, action.proposal, now);
  }
}

/** One that was agreed to and hasn't begun. */
export const deloadWeekAhead = ({ deloadWeek }: TrainingProfile, now: string): boolean =>
  deloadWeek !== undefined && Date.parse(deloadWeek.startsAtUtc) > Date.parse(now);

const refused = (issue: EngineActionIssue): EngineActionResult => ({ ok: false, issue });

const startLighterWeek = (profile: TrainingProfile, now: string, inDays = 0): EngineActionResult => {
  // A later one begins with its day, whatever the time is now.
  const start = inDays > 0 ? `${shiftDate(dayOrUtcDay(now, profile.timezone), inDays)}T00:00:00.000Z` : now;
  // The check looks at `now` and not at `start`, so a week planned for later is refused too while
  // one is running.
  return deloadWeekActive(profile, now)
    ? refused('DELOAD_ACTIVE')
    : { ok: true, profile: startDeloadWeek(profile, start, 'coach_local'), keys: ['deloadWeek'] };
};

/** One that hasn't begun leaves no trace. */
function endLighterWeek(
  profile: TrainingProfile,
  now: string,
  events: readonly SetEvent[],
): EngineActionResult {
  const isAhead = deloadWeekAhead(profile, now);
  if (!isAhead && !deloadWeekActive(profile, now)) return refused('NO_DELOAD');
  const ended = isAhead
    ? patchedProfile(raised(profile), { deloadWeek: undefined })
    : endDeloadWeek(profile, now, events);
  return { ok: true, profile: ended, keys: ['deloadWeek'] };
}

/**
 * A deload block goes through the lighter week and its `formula` is ignored. A refusal is returned
 * before the start of the plan is written, so a plan never begins with a block that was turned
 * down. With a null `startAtUtc` the earlier start stays, and isn't among the keys.
 */
function startBlock(profile: TrainingProfile, action: BlockPlanAction, now: string): EngineActionResult {
  const { startAtUtc, isLighterWeek, formula } = action;
  const started = isLighterWeek ? startLighterWeek(profile, now) : withBlockFormula(profile, formula, now);
  if (!started.ok || startAtUtc === null) return started;
  return {
    ok: true,
    profile: { ...started.profile, blockPlanStartedAtUtc: startAtUtc },
    keys: [...started.keys, 'blockPlanStartedAtUtc'],
  };
}

function withBlockFormula(
  profile: TrainingProfile,
  formula: TrainingFormula,
  now: string,
): EngineActionResult {
  // `own` is a copy, so the deletes leave the old profile as it was. Dropping the block's keys
  // first keeps an earlier value from outliving the block: `{ warmupSets: 2, targetRir: 3 }` keeps
  // its warm-ups and loses `targetRir` when the block sets none.
  const own = { ...profile.trainingFormula };
  for (const key of BLOCK_KEYS) delete own[key];
  const trainingFormula = mergedFormula(own, formula);
  if (!trainingFormula) return refused('INVALID_TRAINING_FORMULA');
  return {
    ok: true,
    profile: { ...raised(profile), trainingFormula, trainingFormulaStartedAtUtc: now },
    keys: ['trainingFormula', 'trainingFormulaStartedAtUtc'],
  };
}

function recalibrate(
  profile: TrainingProfile,
  { profilePatch = {}, formulaPatch = {} }: RecalibrationProposal,
  now: string,
): EngineActionResult {
  const { daysPerWeek, scheduledWeekdays, durationMinutes } = profilePatch;
  if (daysPerWeek !== undefined && !isWholeWithin(daysPerWeek, 1, 6)) return refused('DAYS_RANGE');
  if (scheduledWeekdays && !areWeekdays(scheduledWeekdays)) return refused('WEEKDAYS');
  if (durationMinutes !== undefined && !isWholeWithin(durationMinutes, 15, 120)) {
    return refused('DURATION_RANGE');
  }
  // Undefined means a refusal, while an empty object means that the formula stays; the test below
  // relies on that difference.
  const formulaChange = changedFormula(profile, formulaPatch, now);
  if (!formulaChange) return refused('INVALID_TRAINING_FORMULA');
  const changes: Partial<TrainingProfile> = {
    ...(daysPerWeek !== undefined && { daysPerWeek }),
    ...(scheduledWeekdays && { scheduledWeekdays: [...scheduledWeekdays] }),
    ...(durationMinutes !== undefined && { durationMinutes }),
    ...formulaChange,
  };
  const keys = Object.keys(changes) as (keyof TrainingProfile)[];
  return keys.length > 0 ? { ok: true, profile: { ...raised(profile), ...changes }, keys } : refused('EMPTY');
}

/** Undefined for a change that isn't valid. Older joints and tendons never take the fast pace, nor what heals. */
function changedFormula(
  profile: TrainingProfile,
  change: TrainingFormula,
  now: string,
): Pick<TrainingProfile, 'trainingFormula' | 'trainingFormulaStartedAtUtc'> | undefined {
  // Returning early also keeps `trainingFormulaStartedAtUtc` from moving when only days or
  // duration change.
  if (Object.keys(change).length === 0) return {};
  const needsTime = olderAdult(profile, now) || isCaredFor(profile, now);
  // The whole proposal is refused, not just its pace.
  if (change.progressionPace === 'fast' && needsTime) return undefined;
  const trainingFormula = mergedFormula(profile.trainingFormula, change);
  return trainingFormula && { trainingFormula, trainingFormulaStartedAtUtc: now };
}

function mergedFormula(
  formula: TrainingFormula | undefined,
  change: TrainingFormula,
): TrainingFormula | undefined {
  try {
    return mergeTrainingFormula(formula, change);
  } catch {
    // It throws for a formula that isn't valid, and which value is at fault doesn't matter here.
    return undefined;
  }
}

const raised = (profile: TrainingProfile): TrainingProfile => ({
  ...profile,
  preferenceVersion: profile.preferenceVersion + 1,
});

/**
 * Both ends are allowed. `Number.isInteger` also turns down NaN and fractions such as 2.5.
 */
const isWholeWithin = (value: number, low: number, high: number): boolean =>
  Number.isInteger(value) && value >= low && value <= high;

/**
 * A set drops duplicates: [1, 1, 3] leaves 2 of 3 entries and fails.
 */
const areWeekdays = (days: readonly number[]): boolean =>
  new Set(days).size === days.length && days.every((day) => isWholeWithin(day, 0, 6));
