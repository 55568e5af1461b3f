/** A folded word of a meal, and which of the typed words it comes from. */
export type Word = {
  readonly text: string;
  readonly place: number;
  /** The last of them, where it stands for several. */
  readonly until?: number;
  /** It was written with the letter of "and". */
  readonly isBehindAnd?: boolean;
  /** What was eaten of it by oneself. */
  readonly share?: number;
  /** What was eaten of it where it stood on the table for all. */
  readonly ofTable?: number;
};

/**
 * What people say and what they mean by it, one a line, as "half rack = ribs". On the left,
 *
 *     one|other   is either of two words, in Arabic with or without "ال"
 *     wo*         any word that begins so, `_` any word, `…` one or several, `#` a number
 *     word?       may be missing, and `!word` may not come next, `!!word` nowhere before the comma
 *     < and >     are where a food begins and ends: at a comma, and at a word such as "and"
 *     ~word       with what may be joined to it, as in "بالجبنه", which goes to the `~word` on the right
 *     (word)      is kept for `$1`, the next one in brackets for `$2`; `$$1` leaves out its "ال"
 */
export type Sayings = readonly Saying[];

type Saying = {
  readonly items: readonly Item[];
  readonly meant: readonly string[];
  /** One of them has to be said. */
  readonly keys: readonly string[] | undefined;
};

type Item = {
  readonly kind: 'word' | 'not' | 'never' | 'start' | 'end';
  readonly fits: (word: string) => boolean;
  readonly isMany: boolean;
  readonly isOptional: boolean;
  readonly isKept: boolean;
  readonly isJoined: boolean;
};

/** How a food was joined to the one before it. */
export type Joint = 'and' | 'with';

/** What joins one food to the next. */
export const AND: ReadonlySet<string> = new Set(
  'و وي ويا ويه w wa wi we and plus then alongside بعدين كمان وكمان وبعدين'.split(' '),
);
export const WITH: ReadonlySet<string> = new Set(
  'مع ma3 ma3a معاه معاها معه معها معاهم جوه جوا عليه عليها فوقه فوقيه فوقها فوقيها جنبه جنبها جمبه جمبها علي ع with on over each'.split(
    ' ',
  ),
);
export const isJoint = (word: string | undefined): boolean =>
  word === undefined || word === ',' || AND.has(word) || WITH.has(word);

/** Whether two foods are joined there; "mac and cheese" and "ام علي" are one. */
export const isJointAt = (words: readonly Word[], place: number): boolean =>
  isJoint(words[place]?.text) && !NAMES_WITH.has(`${words[place - 1]?.text} ${words[place]?.text}`);
const NAMES_WITH = new Set(
  ['mac', 'macaroni', 'ben', 'fish', 'sweet', 'hot', 'cookies'].map((word) => `${word} and`).concat('ام علي'),
);

/** Where the phrase around a word begins, and where the one from a word on ends. */
export const startOf = (words: readonly Word[], place: number): number =>
  words.slice(0, place).findLastIndex((_, at) => isJointAt(words, at)) + 1;
export function endOf(words: readonly Word[], place: number): number {
  const length = words.slice(place).findIndex((_, at) => isJointAt(words, place + at));
  return length < 0 ? words.length : place + length;
}

export const bareOf = (word: string): string => (/^ال../.test(word) ? word.slice(2) : word);
const JOINED_ON = /^(?:بال|ال|لل|ب|ل)(?=..)/;

export const sayings = (table: string): Sayings =>
  table
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line && !line.startsWith('//'))
    .map((line) => {
      const at = line.indexOf('=');
      const items = line.slice(0, at).trim().split(/ +/).map(itemOf);
      const keyed = line
        .slice(0, at)
        .trim()
        .split(/ +/)
        .find((item) => /^[~(]?[^ !*_…#<>?()]+\)?$/.test(item));
      return {
        items,
        meant: line
          .slice(at + 1)
          .trim()
          .split(/ +/)
          .filter(Boolean),
        keys: keyed?.replace(/[~()]/g, '').split('|'),
      };
    });

function itemOf(said: string): Item {
  const isOptional = said.length > 1 && said.endsWith('?');
  const isNot = said.startsWith('!');
  const isKept = /^!?\(/.test(said);
  const isJoined = said.startsWith('~');
  const plain = said.replace(/^(?:~|!!?)|\?$/g, '').replace(/[()]/g, '');
  const kind = said.startsWith('!!')
    ? 'never'
    : isNot
      ? 'not'
      : said === '<'
        ? 'start'
        : said === '>'
          ? 'end'
          : 'word';
  const fits = fitting(plain);
  return {
    kind,
    fits: isJoined ? (word) => fits(word) || fits(word.replace(JOINED_ON, '')) : fits,
    isMany: plain === '…',
    isOptional,
    isKept,
    isJoined,
  };
}

function fitting(said: string): (word: string) => boolean {
  if (said === '…' || said === '_') return (word) => !isJoint(word);
  const all = said.split('|');
  const isNumber = all.includes('#');
  const words = new Set(all.filter((word) => !word.includes('*')));
  const parts = all.filter((word) => word.includes('*')).map((word) => word.split('*') as [string, string]);
  return (word) => {
    const bare = bareOf(word);
    return (
      words.has(word) ||
      words.has(bare) ||
      (isNumber && /^\d/.test(word)) ||
      parts.some(
        ([start, end]) =>
          (bare.startsWith(start) || word.startsWith(start)) &&
          word.endsWith(end) &&
          word.length >= start.length + end.length,
      )
    );
  };
}

/** Words as the foods' names have it. */
export function inPlainWords(words: readonly Word[], table: Sayings): readonly Word[] {
  let said = words;
  let present = wordsIn(said);
  for (const saying of table) {
    if (saying.keys && !saying.keys.some((word) => present.has(word))) continue;
    const next = replaced(said, saying);
    if (next === said) continue;
    said = next;
    present = wordsIn(said);
  }
  return said;
}

const wordsIn = (words: readonly Word[]): ReadonlySet<string> =>
  new Set(words.flatMap(({ text }) => [text, bareOf(text), text.replace(JOINED_ON, '')]));

export type Match = {
  readonly start: number;
  readonly end: number;
  /** The words in brackets. */
  readonly kept: readonly (readonly Word[])[];
};

/** Where a saying first stands in some words. */
export function matchIn(words: readonly Word[], { items }: Saying): Match | undefined {
  for (let start = 0; start < words.length; start += 1) {
    const match = matchAt(words, start, items, 0);
    if (match && match.end > start) return { ...match, start };
  }
  return undefined;
}

function replaced(words: readonly Word[], { items, meant }: Saying): readonly Word[] {
  let found = words;
  for (let start = 0; start < found.length; start += 1) {
    const match = matchAt(found, start, items, 0);
    if (!match) continue;
    const first = { ...(found[start] as Word), until: found[match.end - 1]?.place ?? 0 };
    const joined = items[0]?.isJoined ? prefixOf(found[start]?.text ?? '', items[0]) : '';
    const plain = meant.flatMap((said): readonly Word[] => {
      if (said.startsWith('~')) return [{ ...first, text: joined + said.slice(1) }];
      const [, before = '', number] = /^(.*)\$(\d)$/.exec(said) ?? [];
      if (number === undefined)
        return [
          { ...(found.slice(start, match.end).find(({ text }) => text === said) ?? first), text: said },
        ];
      const [next, ...others] = match.kept[Number(number) - 1] ?? [];
      const text = before ? before.replace('$', '') + bareOf(next?.text ?? '') : (next?.text ?? '');
      return next ? [{ ...next, text }, ...others] : [];
    });
    found = [...found.slice(0, start), ...plain, ...found.slice(match.end)];
    start += plain.length - 1;
  }
  return found;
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
  const word = words[at]?.text;
  const behind = (place: number) => matchAt(words, place, items, from + 1);
  if (item.kind === 'start') return isJoint(words[at - 1]?.text) ? behind(at) : undefined;
  if (item.kind === 'end') return isJoint(word) ? behind(at) : undefined;
  if (item.kind === 'not') return word !== undefined && item.fits(word) ? undefined : behind(at);
  if (item.kind === 'never') {
    const rest = words.slice(at);
    const comma = rest.findIndex(({ text }) => text === ',');
    return rest.slice(0, comma < 0 ? undefined : comma).some(({ text }) => item.fits(text))
      ? undefined
      : behind(at);
  }
  if (item.isMany && from === items.length - 1) {
    const length = words.slice(at).findIndex(({ text }) => !item.fits(text));
    const end = length < 0 ? words.length : at + length;
    return end > at ? { end, kept: item.isKept ? [words.slice(at, end)] : [] } : undefined;
  }
  for (let end = at + 1; word !== undefined && end <= words.length; end += 1) {
    const next = words[end - 1];
    if (!next || !item.fits(next.text)) break;
    const rest = behind(end);
    if (rest) return item.isKept ? { end: rest.end, kept: [words.slice(at, end), ...rest.kept] } : rest;
    if (!item.isMany) break;
  }
  if (!item.isOptional) return undefined;
  const rest = behind(at);
  return rest && item.isKept ? { end: rest.end, kept: [[], ...rest.kept] } : rest;
}
