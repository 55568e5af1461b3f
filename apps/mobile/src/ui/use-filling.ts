import { useEffect, useRef, useState } from 'react';
import { useReducedMotion } from './use-reduced-motion';

/** What a ring or a bar shows of its share: it fills from empty when it is first seen. */
export const useFilling = (share: number): number => useRunningValue(share, 0, 300);

/**
 * A value that runs from `first` to where it belongs, and moves on from there when it changes. With reduced motion it is
 * there at once.
 */
export function useRunningValue(value: number, first: number, durationMs: number): number {
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(first);
  const latest = useRef(first);

  useEffect(() => {
    const from = latest.current;
    if (reducedMotion || from === value) return;
    const start = performance.now();
    const draw = () => {
      const passed = Math.min(1, (performance.now() - start) / durationMs);
      latest.current = passed < 1 ? from + (value - from) * slowingDown(passed) : value;
      setShown(latest.current);
      if (passed < 1) frame = requestAnimationFrame(draw);
    };
    let frame = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(frame);
  }, [value, reducedMotion, durationMs]);

  return reducedMotion ? value : shown;
}

const slowingDown = (passed: number) => 1 - (1 - passed) ** 3;
