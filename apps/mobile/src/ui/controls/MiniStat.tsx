import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';

export type MiniStatProps = {
  readonly value: string;
  readonly label: string;
  readonly icon?: IconName | undefined;
  readonly color?: string | undefined;
};

/** A figure over its name, one of a few in a row. */
export function MiniStat({ value, label, icon, color }: MiniStatProps) {
  const { largeMode } = useDisplay();
  return (
    <View
      accessible
      role="group"
      aria-label={spokenLabel(`${label} ${value}`)}
      style={{ flex: 1, alignItems: 'center', gap: 2 }}
    >
      {icon && <Icon name={icon} size={18} color={color} />}
      <Label bold center size={19} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Label>
      <Label subtle center size={12} numberOfLines={largeMode ? undefined : 2}>
        {label}
      </Label>
    </View>
  );
}
