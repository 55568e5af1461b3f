import { useMemo } from 'react';
import { hasSeenTip, markTipSeen, resetTips } from '../../domain/guide/seen-tips';
import { useAppActions, useAppState } from '../../store/app-context';

/** The one-time tips that the user has dismissed on this phone. Each change settles once it is saved. */
export function useSeenTips() {
  const { update } = useAppActions();
  const seen = useAppState(({ seenTips }) => seenTips) ?? NONE;
  return useMemo(
    () => ({
      seen,
      isSeen: (id: string): boolean => hasSeenTip(seen, id),
      markSeen: (id: string): Promise<void> =>
        update((state) => {
          const seenTips = markTipSeen(state.seenTips, id);
          return seenTips === state.seenTips ? state : { ...state, seenTips };
        }),
      reset: (): Promise<void> =>
        update((state) => (state.seenTips?.length ? { ...state, seenTips: resetTips() } : state)),
    }),
    [seen, update],
  );
}

const NONE: readonly string[] = [];
