export { PELVIC_FLOOR_DRILLS, type PelvicFloorDrill, type PelvicFloorDrillId, pelvicDrill } from './drills';
export { retireLegacyPelvicCare } from './legacy-care';
export { PELVIC_FLOOR_LEVELS, type PelvicFloorLevel, pelvicLevel } from './levels';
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
} from './pelvic-settings';
export {
  type PelvicFloorRating,
  type PelvicFloorSession,
  ratePelvicFloorSession,
  recordPelvicFloorSession,
} from './practice-log';
export {
  type PelvicFloorPhase,
  type PelvicFloorPlan,
  type PelvicFloorStep,
  pelvicFloorPlan,
  pelvicPhase,
} from './practice-plan';
export {
  pelvicDaysThisWeek,
  pelvicLevelSuggestion,
  pelvicReviewDue,
  pelvicSetsToday,
} from './practice-progress';
export { PELVIC_SAFETY_NOTES, type PelvicSafetyNote, pelvicSafetyNotes } from './safety-notes';
