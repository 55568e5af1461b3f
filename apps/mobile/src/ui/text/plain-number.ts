import type { AppLocale } from '@velmo/contracts';
import { number } from '@velmo/localisation';

/** A whole number for a sentence, for `useFilledText`, which writes Arabic ones itself. */
export const plainIn = (locale: AppLocale, value: number): string | number =>
  locale === 'en' ? number(Math.round(value), locale) : Math.round(value);
