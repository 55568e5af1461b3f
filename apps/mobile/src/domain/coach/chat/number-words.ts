import { NUMBER_WORDS, parseNumeric, spokenNumbers } from '@velmo/localisation';

/** A number in any of the digits that people type. */
export const DIGITS = /[0-9]+|[٠-٩]+|[۰-۹]+/u;

/** How often something is, in one word. */
const RATES: Readonly<Record<string, number>> = {
  once: 1,
  twice: 2,
  يوم: 1,
  يومين: 2,
  يومان: 2,
  مره: 1,
  مرتين: 2,
  ثنتين: 2,
  تنتين: 2,
};

/** What a counting word stands for. */
export const numberOf = (word: string): number | undefined =>
  Object.hasOwn(RATES, word) ? RATES[word] : NUMBER_WORDS.get(word);

/** A number in digits or in one word, from 1 up to a limit. */
export function countOf(text: string, most: number): number | undefined {
  const count = parseNumeric(text, 1, most) ?? (/^an?$/.test(text) ? 1 : numberOf(text));
  return count !== undefined && count <= most ? count : undefined;
}

/** What people count when they ask for something. */
const UNITS = [
  'days?|weeks?|months?|years?|hours?|hrs?|min(?:ute)?s?|sec(?:ond)?s?|times|reps?|sets?|rounds?',
  'kgs?|kilos?|kilograms?|pounds|lbs?|meals|workouts|sessions',
  'ايام|يوم|اسابيع|اسبوع|شهور|اشهر|شهر|سنين|سنوات|سنه|ساعات|دقايق|دقيقه|ثواني|ثانيه',
  'مرات|مره|عدات|عده|تكرارات|مجموعات|سيتات|جولات|كيلو\\p{L}*|كجم|رطل|وجبات|تمارين|تمرينات',
].join('|');
const UNIT_NEXT = new RegExp(`^[ -]*(?:(?:a|per|each|every|في) (?:ال)?)?(?:${UNITS})(?!\\p{L})`, 'u');

/** "خمسًا في الأسبوع", "خمسًا وثلاثين دقيقة". */
const AS_OBJECT =
  /(?<!\p{L})(ثلاث|اربع|خمس|ست|سبع|ثماني|تسع)ا(?= (?:في|مرات|و(?:عشر|ثلاث|اربع|خمس|ست|سبع|ثمان|تسع)[وي]ن))/gu;

const WORDS = [...NUMBER_WORDS.keys()].join('|');
/** "To" and "with" are joined to an Arabic number. */
const JOINED = new RegExp(`(?<!\\p{L})[لب](?=(?:${WORDS})(?!\\p{L}))`, 'gu');
const COUNTED = new RegExp(
  `(?:${WORDS})[ -]+(?:(?:a|per|each|every|في) (?:ال)?)?(?:${UNITS})(?!\\p{L})`,
  'u',
);

/**
 * A folded text with digits for its counts in words: "تلات ايام" is "3 ايام". Only beside what is counted: alone "ست" is
 * also a lady, and "one" anybody.
 */
export function withDigits(typed: string): string {
  const text = typed.replace(AS_OBJECT, '$1');
  if (!COUNTED.test(text)) return text;
  const numbers = spokenNumbers(text.replace(JOINED, ' '));
  let digits = '';
  let done = 0;
  numbers.forEach(({ value, start, end }, place) => {
    const isWord = /\p{L}/u.test(text.charAt(start));
    // "خمس عشرة" is one number of two words, which a table of its own knows.
    const isSecond = value === 10 && numbers[place - 1]?.end === start - 1;
    if (!isWord || isSecond || value < 2 || !Number.isInteger(value) || !UNIT_NEXT.test(text.slice(end)))
      return;
    const and = text.startsWith('و', start) ? 'و' : '';
    digits += text.slice(done, start) + and + value;
    done = end;
  });
  return digits + text.slice(done);
}
