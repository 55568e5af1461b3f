import { useCallback, useEffect, useRef, useState } from 'react';
import { onForeground } from '../device/foreground';
import { useWhileShown } from '../store/visibility';

/**
 * The time as an ISO text, taken anew every so often and whenever the user returns to the app or to the screen. No
 * clock runs on a screen that is hidden. While `isSame` holds for the old time and the new one, nothing is drawn anew.
 */
export function useNow(refreshMs = 300_000, isSame: (old: string, now: string) => boolean = isNever): string {
  const [clock, setClock] = useState(() => readClock(refreshMs));
  if (clock.refreshMs !== refreshMs) setClock(readClock(refreshMs));

  const held = useRef(clock);
  useEffect(() => {
    held.current = clock;
  }, [clock]);

  useWhileShown(
    useCallback(() => {
      const refresh = () => {
        const next = readClock(refreshMs);
        if (!isSame(held.current.now, next.now)) setClock(next);
      };
      // On the first draw the time has just been taken. A clock may also have been put back.
      if (Math.abs(Date.now() - Date.parse(held.current.now)) >= 1000) refresh();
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

const readClock = (refreshMs: number) => ({ refreshMs, now: new Date().toISOString() });
