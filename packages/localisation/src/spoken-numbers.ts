import { NUMBER_WORDS } from './number-words';

/** A number in a phrase, with the place of what follows it. */
export type SpokenNumber = { readonly value: number; readonly start: number; readonly end: number };

type Word = { readonly text: string; readonly start: number; readonly end: number };
/** A number with the words that it takes, up to `next`. */
type Read = { readonly value: number; readonly next: number };

const AND = 'و';

/** The numbers of a folded phrase, in digits and in words, each as far as it goes: "ميه وخمسه وعشرين" is one. */
export function spokenNumbers(phrase: string): readonly SpokenNumber[] {
  const words = [...phrase.matchAll(/\d+(?:\.\d+)?|\p{L}+/gu)].map(
    ({ 0: text, index }): Word => ({ text, start: index, end: index + text.length }),
  );
  const numbers: SpokenNumber[] = [];
  for (let place = 0; place < words.length; ) {
    const first = words[place];
    const read = readNumber(words, place);
    const last = read && words[read.next - 1];
    if (first && read && last) numbers.push({ value: read.value, start: first.start, end: last.end });
    place = read?.next ?? place + 1;
  }
  return numbers;
}

function readNumber(words: readonly Word[], place: number): Read | undefined {
  const whole = readHundreds(words, place) ?? readBelowHundred(words, place);
  if (!whole) return undefined;
  const half = halfAt(words, whole.next);
  return { value: whole.value + (half > 0 ? 0.5 : 0), next: whole.next + half };
}

/** How many words "and a half" takes, if it comes next. */
function halfAt(words: readonly Word[], place: number): number {
  if (/^ونصف?$/.test(textAt(words, place))) return 1;
  if (textAt(words, place) !== 'and') return 0;
  return textAt(words, place + 1) === 'half' ? 2 : textAt(words, place + 2) === 'half' ? 3 : 0;
}

/** "one hundred" or "ميتين", with what is below a hundred: "one hundred and twenty five". */
function readHundreds(words: readonly Word[], place: number): Read | undefined {
  const first = numberOf(textAt(words, place));
  const isCount = first !== undefined && first > 0 && first < 10 && textAt(words, place + 1) === 'hundred';
  const value = isCount ? first * 100 : first;
  if (value === undefined || value < 100 || value % 100 !== 0) return undefined;
  const next = place + (isCount ? 2 : 1);
  const more = textAt(words, next) === 'and' ? next + 1 : next;
  // Digits are whole already: "100 ten" is a load and its reps.
  const isOpen = !isDigits(textAt(words, place)) || isJoinedByAnd(textAt(words, more));
  const rest = isOpen && goesOn(textAt(words, more)) ? readBelowHundred(words, more) : undefined;
  return rest && rest.value < 100 ? { value: value + rest.value, next: rest.next } : { value, next };
}

/** "twenty five", or "خمسه وعشرين", which names the ones first. */
function readBelowHundred(words: readonly Word[], place: number): Read | undefined {
  const value = numberOf(textAt(words, place));
  if (value === undefined) return undefined;
  const following = textAt(words, place + 1);
  const other = goesOn(following) ? (numberOf(following) ?? 0) : 0;
  const isOne = other > 0 && other < 10;
  const isSum = isTens(value) ? isOne : value < 10 && isTens(other) && isJoinedByAnd(following);
  return isSum ? { value: value + other, next: place + 2 } : { value, next: place + 1 };
}

const isTens = (value: number): boolean => value >= 20 && value < 100 && value % 10 === 0;

const isDigits = (word: string): boolean => /^\d/.test(word);

const isJoinedByAnd = (word: string): boolean =>
  word.startsWith(AND) && !NUMBER_WORDS.has(word) && NUMBER_WORDS.has(word.slice(1));

/** Whether a number word belongs to the one before it. Arabic says so with "and": "ستين تمانيه" are two. */
const goesOn = (word: string): boolean =>
  isJoinedByAnd(word) || (/^[a-z]/.test(word) && NUMBER_WORDS.has(word));

function numberOf(word: string): number | undefined {
  if (isDigits(word)) return Number(word);
  return NUMBER_WORDS.get(isJoinedByAnd(word) ? word.slice(1) : word);
}

const textAt = (words: readonly Word[], place: number): string => words[place]?.text ?? '';
