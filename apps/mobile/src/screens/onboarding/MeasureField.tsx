import type { Ref } from 'react';
import { type TextInput, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Segmented, type SegmentedProps } from '../../ui/controls/Segmented';
import { Row } from '../../ui/layout/Row';
import { Field, type FieldProps } from '../../ui/page/Field';

export type MeasureFieldProps<Unit extends string> = FieldProps & {
  readonly ref?: Ref<TextInput>;
  readonly units: SegmentedProps<Unit>['options'];
  readonly unit: Unit;
  readonly onUnit: (unit: Unit) => void;
};

/** A number with the choice of its unit beside it. */
export function MeasureField<Unit extends string>({
  units,
  unit,
  onUnit,
  ...field
}: MeasureFieldProps<Unit>) {
  const { largeMode } = useDisplay();
  return (
    <Row style={{ alignItems: 'flex-end', gap: 10 }}>
      <Field returnKeyType="done" {...field} />
      <View style={{ width: largeMode ? 150 : 124 }}>
        <Segmented options={units} value={unit} onChange={onUnit} />
      </View>
    </Row>
  );
}
