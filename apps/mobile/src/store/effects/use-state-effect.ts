import { type EffectCallback, useEffect } from 'react';
import type { AppState } from '../../state/app-state';
import { useViewSource } from '../app-context';

/**
 * Runs with the loaded state and after each change of it, and draws nothing for that. It comes after the screens have
 * shown the change. What it gives back ends it before the next run.
 */
export function useStateEffect(run: (state: AppState) => ReturnType<EffectCallback>): void {
  const source = useViewSource();
  useEffect(() => {
    let seen: AppState | undefined;
    let end: ReturnType<EffectCallback>;
    let waiting: ReturnType<typeof setTimeout> | undefined;
    const follow = () => {
      waiting = undefined;
      const { ready, state } = source.view();
      if (!ready || state === seen) return;
      seen = state;
      end?.();
      end = run(state);
    };
    const later = () => {
      waiting ??= setTimeout(follow);
    };
    later();
    const stop = source.subscribe(later);
    return () => {
      stop();
      clearTimeout(waiting);
      end?.();
    };
  }, [source, run]);
}
