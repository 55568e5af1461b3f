import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusSpoken } from '../device/spoken-focus';

/** A screen reader begins with the view that is given this, once what is new on the screen stands. */
export function useSpokenFirst(isWanted = true): RefObject<View | null> {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => {
      if (view.current) focusSpoken(view.current);
    }, 300);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return view;
}
