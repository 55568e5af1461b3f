import { useCallback, useRef } from 'react';

/**
 * For what a button saves: while one task runs, another press does nothing. One that gives true was the last, since its
 * page is being left; the button can still be tapped until that has slid away.
 */
export function useOneAtATime(): (task: () => Promise<boolean>) => Promise<void> {
  const isRunning = useRef(false);
  return useCallback(async (task) => {
    if (isRunning.current) return;
    isRunning.current = true;
    let isLast = false;
    try {
      isLast = await task();
    } finally {
      isRunning.current = isLast;
    }
  }, []);
}
