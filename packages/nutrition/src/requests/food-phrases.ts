import { onceEach } from '@velmo/contracts';
import { foodCatalog } from '../built-in/base-foods';
import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';

/** A phrase that names a food, folded. */
export type FoodPhrase = {
  readonly phrase: string;
  readonly words: readonly string[];
  readonly foodId: string;
};

type RankedPhrase = FoodPhrase & { readonly rank: number };
type PhraseTable = {
  readonly byFirstWord: ReadonlyMap<string, readonly RankedPhrase[]>;
  /** Words of the longest phrase. */
  readonly longest: number;
};

/** What people call these foods, whatever else has the name. */
const EVERYDAY_NAMES: Readonly<Record<string, readonly string[]>> = {
  'chicken-breast-cooked': ['chicken breast', 'chicken breasts', 'صدور فراخ', 'صدر فراخ', 'فرخه', 'دجاج'],
  'rice-cooked': ['white rice', 'رز', 'ارز', 'رز ابيض'],
  'egg-boiled': ['بيضه', 'بيضات', 'بيض مسلوق', 'eggs'],
  'pita-wholewheat': ['عيش', 'bread'],
  'potato-boiled': ['potatoes'],
  tomato: ['tomatoes', 'tomato sauce', 'صلصه', 'صلصه طماطم'],
  onion: ['onions'],
  banana: ['bananas'],
  apple: ['apples'],
  carrot: ['carrots'],
  cucumber: ['cucumbers'],
  'oats-dry': ['oatmeal'],
  'tuna-water': ['تونه'],
  'milk-whole': ['لبن'],
  'yogurt-plain': ['زبادي'],
  'cottage-lowfat': ['jebna', 'جبنه قريش', 'جبنه', 'جبن', 'جبنه بيضا', 'cheese'],
  'pasta-cooked': ['مكرونه', 'macaroni', 'spaghetti'],
  'beef-lean-cooked': ['minced meat', 'ground beef', 'لحمه مفرومه', 'kofta', 'كفته'],
  'tilapia-cooked': ['fish', 'سمك'],
};

/** The food phrase that starts at a word of a folded text; the longest one, if several do. */
export function foodPhraseAt(
  words: readonly string[],
  start: number,
  foods: readonly FoodRecord[] = foodCatalog,
): FoodPhrase | undefined {
  const table = phraseTable(foods);
  // "لبن" is milk before it is "for coffee".
  return (
    firstPhrase(table, words, start, wordForms) ?? firstPhrase(table, words, start, formsAfterPrepositions)
  );
}

function firstPhrase(
  table: PhraseTable,
  words: readonly string[],
  start: number,
  formsOf: (word: string) => readonly string[],
): FoodPhrase | undefined {
  const [firstForms, ...others] = words.slice(start, start + table.longest).map(formsOf);
  return firstForms
    ?.flatMap((form) => table.byFirstWord.get(form) ?? [])
    .filter((phrase) => phrase.words.slice(1).every((word, place) => others[place]?.includes(word)))
    .sort((one, other) => one.rank - other.rank)[0];
}

/** A folded word as it stands, and without "and", "the" or an English plural. */
export function wordForms(word: string): string[] {
  const bare = ['و', 'ال', 'وال'].flatMap((joined) => withoutJoined(word, joined));
  const isPlural = /^[a-z]{3,}s$/.test(word);
  return [
    word,
    ...bare,
    ...(isPlural ? [word.slice(0, -1)] : []),
    ...(isPlural && /...es$/.test(word) ? [word.slice(0, -2)] : []),
  ];
}

/** A folded word without "with" or "for", which Arabic joins to it. */
const formsAfterPrepositions = (word: string): string[] =>
  ['ب', 'ل', 'بال', 'لل', 'وب', 'ول', 'وبال', 'ولل'].flatMap((joined) => withoutJoined(word, joined));

/** Nothing where fewer than two letters would stay. */
const withoutJoined = (word: string, joined: string): string[] =>
  word.startsWith(joined) && word.length > joined.length + 1 ? [word.slice(joined.length)] : [];

const phraseTable = onceEach((foods: readonly FoodRecord[]): PhraseTable => {
  const phrases = orderedPhrases(foods);
  const byFirstWord = new Map<string, RankedPhrase[]>();
  for (const [rank, phrase] of phrases.entries()) {
    const [first = ''] = phrase.words;
    byFirstWord.set(first, [...(byFirstWord.get(first) ?? []), { ...phrase, rank }]);
  }
  return { byFirstWord, longest: phrases[0]?.words.length ?? 0 };
});

/** Every phrase once, those of more words first. */
function orderedPhrases(foods: readonly FoodRecord[]): FoodPhrase[] {
  const foodOf = new Map<string, string>();
  for (const { id, names, aliases } of foods) {
    for (const name of [names.en, names.ar, names.arEG ?? '', ...aliases].map(normalizeFoodSearch)) {
      if (name && !foodOf.has(name)) foodOf.set(name, id);
    }
  }
  const ids = new Set(foods.map(({ id }) => id));
  for (const [id, names] of Object.entries(EVERYDAY_NAMES)) {
    if (ids.has(id)) for (const name of names) foodOf.set(name, id);
  }
  return [...foodOf]
    .map(([phrase, foodId]) => ({ phrase, words: phrase.split(' '), foodId }))
    .sort((one, other) => other.words.length - one.words.length);
}
