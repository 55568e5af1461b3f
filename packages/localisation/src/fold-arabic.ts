/** Vowel signs, hamza marks, and the stroke that stretches a word. */
const MARKS = /[\u064b-\u065f\u0670\u0640]/g;
const ALEFS = /[أإآٱ]/g;

/** Arabic without its marks, and with a bare alef: what even careful people leave out. */
export const withoutArabicMarks = (text: string): string => text.replace(MARKS, '').replace(ALEFS, 'ا');

/** Letters that people type for one another. */
const LETTER_FORMS: Readonly<Record<string, string>> = {
  أ: 'ا',
  إ: 'ا',
  آ: 'ا',
  ٱ: 'ا',
  ى: 'ي',
  ئ: 'ي',
  ؤ: 'و',
  ة: 'ه',
};
const MARKS_AND_VARIANTS = /[\u064b-\u065f\u0670\u0640أإآٱىئؤة]/g;

/** The one form in which Arabic is compared, however it was typed: "فطائر" and "فطاير" are the same word. */
export const foldArabic = (text: string): string =>
  text.replace(MARKS_AND_VARIANTS, (letter) => LETTER_FORMS[letter] ?? '');
