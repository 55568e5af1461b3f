import { useEffect, useState } from 'react';
import { afterFrame } from './after-frame';

const waiting = new Set<() => void>();

/** False for the first draw, or for the one that `isWanted` came with: what the user reads stands before the rest. */
export function useSoon(isWanted = true): boolean {
  const [isSoon, setIsSoon] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const show = () => setIsSoon(true);
    if (waiting.size === 0) afterFrame(showAll);
    waiting.add(show);
    return () => {
      waiting.delete(show);
    };
  }, [isWanted]);
  return isSoon;
}

/** In one go: React draws once for all that is set in a task. */
function showAll(): void {
  const all = [...waiting];
  waiting.clear();
  for (const show of all) show();
}
