import { remembering } from '../remembering';
import { SIGNS, SPELLED, VOWELS } from '../word-sounds';

const soundOf = remembering((word: string): string =>
  word
    .replace(/[sckgtd]h|x/g, (spelled) => SPELLED[spelled] ?? spelled)
    .replace(/./gu, (letter) => (letter === "'" || letter in VOWELS ? '' : (SIGNS.get(letter) ?? letter)))
    .replace(/h$/, '')
    .replace(/(.)\1+/g, '$1'),
);

const WORDS = /[\p{L}\p{N}']+/gu;

/** A folded message with the sound of its words behind it, so that what was learned in one script is known in the other. */
export const withSounds = (folded: string): string =>
  `${folded} ${(folded.match(WORDS) ?? []).map((word) => `_${soundOf(word)}`).join(' ')}`;
