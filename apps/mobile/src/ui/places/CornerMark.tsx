import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { useTheme } from '../theme/use-theme';

/** Stands in the end corner of a tile: a tick where it is on, else the given sign. */
export function CornerMark({ on, off }: { readonly on: boolean; readonly off: IconName }) {
  const { rtl } = useDisplay();
  const { muted, primary } = useTheme();
  return (
    <View style={{ position: 'absolute', top: 8, [rtl ? 'left' : 'right']: 8 }}>
      <Icon name={on ? 'checkmark-circle' : off} size={22} color={on ? primary : muted} />
    </View>
  );
}
