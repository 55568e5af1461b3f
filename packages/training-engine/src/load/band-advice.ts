import { ladderStepOf } from '@velmo/exercise-catalog';
import type { ReasonToken } from '../basics/reason-token';

const FEW = 0.7;

/** Whether so few of the planned reps went that a band plainly doesn't suit somebody. */
export const isFarTooFew = (reps: number, planned: number): boolean => reps < FEW * planned;

/** What to do about a band with which only a few reps go. On a ladder it helps, so that a heavier one helps more. */
export const otherBandReason = (exerciseId: string): ReasonToken => ({
  code: ladderStepOf(exerciseId) ? 'BAND_HELPS_TOO_LITTLE' : 'BAND_TOO_STRONG',
});
