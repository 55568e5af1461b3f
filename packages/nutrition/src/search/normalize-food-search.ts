import { foldArabic } from '@velmo/localisation';

const ARABIC_DIGITS = /[٠-٩]/g;
/** Letters that Iraq and the Gulf write for sounds that Arabic has no letter for. */
const BORROWED: Readonly<Record<string, string>> = { گ: 'ق', چ: 'ج', پ: 'ب', ڤ: 'ف' };
const BETWEEN_WORDS = /[^\p{L}\p{N}]+/gu;

/** The form in which food texts are compared, so that a name is found however it was spelled. */
export const normalizeFoodSearch = (text: string): string =>
  foldArabic(text.toLowerCase().normalize('NFKC'))
    .replace(/[گچپڤ]/g, (letter) => BORROWED[letter] ?? letter)
    .replace(ARABIC_DIGITS, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replace(BETWEEN_WORDS, ' ')
    .trim();

/** Whether a folded word is written in Arabic letters: they come behind all Latin ones. */
export const isArabicWord = (word: string): boolean => word > '~';
