/*
 * Draws a round add button with a raised lower edge that sinks when pressed. It does nothing by
 * itself: the caller gives the action and the label that is read out, as the icon has no text.
 */
import { spokenLabel } from '@velmo/localisation';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { useTheme } from '../../../ui/theme/use-theme';

const SIZE = 44;
/**
 * Pressing swaps the border for an equal shift down, and the negative bottom margin takes that
 * shift back. The space used is 0 + 44 + 0 at rest and 3 + 44 - 3 when pressed, so the row around
 * it doesn't move.
 */
const LIP = 3;

/** Logs what its row is about. */
export function AddButton({ label, onPress }: { readonly label: string; readonly onPress: () => void }) {
  const { onPrimary, primary, primaryDeep } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label)}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: SIZE,
        height: SIZE,
        marginTop: pressed ? LIP : 0,
        marginBottom: pressed ? -LIP : 0,
        borderRadius: SIZE / 2,
        borderBottomWidth: pressed ? 0 : LIP,
        borderBottomColor: primaryDeep,
        backgroundColor: primary,
      })}
    >
      <Icon name="add" size={24} color={onPrimary} />
    </Pressable>
  );
}
