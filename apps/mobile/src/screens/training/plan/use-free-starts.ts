import { isTrainingStopped, type SessionPlan } from '@velmo/training-engine';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { chairSessionPlan } from '../../../domain/training/week/light-sessions';
import { emptyPlan } from '../../../domain/workout/live/plan-edits';
import type { AppState } from '../../../state/app-state';
import { useAppActions } from '../../../store/app-context';
import { openPath } from '../../../ui/open-path';
import { useNoSession } from '../../../ui/plan/use-no-session';
import { useStartWorkout } from '../../../ui/plan/use-start-workout';
import { track } from '../../../ui/telemetry';

/**
 * Starts workouts that the plan doesn't hold. One that is going on is opened instead; after a warning sign nothing
 * starts, and `onStopped` tells why.
 */
export function useFreeStarts(onStopped: () => void) {
  const { current } = useAppActions();
  const tellNoSession = useNoSession();
  const startWorkout = useStartWorkout();

  const begin = async (makePlan: (state: AppState, now: string) => SessionPlan | undefined) => {
    const state = current();
    if (activeWorkout(state)) return openPath('/workout');
    if (isTrainingStopped(state)) return onStopped();
    const plan = makePlan(state, new Date().toISOString());
    if (plan) await startWorkout(plan);
  };
  return {
    startEmpty: () =>
      begin((state, now) => emptyPlan(state, now, { ar: 'تمرين حر', en: 'Freestyle workout' })),

    startChair: () =>
      begin((state, now) => {
        const plan = chairSessionPlan(state, now);
        if (!plan) {
          tellNoSession();
          return undefined;
        }
        track('active_session_started', {
          kind: 'chair',
          style: 'seated',
          minutes: plan.durationMinutes,
          source: 'quick',
        });
        return plan;
      }),
  };
}
