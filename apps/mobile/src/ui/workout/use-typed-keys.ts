/*
 * Listens on the document while its component is mounted, turns key presses into the pad's keys
 * and passes them to `onKey`.
 */
import { toWesternDigits } from '@velmo/localisation';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import type { NumberPadKey } from './NumberPad';

/** In a browser, the keyboard's own digits write where the number pad does. `onKey` stays the same. */
export function useTypedKeys(onKey: (key: NumberPadKey) => void): void {
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const type = (event: KeyboardEvent) => {
      // Shortcuts such as Ctrl+5 stay with the browser, and an input field keeps its own typing.
      const key = event.ctrlKey || event.metaKey || event.altKey ? undefined : padKeyOf(event.key);
      if (!key || event.target instanceof HTMLInputElement) return;
      // Reached only by keys the pad takes, so others keep their effect in the browser.
      event.preventDefault();
      onKey(key);
    };
    document.addEventListener('keydown', type);
    return () => document.removeEventListener('keydown', type);
  }, [onKey]);
}

function padKeyOf(typed: string): NumberPadKey | undefined {
  if (typed === 'Backspace') return { type: 'backspace' };
  if (typed === '.' || typed === ',' || typed === '٫') return { type: 'decimal' };
  const digit = toWesternDigits(typed);
  // Names such as "F5" or "Enter" aren't a single digit and give nothing.
  return /^\d$/.test(digit) ? { type: 'digit', digit: Number(digit) } : undefined;
}
