import { isKnownWord } from '../arabizi';
import { remembering } from '../remembering';
import { likeliestWish } from '../wishes/likeliest-wish';

const ARABIC = [...'ابتثجحخدذرزسشصضطظعغفقكلمنهوي'];
const LATIN = [...'abcdefghijklmnopqrstuvwxyz'];
const SHORTEST = 4;
const SHORTEST_HALF = 3;
const MOST_TRIED = 12;
const WORD = /\p{L}{4,}/gu;
/** A slip of the finger: two letters swapped, one too many or too few, another one, or no space. */
function slipsOf(word: string): readonly string[] {
  const letters = /[a-z]/.test(word) ? LATIN : ARABIC;
  const places = Array.from(word, (_, place) => place);
  const cut = (place: number) => [word.slice(0, place), word.slice(place)] as const;
  return [
    ...places
      .slice(1)
      .map((at) => word.slice(0, at - 1) + word.charAt(at) + word.charAt(at - 1) + word.slice(at + 1)),
    ...places.map((at) => word.slice(0, at) + word.slice(at + 1)),
    ...places.flatMap((at) => letters.map((letter) => word.slice(0, at + 1) + letter + word.slice(at + 1))),
    ...places
      .slice(1)
      .flatMap((at) => letters.map((letter) => word.slice(0, at) + letter + word.slice(at + 1))),
  ]
    .filter((other) => other !== word && other.length >= SHORTEST - 1 && isKnownWord(other))
    .concat(
      places
        .slice(SHORTEST_HALF - 1, 1 - SHORTEST_HALF)
        .map(cut)
        .flatMap(([one, other]) => (isKnownWord(one) && isKnownWord(other) ? [`${one} ${other}`] : [])),
    );
}

/** A folded text that nobody understood, with its slips mended as its wish is told most plainly. */
export const respelled = remembering((text): string =>
  [...new Set(text.match(WORD))]
    .filter((word) => !isKnownWord(word))
    .reduce((mended, word) => {
      const ways = [...new Set(slipsOf(word))]
        .slice(0, MOST_TRIED)
        .map((other) => mended.replace(word, other));
      const scored = [mended, ...ways].map((way) => ({ way, score: likeliestWish(way).score }));
      return scored.reduce((best, one) => (one.score > best.score ? one : best)).way;
    }, text),
);
