import { useCallback } from 'react';
import { hasCloudBacklog } from '../../domain/cloud/derive-operations';
import type { AppState } from '../../state/app-state';
import { useAppActions } from '../app-context';
import { attempt } from '../attempt';
import { useStateEffect } from './use-state-effect';

const PAUSE_MS = 100;

/** Queues the history of a new account a slice at a time, so that the app stays quick meanwhile. */
export function useCloudBacklog(): void {
  const { update } = useAppActions();
  const takeNext = useCallback(
    (state: AppState) => {
      if (!hasCloudBacklog(state)) return;
      // Any change takes the next slice with it, also one that changes nothing else.
      const takeSlice = () => attempt('cloud_backlog', () => update((latest) => ({ ...latest })));
      const later = setTimeout(takeSlice, PAUSE_MS);
      return () => clearTimeout(later);
    },
    [update],
  );
  useStateEffect(takeNext);
}
