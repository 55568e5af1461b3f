import { View } from 'react-native';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

export type BigFigureProps = {
  readonly value: string;
  readonly caption: string;
  readonly size?: number | undefined;
  readonly icon?: { readonly name: IconName; readonly color: string } | undefined;
};

/** One of the few numbers that a card is about. */
export function BigFigure({ value, caption, size = 34, icon }: BigFigureProps) {
  return (
    <View style={{ flex: 1, alignItems: 'center', gap: 2 }}>
      <Row style={{ gap: 4 }}>
        {icon && <Icon name={icon.name} size={size * 0.75} color={icon.color} />}
        <Label bold center size={size} numberOfLines={1} adjustsFontSizeToFit>
          {value}
        </Label>
      </Row>
      <Label subtle center size={12}>
        {caption}
      </Label>
    </View>
  );
}
