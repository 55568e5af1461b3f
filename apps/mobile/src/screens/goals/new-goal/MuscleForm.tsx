import { useDisplay } from '../../../display/display-context';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import type { GoalFormProps } from './goal-form';

/** Working sets for one muscle over a week. */
export function MuscleForm({ draft: { muscle, sets }, onChange }: GoalFormProps) {
  const { text } = useDisplay();
  return (
    <>
      <MuscleMap compact selected={[muscle]} onToggle={(chosen) => onChange({ muscle: chosen })} />
      <Field
        inColumn
        label={text('مجموعات في ٧ أيام (١–٣٠)', 'Sets in 7 days (1–30)')}
        keyboardType="number-pad"
        value={sets}
        onChangeText={(typed) => onChange({ sets: typed })}
      />
      <Label subtle size={14}>
        {text(
          'اختار هدف يناسب برنامجك. الرقم ده مش نصيحة إنك تزوّد التمرين، ولا قياس لنمو العضل.',
          "Choose a goal that fits your program. This number isn't advice to train more, and doesn't measure muscle growth.",
        )}
      </Label>
    </>
  );
}
