import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useTheme } from '../theme/use-theme';

export type CheckMarkProps = {
  readonly checked: boolean;
  /** It can't be changed, while what stands beside it stays to be read. */
  readonly dim?: boolean | undefined;
};

/** The box of what one ticks. */
export function CheckMark({ checked, dim = false }: CheckMarkProps) {
  const { bg, muted, success } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 26,
        height: 26,
        borderWidth: 2,
        borderColor: checked ? success : muted,
        borderRadius: 8,
        backgroundColor: checked ? success : 'transparent',
        opacity: dim ? 0.45 : 1,
      }}
    >
      {checked && <Icon name="checkmark" size={18} color={bg} />}
    </View>
  );
}
