import { normalizeSearch } from '@velmo/exercise-catalog';
import { fromArabizi } from './arabizi';

/**
 * A message as all readers compare it: without marks, in one form of each letter, in lower case. Curly apostrophes are
 * straight, and a letter that was held down stands once: "تعباااان" is "تعبان". Arabic in Latin letters is Arabic.
 */
export const foldMessage = (text: string): string =>
  fromArabizi(
    normalizeSearch(text.replace(/[’‘ʼ`´]/g, "'"))
      .replace(/(\p{L})\1{2,}/gu, '$1')
      .replace(/[^\S\n]+/g, ' '),
  );
