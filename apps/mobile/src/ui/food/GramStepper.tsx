import { parseNumeric } from '@velmo/localisation';
import { IconButton } from '../controls/IconButton';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { useFilledText } from '../text/use-filled-text';

export type GramStepperProps = {
  /** The grams as text, as they are typed. */
  readonly value: string;
  readonly onChange: (value: string) => void;
  readonly step?: number | undefined;
  readonly label: string;
  /** What is wrong with the amount. */
  readonly error?: string | undefined;
};

/** An amount in grams, typed or stepped. Whoever owns it says which amounts are allowed. */
export function GramStepper({ value, onChange, step = 10, label, error }: GramStepperProps) {
  const filled = useFilledText();
  const current = parseNumeric(value) ?? 0;
  const change = (by: number) => onChange(String(Math.max(1, Math.round(current + by))));
  return (
    <Row style={{ alignItems: 'flex-start', gap: 10 }}>
      <IconButton
        filled
        name="remove"
        label={filled('قلّل {step} جم', 'Minus {step} g', { step })}
        onPress={() => change(-step)}
      />
      <Field
        aria-label={label}
        keyboardType="decimal-pad"
        value={value}
        error={error}
        onChangeText={onChange}
        style={{ textAlign: 'center' }}
      />
      <IconButton
        filled
        name="add"
        label={filled('زوّد {step} جم', 'Plus {step} g', { step })}
        onPress={() => change(step)}
      />
    </Row>
  );
}
