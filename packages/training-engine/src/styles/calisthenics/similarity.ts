import type { EquipmentProfile } from '@velmo/contracts';
import type { ExerciseRecord, MuscleContribution } from '@velmo/exercise-catalog';
import { isEquipmentEligible } from '../../basics/kit';
import { SKILL_TIERS } from '../../selection/eligibility';

const HIGHEST_SCORE = 20;

/** How well one exercise stands in for another, 0 to 1. */
export function calisthenicsSimilarity(
  exercise: ExerciseRecord,
  other: ExerciseRecord,
  equipment?: EquipmentProfile,
): number {
  const isSameLadder =
    exercise.calisthenics !== undefined && exercise.calisthenics.ladder === other.calisthenics?.ladder;
  const distance = Math.abs(
    isSameLadder
      ? (exercise.calisthenics?.step ?? 0) - (other.calisthenics?.step ?? 0)
      : SKILL_TIERS.indexOf(exercise.skillTier) - SKILL_TIERS.indexOf(other.skillTier),
  );
  const isTimed = ({ logging }: ExerciseRecord) => logging === 'duration';
  const score =
    4 * sharedMuscles(exercise, other, 'direct') +
    2 * sharedMuscles(exercise, other, 'indirect') +
    (exercise.pattern === other.pattern ? 4 : 0) +
    // The steps right beside an exercise stand in for it best.
    (isSameLadder ? (distance === 1 ? 4 : 2) : 0) +
    2 / (1 + distance) +
    (!equipment || isEquipmentEligible(other, equipment) ? 2 : 0) +
    (exercise.unilateral === other.unilateral ? 1 : 0) +
    (isTimed(exercise) === isTimed(other) ? 1 : 0);
  return Math.round((score / HIGHEST_SCORE) * 1000) / 1000;
}

/** The share of an exercise's muscles of a role that the other trains in the same role. */
function sharedMuscles(
  exercise: ExerciseRecord,
  other: ExerciseRecord,
  role: MuscleContribution['role'],
): number {
  const musclesOf = ({ muscles }: ExerciseRecord) =>
    muscles.filter((muscle) => muscle.role === role).map(({ muscleId }) => muscleId);
  const own = musclesOf(exercise);
  const others = musclesOf(other);
  return own.length > 0 ? own.filter((muscle) => others.includes(muscle)).length / own.length : 0;
}
