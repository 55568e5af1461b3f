import { MAX_ADJUSTMENT_WEEKS } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import { anyOf, wordOf } from './phrases';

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
  eight: 8,
};

/** A typed number or a counting word. */
const countOf = (text: string, most: number): number | undefined =>
  parseNumeric(text, 1, most) ?? COUNTS[text];

const counting = (...words: readonly string[]) => `(${NUMBER}|${words.join('|')})`;
const ARABIC_COUNTS = ['تلاته?', 'ثلاثه?', 'اربعه?', 'خمسه?', 'سته?'];

const WEEKS = new RegExp(
  `(?<![\\p{L}\\p{N}])${counting('an?', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', ...ARABIC_COUNTS)}\\s*-?\\s*(?:weeks?|wks?|اسابيع|اسبوع)`,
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
  `(?<![\\p{L}\\p{N}])${counting('one', 'once', 'two', 'twice', 'three', 'four', 'five', 'six', 'seven', 'يومين', 'يوم', ...ARABIC_COUNTS)}\\s*(?:${UNIT}\\s*${JOINER}?|${JOINER})\\s*(?:week(?!s)|wk(?![a-z0-9_])|الاسبوع|اسبوع(?!ين))(?:\\s*(?:ده|دا|بس|only))?`,
  'u',
);
const TWICE = /مرتين\s*(?:في|كل)?\s*(?:الاسبوع|اسبوع)/u;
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
export const withoutFrequency = (text: string): string =>
  text.replace(new RegExp(FREQUENCY.source, 'gu'), ' ');
