import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** Tells where the foods below it come from. */
export function SourceLabel({ icon, title }: { readonly icon: IconName; readonly title: string }) {
  const { muted } = useTheme();
  return (
    <Row style={{ gap: 6, paddingTop: 14, paddingBottom: 4 }}>
      <Icon name={icon} size={14} color={muted} />
      <Label subtle size={13} role="heading" style={{ flexShrink: 1 }}>
        {title}
      </Label>
    </Row>
  );
}
