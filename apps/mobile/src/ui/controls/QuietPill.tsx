import { spokenLabel } from '@velmo/localisation';
import { Pressable } from 'react-native';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type QuietPillProps = {
  readonly title: string;
  readonly icon?: IconName | undefined;
  /** Colours the letters, never the ground. */
  readonly tone?: 'muted' | 'success' | 'accent' | undefined;
  readonly onPress?: (() => void) | undefined;
};

/** A fact in passing. One that can be pressed is 48 high to the finger. */
export function QuietPill({ title, icon, tone = 'muted', onPress }: QuietPillProps) {
  const theme = useTheme();
  const color = theme[tone];
  const pill = (
    <Row
      style={{
        alignSelf: 'flex-start',
        gap: 5,
        minHeight: onPress ? 30 : 22,
        paddingHorizontal: 10,
        paddingVertical: 2,
        borderRadius: radius.pill,
        backgroundColor: theme.surface2,
      }}
    >
      {icon && <Icon name={icon} size={14} color={color} />}
      <Label size={onPress ? 13 : 12} weight="medium" color={color} style={{ flexShrink: 1 }}>
        {title}
      </Label>
    </Row>
  );
  if (!onPress) return pill;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title)}
      hitSlop={{ top: 9, bottom: 9 }}
      onPress={onPress}
      style={({ pressed }) => [{ maxWidth: '100%' }, pressed && { opacity: 0.7 }]}
    >
      {pill}
    </Pressable>
  );
}
