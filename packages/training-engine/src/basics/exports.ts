export { engineCatalog } from './catalog-index';
export { isEquipmentEligible, loadedEquipmentId } from './kit';
export { MUSCLE_TEXT } from './names';
export { arNum as arabicNumber } from './numbers';
export type { ReasonToken } from './reason-token';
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
} from './session';
