import { type RefObject, useEffect, useRef } from 'react';
import type { BlurEvent, TextInput } from 'react-native';
import { endAfter } from '../for-a-while';

/** A page has opened by then, and the sheet that led to it has gone. */
const OPENED_MS = 1000;
const SHEET_GONE_MS = 400;

/**
 * In a browser a sheet that leads to a page takes the focus from that page's first field on its way out. Whoever came to
 * write would have to tap the field. Gives what is to be told when the field loses it.
 */
export function useKeptFocus(input: RefObject<TextInput | null>, isFirst: boolean) {
  const openedAtMs = useRef(0);
  const callOff = useRef<() => void>(undefined);
  useEffect(() => {
    openedAtMs.current = Date.now();
    return () => callOff.current?.();
  }, []);
  return ({ nativeEvent }: BlurEvent) => {
    const { relatedTarget } = nativeEvent as { readonly relatedTarget?: Element | null };
    if (!isFirst || Date.now() - openedAtMs.current > OPENED_MS) return;
    if (!relatedTarget?.closest?.('[aria-modal]')) return;
    callOff.current = endAfter(SHEET_GONE_MS, () => input.current?.focus());
  };
}
