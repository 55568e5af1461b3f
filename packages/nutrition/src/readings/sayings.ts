import { onceEach } from '@velmo/contracts';
import { MEAL_TEXT_NUMBER_WORDS, PART_WORDS } from '../search/amount-words';
import { bareOf, isJoint, isJointAt, textOf, type Word } from './joints';

/**
 * What people say and what they mean by it, one a line, as "half rack = ribs", in letters as `normalizeFoodSearch` has
 * them: "فطيره" and "اكل". On the left,
 *
 *     one|other   is either of two words, in Arabic with or without "ال"
 *     wo*         any word that begins so, `_` any word, `…` one or several, `……` with words that join them, `#` a number
 *     word?       may be missing, and `!word` may not come next, `!!word` nowhere before the comma
 *     < and >     are where a food begins and ends: at a comma, and at a word such as "and"
 *     ~word       with what may be joined to it, as in "بالجبنه", which goes to the `~word` on the right
 *     (word)      is kept for `$1`, the next one in brackets for `$2`; `$$1` leaves out its "ال", and `$1-1` or `$1/$2`
 *                 is reckoned
 */
export type Sayings = readonly Saying[];

type Saying = {
  readonly line: string;
  /** How many words it tells that have to be there, and a little more where it tells that there are no others. */
  readonly told: number;
  readonly items: readonly Item[];
  readonly meant: readonly string[];
  /** One of them has to be said. */
  readonly keys: readonly string[] | undefined;
};

type Item = {
  /** Before the word: `~`, `!`, `!!`, or `<` or `>` in its place. */
  readonly sign: string;
  readonly fits: (word: string) => boolean;
  readonly isMany: boolean;
  /** It stands for whatever was said. */
  readonly isAny: boolean;
  readonly isOptional: boolean;
  readonly isKept: boolean;
};

const JOINED_ON = /^(?:بال|ال|لل|ب|ل)(?=..)/;

const AN_EDGE = 0.4;

/** Every word that some saying tells. */
const SAID = new Set<string>();
const SAID_FROM: string[] = [];

/** Whether some saying tells a word, which is spelled rightly then. */
export const isInASaying = (word: string): boolean =>
  SAID.has(word) || SAID.has(bareOf(word)) || SAID_FROM.some((start) => word.startsWith(start));

export const sayings = (table: string): Sayings =>
  table
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line && !line.startsWith('//'))
    .map((line) => {
      const at = line.indexOf('=');
      const said = wordsOf(line.slice(0, at));
      for (const word of said.flatMap((item) => item.replace(/[~!()?<>]/g, '').split('|')))
        if (!word.includes('*')) SAID.add(word);
        else if (word.indexOf('*') > 2) SAID_FROM.push(word.slice(0, word.indexOf('*')));
      const key = said.find((item) => /^[~(]?[^ !*_…#<>?()]+\)?$/.test(item));
      return {
        line,
        told: said.reduce(
          (sum, item) => sum + (/^[<>]$/.test(item) ? AN_EDGE : Number(!/[_…!]|\?$/.test(item))),
          0,
        ),
        items: said.map(itemOf),
        meant: wordsOf(line.slice(at + 1)),
        keys: key?.replace(/[~()]/g, '').split('|'),
      };
    });

const wordsOf = (text: string): readonly string[] => text.trim().split(/\s+/).filter(Boolean);

/** Single words by what is said for them, "meant: said said; …" */
export const meanings = (table: string): ReadonlyMap<string, string> =>
  new Map(
    table
      .replace(/\/\/.*$/gm, '')
      .split(';')
      .map((entry) => entry.trim().split(/: */))
      .flatMap(([meant = '', said = '']) => wordsOf(said).map((word) => [word, meant] as const)),
  );

function itemOf(said: string): Item {
  const [, sign = '', word = '', optional] = /^(~|!!?|(?=[<>]$))?\(?(.+?)\)?(\?)?$/.exec(said) ?? [];
  const fits = fitting(word);
  return {
    sign: word === '<' || word === '>' ? word : sign,
    fits: sign === '~' ? (one) => fits(one) || fits(one.replace(JOINED_ON, '')) : fits,
    isMany: word.startsWith('…'),
    isAny: /^(?:_|…+)$/.test(word),
    isOptional: optional === '?',
    isKept: said.startsWith('('),
  };
}

const isNumber = (word: string): boolean => /^\d/.test(word) || (MEAL_TEXT_NUMBER_WORDS.get(word) ?? 0) > 1;

function fitting(said: string): (word: string) => boolean {
  if (said === '……') return (word) => word !== ',';
  if (said === '…' || said === '_') return (word) => !isJoint(word);
  const all = said.split('|');
  const words = new Set(all);
  const parts = all.filter((word) => word.includes('*')).map((word) => word.split('*') as [string, string]);
  const fits = (word: string) =>
    words.has(word) ||
    parts.some(
      ([start, end]) =>
        word.startsWith(start) && word.endsWith(end) && word.length >= start.length + end.length,
    );
  return (word) => fits(word) || fits(bareOf(word)) || (words.has('#') && isNumber(word));
}

/**
 * Words as the foods' names have it. Every saying is looked for in the same words; where two overlap, the one that tells
 * more of them holds. What comes of them is read again, until nothing is left to be said plainer: so it doesn't matter
 * where in its table a saying stands.
 */
export function inPlainWords(words: readonly Word[], table: Sayings): readonly Word[] {
  const done: Done = new Map();
  let said = words;
  for (let plainer = readOnce(said, table, done); plainer !== said; plainer = readOnce(said, table, done))
    said = plainer;
  return said;
}

/** Where each saying held: "brussels sprouts" aren't read as sprouts once more. */
type Done = Map<Saying, readonly (number | undefined)[]>;

/** A saying where it was found, and what is meant there. */
type Found = Match & { readonly saying: Saying; readonly plain: readonly Word[] };

function readOnce(words: readonly Word[], table: Sayings, done: Done): readonly Word[] {
  const found: Found[] = [];
  for (const saying of saidIn(words, table)) {
    for (let match = matchIn(words, saying); match; match = matchIn(words, saying, match.start + 1)) {
      if (done.get(saying)?.includes(words[match.start]?.place)) continue;
      const plain = meantBy(words, saying, match);
      if (textOf(plain) !== textOf(words.slice(match.start, match.end)))
        found.push({ ...match, saying, plain });
    }
  }
  if (found.length === 0) return words;
  const held: Found[] = [];
  for (const one of found.sort(tellingFirst))
    if (held.every(({ start, end }) => end <= one.start || start >= one.end)) held.push(one);
  for (const { saying, start, end, kept } of held) {
    // "Beans" of "baked beans" are done with them; what was kept may begin another.
    const told = words.slice(start, end).filter((word, at) => at === 0 || !kept.flat().includes(word));
    done.set(saying, [...(done.get(saying) ?? []), ...told.map(({ place }) => place)]);
  }
  held.sort((one, other) => one.start - other.start);
  return [...held, undefined].flatMap((one, place) => [
    ...words.slice(held[place - 1]?.end ?? 0, one?.start),
    ...(one?.plain ?? []),
  ]);
}

/** Those that may stand in some words: one word of each is there. */
export function saidIn(words: readonly Word[], table: Sayings): Sayings {
  const { byKey, anywhere } = placesIn(table);
  const places = new Set(anywhere);
  for (const word of formsOf(words)) for (const place of byKey.get(word) ?? []) places.add(place);
  return [...places].sort((one, other) => one - other).flatMap((place) => table[place] ?? []);
}

/** The places of words that a table's sayings tell themselves, and that don't stand where any word may. */
export const placesTold = (words: readonly Word[], table: Sayings): ReadonlySet<number> =>
  new Set(
    saidIn(words, table).flatMap((saying) => {
      const { start = 0, end = 0 } = matchIn(words, saying) ?? {};
      const isTold = ({ text }: Word) =>
        saying.items.some(({ isAny, sign, fits }) => !isAny && !sign.startsWith('!') && fits(text));
      return words
        .slice(start, end)
        .filter(isTold)
        .map(({ place }) => place);
    }),
  );

/** Where a table has the sayings of each word, and those that need none. */
const placesIn = onceEach((table: Sayings) => {
  const byKey = new Map<string, number[]>();
  const anywhere: number[] = [];
  for (const [place, { keys }] of table.entries()) {
    if (!keys) anywhere.push(place);
    for (const key of keys ?? []) byKey.set(key, [...(byKey.get(key) ?? []), place]);
  }
  return { byKey, anywhere };
});

const tellingFirst = (one: Found, other: Found): number =>
  other.saying.told - one.saying.told ||
  one.saying.items.length - other.saying.items.length ||
  one.start - other.start ||
  other.end - one.end ||
  (one.saying.line < other.saying.line ? -1 : 1);

const formsOf = (words: readonly Word[]): ReadonlySet<string> =>
  new Set(words.flatMap(({ text }) => [text, bareOf(text), text.replace(JOINED_ON, '')]));

export type Match = {
  readonly start: number;
  readonly end: number;
  /** The words in brackets. */
  readonly kept: readonly (readonly Word[])[];
};

/** Where a saying next stands in some words. */
export function matchIn(words: readonly Word[], { items }: Saying, from = 0): Match | undefined {
  for (let start = from; start < words.length; start += 1) {
    const match = matchAt(words, start, items, 0);
    if (match && match.end > start) return { ...match, start };
  }
  return undefined;
}

function meantBy(
  words: readonly Word[],
  { items, meant }: Saying,
  { start, end, kept }: Match,
): readonly Word[] {
  const said = words.slice(start, end);
  const first = { ...(said[0] as Word), until: Math.max(...said.map(({ place, until = place }) => until)) };
  // Half of the chips is half of the fries.
  const other = { ...first, ...said.findLast(({ share }) => share !== undefined) };
  const joined = items[0]?.sign === '~' ? prefixOf(first.text, items[0]) : '';
  return meant.flatMap((told): readonly Word[] => {
    const text = reckoned(told, kept);
    if (text.startsWith('~')) return [{ ...first, text: joined + text.slice(1) }];
    const [, before, number] = /^(.*)\$(\d)$/.exec(text) ?? [];
    if (number === undefined) return [{ ...(said.find((word) => word.text === text) ?? other), text }];
    const [next, ...others] = kept[Number(number) - 1] ?? [];
    const bare = before ? before.replace('$', '') + bareOf(next?.text ?? '') : next?.text;
    return next ? [{ ...next, text: bare ?? '' }, ...others] : [];
  });
}

const SUM = /^\$(\d)([-+/])(?:\$(\d)|([\d.]+))$/;

/** "$2/$1" of "cut in 4, ate 3" is 0.75. */
function reckoned(text: string, kept: Match['kept']): string {
  const [, one, sign, other, plain] = SUM.exec(text) ?? [];
  if (!one) return text;
  const numberAt = (place: string) => {
    const said = bareOf(kept[Number(place) - 1]?.[0]?.text ?? '');
    return MEAL_TEXT_NUMBER_WORDS.get(said) ?? PART_WORDS.get(said) ?? Number(said);
  };
  const [first, second] = [numberAt(one), other ? numberAt(other) : Number(plain)];
  const result = sign === '/' ? first / second : sign === '-' ? first - second : first + second;
  return String(Math.round(result * 100) / 100);
}

const prefixOf = (word: string, { fits }: Item): string =>
  fits(word) && !fits(word.replace(JOINED_ON, '')) ? '' : (JOINED_ON.exec(word)?.[0] ?? '');

function matchAt(
  words: readonly Word[],
  at: number,
  items: readonly Item[],
  from: number,
): Omit<Match, 'start'> | undefined {
  const item = items[from];
  if (!item) return { end: at, kept: [] };
  const { sign, fits, isMany, isKept } = item;
  if (sign && sign !== '~') return isHere(item, words, at) ? matchAt(words, at, items, from + 1) : undefined;
  const length = words.slice(at).findIndex(({ text }) => !fits(text));
  const most = length < 0 ? words.length : at + length;
  const ends = [];
  for (let end = at + 1; end <= (isMany ? most : Math.min(most, at + 1)); end += 1) ends.push(end);
  // As few as may be, but for the last one.
  if (from === items.length - 1) ends.reverse();
  for (const end of item.isOptional ? [...ends, at] : ends) {
    const rest = matchAt(words, end, items, from + 1);
    if (rest) return { end: rest.end, kept: isKept ? [words.slice(at, end), ...rest.kept] : rest.kept };
  }
  return undefined;
}

/** Whether an edge is here, or none of the words that mustn't follow. */
function isHere({ sign, fits }: Item, words: readonly Word[], at: number): boolean {
  if (sign === '<') return isJointAt(words, at - 1) || BEGINS_A_FOOD.test(words[at - 1]?.text ?? '');
  if (sign === '>') return isJointAt(words, at);
  const next = words[at];
  if (sign === '!') return !next || !fits(next.text);
  return !words.slice(at, commaFrom(words, at)).some(({ text }) => fits(text));
}

/** "كلت ٢ كبدة", "الغدا طاجن فراخ" */
const BEGINS_A_FOOD =
  /^(?:made|had|ate|drank|ا?كلت|ال(?:فطار|فطور|غدا|غداء|عشا|عشاء|سحور)|فطرت|ا?تغديت|ا?تعشيت|ا?تسحرت|ساعتين|ساعه)$/;

const commaFrom = (words: readonly Word[], at: number): number => {
  const length = words.slice(at).findIndex(({ text }) => text === ',');
  return length < 0 ? words.length : at + length;
};
