import type { SetEvent } from '@velmo/contracts';
import { useEffect, useRef } from 'react';
import { useReducedMotion } from '../../ui/use-reduced-motion';
import { useScreenFocus } from '../../ui/use-screen-focus';
import { useLiveWorkout } from './live-workout';

/** The rest panel is in its place by then. */
const SAME_CARD_MS = 80;
/** The row that was just done is seen to turn green first. */
const OTHER_CARD_MS = 300;
/** After a set the page stands still again by then. */
export const SETTLED_MS = OTHER_CARD_MS + 500;

/** After each set the next one comes into sight by itself, and so it does for whoever comes back to the workout. */
export function useNextInSight(
  next: SetEvent | undefined,
  doneCount: number,
  focusNext: string | undefined,
): void {
  const { scroll } = useLiveWorkout();
  const isStill = useReducedMotion();
  const isFocused = useScreenFocus();
  const shown = useRef({ doneCount, exerciseId: next?.exerciseId });
  const lastFocus = useRef<string>(undefined);
  const wasStarted = useRef(doneCount > 0);

  const exerciseId = next?.exerciseId;
  useEffect(() => {
    scroll.isStill = isStill;
    scroll.nextExerciseId = exerciseId;
  }, [scroll, isStill, exerciseId]);

  useEffect(() => {
    if (wasStarted.current) scroll.wantNext();
  }, [scroll]);

  useEffect(() => {
    if (!isFocused) return scroll.forgetNext();
    if (!focusNext || focusNext === lastFocus.current) return;
    lastFocus.current = focusNext;
    const frame = requestAnimationFrame(scroll.wantNext);
    return () => cancelAnimationFrame(frame);
  }, [scroll, isFocused, focusNext]);

  useEffect(() => {
    const before = shown.current;
    shown.current = { doneCount, exerciseId };
    if (exerciseId === undefined || doneCount <= before.doneCount) return;
    const isOther = exerciseId !== before.exerciseId;
    const timer = setTimeout(scroll.showNext, isOther ? OTHER_CARD_MS : SAME_CARD_MS, isOther);
    return () => clearTimeout(timer);
  }, [scroll, doneCount, exerciseId]);
}
