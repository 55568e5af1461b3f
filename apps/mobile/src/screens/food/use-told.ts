import { useCallback, useEffect, useState } from 'react';
import type { AppState } from '../../state/app-state';
import { endAfter } from '../../ui/for-a-while';

/** The answer to what the user just did, and the way back from it. */
export type Told = {
  readonly message: string;
  readonly undo?: (state: AppState) => AppState;
  /** What a screen reader says of the way back, where that is more than "Undo". */
  readonly undoLabel?: string;
  /** A mere message doesn't take it out of sight: what was removed comes back from nowhere else. */
  readonly isRemoval?: true;
};

const SHOWN_MS = 3500;
/** A way back needs longer to be found. */
const UNDO_MS = 6000;

/** The latest answer, for as long as it is shown. */
export function useTold() {
  const [told, setTold] = useState<Told>();
  useEffect(() => {
    if (told) return endAfter(told.undo ? UNDO_MS : SHOWN_MS, () => setTold(undefined));
  }, [told]);
  const tell = useCallback(
    (next: Told) => setTold((held) => (held?.isRemoval && !next.undo ? held : next)),
    [],
  );
  const clear = useCallback(() => setTold(undefined), []);
  return { told, tell, clear };
}
