import { localeOrder } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { availabilityIn } from '../foods/food-kinds';
import { nameMeantIn } from '../readings/country-words';
import { MEASURE_WORDS } from './amount-words';
import { fatInWords } from './fat-in-words';
import { type IndexedRun, indexFoods } from './food-index';
import { normalizeFoodSearch } from './normalize-food-search';
import { normalizeKeepingDecimals } from './normalize-keeping-decimals';
import { otherWordings } from './other-wordings';
import { skeleton, spelledOut } from './query-words';
import { searchText, searchTexts } from './search-text';
import { synonymsOf } from './synonyms';
import { typedAmount } from './typed-amount';
import { FIRST_LETTERS, forEachHolder } from './word-index';
import { scoreWord } from './word-scores';

export type FoodKind = 'ingredient' | 'dish' | 'custom';

export type RankedSearchOptions = {
  /** Foods of the database are ingredients or dishes, all others custom. */
  readonly kinds?: readonly FoodKind[];
  readonly filter?: (food: FoodRecord) => boolean;
  /** The user's country, whose foods go first. */
  readonly country?: string;
  /** How often the user logged each food, as `foodUseCounts` tells. */
  readonly history?: ReadonlyMap<string, number>;
  readonly limit?: number;
};

export type FoodSearchHit = { readonly food: FoodRecord; readonly score: number };

const NO_QUERY = 0.5;
const WORDS_THAT_ALLOW_A_MISS = 3;
const MISS = -0.25;
const WHOLE_NAME = 0.6;
const WORD_BEFORE_WHOLE_NAME = 0.45;
const NAME_START = 0.3;
const GOOD_SCORE = 1;
const REWORDED = -0.2;
/** No food has a name of more, and somebody may paste a whole page. */
const MOST_WORDS = 20;
/** For what a name means in the user's country, above what it means in Egypt. */
const MEANT = 0.3;
/** Between a dish from elsewhere and one of the user's country. */
const NEARLY = 0.21;
/** For what hardly any shop of the country has: buffalo milk in Morocco. */
const RARE = -0.2;
/** For Egypt's dishes where they aren't eaten: they have the most names. Rice and salads are known everywhere. */
const EGYPTIAN = -0.1;
const DEFAULT_LIMIT = 40;
/** A list this long is searched only where the longest word's first letters, or those of its skeleton, fit. */
const LONG_LIST = 3000;

/**
 * Ranks foods for what somebody types, in Arabic, English or Arabic in Latin letters, with its typing errors. The list
 * is indexed on the first search: pass the same one again, and a new one for other foods. An amount before the food, as
 * in "2 eggs", is passed over unless it belongs to a name.
 */
export function searchFoodsV2(
  query: string,
  foods: readonly FoodRecord[],
  options: RankedSearchOptions = {},
): FoodSearchHit[] {
  const asked = fatInWords(query);
  const { country, limit = DEFAULT_LIMIT } = options;
  const text = normalizeKeepingDecimals(asked);
  if (BARCODE.test(text)) return [];
  const hits = foodsNamed(asked, foods, options);
  const { rest } = typedAmount(text);
  const said = country ? nameMeantIn(country, text) : text;
  // "A cup of coffee" is of what "coffee" is there.
  const meant =
    country && (said === text || said === rest) ? nameMeantIn(country, withoutMeasure(rest)) : said;
  const name = normalizeFoodSearch(withoutMeasure(rest));
  if (meant === text || meant === rest) return ownFirst(hits, name, options);
  const scores = new Map(hits.map(({ food, score }) => [food, score]));
  for (const { food, score } of foodsNamed(meant, foods, options)) {
    scores.set(food, Math.max(score + MEANT, scores.get(food) ?? 0));
  }
  const found = best(
    [...scores].map(([food, score]) => ({ food, score })),
    true,
  );
  return ownFirst(found, name, options).slice(0, limit);
}

/** No dish from elsewhere goes first where one of the user's country is nearly as good, unless only it has that name. */
function ownFirst(
  hits: FoodSearchHit[],
  name: string,
  { country, history }: RankedSearchOptions,
): FoodSearchHit[] {
  const isForeign = ({ id, countryCodes }: FoodRecord) =>
    countryCodes.length > 0 && !countryCodes.includes(country ?? '') && !history?.has(id);
  const [top] = hits;
  if (!country || !top || !isForeign(top.food)) return hits;
  // "بصارة" is "بصارة مغربي" there, but "هريس" is no "هريسة".
  const isCalledSo = (food: FoodRecord) =>
    `${searchText(food)} `.replaceAll('|', ' | ').includes(` | ${name} `);
  const isNamed = isCalledSo(top.food);
  const own = hits.find(
    ({ food, score }) =>
      food.meta?.kind === 'dish' &&
      !isForeign(food) &&
      top.score - score < NEARLY &&
      (!isNamed || isCalledSo(food)),
  );
  return own ? [own, ...hits.filter((hit) => hit !== own)] : hits;
}

function foodsNamed(
  query: string,
  foods: readonly FoodRecord[],
  options: RankedSearchOptions,
): FoodSearchHit[] {
  const text = normalizeKeepingDecimals(query);
  const { rest } = typedAmount(text);
  const hits = better(rankedFoods(query, foods, options), rest !== text && rankedFoods(rest, foods, options));
  if (text === '' || topScore(hits) >= GOOD_SCORE || rest.split(' ').length > MOST_WORDS) return hits;
  const found = otherWordings(rest, foods).reduce((soFar, wording) => {
    const others = rankedFoods(wording, foods, options);
    return better(
      soFar,
      others.map(({ food, score }) => ({ food, score: score + REWORDED })),
    );
  }, hits);
  const name = withoutMeasure(rest);
  return found.length > 0 || name === rest ? found : foodsNamed(name, foods, options);
}

/** The digits typed of one so far. A shorter number may count the foods that are typed next. */
const BARCODE = /^\d{5,}$/;
/** "pizza slice", "لبن كوباية" */
const MEASURE_BEHIND = new RegExp(` (?:${[...MEASURE_WORDS.keys()].join('|')})$`);

const withoutMeasure = (name: string): string => name.replace(MEASURE_BEHIND, '');

const topScore = (hits: readonly FoodSearchHit[]): number => hits[0]?.score ?? 0;

const better = (hits: FoodSearchHit[], others: FoodSearchHit[] | false): FoodSearchHit[] =>
  others && topScore(others) > topScore(hits) ? others : hits;

function rankedFoods(
  query: string,
  foods: readonly FoodRecord[],
  { kinds, filter, country, history, limit = DEFAULT_LIMIT }: RankedSearchOptions,
): FoodSearchHit[] {
  const folded = normalizeFoodSearch(query);
  const words = folded.split(' ').filter(Boolean).slice(0, MOST_WORDS).map(spelledOut);
  const spelled = words.join(' ');
  const fits = words.length > 0 ? textScores(foods, words) : undefined;
  const texts = searchTexts(foods);

  const hits: FoodSearchHit[] = [];
  foods.forEach((food, place) => {
    const fit = fits ? fits[place] : NO_QUERY;
    if (fit === undefined || Number.isNaN(fit)) return;
    if (kinds && !kinds.includes(food.meta?.kind ?? 'custom')) return;
    if (filter && !filter(food)) return;
    const text = texts[place] ?? '';
    const phrase = fits
      ? Math.max(phraseBonus(text, folded), spelled === folded ? 0 : phraseBonus(text, spelled))
      : 0;
    hits.push({ food, score: fit + phrase + boosts(food, country, history?.get(food.id)) });
  });
  return best(hits, words.length > 0).slice(0, limit);
}

/** How well the words fit each food; not a number where too many don't. */
function textScores(foods: readonly FoodRecord[], words: readonly string[]): Float64Array {
  const index = indexFoods(foods);
  const scores = words.map((word) => {
    const ofWord = new Float64Array(foods.length);
    for (const run of index) scoreWord(run, word, ofWord);
    return ofWord;
  });
  const isCandidate = foods.length < LONG_LIST ? () => true : candidates(index, words);
  const allowedMisses = words.length >= WORDS_THAT_ALLOW_A_MISS ? 1 : 0;
  return new Float64Array(foods.length).map((_, place) => {
    let sum = 0;
    let misses = 0;
    for (const ofWord of scores) {
      const score = ofWord[place] ?? 0;
      sum += score;
      if (score === 0) misses += 1;
    }
    const isHit = misses <= allowedMisses && isCandidate(place);
    return isHit ? sum / words.length + misses * MISS : Number.NaN;
  });
}

function candidates(index: readonly IndexedRun[], words: readonly string[]): (place: number) => boolean {
  const longest = words.reduce((longer, word) => (word.length > longer.length ? word : longer));
  if (longest.length < FIRST_LETTERS) return () => true;
  const starts = synonymsOf(longest).map((word) => word.slice(0, FIRST_LETTERS));
  const bones = skeleton(longest)?.slice(0, FIRST_LETTERS);
  const found = new Set<number>();
  for (const { first, words: known } of index) {
    const alike = [...known.bySkeleton()].filter(([key]) => bones !== undefined && key.startsWith(bones));
    const places = [...starts.map((start) => known.byStart().get(start) ?? []), ...alike.map(([, at]) => at)];
    for (const word of places.flat()) forEachHolder(known, word, (food) => found.add(first + food));
  }
  return (place) => found.has(place);
}

/** "bana" is banana, rather than banana with milk. */
function phraseBonus(text: string, folded: string): number {
  let at = text.indexOf(`|${folded}`);
  if (at === -1) return 0;
  if (text.includes(`|${folded}|`)) return WHOLE_NAME;
  while (at !== -1) {
    const typedEnd = at + 1 + folded.length;
    const nameEnd = text.indexOf('|', typedEnd);
    if (!text.slice(typedEnd, nameEnd).includes(' ')) return WORD_BEFORE_WHOLE_NAME;
    at = text.indexOf(`|${folded}`, nameEnd);
  }
  return NAME_START;
}

/** What speaks for a food whatever was typed. */
function boosts(food: FoodRecord, country: string | undefined, uses = 0): number {
  const { names, countryCodes, meta } = food;
  const isLocal = country !== undefined && countryCodes.includes(country);
  const isEgyptian = country && countryCodes.join() === 'EG' && !meta?.roles.includes('side');
  const elsewhere = isEgyptian ? EGYPTIAN : Number(countryCodes.length === 0) * 0.06;
  const place = isLocal ? 0.18 : elsewhere;
  const popularity = ((meta?.popular ?? 2) - 2) * 0.08;
  const habit = uses > 0 ? Math.min(0.5, 0.15 + 0.08 * Math.log2(1 + uses)) : 0;
  const length = Math.min(0.15, Math.max(0, names.en.length - 18) * 0.004);
  const rarity = country && availabilityIn(food, country) === 'specialty' ? RARE : 0;
  return place + popularity + habit + rarity - length;
}

/** The best first. Beside a good hit, poor ones aren't worth a look. */
function best(hits: readonly FoodSearchHit[], hasQuery: boolean): FoodSearchHit[] {
  const top = hits.reduce((highest, { score }) => Math.max(highest, score), 0);
  const least = hasQuery && top >= GOOD_SCORE ? top / 2 : Number.NEGATIVE_INFINITY;
  return hits
    .filter(({ score }) => score >= least)
    .sort((one, other) => other.score - one.score || byName(one.food, other.food));
}

const byName = (one: FoodRecord, other: FoodRecord): number =>
  localeOrder(one.names.en.toLowerCase(), other.names.en.toLowerCase());
