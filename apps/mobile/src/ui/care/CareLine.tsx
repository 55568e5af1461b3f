/*
 * Draws one line of advice with an icon before it; the text takes the rest of the width, and the
 * icon stays at the first line when the text wraps.
 */
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type CareLineProps = {
  readonly icon: IconName;
  /**
   * A plain string, so the caller picks the language first.
   */
  readonly children: string;
  /** Of the sign. */
  readonly color?: string | undefined;
};

/** A sentence to mind while one moves. */
export function CareLine({ icon, children, color }: CareLineProps) {
  const { muted } = useTheme();
  return (
    <Row style={{ alignItems: 'flex-start', gap: 8 }}>
      <Icon name={icon} size={18} color={color ?? muted} />
      <Label subtle size={14} style={{ flex: 1 }}>
        {children}
      </Label>
    </Row>
  );
}
