import { foldArabic } from '@velmo/localisation';

/** A text as search compares it: without marks, in one form of each letter, in lower case. */
export const normalizeSearch = (text: string): string =>
  foldArabic(text.normalize('NFKD'))
    .replace(ACCENTS_AND_BORROWED, (letter) => BORROWED[letter] ?? '')
    .replace(OUT_OR_IN, 'ا')
    .toLowerCase()
    .trim();

/** Letters of Persian keyboards and foreign sounds, for which others serve as well. */
const BORROWED: Readonly<Record<string, string>> = {
  ڤ: 'ف',
  ڥ: 'ف',
  پ: 'ب',
  ک: 'ك',
  گ: 'ك',
  چ: 'ج',
  ی: 'ي',
};
const ACCENTS_AND_BORROWED = /[\u0300-\u036fڤڥپکگچی]/g;
/** "Out" and "in" are written with either letter at their end. */
const OUT_OR_IN = /(?<=(?<![ء-ي])[ول]?ل?(?:بر|جو))ه(?![ء-ي])/g;
