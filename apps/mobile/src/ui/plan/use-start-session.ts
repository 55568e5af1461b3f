import { useCallback, useRef } from 'react';
import { showAlert } from '../../device/alert';
import { useDisplay } from '../../display/display-context';
import type { ExtraSession } from '../../domain/training-mix/extra-sessions';
import { activeSessionPlan, noSessionText } from '../../domain/week/light-sessions';
import { useAppActions } from '../../store/app-context';
import { openPath } from '../open-path';
import { track } from '../telemetry';
import { isSaved } from './is-saved';

type StartSession = (session: ExtraSession, saveFirst?: () => Promise<void>) => Promise<void>;

/**
 * Starts a ready session and opens it, or tells why there is none. What has to be saved first is saved only when there
 * is one. While a session is being started, another press does nothing.
 */
export function useStartSession(source: string): StartSession {
  const { current, startWorkout } = useAppActions();
  const { name } = useDisplay();
  const isStarting = useRef(false);
  return useCallback(
    async ({ request, style }, saveFirst) => {
      if (isStarting.current) return;
      const now = new Date().toISOString();
      const plan = activeSessionPlan(current(), now, request);
      if (!plan) {
        const { title, body } = noSessionText(current(), now);
        return showAlert(name(title), name(body));
      }
      const start = async () => {
        await saveFirst?.();
        const { kind, minutes } = request;
        track('active_session_started', { kind, style, minutes, source });
        await startWorkout(plan);
      };
      isStarting.current = true;
      const isStarted = await isSaved(start());
      isStarting.current = false;
      if (isStarted) openPath('/workout');
    },
    [current, startWorkout, name, source],
  );
}
