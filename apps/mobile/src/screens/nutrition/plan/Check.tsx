import { spokenLabel } from '@velmo/localisation';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { controlEdge } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';

type CheckProps = { readonly on: boolean; readonly onPress: () => void; readonly label: string };

/** Ticks a planned food. */
export function Check({ on, onPress, label }: CheckProps) {
  const theme = useTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={on}
      aria-label={spokenLabel(label)}
      hitSlop={8}
      {...pressedBySpaceBar}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: 32,
        height: 32,
        borderWidth: 2,
        borderColor: on ? theme.success : controlEdge(theme),
        borderRadius: 16,
        backgroundColor: on ? theme.success : 'transparent',
        opacity: pressed ? 0.7 : 1,
      })}
    >
      {on && <Icon name="checkmark" size={20} color={theme.bg} />}
    </Pressable>
  );
}
