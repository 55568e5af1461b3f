import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type IconButtonProps = {
  readonly name: IconName;
  readonly onPress: () => void;
  /** What a screen reader says. */
  readonly label: string;
  readonly color?: string | undefined;
  readonly size?: number | undefined;
  readonly filled?: boolean | undefined;
  /** On a rounded square instead of a disc. */
  readonly square?: boolean | undefined;
  readonly disabled?: boolean | undefined;
  /** Quick taps are meant, and each counts: a step up or down, the next month. */
  readonly everyTap?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** A button with a glyph alone. */
export function IconButton({
  name,
  onPress,
  label,
  color,
  size = 22,
  filled = false,
  square = false,
  disabled = false,
  everyTap,
  testID,
}: IconButtonProps) {
  const { largeMode } = useDisplay();
  const { ink, surface2 } = useTheme();
  const diameter = largeMode ? 54 : 44;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label)}
      disabled={disabled}
      everyTap={everyTap}
      testID={testID}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: diameter,
        height: diameter,
        borderRadius: square ? radius.sm : diameter / 2,
        backgroundColor: filled ? surface2 : 'transparent',
        opacity: disabled ? 0.35 : pressed ? 0.6 : 1,
      })}
    >
      <Icon name={name} color={color ?? ink} size={size + (largeMode ? 4 : 0)} />
    </Pressable>
  );
}
