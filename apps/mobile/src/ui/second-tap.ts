import type { GestureResponderEvent } from 'react-native';

const APART_MS = 400;
/** In layout pixels. */
const APART = 24;

let last = { atMs: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

/**
 * Whether a tap is the second half of a double tap. Wet hands tap twice, and by then what lies under the thumb may be
 * something else, or the way back. Keys and screen readers touch no place, and always count.
 */
export function isSecondTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent): boolean {
  if (!x && !y) return false;
  const before = last;
  last = { atMs: Date.now(), x, y };
  const isNear = Math.hypot(x - before.x, y - before.y) < APART;
  return isNear && last.atMs - before.atMs < APART_MS;
}
