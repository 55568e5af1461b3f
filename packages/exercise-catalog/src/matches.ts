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
    const position = { isAlone: reading.length === 1, isLast: nth === reading.length };
    placesByDistance(index, word, position).forEach((texts, distance) => {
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

/** What a word adds that is a part of the catalog's: who is still typing it may mean the whole. */
const PART = { begun: 1, typed: 3 };
/** What a word adds that no name has: alone, a muscle is all that is sought, beside others a part of the name. */
const TRAINED = { alone: 0, besideOthers: 2 };
const DONE = 3;

type Position = { readonly isAlone: boolean; readonly isLast: boolean };

/** The texts of places of all words that may be meant, by how far these are from the typed one. */
function placesByDistance(
  { words, byWord }: WordIndex,
  { typed, forms }: SoughtWord,
  { isAlone, isLast }: Position,
): string[][] {
  const found: string[][] = [];
  const add = (distance: number, places: string) => {
    const same = found[distance];
    if (same) same.push(places);
    else found[distance] = [places];
  };
  for (const [form, distance] of forms) {
    // A single letter is in nearly every word, and means what begins with it.
    const next = (from: number) =>
      form.length > 1 ? words.indexOf(form, from) : after(words, ` ${form}`, from);
    for (let at = next(0); at >= 0; ) {
      const start = words.lastIndexOf(' ', at) + 1;
      const end = words.indexOf(' ', at);
      const isBegun = at === start || words[at - 1] === '-';
      const isEnded = at + form.length === end || words[at + form.length] === '-';
      // "Down" is in "pulldown", but "row" isn't in "narrow" unless it was typed so.
      const least = isBegun ? (isEnded ? 1 : 3) : 4;
      if (form === typed || form.length >= least) {
        const part = isLast && at === start ? PART.begun : PART.typed;
        const here = distance + (form.length === end - start ? 0 : part);
        const [named = '', trained = '', done = ''] = byWord.get(words.slice(start, end)) ?? [];
        add(here, named);
        add(here + (isAlone ? TRAINED.alone : TRAINED.besideOthers), trained);
        add(here + DONE, done);
      }
      at = next(end);
    }
  }
  return found;
}

/** The place behind the first letter of what is found. */
function after(words: string, found: string, from: number): number {
  const at = words.indexOf(found, from);
  return at < 0 ? at : at + 1;
}
