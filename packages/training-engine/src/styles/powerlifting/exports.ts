export {
  type AttemptIssue,
  type AttemptPlan,
  planAttempts,
  thirdAfterSecond,
  validateAttempts,
} from './attempts';
export { barStep, roundDownKg, roundNearestKg } from './bar-steps';
export { meetWarmups, testDayRamp } from './heavy-warmups';
export {
  dailyBest,
  type LiftEstimate,
  laggingLiftFromRatios,
  liftEstimates,
  planningFromDays,
} from './lift-estimates';
export { type PerLift, setLoadKg } from './lifts';
export {
  MAX_TEST_SPACING_DAYS,
  type MaxTestBlocker,
  type MaxTestMode,
  maxTestBlocker,
  maxTestMode,
  maxTestsToday,
  type SafetyKit,
  safetyKit,
  testPending,
} from './max-test';
export {
  activeWeakPoints,
  careExcludesCompetitionLift,
  type PowerliftingOverview,
  powerliftingOverview,
  type WeakPointRegion,
  type WeakPoints,
} from './overview';
export { PL_SET_PLAN, powerliftingSafetyNotice, testSafetyCode } from './reason-codes';
export { POWERLIFTING_REASON_TEXT } from './reason-texts';
export { loadForRpe, powerliftingE1rm, rpePercent } from './rpe-chart';
export { gated, powerliftingSettings, type ResolvedPowerlifting } from './settings';
export { type AxialReadiness, axialSummary } from './spine-load';
export {
  dotsScore,
  ipfGlScore,
  type PowerliftingScores,
  powerliftingScores,
  type ScoreSex,
  wilks2020Score,
  wilksScore,
} from './strength-scores';
export {
  PHASE_TEXT,
  type PowerliftingBlock,
  type PowerliftingPhase,
  powerliftingBlock,
} from './training-block';
export { IPF_WEIGHT_CLASSES, ipfWeightClass, type WeightClass } from './weight-class';
