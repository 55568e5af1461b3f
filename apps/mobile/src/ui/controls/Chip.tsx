import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import { controlEdge } from '../theme/edges';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type ChipProps = {
  readonly title: string;
  readonly selected?: boolean | undefined;
  readonly onPress: () => void;
  readonly icon?: IconName | undefined;
  readonly disabled?: boolean | undefined;
  /** Quick taps are meant, and each counts. */
  readonly everyTap?: boolean | undefined;
  /** A tab shows another part of the page. */
  readonly role?: 'button' | 'tab' | undefined;
  readonly testID?: string | undefined;
};

/** One of several choices in a line. */
export function Chip({
  title,
  selected = false,
  onPress,
  icon,
  disabled = false,
  everyTap,
  role = 'button',
  testID,
}: ChipProps) {
  const { largeMode } = useDisplay();
  const theme = useTheme();
  const press = () => {
    trackControl('chip');
    return onPress();
  };
  return (
    <Pressable
      role={role}
      aria-label={spokenLabel(title)}
      aria-selected={selected}
      {...(role === 'tab' ? pressedBySpaceBar : { 'aria-pressed': selected })}
      disabled={disabled}
      everyTap={everyTap}
      hitSlop={{ top: 2, bottom: 2 }}
      testID={testID}
      onPress={press}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minWidth: largeMode ? 54 : 44,
        maxWidth: '100%',
        minHeight: largeMode ? 54 : 44,
        paddingHorizontal: largeMode ? 18 : 16,
        paddingVertical: 9,
        borderRadius: radius.pill,
        borderWidth: 1.5,
        borderColor: selected ? theme.primary : controlEdge(theme),
        backgroundColor: selected ? theme.soft : theme.surface2,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Row style={{ justifyContent: 'center', gap: 6 }}>
        {icon && <Icon name={icon} size={16} color={selected ? theme.primary : theme.muted} />}
        <Label
          size={14}
          weight={selected ? 'semibold' : 'regular'}
          color={selected ? theme.primary : theme.ink}
          style={{ flexShrink: 1 }}
        >
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}
