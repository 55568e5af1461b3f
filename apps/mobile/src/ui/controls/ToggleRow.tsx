import { Platform, Switch, View } from 'react-native';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { IconTile } from './IconTile';
import { Pressable } from './Pressable';

export type ToggleRowProps = {
  readonly icon?: IconName | undefined;
  readonly color?: string | undefined;
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly value: boolean;
  readonly onValueChange: (value: boolean) => void;
  readonly disabled?: boolean | undefined;
  /** Grey while it is on, beside something that alone may be coloured. */
  readonly quiet?: boolean | undefined;
  /** A remark beside something that matters more. */
  readonly small?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** A setting that is on or off. A press anywhere flips it; keyboards and screen readers reach the switch. */
export function ToggleRow({
  icon,
  color,
  title,
  subtitle,
  value,
  onValueChange,
  disabled = false,
  quiet = false,
  small = false,
  testID,
}: ToggleRowProps) {
  const { line, muted, onHero, primary } = useTheme();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={() => onValueChange(!value)}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      <Row style={{ minHeight: small ? 40 : 56, paddingVertical: small ? 2 : 6 }}>
        {icon && <IconTile icon={icon} color={color} />}
        <View style={{ flex: 1, gap: 2 }}>
          <Label subtle={small} size={small ? 13 : 16} weight={small ? 'regular' : 'medium'}>
            {title}
          </Label>
          {subtitle && (
            <Label subtle size={13}>
              {subtitle}
            </Label>
          )}
        </View>
        <View {...ITS_OWN_PRESS}>
          <Switch
            aria-label={title}
            testID={testID}
            disabled={disabled}
            value={value}
            onValueChange={onValueChange}
            trackColor={{ false: line, true: quiet ? muted : primary }}
            thumbColor={value ? onHero : muted}
            ios_backgroundColor={line}
            {...(Platform.OS === 'web' && {
              activeThumbColor: onHero,
              style: [BROWSER_SWITCH, disabled && { opacity: 0.45 }],
            })}
          />
        </View>
      </Row>
    </Pressable>
  );
}

/** A browser hands a press of the switch on to the row, which would flip it back. */
const ITS_OWN_PRESS = Platform.OS === 'web' && { onClick: (event: MouseEvent) => event.stopPropagation() };

/** A browser's switch is small. */
const BROWSER_SWITCH = { width: 52, height: 28 };
