import { useEffect, useState } from 'react';
import type { CloudUndo } from '../../domain/cloud/api/coach-chat';
import type { CoachActionsUndo } from '../../domain/coach/actions/undo-actions';
import type { ProfileUndo } from '../../domain/coach/chat/confirm';
import { whenCoachThreadCleared } from '../../domain/coach/chat/thread';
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

/** Outlasts the chat, which closes while the user looks at what was changed. */
let kept: { readonly userId: string; readonly undo: LastUndo } | undefined;
whenCoachThreadCleared(() => {
  kept = undefined;
});

export function useLastUndo(): readonly [LastUndo, (undo: Partial<LastUndo>) => void] {
  const { current } = useAppActions();
  const [undo, setUndo] = useState(() => (kept?.userId === current().id ? kept.undo : NONE));
  useEffect(() => whenCoachThreadCleared(() => setUndo(NONE)), []);
  const keep = (next: Partial<LastUndo>) => {
    const undo = { ...NONE, ...next };
    kept = { userId: current().id, undo };
    setUndo(undo);
  };
  return [undo, keep];
}
