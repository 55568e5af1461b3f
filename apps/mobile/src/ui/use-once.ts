import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/** Gives an act that runs once at a time, and whether it runs: another call meanwhile does nothing. */
export function useOnce<Input extends readonly unknown[], Result>(
  act: (...input: Input) => Result,
): readonly [run: (...input: Input) => Result | undefined, isRunning: boolean] {
  const [work, setWork] = useState({ isRunning: false });
  const latest = useRef(work);
  // It ends with the redraw: until then a call would act on what stood there before.
  useLayoutEffect(() => {
    latest.current = work;
  }, [work]);
  const run = useCallback(
    (...input: Input) => {
      if (latest.current.isRunning) return undefined;
      const result = act(...input);
      if (!(result instanceof Promise)) return result;
      latest.current = { isRunning: true };
      setWork(latest.current);
      return result.finally(() => setWork({ isRunning: false })) as Result;
    },
    [act],
  );
  return [run, work.isRunning];
}
