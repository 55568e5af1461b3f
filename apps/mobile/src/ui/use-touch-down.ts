import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';

/**
 * Handlers for a `Pressable` that acts as soon as it is touched. With `runsOn` it acts again and again while it is
 * held, faster with time. A keyboard or a screen reader, which touches nothing, gets one act for each press.
 */
export function useTouchDown(act: () => void, runsOn = false) {
  const latest = useRef(act);
  useLayoutEffect(() => {
    latest.current = act;
  });
  const hold = useMemo(() => holdOf(() => latest.current(), runsOn), [runsOn]);
  useEffect(() => hold.end, [hold]);
  return hold.handlers;
}

function holdOf(act: () => void, runsOn: boolean) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isTouched = false;
  const end = () => clearTimeout(timer);
  const runOn = (count: number) => {
    act();
    timer = setTimeout(runOn, count < SLOW_STEPS ? SLOW_MS : FAST_MS, count + 1);
  };
  return {
    end,
    handlers: {
      onPressIn: () => {
        isTouched = true;
        act();
        if (runsOn) timer = setTimeout(runOn, HOLD_MS, 0);
      },
      onPressOut: () => {
        end();
        // A press that belongs to this touch comes in the same moment.
        setTimeout(() => {
          isTouched = false;
        });
      },
      onPress: () => {
        if (!isTouched) act();
        isTouched = false;
      },
    },
  };
}

/** Until a touch counts as held. */
const HOLD_MS = 400;
const SLOW_MS = 120;
const FAST_MS = 50;
const SLOW_STEPS = 10;
