import { normalizeSearch } from '@velmo/exercise-catalog';
import { fromArabizi } from './arabizi';
import { withDigits } from './number-words';
import { remembering } from './remembering';

/** The Emirates' "I want". */
const WANT = /(?<!\p{L})(و|ما?)?ابا(ه|ها|هم)?(?!\p{L})/gu;
/** The Gulf's "I don't want" and its like, written as one word. */
const JOINED_NOT = /(?<!\p{L})ما?(ابي|ابغي|اقدر|اعرف|احب|ودي)(?!\p{L})/gu;

/**
 * A message as all readers compare it: without marks, in one form of each letter, in lower case. Curly apostrophes are
 * straight, and a letter that was held down stands once, but for laughter: "تعباااان" is "تعبان". Arabic in Latin letters is Arabic, and
 * all digits are 0 to 9, also those of what is counted in words.
 */
export const foldMessage = remembering((text): string =>
  withDigits(
    fromArabizi(
      normalizeSearch(text.replace(/[’‘ʼ`´]/g, "'"))
        .replace(/(\p{L})\1{2,}/gu, (_held, letter) => (letter === 'ه' ? 'ههه' : letter))
        .replace(WANT, '$1ابي$2')
        .replace(JOINED_NOT, 'ما $1')
        .replace(/[^\S\n]{2,}|[^\S\n ]/g, ' ')
        .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 15)),
    ),
  ),
);
