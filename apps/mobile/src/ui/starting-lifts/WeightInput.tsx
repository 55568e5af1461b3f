/*
 * Pairs a text field for the weight with the name of its unit. The value stays text all the way,
 * so that a half-typed number such as "62." isn't changed under the user's fingers; reading it as
 * a number is left to others.
 */
import { useDisplay } from '../../display/display-context';
import type { LoadUnit } from '../../domain/basics/units/load-units';
import { unitWord } from '../../domain/basics/units/load-units';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { Label } from '../text/Label';
import { fontFamilyFor, fonts } from '../theme/fonts';
import { textSize } from '../theme/sizes';

export type WeightInputProps = {
  /** As it is typed, in western digits: "62.5". */
  readonly value: string;
  /**
   * Gets the field's text at each change. Nothing here checks it, apart from the limit of 6
   * characters, which has room for "102.25".
   */
  readonly onChange: (value: string) => void;
  readonly unit: LoadUnit;
};

/** A weight in large figures, with its unit. */
export function WeightInput({ value, onChange, unit }: WeightInputProps) {
  // The language decides how the figures are made bold: Latin text uses the bold font family,
  // other scripts a font weight.
  const { enlarged, languageTag, text } = useDisplay();
  return (
    <Row style={{ gap: 6 }}>
      <Field
        aria-label={text('الوزن', 'Weight')}
        value={value}
        onChangeText={onChange}
        keyboardType="decimal-pad"
        returnKeyType="done"
        maxLength={6}
        placeholder="–"
        style={{
          ...textSize(34, enlarged),
          minHeight: 56,
          paddingVertical: 0,
          textAlign: 'center',
          ...(fontFamilyFor(languageTag) === 'latin' ? { fontFamily: fonts.bold } : { fontWeight: '700' }),
        }}
      />
      <Label subtle size={15}>
        {unitWord(unit, text)}
      </Label>
    </Row>
  );
}
