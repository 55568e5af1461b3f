/*
 * Shows a number between two buttons and asks its owner for a new one; it keeps no value itself.
 * Buttons, held buttons and screen reader actions all end in `change`, which rounds, clamps and
 * calls `onChange`. The display moves only when the owner passes the new `value` back.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { useEffect, useEffectEvent, useState } from 'react';
import { type AccessibilityActionEvent, Platform, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { lineWidth } from '../text/line-width';
import { radius, textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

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

/** Changes a whole number between two bounds, quickly while a button is held. Several share a row, which wraps. */
export function Stepper({ label, value, min, max, step = 1, onChange, format }: StepperProps) {
  const { enlarged, locale } = useDisplay();
  const { bg } = useTheme();
  // NaN or an infinite value counts as the minimum, so the first step up from NaN with a minimum
  // of 2 gives 3.
  const current = Number.isFinite(value) ? value : min;
  const write = format ?? ((one: number) => number(one, locale));
  const shown = write(current);
  // The widest value decides, so that the steppers of a row keep their places while one counts.
  const { fontSize } = textSize(VALUE_SIZE, enlarged);
  // The current value is measured too, because a custom `format` may write a middle value wider
  // than both bounds.
  const widest = Math.max(...[min, current, max].map((one) => lineWidth(write(one), fontSize)));

  // Rounds first, then clamps: 590 + 15 with a maximum of 600 gives 600, and 60 − 2.5 = 57.5 gives
  // 58. The clamp comes last, so whole results rely on whole bounds.
  const change = (by: number) => onChange(Math.max(min, Math.min(max, Math.round(current + by))));
  const decrease = () => change(-step);
  const increase = () => change(step);
  // These actions are not switched off at a bound; there the clamp hands the owner the bound
  // again.
  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    if (nativeEvent.actionName === 'decrement') decrease();
    if (nativeEvent.actionName === 'increment') increase();
  };

  return (
    <View style={{ flex: 1, gap: 6, minWidth: Math.max(MIN_WIDTH, widest + AROUND_VALUE) }}>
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
          gap: GAP,
          padding: INSET,
          borderRadius: radius.pill,
          backgroundColor: bg,
        }}
      >
        <StepButton icon="remove" label={`${label} −`} disabled={current <= min} onPress={decrease} />
        <Label bold center size={VALUE_SIZE} numberOfLines={1} adjustsFontSizeToFit style={{ flex: 1 }}>
          {shown}
        </Label>
        <StepButton icon="add" label={`${label} +`} disabled={current >= max} onPress={increase} />
      </Row>
    </View>
  );
}

const MIN_WIDTH = 130;
const VALUE_SIZE = 16;
const BUTTON = 36;
const GAP = 6;
const INSET = 4;
/**
 * Both sides of the value hold a button, a gap and the inset: 2 × (36 + 6 + 4) = 92.
 */
const AROUND_VALUE = 2 * (BUTTON + GAP + INSET);

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** On a phone a swipe changes it; in a browser its two buttons do. */
const SPOKEN_AS = Platform.OS === 'web' ? 'group' : 'slider';

type StepButtonProps = {
  readonly icon: IconName;
  readonly label: string;
  readonly disabled: boolean;
  readonly onPress: () => void;
};

/**
 * About eleven steps a second while held.
 */
const REPEAT_MS = 90;

function StepButton({ icon, label, disabled, onPress }: StepButtonProps) {
  const { ink, surface2 } = useTheme();
  const [isHeld, setIsHeld] = useState(false);
  // At a bound the button may not tell that it is let go.
  if (isHeld && disabled) setIsHeld(false);
  // Each tick calls the newest `onPress`, which counts from the newest value. A plain closure
  // would keep the value from the start of the hold and send the same result again and again.
  const repeat = useEffectEvent(onPress);
  // Only the start and end of a hold touch the timer, so the renders between ticks don't restart
  // it. The cleanup also stops it when the button unmounts.
  useEffect(() => {
    if (!isHeld) return;
    const timer = setInterval(() => repeat(), REPEAT_MS);
    return () => clearInterval(timer);
  }, [isHeld]);
  return (
    <Pressable
      everyTap
      role="button"
      aria-label={spokenLabel(label)}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      onLongPress={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: BUTTON,
        height: BUTTON,
        borderRadius: BUTTON / 2,
        backgroundColor: surface2,
        opacity: disabled ? 0.35 : pressed ? 0.6 : 1,
      })}
    >
      <Icon name={icon} size={18} color={ink} />
    </Pressable>
  );
}
