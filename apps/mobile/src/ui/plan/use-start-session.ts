import { useCallback } from 'react';
import { showAlert } from '../../device/alert';
import { useDisplay } from '../../display/display-context';
import type { ExtraSession } from '../../domain/training-mix/extra-sessions';
import { activeSessionPlan, noSessionText } from '../../domain/week/light-sessions';
import { useAppActions } from '../../store/app-context';
import { track } from '../telemetry';
import { useStartWorkout } from './use-start-workout';

type StartSession = (session: ExtraSession, saveFirst?: () => Promise<void>) => Promise<void>;

/** Starts a ready session and opens it, or tells why there is none. What has to be saved first is saved only for one. */
export function useStartSession(source: string): StartSession {
  const { current } = useAppActions();
  const { name } = useDisplay();
  const startWorkout = useStartWorkout();
  return useCallback(
    async ({ request, style }, saveFirst) => {
      const now = new Date().toISOString();
      const plan = activeSessionPlan(current(), now, request);
      if (!plan) {
        const { title, body } = noSessionText(current(), now);
        return showAlert(name(title), name(body));
      }
      await startWorkout(plan, async () => {
        await saveFirst?.();
        const { kind, minutes } = request;
        track('active_session_started', { kind, style, minutes, source });
      });
    },
    [current, startWorkout, name, source],
  );
}
