import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { openPath } from '../open-path';
import { usePlan } from './use-plan';
import { useStartWorkout } from './use-start-workout';

/** Starts what the plan has for today. On a day without a workout there is something to choose. */
export function useStartToday(): () => Promise<void> {
  const today = usePlan(false, REGULAR_PLAN);
  const startWorkout = useStartWorkout();
  return async () => {
    if (today.kind === 'workout') await startWorkout(today.plan);
    else openPath('/generate');
  };
}
