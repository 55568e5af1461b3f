import { type AppLocale, latinDigits } from '@velmo/contracts';
import { arabicDigits } from './arabic-digits';
import { intlLanguageTag } from './language-tag';
import { textSettings, usesWesternDigits } from './text-settings';

/** Reads a typed number in any digits, or nothing when the text is no plain number within the bounds. */
export function parseNumeric(
  text: string,
  min = 0,
  max = 100_000,
  languageTag = textSettings().languageTag,
): number | null {
  const western = text.trim().replace(FOREIGN_DIGIT, westernDigit).replaceAll('٫', '.').replaceAll('،', ',');
  const hasDecimalComma =
    SHORT_FRACTION.test(western) ||
    (western.includes(',') && !western.includes('.') && writesDecimalComma(languageTag));
  const plain = hasDecimalComma ? western.replace(',', '.') : western;
  if (!PLAIN_NUMBER.test(plain)) return null;
  const value = Number(plain);
  return Number.isFinite(value) && value >= min && value <= max ? value : null;
}

/** The text of a number field in the digits of the screen. */
export function entryDigits(text: string, locale: AppLocale = textSettings().locale): string {
  return usesWesternDigits(locale) ? text : arabicDigits(text);
}

/** What was typed into a number field, in the form in which the app holds numbers: "12.5". */
export function entryText(text: string): string {
  return latinDigits(text).replaceAll('٫', '.');
}

export function toWesternDigits(text: string): string {
  if (!ARABIC_DIGIT.test(text)) return text;
  return text
    .replace(/[٠-٩]/g, westernDigit)
    .replace(/(\d)٫(?=\d)/g, '$1.')
    .replace(/(\d)٬(?=\d)/g, `$1${textSettings().thousandsSign}`);
}

/** Writes the numbers of an Arabic text in Arabic digits, but not codes such as "RPE8" or "12kg". */
export function toLocaleDigits(text: string, locale: AppLocale): string {
  if (usesWesternDigits(locale)) return text;
  return text.replace(/\d+(?:\.\d+)?/g, (run, start: number) => {
    const isCode =
      LATIN_LETTER.test(text.charAt(start - 1)) || LATIN_LETTER.test(text.charAt(start + run.length));
    return isCode ? run : arabicDigits(run);
  });
}

const PLAIN_NUMBER = /^\d+(?:\.\d+)?$/;
/** No thousands end like this, and some keyboards have no other sign than a comma. */
const SHORT_FRACTION = /^\d+,\d{1,2}$/;
const ARABIC_DIGIT = /[٠-٩]/;
const LATIN_LETTER = /[A-Za-z]/;

/** The zero of each digit system that is read: its nine other digits follow it. */
const ZEROS = [
  0x0660, // Arabic-Indic
  0x06f0, // Persian and Urdu
  0x0966, // Devanagari
  0x09e6, // Bengali
  0x0a66, // Gurmukhi
  0x0ae6, // Gujarati
  0x0b66, // Oriya
  0x0be6, // Tamil
  0x0c66, // Telugu
  0x0ce6, // Kannada
  0x0d66, // Malayalam
  0x0de6, // Sinhala
  0x0e50, // Thai
  0x0ed0, // Lao
  0x0f20, // Tibetan
  0x1040, // Myanmar
  0x17e0, // Khmer
  0x1810, // Mongolian
  0xff10, // fullwidth, as East Asian keyboards type them
];
const FOREIGN_DIGIT = new RegExp(
  `[${ZEROS.map((zero) => `${String.fromCharCode(zero)}-${String.fromCharCode(zero + 9)}`).join('')}]`,
  'g',
);

function westernDigit(digit: string): string {
  const code = digit.charCodeAt(0);
  const zero = ZEROS.find((first) => code >= first && code <= first + 9);
  return zero === undefined ? digit : String(code - zero);
}

function writesDecimalComma(languageTag: string): boolean {
  try {
    return new Intl.NumberFormat(intlLanguageTag(languageTag)).format(1.5).includes(',');
  } catch {
    // A phone that doesn't know the language reads its numbers with a point.
    return false;
  }
}
