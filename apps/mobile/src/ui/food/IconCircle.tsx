import { View } from 'react-native';
import { FoodIcon } from '../food-icons/FoodIcon';
import { foodBadgeTile } from '../food-icons/food-badge-tile';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { useTheme } from '../theme/use-theme';

export type IconCircleProps = {
  readonly icon?: IconName | undefined;
  readonly color?: string | undefined;
  readonly size?: number | undefined;
  /** The picture of a food, in place of the glyph. */
  readonly emoji?: string | undefined;
};

/** What a row or a tile is about, on a disc. It says nothing to a screen reader: what it stands beside does. */
export function IconCircle({ icon, color, size = 40, emoji }: IconCircleProps) {
  const theme = useTheme();
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[
        {
          alignItems: 'center',
          justifyContent: 'center',
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: theme.surface2,
        },
        emoji && foodBadgeTile(theme),
      ]}
    >
      {emoji && <FoodIcon id={emoji} size={Math.round(size * 0.78)} />}
      {!emoji && icon && <Icon name={icon} size={Math.round(size * 0.5)} color={color} />}
    </View>
  );
}
