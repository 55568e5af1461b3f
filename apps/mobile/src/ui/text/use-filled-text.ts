import { interpolateMessage } from '@velmo/localisation';
import { useCallback } from 'react';
import { useDisplay } from '../../display/display-context';

export type FilledText = (
  ar: string,
  en: string,
  values: Readonly<Record<string, string | number>>,
) => string;

/**
 * Gives what shows a pair of texts with its gaps filled: `filled('فاضل {days}', '{days} left', { days })`. Each
 * language finds its own sentence before anything stands in it.
 */
export function useFilledText(): FilledText {
  const { locale, text } = useDisplay();
  return useCallback((ar, en, values) => interpolateMessage(text(ar, en), values, locale), [locale, text]);
}

/** "3 / 5", or «٣ من ٥»: a stroke between Arabic digits is easily read the wrong way round. */
export const partOf = (filled: FilledText, part: string | number, whole: string | number): string =>
  filled('{part} من {whole}', '{part} / {whole}', { part, whole });
