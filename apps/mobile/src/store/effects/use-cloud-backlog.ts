import { useEffect } from 'react';
import { hasCloudBacklog } from '../../domain/cloud/derive-operations';
import { useApp } from '../app-context';

const PAUSE_MS = 100;

/** Queues the history of a new account a slice at a time, so that the app stays quick meanwhile. */
export function useCloudBacklog(): void {
  const { ready, state, update } = useApp();
  useEffect(() => {
    if (!ready || !hasCloudBacklog(state)) return;
    // Any change takes the next slice with it, also one that changes nothing else.
    const later = setTimeout(() => update((latest) => ({ ...latest })).catch(() => undefined), PAUSE_MS);
    return () => clearTimeout(later);
  }, [ready, state, update]);
}
