import { spokenLabel } from '@velmo/localisation';
import { useContext } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import type { ThemePalette } from '../theme/palettes';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useLongWait } from '../use-long-wait';
import { usePress } from '../use-press';
import { OnRaisedContext } from './on-raised';
import { BarePressable } from './Pressable';

export type ButtonVariant = 'primary' | 'secondary' | 'ghost' | 'accent' | 'danger';

export type ButtonProps = {
  readonly title: string;
  /** What a screen reader says in place of the title. */
  readonly label?: string | undefined;
  readonly onPress: () => void;
  /** Short for the secondary variant. */
  readonly secondary?: boolean | undefined;
  readonly variant?: ButtonVariant | undefined;
  readonly disabled?: boolean | undefined;
  readonly busy?: boolean | undefined;
  readonly icon?: IconName | undefined;
  /** The glyph follows the title. */
  readonly iconAfter?: boolean | undefined;
  readonly mirrorIcon?: boolean | undefined;
  readonly testID?: string | undefined;
  readonly compact?: boolean | undefined;
  readonly style?: StyleProp<ViewStyle>;
};

export function Button({
  title,
  label = title,
  onPress,
  secondary = false,
  variant = secondary ? 'secondary' : 'primary',
  disabled = false,
  busy = false,
  icon,
  iconAfter = false,
  mirrorIcon = false,
  testID,
  compact = false,
  style,
}: ButtonProps) {
  const { largeMode } = useDisplay();
  const { background, ink, lip } = colorsOf(variant, useTheme(), useContext(OnRaisedContext));
  const size = compact ? COMPACT : FULL;
  const act = () => {
    trackControl('button');
    return onPress();
  };
  const [press, isRunning] = usePress(act);
  const isBusy = busy || isRunning;
  const isSlow = useLongWait(isBusy);

  const glyph = icon && (
    <Icon name={icon} mirror={mirrorIcon} color={ink} size={size.icon + (largeMode ? 4 : 0)} />
  );
  const leading = isSlow ? <ActivityIndicator color={ink} /> : glyph;
  return (
    <BarePressable
      role="button"
      aria-label={spokenLabel(label)}
      aria-busy={isBusy}
      disabled={disabled || busy}
      hitSlop={size.hitSlop}
      testID={testID}
      onPress={press}
      style={({ pressed }) => [
        {
          justifyContent: 'center',
          maxWidth: '100%',
          paddingHorizontal: largeMode ? 14 : size.insetX,
          paddingVertical: size.insetY,
          borderRadius: radius.pill,
          backgroundColor: background,
          opacity: disabled ? 0.45 : 1,
        },
        lipStyle(lip, pressed, largeMode ? size.largeHeight : size.height),
        style,
      ]}
    >
      <Row style={{ justifyContent: 'center', gap: 8 }}>
        {!iconAfter && leading}
        <Label bold center size={size.text} color={ink} style={{ flexShrink: 1, letterSpacing: 0.2 }}>
          {title}
        </Label>
        {iconAfter && leading}
      </Row>
    </BarePressable>
  );
}

const FULL = { height: 54, largeHeight: 66, insetX: 22, insetY: 12, text: 16, icon: 22, hitSlop: 0 };
const COMPACT = { height: 40, largeHeight: 52, insetX: 16, insetY: 8, text: 14, icon: 18, hitSlop: 4 };

const LIP = 4;
const PRESSED_LIP = 1;

/** A pressed button sinks into its lip; what stands below it doesn't move. */
function lipStyle(lip: string | undefined, pressed: boolean, minHeight: number): ViewStyle {
  if (!lip) return { minHeight };
  const sunk = pressed ? LIP - PRESSED_LIP : 0;
  return {
    minHeight: minHeight - sunk,
    borderBottomWidth: LIP - sunk,
    borderBottomColor: lip,
    ...(pressed && { marginTop: sunk }),
  };
}

function colorsOf(variant: ButtonVariant, theme: ThemePalette, isOnRaised: boolean) {
  const quiet = isOnRaised ? theme.surface : theme.surface2;
  switch (variant) {
    case 'primary':
      return { background: theme.primary, ink: theme.onPrimary, lip: theme.primaryDeep };
    case 'secondary':
      return { background: quiet, ink: theme.ink, lip: theme.line };
    case 'ghost':
      return { background: 'transparent', ink: theme.primary, lip: undefined };
    case 'accent':
      return { background: theme.accent, ink: theme.onAccent, lip: '#C98500' };
    case 'danger':
      return { background: quiet, ink: theme.error, lip: theme.line };
  }
}
