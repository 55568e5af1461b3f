import { isKnownWord } from './arabizi';

const ARABIC = [...'ابتثجحخدذرزسشصضطظعغفقكلمنهوي'];
const LATIN = [...'abcdefghijklmnopqrstuvwxyz'];
const SHORTEST = 4;
const SHORTEST_HALF = 3;
/** A slip of the finger: two letters swapped, one too many or too few, another one, or no space. */
export function slipsOf(word: string): readonly string[] {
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

/** The words of a folded text that may be slips. */
export const unknownWordsIn = (folded: string): readonly string[] =>
  [...new Set(folded.match(WORD))].filter((word) => !isKnownWord(word));
const WORD = /\p{L}{4,}/gu;
