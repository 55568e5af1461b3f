import type { FoodNames, FoodRecord } from '../foods/food';
import { GROUP_ICONS } from './group-icons';
import { ICON_RULES } from './icon-rules';
import { type IconPhrase, iconPhrases, normalizeArabic, normalizeEnglish } from './icon-words';
import { type NameWord, nameWords } from './name-words';

/** What a food looks like that nobody can guess. */
const NO_ICON = 'plate';
const MAX_REMEMBERED = 5000;
/** What Arabic writes on the head of a word: "and the", "with the", "the", "and", "with" and their like. */
const ARABIC_HEADS = ['', 'وال', 'بال', 'فال', 'كال', 'لل', 'ال', 'و', 'ب', 'ل', 'ف', 'ك'];
const MAX_ARABIC_TAIL = 2;

/** Every icon that a guess may give, in alphabetical order. */
export const FOOD_ICON_RULE_IDS: readonly string[] = Object.freeze(
  [...new Set([...ICON_RULES.map(({ icon }) => icon), ...Object.values(GROUP_ICONS), NO_ICON])].sort(),
);

const guesses = new Map<string, string>();

/** The icon of a food of the database, or the one that its name suggests. */
export function foodIcon(food?: Partial<Pick<FoodRecord, 'names' | 'meta'>>): string {
  if (food?.meta?.icon) return food.meta.icon;
  return food?.names ? guessFoodIcon(food.names, food.meta?.group) : NO_ICON;
}

/** The icon that a food's English name suggests, else its Arabic ones, else its group. */
export function guessFoodIcon(names: Partial<FoodNames>, group?: string): string {
  const { en = '', ar = '', arEG = '' } = names;
  const key = [en, ar, arEG, group ?? ''].join('\u0001');
  const known = guesses.get(key);
  if (known !== undefined) return known;
  const icon =
    englishIcon(normalizeEnglish(en)) ??
    arabicIcon(normalizeArabic(ar)) ??
    arabicIcon(normalizeArabic(arEG)) ??
    GROUP_ICONS[group ?? ''] ??
    NO_ICON;
  if (guesses.size > MAX_REMEMBERED) guesses.clear();
  guesses.set(key, icon);
  return icon;
}

/** A phrase of the rules in a name, by the places of its first word and of the one behind it. */
type Match = {
  readonly phrase: IconPhrase;
  readonly part: number;
  readonly start: number;
  readonly end: number;
};

/** In English the thing itself stands last: "chicken soup" is soup. */
function englishIcon(name: string): string | undefined {
  if (!/[a-z]/.test(name)) return undefined;
  return bestIcon(matchesIn(nameWords(name, 'en'), 'en'), (one, other) => other.end - one.end);
}

/** In Arabic it stands first. */
function arabicIcon(name: string): string | undefined {
  return bestIcon(matchesIn(nameWords(name, 'ar'), 'ar'), (one, other) => one.start - other.start);
}

function bestIcon(
  matches: readonly Match[],
  byHead: (one: Match, other: Match) => number,
): string | undefined {
  const [best] = [...matches].sort(
    (one, other) =>
      one.part - other.part ||
      Number(one.phrase.isWeak) - Number(other.phrase.isWeak) ||
      byHead(one, other) ||
      other.phrase.length - one.phrase.length ||
      one.phrase.order - other.phrase.order,
  );
  return best?.phrase.icon;
}

function matchesIn(words: readonly NameWord[], language: 'en' | 'ar'): Match[] {
  const phrases = iconPhrases()[language];
  const stemsOf = language === 'en' ? englishStems : arabicStems;
  return words.flatMap(({ text, part }, start) =>
    stemsOf(text).flatMap(({ stem, tail }) =>
      (phrases.get(stem) ?? [])
        .filter((phrase) => fits(phrase, tail, words, start, language))
        .map((phrase) => ({ phrase, part, start, end: start + phrase.words.length })),
    ),
  );
}

/** A word without what may be written on it, and how many letters were taken from its end. */
type Stem = { readonly stem: string; readonly tail: number };

function englishStems(word: string): Stem[] {
  return ['', 's', 'es']
    .filter((ending) => word.endsWith(ending))
    .map(({ length: tail }) => ({ stem: word.slice(0, word.length - tail), tail }));
}

function arabicStems(word: string): Stem[] {
  return ARABIC_HEADS.filter((head) => word.startsWith(head)).flatMap((head) =>
    [0, 1, MAX_ARABIC_TAIL].map((tail) => ({ stem: word.slice(head.length, word.length - tail), tail })),
  );
}

/** Whether the words from `start` on are the phrase. Only its last word may have an ending. */
function fits(
  { words, isWhole }: IconPhrase,
  tail: number,
  name: readonly NameWord[],
  start: number,
  language: 'en' | 'ar',
): boolean {
  if (words.length === 1) return tail === 0 || !isWhole;
  return (
    tail === 0 &&
    words.slice(1).every((word, place) => {
      const next = name[start + 1 + place];
      if (!next || next.isCutOff) return false;
      const isLast = place === words.length - 2;
      return next.text === word || (isLast && !isWhole && hasEnding(next.text, word, language));
    })
  );
}

function hasEnding(text: string, word: string, language: 'en' | 'ar'): boolean {
  if (language === 'en') return text === `${word}s` || text === `${word}es`;
  return text.startsWith(word) && text.length - word.length <= MAX_ARABIC_TAIL;
}
