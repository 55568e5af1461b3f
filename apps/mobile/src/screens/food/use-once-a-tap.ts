import { useCallback } from 'react';
import { useOneAtATime } from '../../ui/use-one-at-a-time';

const SECOND_TAP_MS = 400;

/**
 * For a button that is still there when its work is done: the second half of a double tap doesn't do it again. The task
 * gives whether anything was done.
 */
export function useOnceATap(): (task: () => Promise<boolean>) => Promise<void> {
  const once = useOneAtATime();
  return useCallback(
    (task) =>
      once(async () => {
        if (await task()) await new Promise((resolve) => setTimeout(resolve, SECOND_TAP_MS));
        return false;
      }),
    [once],
  );
}
