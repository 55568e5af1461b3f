import { type RefObject, useLayoutEffect, useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

/**
 * Keeps the caret where the user types while the typed digits are rewritten: a browser would send it to the end. Gives
 * the function to call with every change, before its text is handed over.
 */
export function useCaret(input: RefObject<TextInput | null>): () => void {
  const place = useRef<number | null>(null);
  useLayoutEffect(() => {
    if (place.current === null) return;
    elementOf(input)?.setSelectionRange(place.current, place.current);
    place.current = null;
  });
  return () => {
    place.current = elementOf(input)?.selectionStart ?? null;
  };
}

/** In a browser the input is its element. */
const elementOf = ({ current }: RefObject<TextInput | null>) =>
  Platform.OS === 'web' ? (current as unknown as HTMLInputElement | null) : null;
