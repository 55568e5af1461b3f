import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type StatTileProps = {
  readonly label: string;
  readonly value: string;
  readonly sub?: string | undefined;
  readonly onPress?: (() => void) | undefined;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
};

/** One figure with its name. Tiles share their row. */
export function StatTile({ label, value, sub, onPress, style, children }: StatTileProps) {
  const { surface } = useTheme();
  const tile = (
    <View
      style={[{ flexGrow: 1, gap: 4, padding: 16, borderRadius: radius.lg, backgroundColor: surface }, style]}
    >
      <Label subtle size={14}>
        {label}
      </Label>
      <Label bold size={22} numberOfLines={1} adjustsFontSizeToFit>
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
  if (!onPress) return <View style={SHARE}>{tile}</View>;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${label} ${value}`)}
      onPress={onPress}
      style={({ pressed }) => [SHARE, pressed && { opacity: 0.8 }]}
    >
      {tile}
    </Pressable>
  );
}

/** On a view around the tile, whose own inset would count against its neighbours. */
const SHARE = { flex: 1, minWidth: 96 };
