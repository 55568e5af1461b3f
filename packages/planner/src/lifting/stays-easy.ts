import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import {
  isBigLift,
  isForTrunkMuscles,
  movesLikeWhatHurt,
  mustNotStrain,
  worksSoreArea,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';

/**
 * Whether an exercise is to stay easy from week to week: it works a sore area, moves as something that hurt of late, or strains a
 * tummy wall that can't bear it.
 */
export const staysEasy = (
  exercise: ExerciseRecord,
  cared: Pick<PlanningRequest, 'profile' | 'now'>,
): boolean =>
  worksSoreArea(exercise, cared) ||
  movesLikeWhatHurt(exercise, cared.profile, cared.now) ||
  (mustNotStrain(cared.profile) && strainsBelly(exercise));

/** Nobody holds their breath to raise an arm to the side, or to bend one joint on a machine. */
const strainsBelly = (exercise: ExerciseRecord): boolean =>
  isBigLift(exercise) || isForTrunkMuscles(exercise) || BRACED.includes(exercise.pattern);
const BRACED: readonly MovementPattern[] = ['carry', 'getup', 'lunge', 'olympic_lift'];
