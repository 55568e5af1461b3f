import { useEffect, useState } from 'react';
import { onForeground } from '../device/foreground';

/** The time as an ISO text, taken anew every so often and whenever the user returns to the app. */
export function useNow(refreshMs = 300_000): string {
  const [clock, setClock] = useState(() => readClock(refreshMs));
  if (clock.refreshMs !== refreshMs) setClock(readClock(refreshMs));

  useEffect(() => {
    const refresh = () => setClock(readClock(refreshMs));
    const timer = setInterval(refresh, refreshMs);
    const stopWatching = onForeground(refresh);
    return () => {
      clearInterval(timer);
      stopWatching();
    };
  }, [refreshMs]);

  return clock.now;
}

const readClock = (refreshMs: number) => ({ refreshMs, now: new Date().toISOString() });
