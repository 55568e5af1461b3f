/*
 * Edits a height as one string, whichever unit is in use. Metric shows a single field with plain
 * digits; otherwise two fields share a string such as "5 8", which is split for display and joined
 * again on each keystroke. The parent holds the value, so nothing is kept here but the handle that
 * moves focus to the inches.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { LengthUnit } from '../../domain/person/body/body-units';
import { Field, type FieldProps } from '../page/Field';

type HeightFieldsProps = Omit<FieldProps, 'label' | 'value' | 'onChangeText'> & {
  readonly lengthUnit: LengthUnit;
  /** As `typedHeightCm` reads it. */
  readonly value: string;
  readonly onChangeText: (value: string) => void;
};

/** A height in centimetres, or in feet and inches side by side. */
export function HeightFields({ lengthUnit, value, onChangeText, ...field }: HeightFieldsProps) {
  const { text } = useDisplay();
  const inchField = useRef<TextInput>(null);
  // The caller's props come second and so win over the number pad. In imperial both fields get
  // them, but the feet field keeps Enter for moving on, and the inch field drops the error so that
  // it shows once.
  const number = { keyboardType: 'number-pad', ...field } as const;
  if (lengthUnit === 'metric') {
    return (
      <Field
        {...number}
        label={text('الطول (سم)', 'Height (cm)')}
        placeholder={text('مثلاً ١٧٥', 'e.g. 175')}
        maxLength={3}
        value={value}
        onChangeText={onChangeText}
      />
    );
  }
  // A lone "5" has no second part, hence the empty default.
  const [feet = '', inches = ''] = value.split(' ');
  return (
    <>
      <Field
        {...number}
        label={text('الطول (قدم)', 'Height (ft)')}
        placeholder={text('٥', '5')}
        // Of 5'6" typed here as "56" only the feet are taken, in place of 56 inches.
        maxLength={1}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => inchField.current?.focus()}
        value={feet}
        onChangeText={(typed) => {
          // Trims the end alone: with the feet cleared, " 8" keeps its leading space and the 8 is
          // still read as inches.
          onChangeText(`${typed} ${inches}`.trimEnd());
          // There is no second digit to wait for.
          if (typed !== '') inchField.current?.focus();
        }}
      />
      <Field
        {...number}
        error={undefined}
        ref={inchField}
        label={text('بوصة', 'in')}
        accessibilityLabel={text('الطول (بوصة)', 'Height (in)')}
        placeholder={text('٨', '8')}
        maxLength={2}
        value={inches}
        onChangeText={(typed) => onChangeText(`${feet} ${typed}`.trimEnd())}
      />
    </>
  );
}
