import { startTransition, useEffect, useState } from 'react';
import { afterFrame } from '../display/after-frame';
import { useAppStatus } from '../store/app-context';

/**
 * False for the first draw: what the user came for stands before what needs the whole log. That is drawn in steps,
 * between which a tap has its turn.
 */
export function useLater(): boolean {
  const ready = useAppStatus((status) => status.ready);
  const [isLater, setIsLater] = useState(false);
  useEffect(() => (ready ? afterFrame(() => startTransition(() => setIsLater(true))) : undefined), [ready]);
  return isLater;
}
