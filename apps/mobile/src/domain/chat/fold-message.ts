import { normalizeSearch } from '@velmo/exercise-catalog';
import { fromArabizi } from './arabizi';
import { withDigits } from './number-words';

/**
 * A message as all readers compare it: without marks, in one form of each letter, in lower case. Curly apostrophes are
 * straight, and a letter that was held down stands once, but for laughter: "تعباااان" is "تعبان". Arabic in Latin letters is Arabic, and
 * what is counted in words is counted in digits.
 */
export const foldMessage = (text: string): string =>
  withDigits(
    fromArabizi(
      normalizeSearch(text.replace(/[’‘ʼ`´]/g, "'"))
        .replace(/(\p{L})\1{2,}/gu, (_held, letter) => (letter === 'ه' ? 'ههه' : letter))
        .replace(/[^\S\n]+/g, ' '),
    ),
  );
