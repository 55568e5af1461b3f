import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { IconTile } from '../../../ui/controls/IconTile';
import { Pressable } from '../../../ui/controls/Pressable';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

export type StartTileProps = {
  readonly icon: IconName;
  readonly color: string;
  readonly title: string;
  readonly subtitle: string;
  readonly disabled: boolean;
  readonly onPress: () => void;
};

/** Starts a session with one tap. Two stand in a line. */
export function StartTile({ icon, color, title, subtitle, disabled, onPress }: StartTileProps) {
  const { largeMode } = useDisplay();
  const { surface } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, subtitle)}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => ({
        flexBasis: largeMode ? '100%' : '45%',
        flexGrow: 1,
        gap: 8,
        padding: 14,
        borderRadius: radius.lg,
        backgroundColor: surface,
        opacity: disabled ? 0.45 : pressed ? 0.75 : 1,
      })}
    >
      <Row>
        <IconTile icon={icon} color={color} />
      </Row>
      <Label bold>{title}</Label>
      <Label subtle size={13} numberOfLines={largeMode ? undefined : 2}>
        {subtitle}
      </Label>
    </Pressable>
  );
}
