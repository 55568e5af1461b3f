import { useCallback, useState } from 'react';
import { onForeground } from '../device/foreground';
import { useWhileShown } from '../store/visibility';

/**
 * The time as an ISO text, taken anew every so often and whenever the user returns to the app or to the screen. No
 * clock runs on a screen that is hidden.
 */
export function useNow(refreshMs = 300_000): string {
  const [clock, setClock] = useState(() => readClock(refreshMs));
  if (clock.refreshMs !== refreshMs) setClock(readClock(refreshMs));

  useWhileShown(
    useCallback(() => {
      const refresh = () => setClock(readClock(refreshMs));
      // On the first draw the time has just been taken.
      setClock((held) => (Date.now() - Date.parse(held.now) < 1000 ? held : readClock(refreshMs)));
      const timer = setInterval(refresh, refreshMs);
      const stopWatching = onForeground(refresh);
      return () => {
        clearInterval(timer);
        stopWatching();
      };
    }, [refreshMs]),
  );

  return clock.now;
}

const readClock = (refreshMs: number) => ({ refreshMs, now: new Date().toISOString() });
