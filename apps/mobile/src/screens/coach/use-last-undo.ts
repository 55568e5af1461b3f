import { useEffect, useState } from 'react';
import type { CloudUndo } from '../../domain/cloud/api/coach-chat';
import { type CoachActionsUndo, reopened } from '../../domain/coach/actions/undo-actions';
import type { ProfileUndo } from '../../domain/coach/chat/confirm';
import { loadCoachUndo, saveCoachUndo, whenCoachThreadCleared } from '../../domain/coach/chat/thread';
import { useAppActions } from '../../store/app-context';

/** The way back from the last change: one of them, or none. */
export type LastUndo = {
  readonly profileUndo: ProfileUndo | null;
  readonly actionsUndo: CoachActionsUndo | null;
  readonly cloudUndo: CloudUndo | null;
  /** What the user had written for it. */
  readonly wish?: string;
};

const NONE: LastUndo = { profileUndo: null, actionsUndo: null, cloudUndo: null };

type Kept = { readonly userId: string; readonly undo: LastUndo };

/** Outlasts the chat, which closes while the user looks at what was changed, and the app, beside the talk that tells of it. */
let kept: Kept | undefined;
whenCoachThreadCleared(() => {
  kept = undefined;
});

export function useLastUndo(): readonly [LastUndo, (undo: Partial<LastUndo>) => void] {
  const { current } = useAppActions();
  const [undo, setUndo] = useState(() => (kept?.userId === current().id ? kept.undo : NONE));
  useEffect(() => whenCoachThreadCleared(() => setUndo(NONE)), []);
  useEffect(() => {
    if (kept) return;
    loadCoachUndo().then((stored) => {
      // A change may have been made meanwhile.
      if (kept || !isKept(stored) || stored.userId !== current().id) return;
      const { actionsUndo } = stored.undo;
      const undo = { ...stored.undo, actionsUndo: actionsUndo && reopened(actionsUndo, current()) };
      kept = { ...stored, undo };
      setUndo(undo);
    });
  }, [current]);
  const keep = (next: Partial<LastUndo>) => {
    const undo = { ...NONE, ...next };
    kept = { userId: current().id, undo };
    saveCoachUndo(kept);
    setUndo(undo);
  };
  return [undo, keep];
}

const isKept = (stored: unknown): stored is Kept =>
  typeof stored === 'object' && stored !== null && 'userId' in stored && 'undo' in stored;
