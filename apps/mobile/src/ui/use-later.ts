import { startTransition, useEffect, useState } from 'react';
import { afterFrame } from '../display/after-frame';

/**
 * False for the first draw: what the user came for stands before what needs the whole log. That is drawn in steps,
 * between which a tap has its turn.
 */
export function useLater(): boolean {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => afterFrame(() => startTransition(() => setIsLater(true))), []);
  return isLater;
}
