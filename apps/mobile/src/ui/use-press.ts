import { useEffect, useRef } from 'react';
import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';
import { useOnce } from './use-once';

type Press = (event: GestureResponderEvent) => void;

/**
 * Was that one tap or two? Gives what a button does when it is pressed, and whether it still does it: once for a double
 * tap, and not again before that has ended. All that can be pressed asks here. With `everyTap` quick taps are meant, and
 * each counts: digits, steps up and down, boards of games.
 */
export function usePress(
  act: Press | null | undefined,
  everyTap = false,
): readonly [press: Press, isRunning: boolean] {
  const [once, isRunning] = useOnce(act ?? nothing);
  const own = useRef(last);
  // What comes up when a slow act ends stands under a thumb that has grown impatient.
  useEffect(() => {
    if (!isRunning) return;
    return () => {
      own.current.answeredMs = performance.now();
    };
  }, [isRunning]);
  const press: Press = (event) => {
    if (isSecondTap(event, everyTap)) return;
    own.current = last;
    if (everyTap) act?.(event);
    else once(event);
  };
  return [press, isRunning];
}

const nothing = () => {};

type Tap = {
  readonly x: number;
  readonly y: number;
  /** The finger's time, not that at which a busy page heard of it. */
  readonly touchedMs: number;
  readonly everyTap: boolean;
  /** When what it had begun came to its end. */
  answeredMs: number;
};

/** Wet hands and hasty thumbs tap twice within half a second. */
const DOUBLE_TAP_MS = 600;
/** A digit that is meant may lie just where the field was tapped: sooner than this nobody has found it. */
const KEY_FOUND_MS = 350;
/** In layout pixels. */
const NEAR = 24;

let last: Tap = { x: 0, y: 0, touchedMs: -Infinity, everyTap: false, answeredMs: -Infinity };

/**
 * Whether a tap is the second half of a double tap, whatever it lands on: by then another page's button may stand under
 * the thumb. Keys and screen readers touch no place, and always count.
 */
function isSecondTap(event: GestureResponderEvent, everyTap: boolean): boolean {
  // Of a key a browser gives its own event.
  const touch: Partial<NativeTouchEvent> = event.nativeEvent ?? {};
  const { pageX: x = 0, pageY: y = 0, timestamp: touchedMs = event.timeStamp } = touch;
  if (!x && !y) return false;
  const isNear = Math.hypot(x - last.x, y - last.y) < NEAR;
  const soonMs = everyTap ? KEY_FOUND_MS : DOUBLE_TAP_MS;
  const isSoon = touchedMs - last.touchedMs < soonMs || performance.now() - last.answeredMs < soonMs;
  if (isNear && isSoon && !(everyTap && last.everyTap)) return true;
  last = { x, y, touchedMs, everyTap, answeredMs: -Infinity };
  return false;
}
