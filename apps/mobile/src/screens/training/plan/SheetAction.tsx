/*
 * Draws a wide button with a title, an optional subtitle and an icon at the end of the row. It
 * holds no state and hands the press straight to the caller. Colours left out fall back to quiet
 * theme colours, so a caller names them just for the choice that should stand out.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { IconTile } from '../../../ui/controls/IconTile';
import { Pressable } from '../../../ui/controls/Pressable';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

export type SheetActionProps = {
  readonly title: string;
  /**
   * Without it the second line is left out, and the row stays centred in its minimum height of 72.
   */
  readonly subtitle?: string | undefined;
  readonly icon: IconName;
  /** Of the glyph. */
  readonly color?: string | undefined;
  /** Sets the first choice apart from the others. */
  readonly ground?: string | undefined;
  readonly onPress: () => void;
};

/** One large choice of a sheet. */
export function SheetAction({ title, subtitle, icon, color, ground, onPress }: SheetActionProps) {
  // The defaults: muted for the glyph, surface2 for the ground. The icon tile keeps surface,
  // whatever ground is given.
  const { muted, surface, surface2 } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, subtitle)}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: 72,
        padding: 14,
        borderRadius: radius.lg,
        backgroundColor: ground ?? surface2,
        opacity: pressed ? 0.8 : 1,
      })}
    >
      <Row>
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold size={17}>
            {title}
          </Label>
          {subtitle && (
            <Label subtle size={13}>
              {subtitle}
            </Label>
          )}
        </View>
        <IconTile icon={icon} size={44} color={color ?? muted} tone={surface} />
      </Row>
    </Pressable>
  );
}
