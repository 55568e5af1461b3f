import { useCallback } from 'react';
import type { ExtraSession } from '../../domain/training/mix/extra-sessions';
import { activeSessionPlan } from '../../domain/training/week/light-sessions';
import { useAppActions } from '../../store/app-context';
import { track } from '../telemetry';
import { useNoSession } from './use-no-session';
import { useStartWorkout } from './use-start-workout';

type StartSession = (session: ExtraSession, saveFirst?: () => Promise<void>) => Promise<void>;

/** Starts a ready session and opens it, or tells why there is none. What has to be saved first is saved only for one. */
export function useStartSession(source: string): StartSession {
  const { current } = useAppActions();
  const tellNoSession = useNoSession();
  const startWorkout = useStartWorkout();
  return useCallback(
    async ({ request, style }, saveFirst) => {
      const plan = activeSessionPlan(current(), new Date().toISOString(), request);
      if (!plan) return tellNoSession();
      await startWorkout(plan, async () => {
        await saveFirst?.();
        const { kind, minutes } = request;
        track('active_session_started', { kind, style, minutes, source });
      });
    },
    [current, startWorkout, tellNoSession, source],
  );
}
