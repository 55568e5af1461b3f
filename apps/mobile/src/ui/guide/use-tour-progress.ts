import { useMemo } from 'react';
import { tourProgressOf } from '../../domain/guide/tour-progress';
import type { TourProgress } from '../../state/records/tour-progress';
import { useAppActions, useAppState } from '../../store/app-context';

/** How far the tour has come, and the one way to change that. A change settles once it is saved on this phone. */
export function useTourProgress() {
  const { update } = useAppActions();
  const progress = useAppState(tourProgressOf);
  return useMemo(
    () => ({
      progress,
      change: (next: (progress: TourProgress) => TourProgress): Promise<void> =>
        update((state) => ({ ...state, tourProgress: next(tourProgressOf(state)) })),
    }),
    [progress, update],
  );
}
