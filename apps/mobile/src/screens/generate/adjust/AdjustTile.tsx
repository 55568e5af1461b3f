import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

export type AdjustTileProps = {
  readonly label: string;
  readonly value: string;
  readonly icon: IconName;
  /** It differs from what the program says. */
  readonly changed: boolean;
  readonly onPress: () => void;
};

/** One thing that can be changed for this workout. */
export function AdjustTile({ label, value, icon, changed, onPress }: AdjustTileProps) {
  const { largeMode, text } = useDisplay();
  const { muted, primary, surface } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label, value, text('غيّر', 'change'))}
      onPress={onPress}
      style={({ pressed }) => ({
        flexGrow: 1,
        flexShrink: 1,
        // As wide as its words: so five of them just fit a small phone.
        flexBasis: largeMode ? '30%' : 'auto',
        maxWidth: largeMode ? undefined : '30%',
        alignItems: 'center',
        justifyContent: 'center',
        gap: 3,
        minHeight: 76,
        paddingHorizontal: 1,
        paddingVertical: 8,
        borderWidth: 2,
        borderColor: changed ? primary : surface,
        borderRadius: radius.md,
        backgroundColor: surface,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Icon name={icon} size={20} color={muted} />
      <Label subtle center size={11} numberOfLines={1}>
        {label}
      </Label>
      <Label bold center size={12} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Label>
    </Pressable>
  );
}
