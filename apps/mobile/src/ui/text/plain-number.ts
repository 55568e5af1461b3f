import type { AppLocale } from '@velmo/contracts';

/** A whole number for a sentence: English writes it without separators, other languages as they write numbers. */
export const plainIn = (locale: AppLocale, value: number): string | number =>
  locale === 'en' ? String(Math.round(value)) : Math.round(value);
