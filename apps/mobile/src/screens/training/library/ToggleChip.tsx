/*
 * Draws a pill that acts as a switch whose state belongs to the caller. Being on shows in the
 * border, the icon and the text weight as well as in aria-checked, so colour isn't the only sign.
 * At its least height of 40 it can be pressed over 48, as hitSlop adds 4 on each side.
 */
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

export type ToggleChipProps = {
  readonly title: string;
  /**
   * Seen only while the switch is off; a checkmark takes its place when on.
   */
  readonly icon?: IconName | undefined;
  readonly on: boolean;
  /**
   * Carries no new value, so the caller has to flip the state itself.
   */
  readonly onPress: () => void;
};

/** Switches one thing on and off. */
export function ToggleChip({ title, icon = 'ellipse-outline', on, onPress }: ToggleChipProps) {
  const { ink, line, muted, primary } = useTheme();
  return (
    <Pressable
      role="switch"
      aria-label={title}
      aria-checked={on}
      hitSlop={4}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: 40,
        paddingHorizontal: 10,
        borderWidth: 1.5,
        borderColor: on ? primary : line,
        borderRadius: radius.pill,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ gap: 5 }}>
        <Icon name={on ? 'checkmark-circle' : icon} size={16} color={on ? primary : muted} />
        <Label size={13} weight={on ? 'semibold' : 'regular'} color={on ? ink : muted}>
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}
