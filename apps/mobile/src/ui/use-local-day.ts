import { localDay } from '@velmo/contracts';
import { useCallback, useState } from 'react';
import { onForeground } from '../device/foreground';
import { useAppState } from '../store/app-context';
import { useWhileShown } from '../store/visibility';

/** The user's day, read anew when he returns to the app or to the screen. Nothing is drawn while it is the same day. */
export function useLocalDay(): string {
  const timezone = useAppState((state) => state.timezone);
  const [day, setDay] = useState(() => localDay(Date.now(), timezone));
  useWhileShown(
    useCallback(() => {
      const read = () => setDay(localDay(Date.now(), timezone));
      read();
      return onForeground(read);
    }, [timezone]),
  );
  return day;
}
