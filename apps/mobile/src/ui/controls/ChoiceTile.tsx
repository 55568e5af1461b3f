import { spokenLabel } from '@velmo/localisation';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { lineWidth } from '../text/line-width';
import { radius, textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type ChoiceTileProps = {
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly icon?: IconName | undefined;
  readonly selected: boolean;
  /** "radio" where only one of the grid holds. */
  readonly role?: 'checkbox' | 'radio' | undefined;
  readonly onPress: () => void;
  /** Its texts take the lines that they need. */
  readonly whole?: boolean | undefined;
  readonly style?: StyleProp<ViewStyle>;
};

/** One choice of a grid, about three to a line. */
export function ChoiceTile({
  title,
  subtitle,
  icon,
  selected,
  role = 'checkbox',
  onPress,
  whole = false,
  style,
}: ChoiceTileProps) {
  const { enlarged, largeMode } = useDisplay();
  const { ink, muted, primary, soft, surface } = useTheme();
  // Who needs large text needs all of it.
  const lines = largeMode || whole ? undefined : 2;
  const titleSize = largeMode || whole || isLongWord(title) ? 16 : 20;
  const inset = largeMode ? 6 : 10;
  return (
    <Pressable
      role={role}
      aria-label={spokenLabel(subtitle ? `${title} ${subtitle}` : title)}
      aria-checked={selected}
      aria-selected={selected}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => [
        {
          flexBasis: '30%',
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: 4,
          minWidth: isLongWord(title)
            ? lineWidth(title, textSize(titleSize, enlarged).fontSize) + 2 * inset
            : undefined,
          minHeight: 84,
          padding: inset,
          borderWidth: 2,
          borderColor: selected ? primary : 'transparent',
          borderRadius: radius.lg,
          backgroundColor: selected ? soft : surface,
        },
        pressed && { opacity: 0.85 },
        style,
      ]}
    >
      {icon && <Icon name={icon} size={24} color={selected ? primary : muted} />}
      <Label bold center size={titleSize} color={selected ? primary : ink} numberOfLines={lines}>
        {title}
      </Label>
      {subtitle && (
        <Label subtle center size={12} numberOfLines={lines}>
          {subtitle}
        </Label>
      )}
    </Pressable>
  );
}

/** A word can't wrap: it is written smaller, and its tile is as wide as it needs. */
const isLongWord = (title: string) => title.length > 7 && !title.includes(' ');
