import { parseNumeric } from '@velmo/localisation';
import { DIGITS, numberOf } from '../number-words';
import { wordOf } from '../phrases';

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
