import { useEffect } from 'react';
import { gettingReady } from '../../domain/chat/interpret-coach-local';
import { inSlices } from '../../domain/in-slices';
import { useAppActions } from '../../store/app-context';

/** Gets the coach ready while the user writes the first message. Each key has its turn in between. */
export function useReadyCoach(): void {
  const { current } = useAppActions();
  useEffect(() => {
    const steps = gettingReady(current().profile, { now: new Date().toISOString() });
    const timer = setTimeout(() => inSlices(steps, () => undefined));
    return () => {
      clearTimeout(timer);
      steps.return(undefined);
    };
  }, [current]);
}
