/*
 * Draws a row that folds out. The caller keeps whether it is open: a tap calls `onToggle`, and the
 * row changes when `open` comes back changed. The arrow, the spoken state and the content below
 * all follow that one value.
 */
import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconTile } from '../controls/IconTile';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type MixRowProps = {
  readonly icon: IconName;
  readonly color: string;
  readonly title: string;
  readonly subtitle: string;
  /**
   * How much of the extra there is, as finished text. It is spoken together with the title, while
   * the subtitle is given as a hint.
   */
  readonly value: string;
  readonly open: boolean;
  readonly onToggle: () => void;
  readonly testID: string;
  /** What is under the row while it is open. */
  readonly children: ReactNode;
};

/** One extra in a list: what it is and how much of it, and its choices once it is opened. */
export function MixRow({
  icon,
  color,
  title,
  subtitle,
  value,
  open,
  onToggle,
  testID,
  children,
}: MixRowProps) {
  // The children stand outside the pressable, so a tap on a choice doesn't fold the row. They are
  // unmounted while it is closed, so state kept inside them is lost; what must last belongs to the
  // caller.
  const { muted, primary } = useTheme();
  return (
    <View style={{ gap: 10, paddingVertical: 4 }}>
      <Pressable
        role="button"
        aria-label={spokenLabel(title, value)}
        accessibilityHint={spokenLabel(subtitle)}
        aria-expanded={open}
        testID={testID}
        onPress={onToggle}
        style={({ pressed }) => ({
          justifyContent: 'center',
          minHeight: 60,
          paddingVertical: 8,
          opacity: pressed ? 0.7 : 1,
        })}
      >
        <Row>
          <IconTile icon={icon} color={color} size={44} />
          <View style={{ flex: 1, gap: 2 }}>
            <Label bold>{title}</Label>
            <Label subtle size={13}>
              {subtitle}
            </Label>
          </View>
          <Label bold size={14} color={primary}>
            {value}
          </Label>
          <Icon name={open ? 'chevron-up' : 'chevron-down'} size={18} color={muted} />
        </Row>
      </Pressable>
      {open && <View style={{ gap: 12, paddingBottom: 8 }}>{children}</View>}
    </View>
  );
}
