export { engineCatalog } from '../basics/catalog-index';
export { isEquipmentEligible, loadedEquipmentId } from '../basics/kit';
export { MUSCLE_TEXT, WEEKDAY_TEXT } from '../basics/names';
export { arNum as arabicNumber } from '../basics/numbers';
export type { ReasonToken } from '../basics/reason-token';
export { remembered } from '../basics/remembered';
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
