import { type RefObject, useEffect } from 'react';
import { Platform, type TextInput } from 'react-native';
import { endAfter } from '../for-a-while';

const SHEET_GONE_MS = 500;

/**
 * In a browser a sheet that leads to a page keeps the focus until it has gone, and then nothing has it. Whoever came to
 * write would have to tap the page's first field.
 */
export function useKeptFocus(input: RefObject<TextInput | null>, isFirst: boolean): void {
  useEffect(() => {
    if (!isFirst || Platform.OS !== 'web') return;
    return endAfter(SHEET_GONE_MS, () => {
      if (document.activeElement === document.body) input.current?.focus();
    });
  }, [input, isFirst]);
}
