/*
 * Draws a round badge in a square of `size` points: an SVG ring that shows a share of a level,
 * with a violet disc of letters in its middle. The progress goes through `fraction` and
 * `useFilling`, and the result sets how long a dash is painted along the ring. The theme decides
 * whether the arc is one stroke or an outlined pair. To a screen reader the whole is a single
 * image, named by `label`.
 */
import { spokenLabel } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { fraction } from '../fraction';
import { Label } from '../text/Label';
import { accentOutline } from '../theme/edges';
import { textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useFilling } from '../use-filling';
import { inkDrop } from './ink-drop';
import { PROFILE_VIOLET } from './profile-violet';

export type LevelAvatarProps = {
  readonly initials: string;
  /** How much of the level is done, from 0 to 1. */
  readonly progress: number;
  readonly size?: number | undefined;
  /** What a screen reader says of the whole. */
  readonly label: string;
};

/** The user's initials inside a ring that fills with the level. */
export function LevelAvatar({ initials, progress, size = 76, label }: LevelAvatarProps) {
  const theme = useTheme();
  const { accent, surface2 } = theme;
  const center = size / 2;
  // A stroke lies half on each side of its path, so the diameter gives up one `STROKE` to keep the
  // ring inside the box. At size 76 the radius is 35.5 and the outer edge falls at 38, just on the
  // border.
  const radius = (size - STROKE) / 2;
  const length = 2 * Math.PI * radius;
  const done = useFilling(fraction(progress));
  // Leaves 8 points on each side: 5 for the ring and 3 of free space between it and the disc.
  const disc = size - 16;
  const fontSize = Math.round(size * 0.36);
  const outline = accentOutline(theme);
  // Later entries are painted over earlier ones, so the outline has to come first. It is 5 wide
  // and the accent 3, which leaves 1 point of outline showing along each edge. The widths also
  // serve as keys and so must differ.
  const arcs =
    outline === 'none'
      ? [{ stroke: accent, strokeWidth: STROKE }]
      : [
          { stroke: outline, strokeWidth: STROKE },
          { stroke: accent, strokeWidth: STROKE - 2 },
        ];
  // At `done` 0 the arc is left out, as round caps would paint a dot even on an empty dash. The
  // gap is a full `length`, so no second dash begins on the same turn. The rotation by -90 degrees
  // moves the start from three o'clock to the top.
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(label)}
      style={[styles.centered, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle cx={center} cy={center} r={radius} fill="none" stroke={surface2} strokeWidth={STROKE} />
        {done > 0 &&
          arcs.map((arc) => (
            <Circle
              key={arc.strokeWidth}
              {...arc}
              cx={center}
              cy={center}
              r={radius}
              fill="none"
              strokeLinecap="round"
              strokeDasharray={[length * done, length]}
              transform={`rotate(-90 ${center} ${center})`}
            />
          ))}
      </Svg>
      {/* The disc doesn't grow with large text, so neither do its letters. */}
      <View style={[styles.centered, styles.disc, { width: disc, height: disc, borderRadius: disc / 2 }]}>
        <Label
          bold
          center
          literal
          color="#FFFFFF"
          style={[textSize(fontSize, false), { transform: [{ translateY: -inkDrop(initials) * fontSize }] }]}
        >
          {initials}
        </Label>
      </View>
    </View>
  );
}

const STROKE = 5;

const styles = StyleSheet.create({
  centered: { alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: PROFILE_VIOLET },
});
