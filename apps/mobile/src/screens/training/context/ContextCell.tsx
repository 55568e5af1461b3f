/*
 * Draws one pressable cell of a bar: a small icon and label above, the value with a chevron below.
 * It holds no state, so the parent supplies both the shown and the spoken text and handles the
 * press.
 */
import { spokenLabel } from '@velmo/localisation';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type ContextCellProps = {
  readonly icon: IconName;
  readonly label: string;
  readonly value: string;
  /**
   * Read out in place of the label and value, so it has to contain the value itself.
   */
  readonly a11y: string;
  /** It has a row of its own. */
  readonly stacked: boolean;
  /** It is cut before the others are: its value may be of any length. */
  readonly yields?: boolean | undefined;
  /** Nothing where its screen doesn't exist. */
  readonly onPress: () => void;
};

/**
 * Side by side, cells share the width by flex; stacked, they take no flex at all. A yielding cell
 * shrinks 100 times as readily: with three cells of equal natural width that are 102 too wide
 * together, it gives up 100 and the others 1 each.
 */
export function ContextCell({
  icon,
  label,
  value,
  a11y,
  stacked,
  yields = false,
  onPress,
}: ContextCellProps) {
  const { muted } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(a11y)}
      onPress={onPress}
      style={({ pressed }) => ({
        ...(!stacked && { flexGrow: 1, flexShrink: yields ? 100 : 1 }),
        justifyContent: 'center',
        gap: 4,
        minHeight: 64,
        paddingHorizontal: stacked ? 12 : 10,
        paddingVertical: 8,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ gap: 5 }}>
        <Icon name={icon} size={13} color={muted} />
        <Label subtle size={12} numberOfLines={1} style={{ flexShrink: 1 }}>
          {label}
        </Label>
      </Row>
      <Row style={{ gap: 4 }}>
        <Label bold size={15} numberOfLines={1} style={{ flexShrink: 1 }}>
          {value}
        </Label>
        <Icon name="chevron-down" size={14} color={muted} />
      </Row>
    </Pressable>
  );
}
