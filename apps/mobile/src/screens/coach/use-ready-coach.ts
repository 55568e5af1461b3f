import { useEffect } from 'react';
import { gettingReady } from '../../domain/coach/chat/interpret-coach-local';
import { useAppActions } from '../../store/app-context';

/** Gets the coach ready while the user writes the first message. Each key has its turn between two steps. */
export function useReadyCoach(): void {
  const { current } = useAppActions();
  useEffect(() => {
    const steps = gettingReady(current().profile, { now: new Date().toISOString() });
    let timer = setTimeout(function next() {
      if (!steps.next().done) timer = setTimeout(next);
    });
    return () => clearTimeout(timer);
  }, [current]);
}
