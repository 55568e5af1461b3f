import type { TextStyle } from 'react-native';
import { Label, type LabelProps } from '../text/Label';
import { useRunningValue } from '../use-filling';

export type CountingNumberProps = Omit<LabelProps, 'children'> & {
  readonly value: number;
  readonly format: (value: number) => string;
};

/** A number that runs to its new value when it changes. A screen reader gets the new one at once. */
export function CountingNumber({ value, format, style, ...label }: CountingNumberProps) {
  const running = useRunningValue(value, value, 400);
  const isRunning = running !== value;
  return (
    <Label {...label} accessibilityLabel={format(value)} style={[isRunning && EQUAL_DIGITS, style]}>
      {format(isRunning ? Math.round(running) : value)}
    </Label>
  );
}

/** Else what stands beside a running number would shake. A still one reads better without. */
const EQUAL_DIGITS: TextStyle = { fontVariant: ['tabular-nums'] };
