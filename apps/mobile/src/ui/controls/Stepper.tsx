import { number, spokenLabel } from '@velmo/localisation';
import { type AccessibilityActionEvent, Platform, Pressable, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type StepperProps = {
  readonly label: string;
  readonly value: number;
  readonly min: number;
  readonly max: number;
  readonly step?: number | undefined;
  /** Gets whole numbers only. */
  readonly onChange: (value: number) => void;
  readonly format?: ((value: number) => string) | undefined;
};

/** Changes a whole number between two bounds. */
export function Stepper({ label, value, min, max, step = 1, onChange, format }: StepperProps) {
  const { locale } = useDisplay();
  const { bg } = useTheme();
  const current = Number.isFinite(value) ? value : min;
  const shown = format ? format(current) : number(current, locale);

  const change = (by: number) => onChange(Math.max(min, Math.min(max, Math.round(current + by))));
  const decrease = () => change(-step);
  const increase = () => change(step);
  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    if (nativeEvent.actionName === 'decrement') decrease();
    if (nativeEvent.actionName === 'increment') increase();
  };

  return (
    <View style={{ flex: 1, gap: 6, minWidth: 130 }}>
      <Label subtle size={12} numberOfLines={1}>
        {label}
      </Label>
      <Row
        accessible
        role={SPOKEN_AS}
        aria-label={spokenLabel(`${label}: ${shown}`)}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={act}
        style={{
          justifyContent: 'space-between',
          gap: 6,
          padding: 4,
          borderRadius: radius.pill,
          backgroundColor: bg,
        }}
      >
        <StepButton icon="remove" label={`${label} −`} disabled={current <= min} onPress={decrease} />
        <Label bold center style={{ flex: 1 }}>
          {shown}
        </Label>
        <StepButton icon="add" label={`${label} +`} disabled={current >= max} onPress={increase} />
      </Row>
    </View>
  );
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** On a phone a swipe changes it; in a browser its two buttons do. */
const SPOKEN_AS = Platform.OS === 'web' ? 'group' : 'slider';

type StepButtonProps = {
  readonly icon: IconName;
  readonly label: string;
  readonly disabled: boolean;
  readonly onPress: () => void;
};

function StepButton({ icon, label, disabled, onPress }: StepButtonProps) {
  const { ink, surface2 } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label)}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: 36,
        height: 36,
        borderRadius: 18,
        backgroundColor: surface2,
        opacity: disabled ? 0.35 : pressed ? 0.6 : 1,
      })}
    >
      <Icon name={icon} size={18} color={ink} />
    </Pressable>
  );
}
