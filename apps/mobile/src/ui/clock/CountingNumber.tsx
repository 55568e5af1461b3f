import { useEffect, useRef, useState } from 'react';
import type { TextStyle } from 'react-native';
import { Label, type LabelProps } from '../text/Label';
import { useReducedMotion } from '../use-reduced-motion';

export type CountingNumberProps = Omit<LabelProps, 'children'> & {
  readonly value: number;
  readonly format: (value: number) => string;
};

/** A number that runs to its new value when it changes. A screen reader gets the new one at once. */
export function CountingNumber({ value, format, style, ...label }: CountingNumberProps) {
  const shown = useRunningValue(value);
  return (
    <Label {...label} accessibilityLabel={format(value)} style={[EQUAL_DIGITS, style]}>
      {format(shown)}
    </Label>
  );
}

function useRunningValue(value: number): number {
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(value);
  const latest = useRef(value);

  useEffect(() => {
    const from = latest.current;
    const show = (next: number) => {
      latest.current = next;
      setShown(next);
    };
    if (reducedMotion || from === value) {
      show(value);
      return;
    }
    const startedAt = performance.now();
    let frame = requestAnimationFrame(function step(now) {
      const share = Math.min(1, Math.max(0, now - startedAt) / RUN_MS);
      show(share === 1 ? value : Math.round(from + (value - from) * easeOut(share)));
      if (share < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [value, reducedMotion]);

  return shown;
}

/** Else what stands beside the number would shake. */
const EQUAL_DIGITS: TextStyle = { fontVariant: ['tabular-nums'] };

const RUN_MS = 400;
const easeOut = (share: number) => 1 - (1 - share) ** 3;
