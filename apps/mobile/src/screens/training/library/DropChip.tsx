/*
 * Draws a chip that shows a filter's title with its current choice and reports a press, so that
 * the caller can open the list. It keeps no state: a value switches the border, text and chevron
 * to the success colour.
 */
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

export type DropChipProps = {
  readonly title: string;
  /** What is chosen. */
  readonly value: string | undefined;
  readonly onPress: () => void;
};

/** Opens a list to choose from. */
export function DropChip({ title, value, onPress }: DropChipProps) {
  const { ink, line, muted, success, surface } = useTheme();
  // The same text is shown and spoken: "Muscle" with "Chest" gives "Muscle: Chest", and without a
  // value just "Muscle". It may wrap, since the chip has a least height rather than a fixed one
  // and can't grow wider than its row.
  const shown = value ? `${title}: ${value}` : title;
  return (
    <Pressable
      role="button"
      aria-label={shown}
      aria-haspopup="dialog"
      onPress={onPress}
      style={({ pressed }) => ({
        flexGrow: 1,
        justifyContent: 'center',
        maxWidth: '100%',
        minHeight: 44,
        paddingHorizontal: 12,
        borderWidth: 1.5,
        borderColor: value ? success : line,
        borderRadius: radius.sm,
        backgroundColor: surface,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ justifyContent: 'center', gap: 6 }}>
        <Label size={14} weight="medium" color={value ? success : ink} style={{ flexShrink: 1 }}>
          {shown}
        </Label>
        <Icon name="chevron-down" size={16} color={value ? success : muted} />
      </Row>
    </Pressable>
  );
}
