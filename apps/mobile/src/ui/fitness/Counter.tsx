import { parseNumeric } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { StepKey } from '../choices/StepKey';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { Label } from '../text/Label';
import { accentEdge } from '../theme/edges';
import { fontFor } from '../theme/fonts';
import { useTheme } from '../theme/use-theme';

export type CounterProps = {
  /** As it was typed; empty while nothing is counted. */
  readonly value: string;
  readonly onChange: (value: string) => void;
  readonly max: number;
  readonly label: string;
  /** It waits for its number. */
  readonly highlight?: boolean | undefined;
};

/** A whole number that one types or counts with two large keys. */
export function Counter({ value, onChange, max, label, highlight = false }: CounterProps) {
  const { languageTag, text } = useDisplay();
  const theme = useTheme();
  const change = (by: number) => {
    const count = Math.round(parseNumeric(value, 0, max) ?? 0);
    onChange(String(Math.min(max, Math.max(0, count + by))));
  };
  return (
    <View style={{ gap: 8 }}>
      <Label subtle size={14}>
        {label}
      </Label>
      <Row style={{ gap: 8 }}>
        <StepKey wide icon="remove" label={text('نقّص واحد', 'One less')} onPress={() => change(-1)} />
        <Field
          aria-label={label}
          value={value}
          onChangeText={onChange}
          placeholder="–"
          inputMode="numeric"
          keyboardType="number-pad"
          maxLength={4}
          style={[
            {
              minHeight: 64,
              paddingVertical: 4,
              borderRadius: 20,
              backgroundColor: theme.bg,
              fontSize: 34,
              textAlign: 'center',
            },
            fontFor(languageTag, 'bold'),
            highlight && { borderWidth: 2, borderColor: accentEdge(theme) },
          ]}
        />
        <StepKey wide icon="add" label={text('زوّد واحد', 'One more')} onPress={() => change(1)} />
      </Row>
    </View>
  );
}
