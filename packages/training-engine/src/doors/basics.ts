export { engineCatalog } from '../basics/catalog-index';
export { countedText } from '../basics/counted-text';
export { dayReader } from '../basics/day-reader';
export { chosenKit, isEquipmentEligible, loadedEquipmentId } from '../basics/kit';
export { MUSCLE_TEXT, WEEKDAY_TEXT } from '../basics/names';
export { arNum as arabicNumber } from '../basics/numbers';
export { PAIN_REGION_PATTERNS, patternsOutToday } from '../basics/pain-region-patterns';
export {
  type BlockAlternative,
  type PlanBundle,
  type PlanBundleDay,
  type PlanDecision,
  planBundleSchema,
  type ReadySession,
  type RestOption,
} from '../basics/plan-bundle';
export { asToldToday, isEasedToday, type ReasonToken } from '../basics/reason-token';
export {
  type CardioTarget,
  type ExerciseGroup,
  exerciseGroupSchema,
  type LoadSuggestion,
  type PlanBlock,
  type PlannerInput,
  type SessionPlan,
  type SetPlan,
  type Tempo,
  type TrainingFeedback,
  type WorkoutSession,
  workoutSessionSchema,
} from '../basics/session';
export { asWritten, listedTexts, textList } from '../basics/text-list';
