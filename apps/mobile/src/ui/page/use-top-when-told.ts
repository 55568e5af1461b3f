import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { endAfter } from '../for-a-while';

/** A browser gives the focus back to what opened a sheet when that has slid away, and scrolls there. */
const SHEET_GONE_MS = 400;

/** For a page that tells at its top what a change came to: it comes into sight with each `told`. */
export function useTopWhenTold(told: unknown): RefObject<ScrollView | null> {
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    if (told) return endAfter(SHEET_GONE_MS, () => scroller.current?.scrollTo({ y: 0 }));
  }, [told]);
  return scroller;
}
