import type { SessionPlan } from '@velmo/training-engine';
import { useCallback } from 'react';
import { useAppActions } from '../../store/app-context';
import { openInPlace, openPath } from '../open-path';
import { isSaved } from './is-saved';

/**
 * Starts a plan and opens it, or the workout that is going on already. What has to be saved first comes before. A screen
 * that only leads up to the workout gives it its place.
 */
export function useStartWorkout({
  inPlace = false,
}: {
  readonly inPlace?: boolean;
} = {}): (plan: SessionPlan, saveFirst?: () => Promise<void>) => Promise<void> {
  const { startWorkout } = useAppActions();
  return useCallback(
    async (plan, saveFirst) => {
      const start = async () => {
        await saveFirst?.();
        await startWorkout(plan);
      };
      if (await isSaved(start())) (inPlace ? openInPlace : openPath)('/workout');
    },
    [startWorkout, inPlace],
  );
}
