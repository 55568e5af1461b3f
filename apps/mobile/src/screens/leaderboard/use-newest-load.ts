import { useCallback, useRef } from 'react';
import { useWhileShown } from '../../store/visibility';

/**
 * Loads when the screen comes into view and whenever `load` is another one; gives the way to load again. `load` hears
 * whether it is still the newest: only that one may change anything.
 */
export function useNewestLoad(load: (isNewest: () => boolean) => Promise<void>): () => Promise<void> {
  const newest = useRef(0);
  const loadAnew = useCallback(() => {
    newest.current += 1;
    const number = newest.current;
    return load(() => number === newest.current);
  }, [load]);

  useWhileShown(
    useCallback(() => {
      // Whoever leaves at once, or taps on through the choices, asks for nothing.
      const timer = setTimeout(loadAnew, 0);
      return () => {
        clearTimeout(timer);
        newest.current += 1;
      };
    }, [loadAnew]),
  );
  return loadAnew;
}
