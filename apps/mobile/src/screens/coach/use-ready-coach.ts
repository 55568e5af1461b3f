import { useEffect } from 'react';
import { inSlices, SLICE_OF_LONG_STEPS_MS } from '../../domain/basics/in-slices';
import { gettingReady } from '../../domain/coach/chat/getting-ready';
import { useAppActions } from '../../store/app-context';

/** Gets the coach ready while the user writes the first message. Each key has its turn in between. */
export function useReadyCoach(): void {
  const { current } = useAppActions();
  useEffect(() => {
    const steps = gettingReady(current().profile, { now: new Date().toISOString() });
    const timer = setTimeout(() => inSlices(steps, () => undefined, SLICE_OF_LONG_STEPS_MS));
    return () => {
      clearTimeout(timer);
      steps.return(undefined);
    };
  }, [current]);
}
