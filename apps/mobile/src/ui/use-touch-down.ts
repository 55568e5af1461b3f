import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/**
 * Handlers for a `Pressable` that acts as soon as it is touched. A keyboard or a screen reader, which touches nothing,
 * gets one act for each press.
 */
export const useTouchDown = (act: (event: GestureResponderEvent) => void) => useHandlers(act, touchDown);

/**
 * Handlers for a `Pressable` that acts when it is let go and, while it is held, again and again, faster with time. A
 * thumb that only begins to scroll on it changes nothing.
 */
export function useHeldPress(act: () => void) {
  const handlers = useHandlers(act, heldPress);
  const { end } = handlers;
  useEffect(() => end, [end]);
  return handlers;
}

/** The same handlers for good, which do what was last asked for. */
function useHandlers<Input extends readonly unknown[], Handlers>(
  act: (...input: Input) => void,
  handlersOf: (act: (...input: Input) => void) => Handlers,
): Handlers {
  const latest = useRef(act);
  useLayoutEffect(() => {
    latest.current = act;
  });
  return useMemo(() => handlersOf((...input) => latest.current(...input)), [handlersOf]);
}

function touchDown(act: (event: GestureResponderEvent) => void) {
  let isTouched = false;
  let forgetting: ReturnType<typeof setTimeout> | undefined;
  return {
    onPressIn: (event: GestureResponderEvent) => {
      clearTimeout(forgetting);
      isTouched = true;
      act(event);
    },
    onPressOut: () => {
      // The press that belongs to this touch comes right after it, from a busy browser a little later.
      forgetting = setTimeout(() => {
        isTouched = false;
      }, LATE_PRESS_MS);
    },
    onPress: (event: GestureResponderEvent) => {
      if (!isTouched) act(event);
      isTouched = false;
    },
  };
}

const LATE_PRESS_MS = 300;

function heldPress(act: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasRun = false;
  const end = () => clearTimeout(timer);
  const runOn = (count: number) => {
    hasRun = true;
    act();
    timer = setTimeout(runOn, count < SLOW_STEPS ? SLOW_MS : FAST_MS, count + 1);
  };
  return {
    end,
    onPressIn: () => {
      hasRun = false;
      timer = setTimeout(runOn, HOLD_MS, 0);
    },
    onPressOut: end,
    onPress: () => {
      if (!hasRun) act();
      hasRun = false;
    },
  };
}

/** Until a touch counts as held. */
const HOLD_MS = 400;
const SLOW_MS = 120;
const FAST_MS = 50;
const SLOW_STEPS = 10;
