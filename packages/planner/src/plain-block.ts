import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  adaptiveReasons,
  adaptiveSide,
  estimateBlockSeconds,
  type PlanBlock,
  type ReasonToken,
} from '@velmo/training-engine';
import type { Today } from './today';

/** A block without a load, done as the user's body allows it: who has one usable arm does one side. */
export function plainBlock(
  exercise: ExerciseRecord,
  dose: Pick<PlanBlock, 'sets' | 'repRange' | 'restSeconds' | 'durationSeconds' | 'targetRir'>,
  { profile: { adaptiveLimits } }: Pick<Today, 'profile'>,
  reasons: readonly ReasonToken[],
): PlanBlock {
  return {
    ...dose,
    exerciseId: exercise.id,
    suggestedLoadKg: null,
    estimatedSeconds: estimateBlockSeconds(dose, exercise),
    sidePolicy: adaptiveSide(exercise, adaptiveLimits).sidePolicy,
    reasons: [...reasons, ...adaptiveReasons(exercise, adaptiveLimits)],
  };
}
