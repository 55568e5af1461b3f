import { KNOWN_WORDS, SAME_WORDS, WAYS, WORDS_BY_SOUND } from './search-texts.generated';
import { soundOf } from './sound-of';

/** A typed word, and what may stand for it in the catalog, each with how far it is from what was typed. */
export type SoughtWord = { readonly typed: string; readonly forms: ReadonlyMap<string, number> };

/** The word itself, one that sounds like it, and one that it may be a slip of; another word for the same is 1 more. */
const FAR = { same: 0, heard: 4, slipped: 6 } as const;

/** They say that an exercise is sought, or done all the way, not which one. */
const FILLER_WORDS: ReadonlySet<string> = new Set(
  (
    'تمرين تمارين حركه عضله عضلات حديد علي الي في من مع ب و ع ال اللي بال' +
    ' كامل كامله full exercise exercises the a an with on of for in to el al bel bl 3la 3ala'
  ).split(' '),
);

/** No exercise has more in its name; somebody may paste a page. */
const MOST_WORDS = 12;

/** The words that tell which exercise is meant, each with what may stand for it. */
export type Reading = readonly SoughtWord[];

/**
 * How a folded query may be read: as it stands, and with words joined that are one. While it is still typed, a word
 * is known by its beginning; else that may be a slip.
 */
export function readingsOf(query: string, isStillTyped = true): readonly Reading[] {
  const words = tellingWords(query).slice(0, MOST_WORDS);
  if (words.length === 0) return [];
  const joined = joinWords(words);
  return (joined.length < words.length ? [words, joined] : [words]).map((reading) =>
    reading.flatMap((word) => sought(word, isStillTyped)),
  );
}

/** The words of a folded query that tell which exercise is sought; all of them where none does. */
export function tellingWords(query: string): readonly string[] {
  const typed = query.split(/\s+/).filter(Boolean);
  const telling = typed.filter((word) => !FILLER_WORDS.has(word.replace(ARTICLE, '')));
  return telling.length > 0 ? telling : typed;
}

/** A folded query without the words of ways in which an exercise can be done. */
export const withoutWays = (query: string): string =>
  query
    .split(/\s+/)
    .filter((word) => !withoutEndings(word).some((form) => WAYS.includes(` ${form} `)))
    .join(' ');

/** "Push up" is "pushup", "تي ار اكس" is "TRX", and "اب دكتور" an abductor. */
function joinWords(words: readonly string[]): readonly string[] {
  const joined: string[] = [];
  for (let from = 0; from < words.length; ) {
    const count = [3, 2].find(
      (length) => from + length <= words.length && isOne(words.slice(from, from + length)),
    );
    joined.push(words.slice(from, from + (count ?? 1)).join(''));
    from += count ?? 1;
  }
  return joined;
}

function isOne(words: readonly string[]): boolean {
  return withoutEndings(words.join('')).some((word) => {
    const sound = soundOf(word);
    return isWhole(word) || (sound.length > 2 && wordsSounding(sound).length > 0);
  });
}

/** A word that nobody here says may be in the other script, two in one, or a slip. */
function sought(typed: string, isStillTyped: boolean): readonly SoughtWord[] {
  const alike = withoutEndings(typed);
  const said = forms(FAR.same, alike);
  const isKnown = (isStillTyped && KNOWN_WORDS.includes(` ${typed}`)) || alike.some(isWhole);
  if (isKnown) return [{ typed, forms: new Map(said) }];
  const heard = alike.flatMap(soundingLike);
  if (heard.length > 0) return [{ typed, forms: new Map([...forms(FAR.heard, heard), ...said]) }];
  const parts = splitInTwo(typed);
  if (parts) return parts.flatMap((part) => sought(part, isStillTyped));
  return [{ typed, forms: new Map([...forms(FAR.slipped, withOneSlip(typed)), ...said]) }];
}

/** Words and others for the same, the nearest last, so that it counts. */
const forms = (distance: number, words: readonly string[]) => [
  ...at(distance + 1, words.flatMap(sameWords)),
  ...at(distance, words),
];

const at = (distance: number, words: readonly string[]) => words.map((word) => [word, distance] as const);

const isWhole = (word: string) => KNOWN_WORDS.includes(` ${word} `);

/** "Squats" and "العقله" mean what "squat" and "عقله" mean; "جانبيه" is "جانبي" beside a feminine word. */
function withoutEndings(word: string): string[] {
  if (/..[^s]s$/.test(word)) return distinct([word, word.replace(/['’]?s$/, ''), word.replace(/es$/, '')]);
  const bare = word.replace(ARTICLE, '');
  return distinct([
    word,
    bare,
    ...(isWhole(word) ? [] : [bare.replace(/^و(?=...)/, '')]),
    bare.replace(/(...)ه$/, '$1'),
    bare.replace(/(...)ين$/, '$1'),
    bare.replace(/ات$/, 'ه'),
    bare.replace(/(...[^ي])ات$/, '$1'),
    // Foreign words that begin with two consonants are written with a vowel before them or without: "اسكوات", "سكوات".
    bare.replace(/^ا(?=س.)/, ''),
    word.replace(/(?<=.)-(?=.)/g, ''),
  ]);
}

const ARTICLE = /^(?:وال|بال|ال|لل)(?=.)/;

const distinct = (words: readonly string[]) => [...new Set(words)];

const soundingLike = (word: string): readonly string[] =>
  // "بيربيز" is "burpees", a 2 may be no more than the catch in the voice, and some write a k for ق.
  distinct([
    word,
    word.replace(/(...)[سز]$/, '$1'),
    word.replaceAll('2', ''),
    word.replaceAll('k', 'q'),
  ]).flatMap((form) => wordsSounding(soundOf(form)));

/** "Chestpress" is "chest" and "press". */
function splitInTwo(word: string): readonly string[] | undefined {
  const places = [...word].map((_, place) => place).slice(2, -1);
  return places
    .map((place) => [word.slice(0, place), word.slice(place).replace(/^-/, '')])
    .find((parts) => parts.every((part) => withoutEndings(part).some(isWhole)));
}

/** Made when a slip is first looked for: each key press may ask again. */
let knownWords: readonly string[] | undefined;

/** Known words with a letter more, one less or another one, or with two in the other order. */
function withOneSlip(word: string): string[] {
  if (word.length < 4) return [];
  knownWords ??= KNOWN_WORDS.split(' ');
  return knownWords.filter((known) => {
    let same = 0;
    while (same < word.length && word[same] === known[same]) same++;
    const [typed, meant] = [word.slice(same), known.slice(same)];
    return (
      typed.slice(1) === meant ||
      typed === meant.slice(1) ||
      typed.slice(1) === meant.slice(1) ||
      (typed.slice(2) === meant.slice(2) && typed[0] === meant[1] && typed[1] === meant[0])
    );
  });
}

const wordsSounding = (sound: string) => wordsBehind(sound, WORDS_BY_SOUND);

const sameWords = (word: string) => wordsBehind(word, SAME_WORDS);

/** What stands behind the first word of a line. Looking for it costs less than reading all lines. */
function wordsBehind(first: string, lines: string): readonly string[] {
  const at = lines.indexOf(`\n${first} `);
  if (at < 0) return [];
  return lines.slice(at + first.length + 2, lines.indexOf('\n', at + 1)).split(' ');
}
