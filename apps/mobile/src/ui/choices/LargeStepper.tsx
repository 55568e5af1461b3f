import { number, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { accentEdge } from '../theme/edges';
import { useTheme } from '../theme/use-theme';
import { StepKey } from './StepKey';

export type LargeStepperProps = {
  readonly label: string;
  /** Without it nothing is counted yet: the first press gives `min`, or one step. */
  readonly value: number | undefined;
  readonly min: number;
  readonly max: number;
  readonly step?: number | undefined;
  readonly onChange: (value: number) => void;
  readonly format?: ((value: number) => string) | undefined;
  /** Stands in place of the figure, as small as words are: "Skip". */
  readonly word?: string | undefined;
  /** The label stands above, and the figure in a field between wide keys. */
  readonly stacked?: boolean | undefined;
  /** It waits for its number. */
  readonly highlight?: boolean | undefined;
};

/** A number that one changes with a thumb, out of breath. A held key runs on. */
export function LargeStepper({
  label,
  value,
  min,
  max,
  step = 1,
  onChange,
  format,
  word,
  stacked = false,
  highlight = false,
}: LargeStepperProps) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const { bg, muted } = theme;
  const shown = word ?? (value === undefined ? '–' : (format ?? ((one) => number(one, locale)))(value));
  const change = (by: number) => {
    const next = Math.min(max, Math.max(min, (value ?? 0) + by));
    if (next !== value) onChange(next);
  };
  const keys = { wide: stacked };
  const figure = (
    <View
      accessible
      role="status"
      aria-label={spokenLabel(`${label}: ${value === undefined ? text('فاضي', 'empty') : shown}`)}
      style={[
        { minWidth: 72, justifyContent: 'center' },
        stacked && {
          flex: 1,
          minHeight: 64,
          borderWidth: 2,
          borderColor: highlight ? accentEdge(theme) : bg,
          borderRadius: 20,
          backgroundColor: bg,
        },
      ]}
    >
      <Label bold center size={word ? 17 : 34} color={word || value === undefined ? muted : undefined}>
        {shown}
      </Label>
    </View>
  );
  const controls = (
    <Row style={{ gap: 8 }}>
      <StepKey
        {...keys}
        icon="remove"
        label={`${label} −`}
        disabled={value === undefined || value <= min}
        onPress={() => change(-step)}
      />
      {figure}
      <StepKey
        {...keys}
        icon="add"
        label={`${label} +`}
        disabled={value !== undefined && value >= max}
        onPress={() => change(step)}
      />
    </Row>
  );
  if (stacked) {
    return (
      <View style={{ gap: 8 }}>
        <Label subtle size={14}>
          {label}
        </Label>
        {controls}
      </View>
    );
  }
  return (
    <Row wrap style={{ justifyContent: 'space-between' }}>
      <Label weight="medium" style={{ flexShrink: 1 }}>
        {label}
      </Label>
      {controls}
    </Row>
  );
}
