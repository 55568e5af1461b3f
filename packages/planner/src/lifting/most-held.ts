import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { mostHeldKg, staysEasy } from '@velmo/training-engine';

type Cared = Pick<TrainingProfile, 'careMode'>;

const SHARE_IN_CARE = 0.5;

/** The heaviest load that plans come to by themselves. */
export const mostHeldBy = (exercise: ExerciseRecord, profile: Cared): number =>
  Math.min(mostHeldKg(exercise), mostHeldInCare(exercise, profile));

/** What nobody is to hold where straining does harm, or where the arms are sore, though they have held more. */
export function mostHeldInCare(exercise: ExerciseRecord, profile: Cared): number {
  return staysEasy({ demands: ['armWork'] }, profile)
    ? SHARE_IN_CARE * mostHeldKg(exercise)
    : Number.POSITIVE_INFINITY;
}
