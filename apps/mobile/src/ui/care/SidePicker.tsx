/*
 * Offers three chips, of which the one matching the value is selected; the choice is held by the
 * caller.
 */
import { useDisplay } from '../../display/display-context';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';

export type Side = 'left' | 'right';

export type SidePickerProps = {
  /**
   * Undefined is the answer No and not a missing one, so No is selected until a side is picked.
   */
  readonly value: Side | undefined;
  readonly onPick: (side: Side | undefined) => void;
};

/** Which side something is true of, if any. */
export function SidePicker({ value, onPick }: SidePickerProps) {
  const { text } = useDisplay();
  return (
    <Row wrap>
      <Chip title={text('لأ', 'No')} selected={value === undefined} onPress={() => onPick(undefined)} />
      <Chip title={text('الشمال', 'Left')} selected={value === 'left'} onPress={() => onPick('left')} />
      <Chip title={text('اليمين', 'Right')} selected={value === 'right'} onPress={() => onPick('right')} />
    </Row>
  );
}
