import { number, spokenLabel } from '@velmo/localisation';
import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';
import { useHeldPress } from '../use-touch-down';

export type LargeStepperProps = {
  readonly label: string;
  /** Without it nothing is counted yet: the first press gives `min`, or one step. */
  readonly value: number | undefined;
  readonly min: number;
  readonly max: number;
  readonly step?: number | undefined;
  readonly onChange: (value: number) => void;
  readonly format?: ((value: number) => string) | undefined;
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
  stacked = false,
  highlight = false,
}: LargeStepperProps) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const { bg, muted } = theme;
  const shown = value === undefined ? '–' : (format ?? ((one) => number(one, locale)))(value);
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
          borderColor: !highlight ? bg : theme === velmoThemes.dark ? theme.accent : LIME_ON_LIGHT,
          borderRadius: 20,
          backgroundColor: bg,
        },
      ]}
    >
      <Label bold center size={34} color={value === undefined ? muted : undefined}>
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
    <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 }}>
      <Label weight="medium" style={{ flexShrink: 1 }}>
        {label}
      </Label>
      {controls}
    </Row>
  );
}

/** The accent itself can't be seen on white. */
const LIME_ON_LIGHT = '#93AE2B';

type StepKeyProps = {
  readonly icon: IconName;
  readonly label: string;
  readonly disabled: boolean;
  readonly wide: boolean;
  readonly onPress: () => void;
};

function StepKey({ icon, label, disabled, wide, onPress }: StepKeyProps) {
  const { ink, surface2 } = useTheme();
  const { end, ...press } = useHeldPress(onPress);
  // A key that is disabled while it is held never hears that it was let go.
  useEffect(() => {
    if (disabled) end();
  }, [disabled, end]);
  const size = wide ? 64 : 52;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label)}
      disabled={disabled}
      {...press}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: wide ? 20 : size / 2,
        backgroundColor: surface2,
        opacity: disabled ? 0.35 : pressed ? 0.6 : 1,
      })}
    >
      <Icon name={icon} size={24} color={ink} />
    </Pressable>
  );
}
