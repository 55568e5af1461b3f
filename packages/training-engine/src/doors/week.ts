export { type CardioOutingStats, cardioOutings, ROOM_CARDIO, RUN_EXERCISES } from '../week/cardio-outings';
export { CARDIO_PROGRESS_CODES, type CardioDose, progressCardio } from '../week/cardio-progress';
export {
  CARDIO_MUSCLES,
  type CardioStrain,
  recentCardioStrain,
  withCardioStrain,
} from '../week/cardio-strain';
export { type WeeklyHealthProgress, weeklyHealthProgress } from '../week/health-progress';
export {
  HYBRID_PRESETS,
  type HybridDay,
  type HybridPreset,
  type HybridRunVolume,
  hybridProfilePatch,
  hybridRunVolume,
  planHybridWeek,
  runMinutes,
  runningWeek,
} from '../week/hybrid-running';
export {
  changedTrainingMix,
  isCareWalk,
  isExtraBlock,
  mixExtraMinutes,
  OFF_TRAINING_MIX,
  OLDER_ADULT_MIX_DEFAULTS,
  RECOMMENDED_TRAINING_MIX,
  recommendedTrainingMix,
  resolveTrainingMix,
} from '../week/mix';
export { type DailyNudge, type NudgeRecord, pickDailyNudge } from '../week/nudges';
export {
  type CardioEffortTarget,
  cardioEffortTarget,
  isLightPlan,
  type PlanTime,
  planTime,
} from '../week/plan-time';
export { trainingDayNumber, trainingDayOfWeek, weekNumber } from '../week/training-days';
export { maxIntervalDaysPerWeek, planTrainingWeek, type WeekPlanDay } from '../week/week-plan';
