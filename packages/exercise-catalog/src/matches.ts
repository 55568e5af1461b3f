import type { Reading, SoughtWord } from './typed-words';
import { FIRST_PLACE, type WordIndex } from './word-index';

/** By exercise of an index: how many of the typed words it has, and how far they are together from what was typed. */
export type Matches = { readonly counts: Uint8Array; readonly distances: Uint16Array };

export function matchesOf(index: WordIndex, [reading = [], joined]: readonly Reading[]): Matches {
  const matches = matchesOfReading(index, reading);
  if (!joined) return matches;
  // An exercise with every joined word has every word.
  const { counts, distances } = matchesOfReading(index, joined);
  for (let place = 0; place < counts.length; place++) {
    if (counts[place] !== joined.length) continue;
    const distance = distances[place] ?? 0;
    const isNearer = matches.counts[place] !== reading.length || distance < (matches.distances[place] ?? 0);
    if (isNearer) matches.distances[place] = distance;
    matches.counts[place] = reading.length;
  }
  return matches;
}

function matchesOfReading(index: WordIndex, reading: Reading): Matches {
  const counts = new Uint8Array(index.count);
  const distances = new Uint16Array(index.count);
  const lastWord = new Uint8Array(index.count);
  reading.forEach((word, before) => {
    const nth = before + 1;
    // The nearest come first, and count.
    placesByDistance(index, word, reading.length > 1).forEach((texts, distance) => {
      for (const text of texts) {
        for (let at = 0; at < text.length; at++) {
          const place = text.charCodeAt(at) - FIRST_PLACE;
          if (lastWord[place] === nth) continue;
          lastWord[place] = nth;
          counts[place] = (counts[place] ?? 0) + 1;
          distances[place] = (distances[place] ?? 0) + distance;
        }
      }
    });
  });
  return { counts, distances };
}

/** What a word adds that no name has: alone, a muscle is all that is sought, beside others a part of the name. */
const TRAINED = { alone: 0, besideOthers: 2 };
const DONE = 3;

/** The texts of places of all words that may be meant, by how far these are from the typed one. */
function placesByDistance(
  { words, byWord }: WordIndex,
  { typed, forms }: SoughtWord,
  isOneOfMany: boolean,
): string[][] {
  const found: string[][] = [];
  const add = (distance: number, places: string) => {
    const same = found[distance];
    if (same) same.push(places);
    else found[distance] = [places];
  };
  for (const [form, distance] of forms) {
    for (let at = words.indexOf(form); at >= 0; ) {
      const start = words.lastIndexOf(' ', at) + 1;
      const end = words.indexOf(' ', at);
      const isBegun = at === start || words[at - 1] === '-';
      const isEnded = at + form.length === end || words[at + form.length] === '-';
      // "Down" is in "pulldown", but "row" isn't in "narrow" unless it was typed so.
      const least = isBegun ? (isEnded ? 1 : 3) : 4;
      if (form.length >= (form === typed ? Math.min(least, 2) : least)) {
        const here = distance + (form.length === end - start ? 0 : isBegun ? 1 : 2);
        const [named = '', trained = '', done = ''] = byWord.get(words.slice(start, end)) ?? [];
        add(here, named);
        add(here + (isOneOfMany ? TRAINED.besideOthers : TRAINED.alone), trained);
        add(here + DONE, done);
      }
      at = words.indexOf(form, end);
    }
  }
  return found;
}
