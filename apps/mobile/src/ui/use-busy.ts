import { useCallback, useState } from 'react';

/**
 * What a button does, and whether that still goes on. The store's own flag tells of every change of the user's, and
 * another one is no reason to refuse a tap.
 */
export function useBusy<Input extends readonly unknown[]>(
  work: (...input: Input) => Promise<unknown>,
): readonly [isBusy: boolean, run: (...input: Input) => Promise<void>] {
  const [isBusy, setIsBusy] = useState(false);
  const run = useCallback(
    async (...input: Input) => {
      setIsBusy(true);
      try {
        await work(...input);
      } finally {
        setIsBusy(false);
      }
    },
    [work],
  );
  return [isBusy, run];
}
