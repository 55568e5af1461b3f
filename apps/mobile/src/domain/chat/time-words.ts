import { MAX_ADJUSTMENT_WEEKS } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import { anyOf, without, wordOf } from './phrases';

const NUMBER = '[0-9]+|[٠-٩]+|[۰-۹]+';
const LONGEST_WEEKS = 52;

const COUNTS: Readonly<Record<string, number>> = {
  a: 1,
  an: 1,
  one: 1,
  once: 1,
  يوم: 1,
  two: 2,
  twice: 2,
  يومين: 2,
  three: 3,
  تلات: 3,
  ثلاث: 3,
  تلاته: 3,
  ثلاثه: 3,
  four: 4,
  اربع: 4,
  اربعه: 4,
  five: 5,
  خمس: 5,
  خمسه: 5,
  six: 6,
  ست: 6,
  سته: 6,
  seven: 7,
  سبع: 7,
  سبعه: 7,
  eight: 8,
  تمن: 8,
  تمان: 8,
  ثمان: 8,
  تمانيه: 8,
  ثمانيه: 8,
  nine: 9,
  تسع: 9,
  تسعه: 9,
  ten: 10,
  عشر: 10,
  عشره: 10,
  eleven: 11,
  twelve: 12,
};

/** A typed number or a counting word. */
export const countOf = (text: string, most: number): number | undefined =>
  parseNumeric(text, 1, most) ?? COUNTS[text];

const counting = (...words: readonly string[]) => `(${NUMBER}|${words.join('|')})`;
const ARABIC_COUNTS = [
  'تلاته?',
  'ثلاثه?',
  'اربعه?',
  'خمسه?',
  'سته?',
  'سبعه?',
  '[تث]ما?ن(?:يه)?',
  'تسعه?',
  'عشره?',
];

const WEEKS = new RegExp(
  `(?<![\\p{L}\\p{N}])${counting('an?', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven', 'twelve', ...ARABIC_COUNTS)}\\s*-?\\s*(?:weeks?|wks?|اسابيع|اسبوع)`,
  'u',
);
const MONTHS = new RegExp(
  `(?<![\\p{L}\\p{N}])${counting('an?', 'one', 'two', 'three')}\\s*-?\\s*(?:months?|شهور|اشهر)`,
  'u',
);
const ONE_WEEK = anyOf(wordOf('اسبوع', 'week'), /الاسبوع (?:ده|الجاي)/);
const ONE_MONTH = wordOf('شهر', 'month');

const held = (weeks: number) => Math.min(MAX_ADJUSTMENT_WEEKS, Math.max(1, weeks));

/** For how many weeks something is to last, from 1 to 12. */
export function parseWeeks(text: string): number | undefined {
  if (text.includes('اسبوعين')) return 2;
  if (text.includes('شهرين')) return 8;
  const weeks = countOf(WEEKS.exec(text)?.[1] ?? '', LONGEST_WEEKS);
  if (weeks) return held(weeks);
  const months = countOf(MONTHS.exec(text)?.[1] ?? '', LONGEST_WEEKS);
  if (months) return held(4 * months);
  if (ONE_WEEK.test(text)) return 1;
  return ONE_MONTH.test(text) ? 4 : undefined;
}

const UNIT = '(?:days?|times?|sessions?|workouts?|x|ايام|مرات|مره|تمارين)';
const JOINER = '(?:/|a|per|each|every|this|next|in the|in a|في|كل)';
const FREQUENCY = new RegExp(
  `(?<![\\p{L}\\p{N}])${counting('one', 'once', 'two', 'twice', 'three', 'four', 'five', 'six', 'seven', 'يومين', 'يوم', ...ARABIC_COUNTS)}\\s*(?:${UNIT}\\s*(?:بس|only)?\\s*${JOINER}?|${JOINER})\\s*(?:week(?!s)|wk(?![a-z0-9_])|الاسبوع|اسبوع(?!ين))(?:\\s*(?:ده|دا|بس|only))?`,
  'u',
);
const TWICE = /مرتين\s*(?:بس\s*)?(?:في|كل)?\s*(?:الاسبوع|اسبوع)/u;
const THIS_WEEK = /this week|الاسبوع (?:ده|دا)/;
const ONLY_THIS_WEEK = /this week|الاسبوع (?:ده|دا|بس)/;

export type TrainingFrequency = { readonly days: number; readonly thisWeekOnly: boolean };

/** "3 days a week", "٤ أيام في الأسبوع ده". */
export function trainingFrequencyIn(text: string): TrainingFrequency | undefined {
  const found = FREQUENCY.exec(text);
  const phrase = found?.[0] ?? TWICE.exec(text)?.[0];
  if (phrase === undefined) return undefined;
  const days = found ? countOf(found[1] ?? '', 7) : 2;
  if (!days || days > 7) return undefined;
  return { days, thisWeekOnly: ONLY_THIS_WEEK.test(phrase) || THIS_WEEK.test(text) };
}

/** Without it, the week of "3 days a week" can't be taken for a duration. */
export const withoutFrequency = (text: string): string => without(text, FREQUENCY);

const SHORTEST_MINUTES = 10;
const LONGEST_MINUTES = 180;

const MINUTES = new RegExp(
  `(${NUMBER})\\s*-?\\s*(?:دقيق|دقايق|د(?!\\p{L})|min(?:ute)?s?(?!\\p{L})|m(?!\\p{L}))`,
  'u',
);

/** Spelled out, as dictated. The longer phrase comes first: "ساعة ونص" holds "ساعة". "الساعة" is a clock. */
const SPELLED_MINUTES: readonly (readonly [number, RegExp])[] = [
  [10, anyOf(/(?<!\p{L})ten min/u, /(?<!\p{L})عشره? دقا?يق/u)],
  [15, anyOf(/quarter of an hour|fifteen min/, /(?<!و ?|الا )ربع ساعه|خمستاشر دقيق|خمس عشره دقيق/)],
  [20, anyOf(/twenty min/, /(?<!و ?|الا )(?:تلت|ثلث) ساعه|عشر(?:ين|ون) دقيق/)],
  [45, anyOf(/three quarters of an hour|fort?y.five min/, /ساعه (?:الا|غير) ربع|خمسه واربعين دقيق/)],
  [40, anyOf(/fort?y min|fourty min/, /ساعه (?:الا|غير) (?:تلت|ثلث)|(?<!و)اربع(?:ين|ون) دقيق/)],
  [30, anyOf(/half (?:an |a )?hour|thirty min/, /(?:نص|نصف) ساعه|(?:تلاتين|ثلاثين|ثلاثون) دقيق/)],
  [
    90,
    anyOf(
      /hour and a half|(?:1[.,]5|one and a half) h(?:ou)?rs?|ninety min/,
      /(?<!ال)ساعه (?:و ?نص|و ?نصف)|تسعين دقيق/,
    ),
  ],
  [75, anyOf(/hour and a quarter/, /(?<!ال)ساعه و ?ربع/)],
  [80, /(?<!ال)ساعه و ?(?:تلت|ثلث)/u],
  [50, anyOf(/fifty min/, /خمس(?:ين|ون) دقيق/)],
  [60, anyOf(/sixty min/, /ستين دقيق/)],
  [120, anyOf(/(?<!\p{L})(?:2|two) h(?:ou)?rs?/u, /(?<!\p{L})ساعتين/u)],
  [
    60,
    anyOf(
      /(?<!in |every |per |after |within |\p{L})(?:an|one|1) ?h(?:ou)?r(?! ago|s)/u,
      /(?<!كل |بعد |كمان |من |\p{L})ساعه(?! [0-9٠-٩۰-۹])/u,
    ),
  ],
];

/** "An hour and 20 minutes". */
const HOUR_AND = /(?:(?:an|one|1) ?h(?:ou)?r?|(?<!ال)ساعه)(?: and| و)? ?$/;

/** Hours of sleep, and how often something is to come, are no workout. */
const OTHER_TIMES = anyOf(
  /(?:نمت|نايم|slept|sleep)[^،,.\n]*/,
  /(?:كل|every|each) (?!تمرين|workout|session)(?:[\p{L}\p{N}]+ ?){1,2}/u,
);

/** How long a workout is to last, from 10 to 180 minutes. */
export function minutesIn(text: string): number | undefined {
  const told = without(text, OTHER_TIMES);
  const found = MINUTES.exec(told);
  if (found?.[1] !== undefined) {
    const hour = HOUR_AND.test(told.slice(0, found.index)) ? 60 : 0;
    const minutes = parseNumeric(found[1], hour > 0 ? 1 : SHORTEST_MINUTES, LONGEST_MINUTES - hour);
    return minutes ? hour + minutes : undefined;
  }
  return SPELLED_MINUTES.find(([, phrase]) => phrase.test(told))?.[0];
}
