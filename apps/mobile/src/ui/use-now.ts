import { useCallback, useState } from 'react';
import { onForeground } from '../device/foreground';
import { useWhileShown } from '../store/visibility';

/**
 * The time as an ISO text, taken anew every so often and whenever the user returns to the app or to the screen. No
 * clock runs on a screen that is hidden. While `isSame` holds for the old time and the new one, nothing is drawn anew.
 */
export function useNow(refreshMs = 300_000, isSame: (old: string, now: string) => boolean = isNever): string {
  const [clock, setClock] = useState(() => readClock(refreshMs));
  if (clock.refreshMs !== refreshMs) setClock(readClock(refreshMs));

  useWhileShown(
    useCallback(() => {
      const next = (held: Clock): Clock => {
        const clock = readClock(refreshMs);
        return isSame(held.now, clock.now) ? held : clock;
      };
      const refresh = () => setClock(next);
      // On the first draw the time has just been taken.
      setClock((held) => (Date.now() - Date.parse(held.now) < 1000 ? held : next(held)));
      const timer = setInterval(refresh, refreshMs);
      const stopWatching = onForeground(refresh);
      return () => {
        clearInterval(timer);
        stopWatching();
      };
    }, [refreshMs, isSame]),
  );

  return clock.now;
}

const isNever = (): boolean => false;

type Clock = { readonly refreshMs: number; readonly now: string };

const readClock = (refreshMs: number): Clock => ({ refreshMs, now: new Date().toISOString() });
