import type { SessionPlan } from '@velmo/training-engine';
import { isPlanOutdated } from '../../domain/training/plans/todays-plan';
import { useAppActions } from '../../store/app-context';
import { useStartToday } from './use-start-today';
import { useStartWorkout } from './use-start-workout';

/**
 * Starts the workout that a card shows. Whoever has just changed their place or their days, and taps before the plan for it
 * has come, gets that one.
 */
export function useStartShown(shown: () => SessionPlan): () => Promise<void> {
  const { current } = useAppActions();
  const startWorkout = useStartWorkout();
  const { startToday } = useStartToday((goOn) => goOn());
  return () => (isPlanOutdated(current(), new Date().toISOString()) ? startToday() : startWorkout(shown()));
}
