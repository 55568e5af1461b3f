/*
 * Edits the form's age as plain text: up to three characters go to `onChange` unparsed, so an
 * empty or half-typed age can be held.
 */
import { useDisplay } from '../../../display/display-context';
import { Field } from '../../../ui/page/Field';
import type { TargetsFieldsProps } from './fields-props';

export function AgeInYears({ form: { age }, onChange }: TargetsFieldsProps) {
  const { text } = useDisplay();
  return (
    <Field
      inColumn
      keyboardType="number-pad"
      maxLength={3}
      label={text('السن بالسنين', 'Age in years')}
      value={age}
      onChangeText={(typed) => onChange({ age: typed })}
    />
  );
}
