export { resolveAdjustmentDraft } from '../profile/adjustment-draft';
export {
  applyProgramAdjustments,
  FOCUS_MIN_EXTRA_SETS,
  FOCUS_PRIORITY_FACTOR,
  FOCUS_TARGET_FACTOR,
  priorityMuscles,
  programAdjustmentEffects,
  REDUCE_FACTOR,
} from '../profile/adjustment-effects';
export { describeProgramAdjustment, PAIN_REGION_TEXT } from '../profile/adjustment-texts';
export {
  deloadWeekActive,
  detrainingFactor,
  goalIsolationRepDefaults,
  goalRepDefaults,
  OLDER_ADULT_AGE,
  olderAdult,
  profileAge,
  type ResolvedTrainingFormula,
  resolveTrainingFormula,
  savedFormula,
  VARIETY_PRESETS,
  volumeTier,
} from '../profile/formula';
export { liftingDays, trainsForCardio } from '../profile/lifting-days';
export { matchExercisesByName } from '../profile/match-exercises';
export { DEFAULT_ADJUSTMENT_WEEKS, newProgramAdjustment } from '../profile/new-program-adjustment';
export {
  type PeriodizationPhase,
  type ProgressionPolicy,
  periodizationPhase,
  progressionPolicy,
} from '../profile/periodization';
export {
  PREFERENCE_MINUTES,
  type PreferencePatch,
  type PreferencePatchIssue,
  type PreferencePatchResult,
  type PreferenceProposal,
  validatePreferencePatch,
} from '../profile/preference-patch';
export { createDefaultProfile, rescheduleWeekdays, scheduleWeekdays } from '../profile/profile';
export {
  activeProgramAdjustments,
  avoidedExercises,
  endAdjustment,
  endProgramAdjustments,
  isAdjustmentActive,
  isOverruled,
  pruneProgramAdjustments,
  SHORTEST_INJURY_DAYS,
} from '../profile/program-adjustments';
export { applyCoachSessionHints } from '../profile/session-hints';
export {
  focusNames,
  type KitSplitChoice,
  SPLIT_TEMPLATES,
  type SplitChoice,
  type SplitSlot,
  selectSplit,
  selectSplitForKit,
} from '../profile/splits';
export {
  DEFAULT_WEEKLY_TARGETS,
  LEGACY_WEEKLY_TARGETS,
  withCurrentWeeklyTargets,
} from '../profile/weekly-targets';
