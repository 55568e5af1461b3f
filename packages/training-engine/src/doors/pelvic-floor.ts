export { PELVIC_FLOOR_DRILLS, type PelvicFloorDrillId, pelvicDrill } from '../pelvic-floor/drills';
export { retireLegacyPelvicCare } from '../pelvic-floor/legacy-care';
export { PELVIC_FLOOR_LEVELS, type PelvicFloorLevel, pelvicLevel } from '../pelvic-floor/levels';
export {
  activeReminderTimes,
  DEFAULT_PELVIC_FLOOR,
  PELVIC_FLOOR_SITUATIONS,
  type PelvicFloorFocus,
  type PelvicFloorSettings,
  type PelvicFloorSituation,
  pelvicSettings,
  reminderClock,
  setPelvicLevel,
} from '../pelvic-floor/pelvic-settings';
export {
  type PelvicFloorRating,
  type PelvicFloorSession,
  ratePelvicFloorSession,
  recordPelvicFloorSession,
} from '../pelvic-floor/practice-log';
export {
  type PelvicFloorPhase,
  type PelvicFloorPlan,
  type PelvicFloorStep,
  pelvicFloorPlan,
  pelvicPhase,
} from '../pelvic-floor/practice-plan';
export {
  pelvicDaysThisWeek,
  pelvicLevelSuggestion,
  pelvicReviewDue,
  pelvicSetsToday,
} from '../pelvic-floor/practice-progress';
export { PELVIC_SAFETY_NOTES, type PelvicSafetyNote, pelvicSafetyNotes } from '../pelvic-floor/safety-notes';
