import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { pressedByEnter } from '../space-bar';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type TextLinkProps = {
  readonly title: string;
  /** What a screen reader says in place of the title. */
  readonly label?: string | undefined;
  readonly onPress: () => void;
  readonly icon?: IconName | undefined;
  /** "muted" for what only explains, "error" for what takes something away. */
  readonly tone?: 'primary' | 'muted' | 'error' | undefined;
  /** In place of the tone's. */
  readonly color?: string | undefined;
  readonly size?: number | undefined;
  /** In a column it stands at the start of its line instead of in the middle. */
  readonly atStart?: boolean | undefined;
  /** For a screen reader: a link leads somewhere, a button does something. */
  readonly role?: 'link' | 'button' | undefined;
  readonly disabled?: boolean | undefined;
  /** Of one that opens what is below it: whether that is open. */
  readonly expanded?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** Words that can be pressed, as high as a finger needs: the quiet choice under a button, or one beside a title. */
export function TextLink({
  title,
  label = title,
  onPress,
  icon,
  tone = 'primary',
  color: ownColor,
  size = 15,
  atStart = false,
  role = 'link',
  disabled = false,
  expanded,
  testID,
}: TextLinkProps) {
  const { largeMode } = useDisplay();
  const theme = useTheme();
  const color = ownColor ?? theme[tone];
  return (
    <Pressable
      role={role}
      aria-label={spokenLabel(label)}
      {...(expanded !== undefined && { 'aria-expanded': expanded })}
      disabled={disabled}
      testID={testID}
      {...(role === 'link' && pressedByEnter)}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: largeMode ? 56 : 48,
        opacity: disabled ? 0.45 : pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ justifyContent: atStart ? 'flex-start' : 'center', gap: 6 }}>
        {icon && <Icon name={icon} size={size + 3} color={color} />}
        <Label
          center={!atStart}
          size={size}
          weight={tone === 'muted' ? 'medium' : 'semibold'}
          color={color}
          style={{ flexShrink: 1 }}
        >
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}
