/*
 * Lets somebody set an amount in grams by typing it or by pressing minus and plus. The amount
 * lives with the parent as text: typed text goes to `onChange` untouched, while a press reads the
 * text as a number, steps it and hands back whole grams. Nothing is kept here between renders.
 */
import { parseNumeric } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../controls/IconButton';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { Label } from '../text/Label';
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
  const { largeMode, rtl, text } = useDisplay();
  const filled = useFilledText();
  // Text that gives no number counts as 0, so a press of plus on it starts at one step, 10 by
  // default.
  const current = parseNumeric(value) ?? 0;
  // A step rounds and never goes below 1: 12.4 plus 10 gives "22", and 5 minus 10 gives "1". Typed
  // amounts skip this floor, so the owner has to check them.
  const change = (by: number) => onChange(String(Math.max(1, Math.round(current + by))));
  return (
    <Row style={{ alignItems: 'flex-start', gap: 10 }}>
      <IconButton
        everyTap
        filled
        name="remove"
        label={filled('قلّل {step} جم', 'Minus {step} g', { step })}
        onPress={() => change(-step)}
      />
      <View style={{ flex: 1 }}>
        <Field
          inColumn
          aria-label={label}
          keyboardType="decimal-pad"
          value={value}
          error={error}
          onChangeText={onChange}
          style={{ textAlign: 'center' }}
        />
        <View
          aria-hidden
          style={[styles.unit, { height: largeMode ? 60 : 50 }, rtl ? { left: 14 } : { right: 14 }]}
        >
          <Label subtle size={14}>
            {text('جم', 'g')}
          </Label>
        </View>
      </View>
      <IconButton
        everyTap
        filled
        name="add"
        label={filled('زوّد {step} جم', 'Plus {step} g', { step })}
        onPress={() => change(step)}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  unit: { position: 'absolute', top: 0, justifyContent: 'center', pointerEvents: 'none' },
});
