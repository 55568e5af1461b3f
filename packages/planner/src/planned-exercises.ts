import { EXERCISES } from '@velmo/exercise-catalog';
import { engineCatalog } from '@velmo/training-engine';

const REVIEWED_EXERCISES = EXERCISES.filter(({ reviewStatus }) => reviewStatus !== 'sourceImported');
/** The exercises that plans may choose by themselves. */
export const PLANNED_EXERCISES = engineCatalog(
  REVIEWED_EXERCISES.filter(({ autoPlan }) => autoPlan !== false),
);
