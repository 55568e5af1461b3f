import { useEffect } from 'react';
import { publishWatchSnapshot } from '../../domain/workout/watch-publisher';
import { useApp } from '../app-context';

export function useWatch(): void {
  const { ready, state, active } = useApp();
  useEffect(() => {
    // A watch out of reach gets the next change.
    if (ready) publishWatchSnapshot(state, active).catch(() => undefined);
  }, [ready, state, active]);
}
