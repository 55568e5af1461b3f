import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useTheme } from '../theme/use-theme';

const GOLD = '#E9B949';

/** A badge: a gold medal, or the lock of one that is still to be earned. */
export function MedalDisc({ earned }: { readonly earned: boolean }) {
  const { muted } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 52,
        height: 52,
        borderRadius: 26,
        ...(earned
          ? { backgroundColor: GOLD }
          : { borderWidth: 1.5, borderStyle: 'dashed', borderColor: muted }),
      }}
    >
      <Icon
        name={earned ? 'medal' : 'lock-closed'}
        size={earned ? 28 : 18}
        color={earned ? '#171C1A' : muted}
      />
    </View>
  );
}
