/*
 * Stacks a key to the recovery colours in one narrow column: a swatch with words for either end of
 * the scale, a gradient bar between them, and the colour for missing data at the foot. Bar and
 * swatches take their colours from the body map's constants, so a change there shows here too.
 */
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { RECOVERY_LEGEND_STOPS, RECOVERY_SCALE, RECOVERY_UNKNOWN } from '../body-map/recovery-colors';
import { Label } from '../text/Label';

export type RecoveryLegendProps = {
  /** Of the colour bar. */
  readonly height?: number | undefined;
};

/** Explains the colours of the muscles' recovery, from ready at the top to lighter work. */
export function RecoveryLegend({ height = 220 }: RecoveryLegendProps) {
  const { text } = useDisplay();
  // The bar finds its gradient by id. A generated one keeps two legends on the same web page from
  // using each other's gradient.
  const id = useId();
  return (
    <View style={{ alignItems: 'center', gap: 6, maxWidth: 74 }}>
      <Label center size={11}>
        {text('غالباً جاهز', 'Likely ready')}
      </Label>
      <Swatch color={RECOVERY_SCALE[4]} width={22} height={12} />
      <Svg width={BAR_WIDTH} height={height}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            {RECOVERY_LEGEND_STOPS.map(({ offset, color }) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width={BAR_WIDTH} height={height} rx={BAR_WIDTH / 2} fill={`url(#${id})`} />
      </Svg>
      <Swatch color={RECOVERY_SCALE[0]} width={22} height={12} />
      <Label center size={11}>
        {text('خفّف على العضلة', 'Lighter work')}
      </Label>
      <Swatch color={RECOVERY_UNKNOWN} width={14} height={10} />
      <Label subtle center size={10}>
        {text('مفيش بيانات', 'No data')}
      </Label>
    </View>
  );
}

/**
 * The swatches at both ends of the bar repeat this width as a plain 22, so change them together.
 */
const BAR_WIDTH = 22;

type SwatchProps = {
  /**
   * Reading the scale by index may give undefined as far as the types know; the swatch then keeps
   * its size but has no fill.
   */
  readonly color: string | undefined;
  readonly width: number;
  readonly height: number;
};

function Swatch({ color, width, height }: SwatchProps) {
  return <View style={{ width, height, borderRadius: 3, backgroundColor: color }} />;
}
