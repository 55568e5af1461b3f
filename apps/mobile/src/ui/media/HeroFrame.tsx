import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useMediaTile } from './media-tile';
import { PauseButton } from './PauseButton';

export const HERO_RADIUS = 24;

/** What every kind of demonstration is given. */
export type DemonstrationProps = {
  readonly exercise: ExerciseRecord;
  readonly height: number;
  readonly dimmed: boolean;
};

export type HeroFrameProps = Omit<DemonstrationProps, 'exercise'> & {
  /** Whether the demonstration is paused; undefined where nothing could move. */
  readonly isPaused: boolean | undefined;
  readonly onPause: (isPaused: boolean) => void;
  readonly children: ReactNode;
};

/** The tile around a demonstration, with the button that stops it. */
export function HeroFrame({ height, dimmed, isPaused, onPause, children }: HeroFrameProps) {
  const tile = useMediaTile(dimmed);
  return (
    <View>
      <View style={[tile, { overflow: 'hidden', height, borderRadius: HERO_RADIUS }]}>{children}</View>
      {isPaused !== undefined && <PauseButton isPaused={isPaused} onPress={() => onPause(!isPaused)} />}
    </View>
  );
}
