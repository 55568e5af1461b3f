import { EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { SKILL_TIERS } from '@velmo/training-engine';

/**
 * The other forms of exercises that ask at least as much of the body: what hurts or is too hard does so with another grip
 * too, and on the treadmill as on the street.
 */
export const nearForms = (exerciseIds: readonly string[]): string[] =>
  exerciseIds
    .flatMap((id) => exerciseById(id) ?? [])
    .flatMap((exercise) => EXERCISES.filter((other) => isNearForm(other, exercise)).map(({ id }) => id));

const isNearForm = (other: ExerciseRecord, exercise: ExerciseRecord): boolean =>
  other.pattern === exercise.pattern &&
  other.loadSemantics === exercise.loadSemantics &&
  exercise.demands.every((demand) => other.demands.includes(demand)) &&
  (other.bodyweightFraction ?? 0) >= (exercise.bodyweightFraction ?? 0) &&
  SKILL_TIERS.indexOf(other.skillTier) >= SKILL_TIERS.indexOf(exercise.skillTier);
