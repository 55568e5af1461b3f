/*
 * Draws a grey icon in the middle of a media tile, chosen by the kind of exercise and scaled to
 * the tile's height.
 */
import type { ExerciseModality } from '@velmo/exercise-catalog';
import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { useMediaTile } from './media-tile';

export type PlaceholderProps = {
  /** Without it the tile is as wide as its parent. */
  readonly size?: number | undefined;
  readonly radius: number;
  /**
   * Falls back to `size`, which makes a square when only that is given.
   */
  readonly height?: number | undefined;
  readonly modality?: ExerciseModality | undefined;
  readonly dimmed?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** Stands where an exercise has no picture. */
export function Placeholder({ size, radius, height = size, modality, dimmed, testID }: PlaceholderProps) {
  const tile = useMediaTile(dimmed);
  // This is 42% of the height, held between 18 and 48: a height of 100 gives 42, while 160 would
  // give 67.2 and gets 48. With no height, 56 is assumed, which gives 23.52.
  const iconSize = Math.max(18, Math.min(48, 0.42 * (height ?? 56)));
  return (
    <View
      aria-hidden
      testID={testID}
      style={[
        tile,
        {
          alignItems: 'center',
          justifyContent: 'center',
          width: size ?? '100%',
          height,
          borderRadius: radius,
        },
      ]}
    >
      <Icon name={(modality && ICONS[modality]) ?? 'barbell-outline'} size={iconSize} color="#8A918C" />
    </View>
  );
}

/**
 * A kind left out here gets the barbell, as does a tile without a `modality`.
 */
const ICONS: Partial<Record<ExerciseModality, IconName>> = {
  cardio: 'bicycle-outline',
  mobility: 'body-outline',
  stretch: 'leaf-outline',
  balance: 'footsteps-outline',
  stability: 'body-outline',
  rehab: 'medkit-outline',
};
