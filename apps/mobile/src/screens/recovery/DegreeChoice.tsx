import { View } from 'react-native';
import { OptionChip } from '../../ui/controls/OptionChip';
import { Row } from '../../ui/layout/Row';

export type DegreeChoiceProps<Value> = {
  /** The question. */
  readonly label: string;
  readonly degrees: readonly { readonly value: Value; readonly title: string }[];
  readonly chosen: Value | undefined;
  readonly onChoose: (value: Value) => void;
};

/** From none to much, two to a line. */
export function DegreeChoice<Value extends string | number>({
  label,
  degrees,
  chosen,
  onChoose,
}: DegreeChoiceProps<Value>) {
  return (
    <Row wrap role="radiogroup" aria-label={label}>
      {degrees.map(({ value, title }) => (
        <View key={value} style={{ flexGrow: 1, flexBasis: '40%' }}>
          <OptionChip title={title} selected={value === chosen} onPress={() => onChoose(value)} />
        </View>
      ))}
    </Row>
  );
}
