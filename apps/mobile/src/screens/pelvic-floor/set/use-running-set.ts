/*
 * Drives a guided set by the clock while it runs, and pauses it when the app goes to the
 * background or the screen loses focus.
 */
import { useEffect } from 'react';
import { onAppActivity } from '../../../device/foreground';
import type { GuidedSet } from '../../../domain/training/pelvic-floor/guided-set';
import { useAwakeWhile } from '../../../ui/use-awake-while';
import { useScreenFocus } from '../../../ui/use-screen-focus';
import { useStatus } from './use-moment';

const TICK_MS = 100;

/** Moves a set on while its screen is in front, and pauses it when the user leaves. */
export function useRunningSet(set: GuidedSet): void {
  const isRunning = useStatus(set) === 'running';
  const isFocused = useScreenFocus();
  useAwakeWhile(isRunning);
  useEffect(() => {
    if (!isRunning) return;
    // The set gets the time itself, not a count of ticks, so a late tick loses nothing.
    const timer = setInterval(() => set.tick(Date.now()), TICK_MS);
    const stopWatching = onAppActivity((isActive) => {
      if (!isActive) set.pause(Date.now());
    });
    return () => {
      clearInterval(timer);
      stopWatching();
    };
  }, [set, isRunning]);
  // This can also run when no set is going, so `pause` must tolerate any status.
  useEffect(() => {
    if (!isFocused) set.pause(Date.now());
  }, [set, isFocused]);
}
