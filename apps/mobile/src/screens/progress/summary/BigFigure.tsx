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

/** With more letters, as in "٢ من ٤", a figure is drawn smaller: a third of a narrow phone has to hold it. */
const FEW_LETTERS = 4;

/** One of the few numbers that a card is about. */
export function BigFigure({ value, caption, size = 34, icon }: BigFigureProps) {
  const drawn = value.length > FEW_LETTERS && size > 20 ? size * 0.7 : size;
  return (
    <View style={{ flex: 1, alignItems: 'center', gap: 2 }}>
      <Row style={{ gap: 4, minHeight: size * 1.4 }}>
        {icon && <Icon name={icon.name} size={size * 0.75} color={icon.color} />}
        <Label bold center size={drawn} numberOfLines={1} adjustsFontSizeToFit>
          {value}
        </Label>
      </Row>
      <Label subtle center size={12}>
        {caption}
      </Label>
    </View>
  );
}
