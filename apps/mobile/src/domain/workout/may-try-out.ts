import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  olderAdult,
  type PlanBlock,
  RIR_OF_CAREFUL,
  worksInjury,
  worksSoreArea,
} from '@velmo/training-engine';

/**
 * Whether a set may go on as far as it goes, and the next one be far heavier: not where age, a joint or the plan asks for care,
 * nor in what is done with speed, which gets worse long before the last rep.
 */
export const mayTryOut = (
  { targetRir }: Pick<PlanBlock, 'targetRir'>,
  exercise: ExerciseRecord,
  profile: TrainingProfile,
  now = new Date().toISOString(),
): boolean =>
  targetRir < RIR_OF_CAREFUL &&
  !olderAdult(profile, now) &&
  !worksSoreArea(exercise, profile) &&
  !worksInjury(exercise, profile, now) &&
  !exercise.demands.includes('explosive');
