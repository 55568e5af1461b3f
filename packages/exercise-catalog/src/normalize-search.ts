/** A text as search compares it: without marks, in one form of each letter, in lower case. */
export function normalizeSearch(text: string): string {
  return text
    .normalize('NFKD')
    .replace(MARKS, '')
    .replace(LETTERS, (letter) => LETTER_FORMS[letter] ?? '')
    .toLowerCase()
    .trim();
}

/** Arabic vowel signs and hamza marks, and Latin accents. */
const MARKS = /[\u064b-\u065f]|\u0670|[\u0300-\u036f]/g;

/** Letters that people type for one another; the lengthening stroke falls away. */
const LETTER_FORMS: Readonly<Record<string, string>> = {
  أ: 'ا',
  إ: 'ا',
  آ: 'ا',
  ڤ: 'ف',
  ڥ: 'ف',
  پ: 'ب',
  ک: 'ك',
  گ: 'ك',
  چ: 'ج',
  ی: 'ي',
  ى: 'ي',
  ة: 'ه',
  ـ: '',
};
const LETTERS = new RegExp(`[${Object.keys(LETTER_FORMS).join('')}]`, 'g');
