import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';
import { lineWidth, widestWord } from '../text/line-width';
import { radius, textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type StatTileProps = {
  readonly label: string;
  readonly value: string;
  readonly sub?: string | undefined;
  readonly onPress?: (() => void) | undefined;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
};

/** One figure with its name. Tiles share their row, which wraps. */
export function StatTile({ label, value, sub, onPress, style, children }: StatTileProps) {
  const { enlarged } = useDisplay();
  const { surface } = useTheme();
  // On a view around the tile, whose own inset would count against its neighbours.
  const share = { flex: 1, minWidth: Math.max(MIN_WIDTH, roomFor(label, value, enlarged)) };
  const tile = (
    <View
      style={[
        { flexGrow: 1, gap: 4, padding: INSET, borderRadius: radius.lg, backgroundColor: surface },
        style,
      ]}
    >
      <Label subtle size={LABEL_SIZE}>
        {label}
      </Label>
      <Label bold size={VALUE_SIZE} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Label>
      {sub !== undefined && (
        <Label subtle size={13}>
          {sub}
        </Label>
      )}
      {children}
    </View>
  );
  if (!onPress) return <View style={share}>{tile}</View>;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${label} ${value}`)}
      onPress={onPress}
      style={({ pressed }) => [share, pressed && { opacity: 0.8 }]}
    >
      {tile}
    </Pressable>
  );
}

/** Keeps words and figures whole: a row that wraps gives a tile that needs more a line of its own. */
function roomFor(label: string, value: string, enlarged: boolean): number {
  const widest = Math.max(
    widestWord(label, textSize(LABEL_SIZE, enlarged).fontSize),
    lineWidth(value, textSize(VALUE_SIZE, enlarged).fontSize),
  );
  return widest + 2 * INSET;
}

const MIN_WIDTH = 96;
const INSET = 16;
const LABEL_SIZE = 14;
const VALUE_SIZE = 22;
