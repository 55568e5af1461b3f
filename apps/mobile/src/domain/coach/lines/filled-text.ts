/*
 * Fills the placeholders of a text in both languages, each with values in its own language.
 */
import type { LocalizedText } from '@velmo/contracts';
import { interpolateMessage } from '@velmo/localisation';

type Value = number | LocalizedText;

/** A text with its values in both languages; numbers are rounded. */
export function filledText(
  { ar, en }: LocalizedText,
  values: Readonly<Record<string, Value>>,
): LocalizedText {
  // A number such as 7.6 goes in as 8 in both languages. Decimals survive only if the caller
  // passes the value as ready text.
  const valuesIn = (language: keyof LocalizedText) =>
    Object.fromEntries(
      Object.entries(values).map(([name, value]) => [
        name,
        typeof value === 'number' ? Math.round(value) : value[language],
      ]),
    );
  return {
    ar: interpolateMessage(ar, valuesIn('ar'), 'ar-EG'),
    en: interpolateMessage(en, valuesIn('en'), 'en'),
  };
}
