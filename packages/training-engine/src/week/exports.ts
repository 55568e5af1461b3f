export { type CardioEffort, type CardioOutingStats, cardioOutings } from './cardio-outings';
export { CARDIO_PROGRESS_CODES, type CardioDose, progressCardio } from './cardio-progress';
export { type CardioStrain, recentCardioStrain, withCardioStrain } from './cardio-strain';
export { type WeeklyHealthProgress, weeklyHealthProgress } from './health-progress';
export {
  HYBRID_PRESETS,
  type HybridDay,
  type HybridPreset,
  type HybridRunVolume,
  hybridProfilePatch,
  hybridRunVolume,
  planHybridWeek,
} from './hybrid-running';
export {
  isExtraBlock,
  mixExtraMinutes,
  OFF_TRAINING_MIX,
  OLDER_ADULT_MIX_DEFAULTS,
  RECOMMENDED_TRAINING_MIX,
  recommendedTrainingMix,
  resolveTrainingMix,
} from './mix';
export { type DailyNudge, type NudgeRecord, pickDailyNudge } from './nudges';
export { type CardioEffortTarget, cardioEffortTarget, type PlanTime, planTime } from './plan-time';
export { maxIntervalDaysPerWeek, planTrainingWeek, type WeekPlanDay } from './week-plan';
