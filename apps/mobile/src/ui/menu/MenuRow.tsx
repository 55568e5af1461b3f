/*
 * Lays out one line of a menu: an icon or another leading node, a title with its badge, a
 * subtitle, a value and a trailing node. `MenuRow` decides whether the line can be pressed and
 * what is spoken, and `Content` draws the same layout in both cases. Large mode and the length of
 * the value settle where the value goes.
 */
import { spokenLabel } from '@velmo/localisation';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { IconTile } from '../controls/IconTile';
import { Pressable } from '../controls/Pressable';
import { QuietPill } from '../controls/QuietPill';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type MenuRowProps = {
  readonly icon?: IconName | undefined;
  readonly color?: string | undefined;
  readonly title: string;
  readonly subtitle?: string | undefined;
  /** A tag beside the title: "On", "Optional". */
  readonly badge?: string | undefined;
  /** A short text, such as what is set. */
  readonly value?: string | undefined;
  readonly onPress?: (() => void) | undefined;
  readonly testID?: string | undefined;
  /**
   * Puts the error colour on the title and the icon tile, where it wins over `color`. The value
   * and the chevron keep theirs.
   */
  readonly danger?: boolean | undefined;
  /** Takes the place of the icon. */
  readonly leading?: ReactNode;
  readonly trailing?: ReactNode;
};

/**
 * `memo` compares props one by one by identity, so a row is spared a redraw only if its parent
 * passes the same `onPress`, `leading` and `trailing` again. An inline function or element is new
 * each time.
 */
export const MenuRow = memo(function MenuRow(props: MenuRowProps) {
  const { title, subtitle, badge, value, onPress, testID } = props;
  // With nothing to open, the row is a plain view without a button role, and `Content` leaves out
  // the chevron.
  if (!onPress) {
    return (
      <View testID={testID}>
        <Content {...props} />
      </View>
    );
  }
  // A label on a button is read in place of the texts inside it, so it has to gather them all.
  // What `leading` and `trailing` show isn't part of it.
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, badge, subtitle, value)}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      <Content {...props} />
    </Pressable>
  );
});

/** Letters of a value that fit beside the title on a narrow phone. */
const LONGEST_AT_END = 16;

function Content({
  icon,
  color,
  title,
  subtitle,
  badge,
  value,
  onPress,
  danger = false,
  leading,
  trailing,
}: MenuRowProps) {
  const { largeMode } = useDisplay();
  const { error, muted, primary } = useTheme();
  // "English" has 7 letters and stays at the end of the row; a value of 16 still does, and one of
  // 17 moves under the subtitle. In large mode each value goes below, whatever its length.
  const isBelow = largeMode || (value?.length ?? 0) > LONGEST_AT_END;
  // `leading` gives way to the icon only when it is null or undefined, so `false` leaves the place
  // empty. A subtitle may run to 2 lines, to 4 if there is a value as well, and without limit in
  // large mode.
  return (
    <Row style={{ minHeight: largeMode ? 66 : 56, paddingVertical: 8 }}>
      {leading ?? (icon && <IconTile icon={icon} color={danger ? error : color} />)}
      <View style={{ flex: 1, gap: 2 }}>
        <Row style={{ flexWrap: 'wrap', columnGap: 8, rowGap: 2 }}>
          <Label weight="medium" color={danger ? error : undefined}>
            {title}
          </Label>
          {badge && <QuietPill small title={badge} />}
        </Row>
        {subtitle && (
          <Label subtle size={13} numberOfLines={largeMode ? undefined : value ? 4 : 2}>
            {subtitle}
          </Label>
        )}
        {value && isBelow && (
          <Label size={14} weight="semibold" color={largeMode ? primary : muted}>
            {value}
          </Label>
        )}
      </View>
      {value && !isBelow && (
        <Label subtle size={14} numberOfLines={1} style={{ maxWidth: '38%' }}>
          {value}
        </Label>
      )}
      {trailing}
      {onPress && <Icon mirror name="chevron-forward" size={18} color={muted} />}
    </Row>
  );
}
