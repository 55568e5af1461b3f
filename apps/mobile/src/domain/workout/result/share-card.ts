import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { StrengthRecord } from '@velmo/training-engine';
import type { DisplayState } from '../../../state/display';
import { mascotEnabled } from '../../basics/mascot-moods';
import type { WorkoutResult } from './workout-result';

/** A portrait picture, or a square one for a record. */
export type ShareFormat = 'story' | 'square';

/** What the shared picture shows beside the title. */
export type ShareCardOptions = {
  /** The record and the volume. */
  readonly weights: boolean;
  readonly bodyMap: boolean;
  readonly kivo: boolean;
  readonly username: boolean;
};

/** What a picture takes from a workout's result. */
export type ShareCardFacts = {
  readonly volumeKg?: number;
  /** The set that was the record, as it was lifted: friends take the figure for that. */
  readonly pr?: { readonly exerciseName: string; readonly kg: number; readonly reps: number };
  readonly muscles?: { readonly primary: readonly MuscleId[]; readonly secondary: readonly MuscleId[] };
};

export const defaultShareOptions = (state: Pick<DisplayState, 'mascot'>): ShareCardOptions => ({
  weights: true,
  bodyMap: true,
  kivo: mascotEnabled(state),
  username: false,
});

export function sharePropsFromResult(
  result: WorkoutResult,
  name: (pair: LocalizedText) => string,
): ShareCardFacts {
  const { volumeKgReps, records } = result;
  const best = records
    .filter(({ kg }) => kg > 0)
    .reduce<StrengthRecord | undefined>(
      (most, record) => (most && most.e1rmKg >= record.e1rmKg ? most : record),
      undefined,
    );
  const exercise = best && exerciseById(best.exerciseId);
  const primary = result.muscles.map(({ id }) => id);
  return {
    ...(volumeKgReps > 0 && { volumeKg: volumeKgReps }),
    ...(best && exercise && { pr: { exerciseName: name(exercise.name), kg: best.kg, reps: best.reps } }),
    ...(primary.length > 0 && { muscles: { primary, secondary: result.helping } }),
  };
}
