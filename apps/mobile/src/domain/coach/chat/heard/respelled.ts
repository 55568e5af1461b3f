import { remembering } from '../remembering';
import { slipsOf, unknownWordsIn } from '../slips';
import { likeliestWish } from '../wishes/likeliest-wish';

const MOST_TRIED = 12;

/** A folded text that nobody understood, with its slips mended as its wish is told most plainly. */
export const respelled = remembering((text): string =>
  unknownWordsIn(text).reduce((mended, word) => {
    const ways = [...new Set(slipsOf(word))].slice(0, MOST_TRIED).map((other) => mended.replace(word, other));
    const scored = [mended, ...ways].map((way) => ({ way, score: likeliestWish(way).score }));
    return scored.reduce((best, one) => (one.score > best.score ? one : best)).way;
  }, text),
);
