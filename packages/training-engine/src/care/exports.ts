export { activeCareMode } from './active-care-mode';
export { adaptiveExcluded, applyAdaptiveLimits } from './adaptive-limits';
export {
  type AdaptiveSide,
  adaptiveNotesForBlock,
  adaptiveReasons,
  adaptiveSide,
  limitFor,
} from './adaptive-sides';
export { careAdvice, carePainTrendFor, careReferral, careTodayAdjustment } from './care-advice';
export { CARE_AREA_GROUPS, CARE_AREAS, CARE_MODE_NAME, type CareAreaGroup } from './care-areas';
export { careEntryForBlock, careNoteForBlock } from './care-block';
export { type CareStage, careStage, newCareMode, withCareStage } from './care-mode';
export { CARE_NOTES, type CareNoteKey } from './care-notes';
export { CARE_PROGRAMS } from './care-programs';
export { applyCareRestrictions } from './care-restrictions';
export {
  careCheckInFor,
  careMode,
  withAdaptiveLimits,
  withCareCheckIn,
  withCareMode,
  withStage,
} from './care-state';
export { CARE_CAUTION_ADVICE, CARE_DISCLAIMER, CARE_SESSION_CHECK } from './care-texts';
export {
  CARE_ADVANCE_MIN_DAYS,
  CARE_ADVANCE_MIN_SESSIONS,
  CARE_GREEN_MAX_PAIN,
  CARE_RESCREEN_DAYS,
  CARE_REVIEW_AFTER_DAYS,
} from './care-thresholds';
export { mentionsCareTopic } from './care-topics';
export { type CompletedCheckIn, careDoneToday, completedCareSessions } from './check-ins';
export {
  CARE_CLINICAL_REVIEWS,
  type CareClinicalReview,
  type CareContentKind,
  type CareContentReview,
  careContentReview,
  careReviewLabel,
  reviewersForDrill,
} from './content-review';
export { type CareDayAdjustment, careDayAdjustment } from './day-adjustment';
export { CARE_EDUCATION, type CareEducationArticle, careEducationFor } from './education';
export {
  directMuscles,
  fromOwnChair,
  isArmMove,
  isImpact,
  isLegMove,
  needsFloor,
  needsStanding,
  needsTwoHands,
  onSeatedMachine,
} from './exercise-demands';
export { careGentleBlocks, withGentleCareDay } from './gentle-day';
export { PAIN_REGION_PATTERNS } from './pain-region-patterns';
export { type CarePainTrend, carePainTrend } from './pain-trend';
export type { CareEntry, CareProgram, CareProgramStage } from './programs/care-program';
export { CARE_RED_FLAGS, type CareRedFlag } from './red-flags';
export { type CareReferralReason, careReferralAdvice } from './referral';
export type { CareReviewerRole } from './reviewers';
export {
  type CareScreeningLevel,
  careRedFlagActive,
  careRedFlagsFor,
  careScreeningResult,
} from './screening';
export { type CareStageAdvice, careStageAdvice } from './stage-advice';
