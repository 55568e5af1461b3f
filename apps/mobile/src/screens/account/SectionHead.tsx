import { View } from 'react-native';
import { IconTile } from '../../ui/controls/IconTile';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';

export type SectionHeadProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly detail?: string;
  readonly color?: string;
};

/** What a card of the page is about. */
export const SectionHead = ({ icon, title, detail, color }: SectionHeadProps) => (
  <View style={{ gap: 8 }}>
    <Row>
      <IconTile icon={icon} color={color} />
      <Label bold size={17} role="heading" color={color} style={{ flex: 1 }}>
        {title}
      </Label>
    </Row>
    {detail && (
      <Label subtle size={14}>
        {detail}
      </Label>
    )}
  </View>
);
