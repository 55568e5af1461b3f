/*
 * Draws one tappable row: a tinted icon tile, a title with an optional smaller line below it, and
 * a forward chevron. It keeps no state, so what it shows and where a press leads are both up to
 * the caller. Title and second line are also joined into one label for screen readers.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { IconTile } from '../../../ui/controls/IconTile';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type InfoRowProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly sub?: string | undefined;
  /**
   * Tints the icon tile only; without it the theme's primary colour is used, while the chevron
   * stays muted either way.
   */
  readonly color?: string | undefined;
  /** Nothing where its screen doesn't exist. */
  readonly onPress: () => void;
};

/** A fact of the day, with the way to more of it. */
export function InfoRow({ icon, title, sub, color, onPress }: InfoRowProps) {
  const { muted, primary } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, sub)}
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 64, opacity: pressed ? 0.75 : 1 })}
    >
      <Row>
        <IconTile icon={icon} size={44} iconSize={22} color={color ?? primary} />
        <View style={{ flex: 1 }}>
          <Label weight="semibold">{title}</Label>
          {sub && (
            <Label subtle size={13} numberOfLines={2}>
              {sub}
            </Label>
          )}
        </View>
        <Icon mirror name="chevron-forward" size={18} color={muted} />
      </Row>
    </Pressable>
  );
}
