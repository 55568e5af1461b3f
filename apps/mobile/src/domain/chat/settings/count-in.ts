import { parseNumeric } from '@velmo/localisation';
import { wordOf } from '../phrases';

export const DIGITS = /[0-9]+|[٠-٩]+|[۰-۹]+/u;

const NUMBER_WORDS: Readonly<Record<string, number>> = {
  zero: 0,
  one: 1,
  once: 1,
  مره: 1,
  يوم: 1,
  two: 2,
  twice: 2,
  مرتين: 2,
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
  تمنيه: 8,
  ثمانيه: 8,
  nine: 9,
  تسع: 9,
  تسعه: 9,
  ten: 10,
  عشر: 10,
  عشره: 10,
};

/** What a counting word stands for. */
export const numberOf = (word: string): number | undefined =>
  Object.hasOwn(NUMBER_WORDS, word) ? NUMBER_WORDS[word] : undefined;

/** An easy pace, whose 2 counts nothing. */
export const ZONE_2 = wordOf(/zone ?(?:2|two)/, /زون ?[2٢]/);

/** The count that a clause names. A typed number decides, even one that is out of reach. */
export function countIn(clause: string, min: number, max: number): number | undefined {
  const text = clause.replace(ZONE_2, ' ');
  const digits = DIGITS.exec(text)?.[0];
  if (digits !== undefined) return parseNumeric(digits, min, max) ?? undefined;
  for (const word of text.split(/\s+/)) {
    const count = numberOf(word);
    if (count !== undefined) return count >= min && count <= max ? count : undefined;
  }
  return undefined;
}
