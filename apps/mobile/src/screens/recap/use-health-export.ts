import { useEffect, useRef } from 'react';
import { writeHealthWorkouts } from '../../domain/person/health/health-device';
import { pendingHealthWorkouts, withExported } from '../../domain/person/health/health-export';
import { useAppActions, useAppState } from '../../store/app-context';
import { trackControl } from '../../ui/telemetry';

/** Sends a finished workout to the phone's health store, where the user wants that and it isn't there yet. */
export function useHealthExport(sessionId: string): void {
  const { current, update } = useAppActions();
  const isOn = useAppState(({ healthExportEnabled }) => healthExportEnabled === true);
  const hasBegun = useRef(false);
  useEffect(() => {
    if (!isOn || hasBegun.current) return;
    const { sessions, sets, healthExported = [], locale } = current();
    const pending = pendingHealthWorkouts({
      sessions: sessions.filter(({ id }) => id === sessionId),
      sets,
      exported: healthExported,
      now: new Date().toISOString(),
      locale,
    });
    if (pending.length === 0) return;
    hasBegun.current = true;
    const send = async () => {
      const sent = await writeHealthWorkouts(pending);
      trackControl('health_workout_sent');
      await update((state) => ({ ...state, healthExported: withExported(state.healthExported, sent) }));
    };
    // The store may be missing or closed to us. The next opening tries again, and the settings tell why.
    send().catch(() => undefined);
  }, [isOn, sessionId, current, update]);
}
