/** Short vowels and other marks above and below letters, and the stroke that stretches a word. */
const MARKS = /[\u064b-\u065f\u0670\u0640]/g;
const VARIANT_LETTERS = /[أإآٱىة٠-٩]/g;
const BETWEEN_WORDS = /[^\p{L}\p{N}]+/gu;

const ZERO = '٠'.charCodeAt(0);
const PLAIN_LETTERS: Readonly<Record<string, string>> = {
  أ: 'ا',
  إ: 'ا',
  آ: 'ا',
  ٱ: 'ا',
  ى: 'ي',
  ة: 'ه',
};

/** The form in which food texts are compared, so that a name is found however it was spelled. */
export function normalizeFoodSearch(text: string): string {
  return text
    .toLowerCase()
    .normalize('NFKC')
    .replace(MARKS, '')
    .replace(VARIANT_LETTERS, plainLetter)
    .replace(BETWEEN_WORDS, ' ')
    .trim();
}

function plainLetter(letter: string): string {
  return PLAIN_LETTERS[letter] ?? String(letter.charCodeAt(0) - ZERO);
}
