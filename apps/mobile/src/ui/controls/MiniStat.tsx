import { spokenLabel } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';
import { widestWord } from '../text/line-width';
import { radius, textSize } from '../theme/sizes';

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

/** A figure over its name, one of a few in a row, which wraps where a word would break. */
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
  const { enlarged, largeMode } = useDisplay();
  const minWidth =
    widestWord(label, textSize(LABEL_SIZE, enlarged).fontSize) + (ground === undefined ? 0 : 2 * INSET);
  return (
    <View
      accessible
      role="group"
      aria-label={spokenLabel(spoken)}
      style={[styles.stat, { minWidth }, ground !== undefined && [styles.tile, { backgroundColor: ground }]]}
    >
      {icon && <Icon name={icon} size={18} color={color} />}
      <Label bold center size={size} color={valueColor} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Label>
      <Label subtle center size={LABEL_SIZE} numberOfLines={largeMode ? undefined : 2}>
        {label}
      </Label>
    </View>
  );
}

const LABEL_SIZE = 12;
const INSET = 4;

const styles = StyleSheet.create({
  stat: { flex: 1, alignItems: 'center', gap: 2 },
  tile: { justifyContent: 'center', paddingHorizontal: INSET, paddingVertical: 12, borderRadius: radius.md },
});
