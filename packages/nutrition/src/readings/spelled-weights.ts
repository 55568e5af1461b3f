import { spokenNumbers } from '@velmo/localisation';
import { MEASURE_WORDS, VOLUME_WORDS, WEIGHT_WORDS } from '../search/amount-words';

const UNITS = [...WEIGHT_WORDS.keys(), ...VOLUME_WORDS.keys()].join('|');
const UNIT_NEXT = new RegExp(`^ (?:${UNITS})(?= |$)`);
/** "تلتميت جرام" */
const JOINED_TO_UNIT = new RegExp(`(?<=(?:^| |و)\\S*مي)ت(?= (?:${UNITS})(?: |$))`, 'g');

/**
 * A folded text with digits for what it weighs in words: "ميه وخمسين جرام" and "two hundred grams". Only a unit tells:
 * "ميه" is also water.
 */
export function weightsInDigits(typed: string): string {
  const text = typed.replace(JOINED_TO_UNIT, 'ه');
  let digits = '';
  let done = 0;
  for (const { value, start, end } of spokenNumbers(text)) {
    const before = text.slice(0, start).trim().split(' ').at(-1) ?? '';
    const isWeight = value >= 10 && UNIT_NEXT.test(text.slice(end)) && !MEASURE_WORDS.has(before);
    if (!isWeight || /\d/.test(text.slice(start, end))) continue;
    const and = text.startsWith('و', start) ? 'و' : '';
    digits += text.slice(done, start) + and + value;
    done = end;
  }
  return digits + text.slice(done);
}
