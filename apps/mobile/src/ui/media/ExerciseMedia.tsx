import { exerciseById } from '@velmo/exercise-catalog';
import { memo } from 'react';
import { MEDIA_THUMB, mediaTileRadius } from './media-tile';
import { Placeholder } from './Placeholder';

export type ExerciseMediaProps = {
  readonly exerciseId: string;
  readonly variant: 'thumb';
  readonly size?: number | undefined;
};

/** An exercise's picture: for now the sign of its kind. */
export const ExerciseMedia = memo(function ExerciseMedia({
  exerciseId,
  size = MEDIA_THUMB.row,
}: ExerciseMediaProps) {
  return (
    <Placeholder size={size} radius={mediaTileRadius(size)} modality={exerciseById(exerciseId)?.modality} />
  );
});
