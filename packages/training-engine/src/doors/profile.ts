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
  endAdjustment,
  isAdjustmentActive,
  pruneProgramAdjustments,
} from '../profile/program-adjustments';
export {
  type KitSplitChoice,
  SPLIT_TEMPLATES,
  type SplitChoice,
  type SplitId,
  type SplitSlot,
  selectSplit,
  selectSplitForKit,
} from '../profile/splits';
export { withCurrentWeeklyTargets } from '../profile/weekly-targets';
