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
  return (
    <Label {...label} accessibilityLabel={format(value)} style={[EQUAL_DIGITS, style]}>
      {format(running === value ? value : Math.round(running))}
    </Label>
  );
}

/** Else what stands beside the number would shake. */
const EQUAL_DIGITS: TextStyle = { fontVariant: ['tabular-nums'] };
