import { spokenLabel } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';

export type MiniStatProps = {
  readonly value: string;
  readonly label: string;
  /** What a screen reader says in their place. */
  readonly spoken?: string | undefined;
  readonly icon?: IconName | undefined;
  /** Of the glyph. */
  readonly color?: string | undefined;
  readonly valueColor?: string | undefined;
  /** Of the figure's letters. */
  readonly size?: number | undefined;
  /** Makes it a tile of this colour. */
  readonly ground?: string | undefined;
};

/** A figure over its name, one of a few in a row. */
export function MiniStat({
  value,
  label,
  spoken = `${label} ${value}`,
  icon,
  color,
  valueColor,
  size = 19,
  ground,
}: MiniStatProps) {
  const { largeMode } = useDisplay();
  return (
    <View
      accessible
      role="group"
      aria-label={spokenLabel(spoken)}
      style={[styles.stat, ground !== undefined && [styles.tile, { backgroundColor: ground }]]}
    >
      {icon && <Icon name={icon} size={18} color={color} />}
      <Label bold center size={size} color={valueColor} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Label>
      <Label subtle center size={12} numberOfLines={largeMode ? undefined : 2}>
        {label}
      </Label>
    </View>
  );
}

const styles = StyleSheet.create({
  stat: { flex: 1, alignItems: 'center', gap: 2 },
  tile: { justifyContent: 'center', paddingHorizontal: 4, paddingVertical: 12, borderRadius: radius.md },
});
