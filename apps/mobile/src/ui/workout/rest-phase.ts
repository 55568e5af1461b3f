import type { WorkoutSession } from '@velmo/training-engine';
import { useEffect, useReducer } from 'react';
import { onForeground } from '../../device/foreground';
import { useWhileShown } from '../../store/visibility';

/** "last" are the last ten seconds. */
export type RestPhase = 'none' | 'running' | 'last';

const LAST_MS = 10_000;

/** How the rest stands. What asks is drawn anew when that changes, not with each second. */
export function useRestPhase({
  restEndsAt,
  pausedAt,
}: Pick<WorkoutSession, 'restEndsAt' | 'pausedAt'>): RestPhase {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const nowMs = Date.now();
  const leftMs =
    restEndsAt === null ? 0 : Date.parse(restEndsAt) - (pausedAt === null ? nowMs : Date.parse(pausedAt));
  const phase = leftMs <= 0 ? 'none' : leftMs <= LAST_MS ? 'last' : 'running';
  const waitMs = phase === 'running' ? leftMs - LAST_MS : leftMs;

  useWhileShown(() => {
    const isMoving = phase !== 'none' && pausedAt === null;
    const timer = isMoving ? setTimeout(redraw, nowMs + waitMs - Date.now()) : undefined;
    return () => clearTimeout(timer);
  });
  useEffect(() => onForeground(redraw), []);
  return phase;
}
