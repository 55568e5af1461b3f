import { foldArabic } from '@velmo/localisation';

const ARABIC_DIGITS = /[٠-٩]/g;
const BETWEEN_WORDS = /[^\p{L}\p{N}]+/gu;

/** The form in which food texts are compared, so that a name is found however it was spelled. */
export const normalizeFoodSearch = (text: string): string =>
  foldArabic(text.toLowerCase().normalize('NFKC'))
    .replace(ARABIC_DIGITS, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replace(BETWEEN_WORDS, ' ')
    .trim();
