import { useEffect, useState } from 'react';

/** Whether something has kept the user waiting long enough to show it: a spinner that only flashes looks like a fault. */
export function useLongWait(isWaiting: boolean, ms = 150): boolean {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(setIsLong, ms, true);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [isWaiting, ms]);
  return isWaiting && isLong;
}
