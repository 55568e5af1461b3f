export { activeCareMode, isCareFirst, mustNotStrain } from '../care/active-care-mode';
export { adaptiveExcluded, applyAdaptiveLimits, isHeadDown } from '../care/adaptive-limits';
export {
  adaptiveNotesForBlock,
  adaptiveReasons,
  adaptiveSide,
  isPairOfWeights,
  limitFor,
} from '../care/adaptive-sides';
export { careAdvice, carePainTrendFor, careReferral, careTodayAdjustment } from '../care/care-advice';
export { CARE_AREA_GROUPS, CARE_AREAS, CARE_MODE_NAME, type CareAreaGroup } from '../care/care-areas';
export { careEntryForBlock, careNoteForBlock, stageOfCareBlock, suitsBed } from '../care/care-block';
export {
  type CareStage,
  careStage,
  careSwitchedOff,
  continuedCareMode,
  newCareMode,
  withCareStage,
} from '../care/care-mode';
export { CARE_NOTES } from '../care/care-notes';
export { CARE_PROGRAMS } from '../care/care-programs';
export {
  AREA_OF_REGION,
  applyCareRestrictions,
  isBarredByCare,
  isCareForAll,
  loadsRegion,
  turnsSoreArmsBack,
} from '../care/care-restrictions';
export {
  careCheckInFor,
  careMode,
  withAdaptiveLimits,
  withCareCheckIn,
  withCareMode,
  withStage,
} from '../care/care-state';
export {
  CARE_CAUTION_ADVICE,
  CARE_DISCLAIMER,
  CARE_REMINDER,
  careSessionCheck,
  PREGNANCY_ADVICE,
} from '../care/care-texts';
export {
  CARE_ADVANCE_MIN_DAYS,
  CARE_ADVANCE_MIN_SESSIONS,
  CARE_FLARE_RISE,
  CARE_GREEN_MAX_PAIN,
  CARE_RESCREEN_DAYS,
  CARE_REVIEW_AFTER_DAYS,
  CARE_STOP_PAIN,
} from '../care/care-thresholds';
export { mentionsCareTopic } from '../care/care-topics';
export {
  type CompletedCheckIn,
  careDoneToday,
  completedCareSessions,
  isFlare,
  wasCalledOff,
} from '../care/check-ins';
export {
  CARE_CLINICAL_REVIEWS,
  type CareContentKind,
  type CareContentReview,
  careContentReview,
  careReviewLabel,
  reviewersForDrill,
} from '../care/content-review';
export { type CareDayAdjustment, careDayAdjustment } from '../care/day-adjustment';
export { CARE_EDUCATION, type CareEducationArticle, careEducationFor } from '../care/education';
export {
  fewestRepsInCare,
  rirInCare,
  stageOfWorkedArea,
  worksSoreArea,
} from '../care/effort-in-care';
export {
  fromOwnChair,
  isArmMove,
  isImpact,
  isLegMove,
  needsFloor,
  needsStanding,
  needsTwoHands,
  onSeatedMachine,
} from '../care/exercise-demands';
export { careGentleBlocks, withGentleCareDay } from '../care/gentle-day';
export { type CarePainTrend, carePainTrend } from '../care/pain-trend';
export { isBarredInPregnancy, isForPregnancy, withPregnancy, withTummySpared } from '../care/pregnancy';
export type { CareEntry, CareProgram, CareProgramStage } from '../care/programs/care-program';
export { CARE_RED_FLAGS, type CareRedFlag } from '../care/red-flags';
export { careReferralAdvice } from '../care/referral';
export {
  type CareScreeningLevel,
  careRedFlagActive,
  careRedFlagsFor,
  careScreeningResult,
  isTrainingStopped,
} from '../care/screening';
export { isShortOnChair, seatedDrills } from '../care/seated-care';
export {
  type CareStageAdvice,
  careStageAdvice,
  type EaseReason,
  isNextCareGentle,
  wasCareTooMuch,
} from '../care/stage-advice';
