/*
 * Shows two switches, one for weight and one for lengths and distance, and saves each choice at
 * once. Either choice also marks the units as set by hand. The length shown comes from
 * effectiveLengthUnit and not straight from the state.
 */
import { useDisplay } from '../../../display/display-context';
import { effectiveLengthUnit } from '../../../domain/person/body/body-units';
import { useAppState } from '../../../store/app-context';
import { Segmented } from '../../../ui/controls/Segmented';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useChange } from '../use-change';

/** Weights and lengths are chosen apart. */
export function UnitsPicker() {
  const { text } = useDisplay();
  const change = useChange();
  const unit = useAppState((state) => state.unit);
  const lengthUnit = useAppState(effectiveLengthUnit);
  return (
    <>
      <Label>{text('وحدة الوزن', 'Weight units')}</Label>
      <Segmented
        onCard
        options={[
          { id: 'kg', title: text('كيلو', 'kg') },
          { id: 'lb', title: text('رطل', 'lb') },
        ]}
        value={unit}
        onChange={(chosen) => {
          // With kg and cm on show, picking lb saves lb together with metric. Were the length left
          // out, it might follow the weight and change without being touched.
          track('unit_changed', { unit: chosen });
          // What stands below was seen, and stays.
          change({ unit: chosen, lengthUnit, unitPreference: 'manual' });
        }}
      />
      <Label>{text('الطول والمقاسات والمسافة', 'Height, measurements & distance')}</Label>
      <Segmented
        onCard
        options={[
          { id: 'metric', title: text('سم • كم', 'cm • km') },
          { id: 'imperial', title: text('بوصة • ميل', 'in • mi') },
        ]}
        value={lengthUnit}
        onChange={(chosen) => {
          // Only the length is passed here: the weight unit is read straight from the state, so it
          // needs no fixing.
          track('length_unit_changed', { value: chosen });
          change({ lengthUnit: chosen, unitPreference: 'manual' });
        }}
      />
    </>
  );
}
