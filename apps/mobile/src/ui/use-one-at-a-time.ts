import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/**
 * For what a button saves: while one task runs, another press does nothing. One that gives true was the last, since its
 * page is being left; the button can still be tapped until that has slid away.
 */
export function useOneAtATime(): (task: () => Promise<boolean>) => Promise<void> {
  const isRunning = useRef(false);
  // Until the page is drawn anew, a press would still act on what stood there before.
  const [done, setDone] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each end is a change
  useLayoutEffect(() => {
    isRunning.current = false;
  }, [done]);
  return useCallback(async (task) => {
    if (isRunning.current) return;
    isRunning.current = true;
    let isLast = false;
    try {
      isLast = await task();
    } finally {
      if (!isLast) setDone((count) => count + 1);
    }
  }, []);
}
