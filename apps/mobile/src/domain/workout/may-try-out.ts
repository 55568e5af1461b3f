import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  movesLikeWhatHurt,
  mustNotStrain,
  olderAdult,
  type PlanBlock,
  RIR_OF_CAREFUL,
  worksInjury,
  worksSoreArea,
} from '@velmo/training-engine';

/**
 * Whether a set may go on as far as it goes, and the next one be far heavier: not where age, a joint, the tummy wall or the plan
 * asks for care, nor in what is done with speed, which gets worse long before the last rep.
 */
export const mayTryOut = (
  block: Asked,
  exercise: ExerciseRecord,
  profile: TrainingProfile,
  now = new Date().toISOString(),
): boolean =>
  mayDoMore(block, exercise, profile, now) && !olderAdult(profile, now) && !mustNotStrain(profile);

/** Whether more reps than a set asks for are welcome, with as many left as ever: no age is too old for that. */
export const mayDoMore = (
  { targetRir }: Asked,
  exercise: ExerciseRecord,
  profile: TrainingProfile,
  now = new Date().toISOString(),
): boolean =>
  targetRir < RIR_OF_CAREFUL &&
  !worksSoreArea(exercise, { profile, now }) &&
  !worksInjury(exercise, profile, now) &&
  !movesLikeWhatHurt(exercise, profile, now) &&
  !exercise.demands.includes('explosive');

type Asked = Pick<PlanBlock, 'targetRir'>;
