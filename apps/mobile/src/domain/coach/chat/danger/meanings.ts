import { meaningsBy } from '../meanings-by';
import { WHOLE } from '../wishes/pieces';
import { MEANING_WORDS } from './meaning-words';

const signsIn = meaningsBy(MEANING_WORDS);

/** A sign for each meaning that the words of a folded message have, and one for each two that stand in it together. */
export function meaningsIn(folded: string): string {
  const signs = signsIn(folded);
  const pairs = signs.flatMap((one, at) => signs.slice(at + 1).map((two) => one + two));
  return [...signs, ...pairs].map((sign) => WHOLE + sign).join(' ');
}
