/*
 * Puts an input and a unit switch side by side. It holds no state: the caller passes the current
 * unit, and learns of a new pick through onUnit.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Segmented, type SegmentedProps } from '../../ui/controls/Segmented';
import { Row } from '../../ui/layout/Row';

type MeasureFieldProps<Unit extends string> = {
  /**
   * Taken from Segmented's own props, so the options, the current unit and the callback all share
   * one Unit type.
   */
  readonly units: SegmentedProps<Unit>['options'];
  readonly unit: Unit;
  readonly onUnit: (unit: Unit) => void;
  readonly children: ReactNode;
};

/** The field of a measure with the choice of its unit beside it. */
export function MeasureField<Unit extends string>({
  units,
  unit,
  onUnit,
  children,
}: MeasureFieldProps<Unit>) {
  const { largeMode } = useDisplay();
  return (
    <Row style={{ alignItems: 'flex-end', gap: 10 }}>
      {children}
      <View style={{ width: largeMode ? 150 : 124 }}>
        <Segmented options={units} value={unit} onChange={onUnit} />
      </View>
    </Row>
  );
}
