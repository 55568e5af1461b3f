import type { LocalizedText } from '@velmo/contracts';
import { useCallback } from 'react';
import { useDisplay } from '../../display/display-context';

/** Gives what shows a pair of texts in the user's language. */
export function useLocaleText(): (pair: LocalizedText) => string {
  const { text } = useDisplay();
  return useCallback(({ ar, en }) => text(ar, en), [text]);
}
