import { useEffect, useRef, useState } from 'react';
import { useReducedMotion } from './use-reduced-motion';

/**
 * What a ring or a bar shows of its share: it fills from empty when it is first seen, and moves on from there when the
 * share changes. With reduced motion it is there at once.
 */
export function useFilling(share: number): number {
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(0);
  const latest = useRef(0);

  useEffect(() => {
    const from = latest.current;
    if (reducedMotion || from === share) return;
    const start = performance.now();
    const draw = () => {
      const passed = Math.min(1, (performance.now() - start) / FILLING_MS);
      latest.current = passed < 1 ? from + (share - from) * slowingDown(passed) : share;
      setShown(latest.current);
      if (passed < 1) frame = requestAnimationFrame(draw);
    };
    let frame = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(frame);
  }, [share, reducedMotion]);

  return reducedMotion ? share : shown;
}

const FILLING_MS = 300;

const slowingDown = (passed: number) => 1 - (1 - passed) ** 3;
