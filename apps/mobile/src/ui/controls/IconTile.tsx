import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { useTheme } from '../theme/use-theme';

export type IconTileProps = {
  readonly icon: IconName;
  readonly color?: string | undefined;
  readonly size?: number | undefined;
  readonly iconSize?: number | undefined;
  /** The colour behind the glyph. */
  readonly tone?: string | undefined;
};

/** A glyph on a rounded square. */
export function IconTile({
  icon,
  color,
  size = 38,
  iconSize = Math.round(size * 0.53),
  tone,
}: IconTileProps) {
  const { surface2 } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: Math.round(size * 0.32),
        backgroundColor: tone ?? surface2,
      }}
    >
      <Icon name={icon} color={color} size={iconSize} />
    </View>
  );
}
