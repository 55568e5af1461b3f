/*
 * Derives a workout clock from the start time kept in the app state, so that no ticking has to be
 * stored. `start` and `reset` write that state, and a timer set for the end redraws the owner when
 * time runs out.
 */
import type { Wod } from '@velmo/training-engine';
import { useCallback, useMemo, useReducer } from 'react';
import { wodClockLength } from '../../../domain/training/crossfit/wod-clock';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useWhileShown } from '../../../store/visibility';
import { useAwakeWhile } from '../../../ui/use-awake-while';

export type WodClock = {
  readonly countsDown: boolean;
  /** 0 where nothing ends it. */
  readonly totalSeconds: number;
  /** In milliseconds. */
  readonly startedAt: number | undefined;
  readonly isDone: boolean;
  readonly start: () => void;
  readonly reset: () => void;
};

/**
 * The clock of one plan's workout of the day, which runs on while the app is closed. Its owner is drawn anew only when it
 * starts and ends.
 */
export function useWodClock(wod: Wod, planId: string): WodClock {
  const { countsDown, totalSeconds } = useMemo(() => wodClockLength(wod), [wod]);
  const { update } = useAppActions();
  // The state holds a single clock, so one that belongs to another plan reads here as not started.
  const startedAt = useAppState(({ wodClock }) =>
    wodClock?.planId === planId ? Date.parse(wodClock.startedAtUtc) : undefined,
  );
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // A start at 0 ms with 720 seconds gives 720000. It stays undefined without a limit, and then
  // `isDone` stays false.
  const endsAt = startedAt !== undefined && totalSeconds > 0 ? startedAt + totalSeconds * 1000 : undefined;
  const isDone = endsAt !== undefined && Date.now() >= endsAt;
  useWhileShown(
    useCallback(() => {
      // `isDone` is worked out while rendering, so something must cause a render at the end. An
      // end already past gives a delay of 0.
      const timer =
        endsAt === undefined || isDone ? undefined : setTimeout(redraw, Math.max(0, endsAt - Date.now()));
      return () => clearTimeout(timer);
    }, [endsAt, isDone]),
  );
  useAwakeWhile(startedAt !== undefined && !isDone);
  return {
    countsDown,
    totalSeconds,
    startedAt,
    isDone,
    start: () => {
      const wodClock = { planId, startedAtUtc: new Date().toISOString() };
      update((state) => ({ ...state, wodClock }));
    },
    reset: () => {
      update(({ wodClock: _stopped, ...state }) => state);
    },
  };
}
