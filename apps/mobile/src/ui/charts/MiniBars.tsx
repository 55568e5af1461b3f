/*
 * Draws numbers as rounded bars on a common ground, each over a track of full height. Place,
 * height and highlight are worked out per slot first, and the drawing only reads them. A short
 * series is padded with empty slots on its older side, so the newest value stays in the last slot.
 */
import { View } from 'react-native';
import Svg, { G, Rect } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { accentOutline } from '../theme/edges';
import { useTheme } from '../theme/use-theme';

export type MiniBarsProps = {
  /** From the oldest to the newest. */
  readonly values: readonly number[];
  readonly width?: number | undefined;
  readonly height?: number | undefined;
  readonly highlightLast?: boolean | undefined;
};

/** A strip of small bars; the newest ends the reading direction. */
export function MiniBars({ values, width = 150, height = 64, highlightLast = false }: MiniBarsProps) {
  const { rtl } = useDisplay();
  const theme = useTheme();
  const { accent, primary, surface2 } = theme;
  const slots = Math.max(values.length, MIN_SLOTS);
  const empty = slots - values.length;
  // There is one gap fewer than there are slots: a width of 151 with 14 slots gives (151 - 39) /
  // 14 = 8, so bars start 11 apart.
  const barWidth = (width - GAP * (slots - 1)) / slots;
  // The floor of 1 avoids a division by zero and keeps small values small: 0.5 alone fills half
  // the height.
  const top = Math.max(1, ...values);
  // Mirroring changes only `x`, so the slot order and the highlight hold in both directions. A
  // value of 0 still gets a bar as high as it is wide, a dot that tells it from an empty slot.
  const bars = Array.from({ length: slots }, (_, slot) => ({
    x: (rtl ? slots - 1 - slot : slot) * (barWidth + GAP),
    height: slot < empty ? 0 : Math.max(barWidth, ((values[slot - empty] ?? 0) / top) * height),
    isHighlighted: highlightLast && slot === slots - 1,
  }));
  const shape = { width: barWidth, rx: barWidth / 2 };
  return (
    <View aria-hidden style={{ flexShrink: 1, width, maxWidth: '100%', height }}>
      {/* Where there is less room it is drawn smaller, on the same ground. */}
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="xMidYMax">
        {bars.map((bar) => (
          <G key={bar.x} x={bar.x}>
            <Rect {...shape} height={height} fill={surface2} />
            {bar.height > 0 && (
              <Rect
                {...shape}
                y={height - bar.height}
                height={bar.height}
                fill={bar.isHighlighted ? accent : primary}
                stroke={bar.isHighlighted ? accentOutline(theme) : 'none'}
              />
            )}
          </G>
        ))}
      </Svg>
    </View>
  );
}

const MIN_SLOTS = 14;
const GAP = 3;
