import { spokenLabel } from '@velmo/localisation';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type SectionTitleProps = {
  readonly title: string;
  /** 19 above a list. */
  readonly size?: number | undefined;
  /** Shown only together with `onAction`. */
  readonly action?: string | undefined;
  readonly onAction?: (() => void) | undefined;
};

export function SectionTitle({ title, size = 24, action, onAction }: SectionTitleProps) {
  const { primary } = useTheme();
  return (
    <Row style={{ justifyContent: 'space-between', marginTop: 4 }}>
      <Label bold size={size} role="heading" style={{ flexShrink: 1 }}>
        {title}
      </Label>
      {action && onAction && (
        <Pressable
          role="button"
          aria-label={spokenLabel(action)}
          hitSlop={TOUCH_MARGIN}
          onPress={onAction}
          style={({ pressed }) => pressed && { opacity: 0.7 }}
        >
          <Label size={15} weight="medium" color={primary}>
            {action}
          </Label>
        </Pressable>
      )}
    </Row>
  );
}

/** Makes the one line of the action 48 high to the finger. */
const TOUCH_MARGIN = { top: 14, bottom: 14, left: 10, right: 10 };
