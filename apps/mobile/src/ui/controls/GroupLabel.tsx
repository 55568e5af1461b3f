import type { ReactNode } from 'react';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type GroupLabelProps = {
  readonly children: ReactNode;
  readonly icon?: IconName | undefined;
  readonly color?: string | undefined;
};

/** The name of a group of settings. */
export function GroupLabel({ children, icon, color }: GroupLabelProps) {
  const { muted } = useTheme();
  return (
    <Row style={{ gap: 8, marginTop: 4 }}>
      {icon && <Icon name={icon} size={18} color={color ?? muted} />}
      <Label
        subtle
        size={13}
        weight="semibold"
        role="heading"
        color={color}
        style={{ flexShrink: 1, letterSpacing: 0.4 }}
      >
        {children}
      </Label>
    </Row>
  );
}
