/*
 * Draws a small pill-shaped key with an icon and a title, whose colours come from the theme and
 * depend on whether it is to stand out.
 */
import { spokenLabel } from '@velmo/localisation';
import { Pressable } from '../../ui/controls/Pressable';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

export type GreyKeyProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly onPress: () => void;
  readonly disabled?: boolean | undefined;
  /** It is what the player will want next. */
  readonly loud?: boolean | undefined;
};

/** A quiet key beside a game. */
export function GreyKey({ icon, title, onPress, disabled = false, loud = false }: GreyKeyProps) {
  // Two pairs belong together: onPrimary on primary when loud, ink on surface2 otherwise. Changing
  // one half alone can make the title hard to read.
  const { ink, onPrimary, primary, surface2 } = useTheme();
  // Icon and title share it. Being disabled doesn't change the colour but the opacity, and 0.4
  // wins over the 0.7 of a press.
  const color = loud ? onPrimary : ink;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title)}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minWidth: 104,
        minHeight: 36,
        paddingHorizontal: 14,
        borderRadius: 18,
        backgroundColor: loud ? primary : surface2,
        opacity: disabled ? 0.4 : pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ justifyContent: 'center', gap: 6 }}>
        <Icon name={icon} size={16} color={color} />
        <Label size={14} weight="semibold" color={color}>
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}
