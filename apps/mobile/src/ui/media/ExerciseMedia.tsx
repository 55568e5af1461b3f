import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { spokenLabel } from '@velmo/localisation';
import { memo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { resolveV3Media } from '../../domain/training/media/resolve-v3-media';
import { shownMedia } from '../../domain/training/media/shown-media';
import { MediaHero } from './MediaHero';
import { POSITIONS } from './media-texts';
import { MEDIA_THUMB, mediaTileRadius, useMediaTile } from './media-tile';
import { Picture } from './Picture';
import { Placeholder } from './Placeholder';
import { useV3Media } from './use-v3-media';

export type ExerciseMediaProps = {
  readonly exerciseId: string;
  /**
   * "thumb": a small square, for lists. "card": a still as wide as its parent. "hero", the usual one: the same, but it
   * moves, and says what it is.
   */
  readonly variant?: 'thumb' | 'card' | 'hero' | undefined;
  /** Short for the first variant. */
  readonly thumbnail?: boolean | undefined;
  /** The side of a thumb, the height of the others. */
  readonly size?: number | undefined;
  /** For pictures beside words: on a dark screen their white is less bright. */
  readonly dimmed?: boolean | undefined;
  /** A thumb that says nothing, since the words beside it do. The catalog isn't read for it. */
  readonly silent?: boolean | undefined;
};

/** An exercise's picture, or the sign of its kind where it has none. */
export const ExerciseMedia = memo(function ExerciseMedia({
  exerciseId,
  thumbnail = false,
  variant = thumbnail ? 'thumb' : 'hero',
  size,
  dimmed = false,
  silent = false,
}: ExerciseMediaProps) {
  const testID = `exercise-media-${exerciseId}`;
  if (variant === 'thumb') {
    return <Thumb size={size ?? MEDIA_THUMB.row} {...{ exerciseId, dimmed, silent, testID }} />;
  }
  const exercise = exerciseById(exerciseId);
  return (
    <View testID={testID}>
      {exercise && variant === 'card' && <Card exercise={exercise} height={size ?? 160} dimmed={dimmed} />}
      {exercise && variant === 'hero' && (
        // What the user did to one exercise's demonstration says nothing about the next one's.
        <MediaHero key={exerciseId} exercise={exercise} height={size ?? 280} dimmed={dimmed} />
      )}
    </View>
  );
});

/** Lists have thousands of these: it is one element alone, and follows nothing. */
function Thumb({
  exerciseId,
  size,
  dimmed,
  silent,
  testID,
}: {
  readonly exerciseId: string;
  readonly size: number;
  readonly dimmed: boolean;
  readonly silent: boolean;
  readonly testID: string;
}) {
  const { name } = useDisplay();
  const tile = useMediaTile(dimmed);
  const { own, licensed } = shownMedia(exerciseId, resolveV3Media(exerciseId));
  const picture = own?.thumb ?? licensed?.small;
  const radius = mediaTileRadius(size);
  const exercise = silent && picture ? undefined : exerciseById(exerciseId);
  if (!picture) {
    return <Placeholder {...{ size, radius, dimmed, testID }} modality={exercise?.modality} />;
  }
  return (
    <Picture
      source={picture}
      label={exercise && spokenLabel(name(exercise.name))}
      testID={testID}
      style={[tile, { width: size, height: size, borderRadius: radius }]}
    />
  );
}

function Card({
  exercise,
  height,
  dimmed,
}: {
  readonly exercise: ExerciseRecord;
  readonly height: number;
  readonly dimmed: boolean;
}) {
  const { name, text } = useDisplay();
  const tile = useMediaTile(dimmed);
  const { own, licensed } = shownMedia(exercise.id, useV3Media(exercise.id));
  const picture = own?.still ?? licensed?.thumbnail;
  if (!picture) return <Placeholder radius={18} modality={exercise.modality} {...{ height, dimmed }} />;
  return (
    <Picture
      source={picture}
      standBy={own?.thumb}
      label={spokenLabel(`${name(exercise.name)} · ${text(POSITIONS.ar, POSITIONS.en)}`)}
      style={[tile, { width: '100%', height, borderRadius: 18 }]}
    />
  );
}
