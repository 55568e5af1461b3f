/*
 * Draws one choice of a list as a pressable row: an icon on a tile, a title with an optional tag,
 * a line below and something at the end. What is given as `trailing` stands beside the pressable
 * part, not within it, so that a control there takes its own presses and is not swallowed by the
 * row's label. The arrow, by contrast, is inside and presses with the row.
 */
import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { QuietPill, type QuietPillProps } from '../controls/QuietPill';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type MethodRowProps = {
  readonly icon: IconName;
  /** In the theme's `primary` the icon stands on a tint. */
  readonly color: string;
  readonly title: string;
  /**
   * Drawn as a pill after the title, wrapping below it where the line is too short. An empty
   * string draws no pill.
   */
  readonly tag?: string | undefined;
  /**
   * Matters only together with `tag`; left out, it is `success`.
   */
  readonly tagTone?: QuietPillProps['tone'];
  /**
   * Cut after two lines on screen, except in large mode, but the spoken label gets the whole text.
   */
  readonly sub: string;
  readonly onPress: () => void;
  /** In place of the arrow. Null leaves its place empty. */
  readonly trailing?: ReactNode;
  /** No line follows it. */
  readonly last?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** One way of doing something, among others in a list. */
export function MethodRow({
  icon,
  color,
  title,
  tag,
  tagTone = 'success',
  sub,
  onPress,
  trailing,
  last = false,
  testID,
}: MethodRowProps) {
  // Large mode lifts both the limit of two lines and the fixed line height of 17, which would
  // otherwise crowd enlarged letters.
  const { largeMode } = useDisplay();
  // `primary` is compared with `color` as a plain string, so the tint appears only if the caller
  // passes the very value the theme holds.
  const { line, muted, primary, soft, surface2 } = useTheme();
  return (
    <Row
      style={{
        gap: 12,
        minHeight: 58,
        borderBottomWidth: last ? 0 : 1,
        borderBottomColor: line,
      }}
    >
      <Pressable
        role="button"
        aria-label={spokenLabel(title, tag, sub)}
        testID={testID}
        onPress={onPress}
        style={({ pressed }) => ({ flex: 1, paddingVertical: 5, opacity: pressed ? 0.7 : 1 })}
      >
        <Row style={{ gap: 12 }}>
          <View
            style={{
              alignItems: 'center',
              justifyContent: 'center',
              width: 46,
              height: 46,
              borderRadius: 14,
              backgroundColor: color === primary ? soft : surface2,
            }}
          >
            <Icon name={icon} size={24} color={color} />
          </View>
          <View style={{ flex: 1 }}>
            <Row style={{ flexWrap: 'wrap', columnGap: 8, rowGap: 2 }}>
              <Label bold size={15}>
                {title}
              </Label>
              {tag && <QuietPill small title={tag} tone={tagTone} />}
            </Row>
            <Label
              subtle
              size={13}
              numberOfLines={largeMode ? undefined : 2}
              style={!largeMode && { lineHeight: 17 }}
            >
              {sub}
            </Label>
          </View>
          {trailing === undefined && <Icon mirror name="chevron-forward" size={18} color={muted} />}
        </Row>
      </Pressable>
      {trailing}
    </Row>
  );
}
