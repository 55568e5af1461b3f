/*
 * Draws the coach's head and shoulders, cut out of the larger drawing by the view box, on a round
 * disc in the theme's colour. The mood changes brows and mouth, while the eyes stay the same dots.
 */
import { memo } from 'react';
import { View } from 'react-native';
import Svg from 'react-native-svg';
import { useSoon } from '../../display/use-soon';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { useTheme } from '../theme/use-theme';
import { Bust } from './drawing/Body';
import { Brows, EyeDots, Mouth } from './drawing/Face';
import { Head } from './drawing/Head';

/** The coach's face on a disc, for small places. It never moves. */
export const MascotAvatar = memo(function MascotAvatar({
  size = 34,
  mood = 'idle',
}: {
  readonly size?: number | undefined;
  readonly mood?: MascotMood;
}) {
  const { avatarDisc } = useTheme();
  // Until this turns true the disc stands alone. It has its full size already, so nothing around
  // it shifts when the face appears.
  const isSoon = useSoon();
  return (
    <View
      aria-hidden
      style={{
        overflow: 'hidden',
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: avatarDisc,
      }}
    >
      {isSoon && (
        <Svg width={size} height={size} viewBox="102 24 116 140">
          <Bust />
          <Head />
          <Brows mood={mood} />
          <Mouth mood={mood} />
          <EyeDots />
        </Svg>
      )}
    </View>
  );
});
