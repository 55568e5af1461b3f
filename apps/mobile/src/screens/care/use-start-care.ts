import { careMode, isTrainingStopped } from '@velmo/training-engine';
import { careSessionPlan } from '../../domain/training/plans/care-session-plan';
import { SESSIONS_NEED_CONNECTION } from '../../domain/training/week/light-sessions';
import { useAppActions } from '../../store/app-context';
import { planFetcher } from '../../store/cloud';
import { useNoSession } from '../../ui/plan/use-no-session';
import { useStartWorkout } from '../../ui/plan/use-start-workout';
import { track } from '../../ui/telemetry';

/** Starts today's care session, or tells why there is none. */
export function useStartCare(): () => Promise<void> {
  const { current } = useAppActions();
  const tellNoSession = useNoSession();
  const startWorkout = useStartWorkout();
  const plan = () =>
    careSessionPlan(current(), new Date().toISOString(), careMode(current())?.sessionMinutes);
  return async () => {
    // The plans on this phone may be from before care mode was set up so.
    const isLatest =
      plan() !== null ||
      isTrainingStopped(current()) ||
      !current().cloudOwnerId ||
      (await planFetcher.fetchLatestPlan(current));
    const session = plan();
    if (!session) return tellNoSession(isLatest ? undefined : SESSIONS_NEED_CONNECTION);
    track('care_session_started', {
      minutes: Math.ceil(session.estimatedSeconds / 60),
      source: 'care_screen',
    });
    await startWorkout(session);
  };
}
