import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { mostHeldKg, mustNotStrain, worksSoreArea } from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';

type Cared = Pick<PlanningRequest, 'profile' | 'now'>;

const SHARE_IN_CARE = 0.5;

/** The heaviest load that plans come to by themselves. */
export const mostHeldBy = (exercise: ExerciseRecord, cared: Cared): number =>
  Math.min(mostHeldKg(exercise), mostHeldInCare(exercise, cared));

/** What nobody is to hold where straining does harm, or where the arms are sore, though they have held more. */
export function mostHeldInCare(exercise: ExerciseRecord, cared: Cared): number {
  return mustNotStrain(cared.profile) || worksSoreArea({ demands: ['armWork'] }, cared)
    ? SHARE_IN_CARE * mostHeldKg(exercise)
    : Number.POSITIVE_INFINITY;
}
