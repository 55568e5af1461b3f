/*
 * Keeps the position in a tour and hands out the actions that move it. The position is held twice:
 * in state for drawing, and in a ref that the actions read and write at once, so that several
 * calls before a redraw build on each other. Beginning, stepping and skipping go through `enter`,
 * while pausing touches the state alone. Which stop comes next is left to `advanceSequence`.
 */
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { advanceSequence, type TourStop } from '../../domain/guide/tour-stops';

export type TourSequenceProps = {
  readonly stops: readonly TourStop[];
  /** Where it begins unless told otherwise. */
  readonly start?: number | undefined;
  readonly onEnter?: ((stop: TourStop, index: number) => void) | undefined;
  /** The tour came past its last stop. Tells which stops no screen showed. */
  readonly onFinish?: ((skippedIds: readonly string[]) => void) | undefined;
  readonly onSkip?: ((stop: TourStop | undefined, index: number) => void) | undefined;
};

/**
 * No array has an element at -1, so looking up the stop gives undefined while idle.
 */
const IDLE = -1;

/** Steps through the stops of a tour. */
export function useTourSequence({ stops, start = 0, ...callbacks }: TourSequenceProps) {
  const [place, setPlace] = useState({ index: IDLE, isPaused: false });
  // What buttons and timers read: they may be older than the last draw.
  const latest = useRef({ index: IDLE, skipped: [] as readonly string[], stops, start, callbacks });
  useLayoutEffect(() => {
    // Leaves out `index` and `skipped`: those belong to the actions, and a draw could be behind
    // them.
    Object.assign(latest.current, { stops, start, callbacks });
  });

  const actions = useMemo(() => {
    // This object is changed in place, never replaced, so actions made once still see the newest
    // props.
    const now = latest.current;
    const enter = (index: number) => {
      now.index = index;
      setPlace({ index, isPaused: false });
      const stop = now.stops[index];
      if (stop) now.callbacks.onEnter?.(stop, index);
    };
    const leave = (reason: 'next' | 'missing') => {
      const { index, skipped } = advanceSequence(now.stops, now.index, reason, now.skipped);
      now.skipped = skipped;
      enter(index);
      if (index === IDLE) now.callbacks.onFinish?.(skipped);
    };
    const setPaused = (isPaused: boolean) => setPlace(({ index }) => ({ index, isPaused }));
    return {
      begin: (index = now.start) => {
        now.skipped = [];
        // With six stops, 10 becomes 5 and -3 becomes 0; with none the result is -1, idle.
        enter(Math.min(now.stops.length - 1, Math.max(0, index)));
      },
      next: () => leave('next'),
      missing: () => leave('missing'),
      skip: () => {
        // Taken before `enter` overwrites it.
        const { index } = now;
        enter(IDLE);
        now.callbacks.onSkip?.(now.stops[index], index);
      },
      pause: () => setPaused(true),
      resume: () => setPaused(false),
    };
  }, []);

  const { index, isPaused } = place;
  const stop = stops[index];
  return {
    ...actions,
    stop,
    index: stop ? index : IDLE,
    step: stop ? index + 1 : 0,
    total: stops.length,
    running: stop !== undefined && !isPaused,
    paused: stop !== undefined && isPaused,
  };
}
