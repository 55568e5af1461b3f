import { spokenLabel } from '@velmo/localisation';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { accentInk } from '../theme/edges';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type QuietPillProps = {
  readonly title: string;
  readonly icon?: IconName | undefined;
  /** Colours the letters, never the ground. */
  readonly tone?: 'muted' | 'success' | 'accent' | 'error' | undefined;
  /** A tag beside a title, instead of a fact in a line of its own. */
  readonly small?: boolean | undefined;
  readonly onPress?: (() => void) | undefined;
  /** What a screen reader says of one that can be pressed, where that is more than its title. */
  readonly label?: string | undefined;
};

/** A fact in passing. One that can be pressed is 48 high to the finger. */
export function QuietPill({
  title,
  icon,
  tone = 'muted',
  small = false,
  onPress,
  label = title,
}: QuietPillProps) {
  const theme = useTheme();
  const color = tone === 'accent' ? accentInk(theme) : theme[tone];
  const pill = (
    <Row
      style={{
        alignSelf: 'flex-start',
        gap: 5,
        maxWidth: '100%',
        minHeight: small ? 22 : 30,
        paddingHorizontal: 10,
        paddingVertical: 2,
        borderRadius: radius.pill,
        backgroundColor: theme.surface2,
      }}
    >
      {icon && <Icon name={icon} size={14} color={color} />}
      <Label center={small} size={small ? 12 : 13} weight="medium" color={color} style={{ flexShrink: 1 }}>
        {title}
      </Label>
    </Row>
  );
  if (!onPress) return pill;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label)}
      hitSlop={{ top: 9, bottom: 9 }}
      onPress={onPress}
      style={({ pressed }) => [{ maxWidth: '100%' }, pressed && { opacity: 0.7 }]}
    >
      {pill}
    </Pressable>
  );
}
