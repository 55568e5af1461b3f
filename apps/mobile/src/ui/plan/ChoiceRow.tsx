/*
 * Draws a labelled group of chips, one for each amount, and hands a tapped amount to `onPick`; the
 * mark moves once the caller passes the new `value`.
 */
import { View } from 'react-native';
import { withHeld } from '../../domain/basics/with-held';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';

export type ChoiceRowProps = {
  readonly label: string;
  readonly values: readonly number[];
  readonly value: number;
  readonly format: (value: number) => string;
  readonly onPick: (value: number) => void;
};

/** A few amounts, one of which holds. */
export function ChoiceRow({ label, values, value, format, onPick }: ChoiceRowProps) {
  // The amount is also the chip's key, so the list must not hold a number twice.
  return (
    <View role="group" aria-label={label} style={{ gap: 8 }}>
      <Label subtle size={13}>
        {label}
      </Label>
      <Row wrap>
        {withHeld(values, value).map((each) => (
          <Chip key={each} title={format(each)} selected={each === value} onPress={() => onPick(each)} />
        ))}
      </Row>
    </View>
  );
}
