/*
 * Draws a heading with an optional icon before it and an optional text button at the far end. The
 * button needs both its words and its handler; with one of them missing, the heading stands alone.
 */
import { spokenLabel } from '@velmo/localisation';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type GroupHeadingProps = {
  readonly title: string;
  readonly icon?: IconName | undefined;
  /** Shown only together with `onAction`. */
  readonly action?: string | undefined;
  readonly onAction?: (() => void) | undefined;
  /**
   * Colours the title and the icon, but not the action, which keeps the primary colour. Without it
   * the icon is muted and the title is left to Label's own colour.
   */
  readonly color?: string | undefined;
  readonly testID?: string | undefined;
};

/** Stands above a card of rows. */
export function GroupHeading({ title, icon, action, onAction, color, testID }: GroupHeadingProps) {
  const { muted, primary } = useTheme();
  // The title's side may shrink, so a long title gives way to the action instead of pushing it out
  // of the row.
  return (
    <Row testID={testID} style={{ justifyContent: 'space-between', marginTop: 6 }}>
      <Row style={{ flexShrink: 1, gap: 8 }}>
        {icon && <Icon name={icon} size={16} color={color ?? muted} />}
        <Label bold size={20} role="heading" color={color} style={{ flexShrink: 1 }}>
          {title}
        </Label>
      </Row>
      {action && onAction && (
        <Pressable
          role="button"
          aria-label={spokenLabel(action)}
          hitSlop={12}
          onPress={onAction}
          style={({ pressed }) => ({ justifyContent: 'center', minHeight: 40, opacity: pressed ? 0.7 : 1 })}
        >
          <Label size={14} weight="semibold" color={primary}>
            {action}
          </Label>
        </Pressable>
      )}
    </Row>
  );
}
