export {
  type AttemptPlan,
  planAttempts,
  thirdAfterSecond,
  validateAttempts,
} from '../styles/powerlifting/attempts';
export { barStep, roundDownKg, roundNearestKg } from '../styles/powerlifting/bar-steps';
export { changedPowerlifting } from '../styles/powerlifting/change-meet';
export { meetWarmups, testDayRamp } from '../styles/powerlifting/heavy-warmups';
export {
  dailyBest,
  type LiftEstimate,
  laggingLiftFromRatios,
  liftEstimates,
  planningFromDays,
} from '../styles/powerlifting/lift-estimates';
export { POWERLIFTING_LIFTS, setLoadKg } from '../styles/powerlifting/lifts';
export {
  MAX_TEST_SPACING_DAYS,
  type MaxTestMode,
  maxTestBlocker,
  maxTestMode,
  maxTestsToday,
  REP_MAX_TEST_REPS,
  safetyKit,
  testPending,
} from '../styles/powerlifting/max-test';
export { daysToMeet, isAroundMeet } from '../styles/powerlifting/meet-days';
export {
  activeWeakPoints,
  careExcludesCompetitionLift,
  type PowerliftingOverview,
  powerliftingOverview,
  type WeakPointRegion,
} from '../styles/powerlifting/overview';
export {
  type KnownMax,
  type PlannedLifter,
  type PlannedMax,
  plannedMax,
  shareOfMax,
} from '../styles/powerlifting/planned-max';
export { PL_SET_PLAN, powerliftingSafetyNotice, testSafetyCode } from '../styles/powerlifting/reason-codes';
export { POWERLIFTING_REASON_TEXT } from '../styles/powerlifting/reason-texts';
export { loadForRpe, powerliftingE1rm, rpePercent } from '../styles/powerlifting/rpe-chart';
export { gated, powerliftingSettings, type ResolvedPowerlifting } from '../styles/powerlifting/settings';
export { type AxialReadiness, axialSummary } from '../styles/powerlifting/spine-load';
export {
  dotsScore,
  ipfGlScore,
  type PowerliftingScores,
  powerliftingScores,
  type ScoreSex,
  wilks2020Score,
  wilksScore,
} from '../styles/powerlifting/strength-scores';
export {
  isForMeet,
  isLightPhase,
  PHASE_TEXT,
  type PowerliftingBlock,
  type PowerliftingPhase,
  powerliftingBlock,
} from '../styles/powerlifting/training-block';
export { IPF_WEIGHT_CLASSES, ipfWeightClass, type WeightClass } from '../styles/powerlifting/weight-class';
export { LIGHT_PHASE_SHARE, type LiftWork, type WorkSet, workSets } from '../styles/powerlifting/work-sets';
