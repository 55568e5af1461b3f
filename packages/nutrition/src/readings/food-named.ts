import type { FoodRecord } from '../foods/food';
import { isDish } from '../foods/food-roles';
import {
  calledAfter,
  coreKey,
  type FoodName,
  type FoodNames,
  foodNames,
  foodWords,
  isManner,
  leftOutCost,
} from './food-names';
import { MEAL_TEXT_RAW_WORDS, RAW_AVOID_GROUPS } from './meal-text-words';
import { ANYTHING_COMES_IN } from './measures';
import { comesIn } from './named-portions';
import { ANYHOW, HEADS, TURNING } from './word-kinds';

/** The foods that may be meant. */
export type Pantry = {
  readonly foods: readonly FoodRecord[];
  /** The user's country. */
  readonly country: string | undefined;
};

export const foodWithId = (wanted: string | undefined, { foods }: Pantry): FoodRecord | undefined =>
  foods.find(({ id }) => id === wanted);

/** A food that some words may name, and how far its name is from them: 0 is the very name. */
export type NamedFood = { readonly food: FoodRecord; readonly cost: number };

const MANNER_UNHEARD = 0.45;
/** Grilled for baked */
const MANNER_ALIKE = 0.25;
const MANNER_UNSAID = 0.2;
const MANNER_OTHER = 0.8;
const OTHER_WORD = 0.1;
const MORE_SAID = 0.9;
/** "Bread with butter" is two foods, and no naan. */
const OTHERS_SAID = 0.3;
const OTHER_ORDER = 0.15;
const OTHERS_NAMED = 1.2;
/** "فراخ مشوية صدر" is one. */
const PART_OF_ONE = /(?:^| )(?:صدر|صدور|ورك|اوراك|جناح|اجنحه|دبوس|دبابيس|فخده?|فيليه)(?= |$)/;
const OTHER_KIND = 1;
const JOINED_OTHERWISE = 0.9;
const JOINED_UNSAID = 0.3;
const IN_UNSAID = 0.8;
const FOREIGN = 0.06;
const RAW = 1.2;
const UNCOOKED = 0.1;
const OTHER_MEASURE = 0.25;
const PLATE = 'طبق';
/** "200 g raw chicken" was weighed before it was cooked, so no cooked food of these groups is meant, nor any dish. */
const COOKED_THROUGH = new Set(['meat', 'poultry', 'fish_seafood', 'pasta_noodles']);

/** A word in more names than these names no food by itself. */
const FEW = 10;

const LATIN = /[a-z]/;
const ARABIC = /[؀-ۿ]/;
/** "Kebab and kofta", and no kofta beside a kebab. */
const JOINED = / (?:with|and|مع|و|w|wi|we|on|علي)(?= )| و(?=...)/;
/** "صدور فراخ ورز" is a plate of two foods. */
const OF_TWO = / و(?!ال)(?=...)| مع /;
const IN_ENGLISH_IT = / (?:with|in|and|on|without) /;
const IN_IT = / بال?(?=...)/;
/** A chicken with salad is no salad of chicken, and stuffed zucchini is zucchini, stuffed. */
const KINDS = /سلط|عصير|شورب|زيت|صوص/;

/** The food whose name fits a folded phrase best, all words of which must belong to it. */
export function foodNamed(
  phrase: string,
  { foods, country }: Pantry,
  measure?: string,
): NamedFood | undefined {
  const names = foodNames(foods);
  const words = foodWords(phrase);
  const roots = words.map(names.rootOf);
  const told = roots.filter((root) => !isManner(root));
  const core = told.length > 0 ? told : roots;
  const manners = told.length > 0 ? roots.filter(isManner) : [];
  if (core.length === 0) return undefined;

  const isRawMeant = words.some((word) => MEAL_TEXT_RAW_WORDS.includes(word));
  const rawRoots = isRawMeant ? MEAL_TEXT_RAW_WORDS.map(names.rootOf) : [];
  const isJoined = JOINED.test(phrase);
  const isLatin = LATIN.test(phrase);
  const isInBoth = isLatin && ARABIC.test(phrase);
  // "رز فراخ" is no rice fried with chicken.
  const areNamed = core.length > 1 && core.every((root) => names.byCore.has(root));
  const areFoods = areNamed && !isJoined && !IN_IT.test(phrase);
  const isSaidSo = (own: readonly string[]) => {
    const heard = own.map(names.rootOf).filter((root) => roots.includes(root));
    return heard.length === roots.length && heard.every((root, at) => root === roots[at]);
  };
  const costOf = ({ food, text, words: own, core: [first = ''], manners: had, rank }: FoodName): number => {
    if (!isInBoth && LATIN.test(text) !== isLatin) return Number.POSITIVE_INFINITY;
    let cost = rank;
    if (first !== core[0]) cost += KINDS.test(first) ? OTHER_KIND : OTHER_ORDER;
    if (isJoined && !(JOINED.test(text) && isSaidSo(own))) cost += JOINED_OTHERWISE;
    if (!isJoined && OF_TWO.test(text)) cost += JOINED_UNSAID;
    if (areFoods && (IN_IT.test(text) || OF_TWO.test(text))) cost += IN_UNSAID;
    // "كبدة فراخ" is a liver of chicken, "فراخ كبدة" are two foods.
    const named = own.map(names.rootOf).filter((root) => core.includes(root));
    if (areFoods && !PART_OF_ONE.test(phrase) && named.join() !== core.join()) cost += OTHERS_NAMED;
    // "Dry" chicken is raw, and raw pasta dry.
    const isSaidOtherwise = (manner: string) =>
      isRawMeant && (food.state === 'raw' || food.state === 'dry') && rawRoots.includes(manner);
    for (const manner of manners)
      if (!had.includes(manner) && !isSaidOtherwise(manner))
        cost += manner.startsWith('-')
          ? leftOutCost(manner) + calledAfter(food, manner, foods)
          : (ANYHOW.has(manner) ? OTHER_WORD : isMadeAlike(food, manner) ? MANNER_ALIKE : MANNER_UNHEARD) +
            (isMadeOtherwise(food, manner) ? MANNER_OTHER : 0);
    for (const manner of had)
      if (!manners.includes(manner) && !isSaidOtherwise(manner)) cost += MANNER_UNSAID;
    for (const word of words) if (!own.includes(word)) cost += OTHER_WORD;
    if (country && food.countryCodes.length > 0 && !food.countryCodes.includes(country)) cost += FOREIGN;
    if (!isRawMeant && isRaw(food)) cost += RAW;
    if (isRawMeant && food.state === 'cooked' && (isDish(food) || COOKED_THROUGH.has(food.meta?.group ?? '')))
      cost += RAW;
    if (!isRawMeant && food.state === 'raw' && food.meta?.group === 'vegetables') cost += UNCOOKED;
    if (measure === PLATE && food.meta?.group === 'sandwich') cost += OTHER_MEASURE;
    if (measure && !ANYTHING_COMES_IN.has(measure) && !comesIn(measure, food)) cost += OTHER_MEASURE;
    return cost;
  };
  const exact = cheapest(names.byCore.get(coreKey(core)) ?? [], costOf);
  if (exact && exact.cost < RAW) return exact;
  const wider = cheapest(namesWith(core, names, exact !== undefined), costOf);
  const more = wider && { food: wider.food, cost: wider.cost + MORE_SAID + (areNamed ? OTHERS_SAID : 0) };
  return more && more.cost < (exact?.cost ?? Number.POSITIVE_INFINITY) ? more : exact;
}

/** Names that say one thing more. */
function namesWith(core: readonly string[], names: FoodNames, isFood: boolean): readonly FoodName[] {
  const [first = [], ...others] = core
    .map((root) => names.byRoot.get(root) ?? [])
    .sort((one, other) => one.length - other.length);
  // What is only in a dish is no name of it: tomato sauce is no pasta.
  const isHead = ({ core: named, words, text }: FoodName) => {
    const inEnglish = LATIN.test(text);
    const head = inEnglish
      ? names.rootOf(text.split(IN_ENGLISH_IT, 1)[0]?.split(' ').at(-1) ?? '')
      : named[0];
    const isNamed = [head, named[0]].some((root) => root !== undefined && core.includes(root));
    return isNamed && !(core.length === 1 && HEADS.test(words[0] ?? ''));
  };
  if (core.length === 1 && !isFood && (first.length > FEW || NO_FOOD.test(core[0] ?? ''))) return [];
  return first.filter(
    (name) =>
      !name.isProduct &&
      name.core.length === core.length + 1 &&
      isHead(name) &&
      others.every((names) => names.includes(name)),
  );
}

/** What tells of a food where it is from: "Greek" alone may be its yogurt or its salad. */
const NO_FOOD = new RegExp(
  `${TURNING.source}|^(?:cider|doubl?e?|grek|french|italian|spanish|english|american|indian|chines|thai|mexican|japanes)$`,
);

function cheapest(names: readonly FoodName[], costOf: (name: FoodName) => number): NamedFood | undefined {
  let best: NamedFood | undefined;
  for (const name of names) {
    const cost = costOf(name);
    if (cost < (best?.cost ?? Number.POSITIVE_INFINITY)) best = { food: name.food, cost };
  }
  return best;
}

/**
 * Whether a food is made otherwise than a word tells. Fat makes the difference: what is grilled or boiled is nearly the same,
 * and "بطاطس مسلوقة" are no fries.
 */
export function isMadeOtherwise({ names, meta }: FoodRecord, manner: string): boolean {
  if (/^(?:مسلوق|boiled$)/.test(manner) && /\bfr(?:ied|ies)\b/i.test(names.en)) return true;
  if (/^(?:مشوي|grilled$)/.test(manner) && COOKED_IN_SAUCE.test(names.en)) return true;
  if (!FRIED_OR_NOT.test(meta?.group ?? '') || FAT_ANYWAY.test(names.en)) return false;
  if (FRIED.test(manner)) return MADE_WITHOUT_FAT.test(names.en);
  return NOT_FRIED.test(manner) && / ?fried\b/i.test(names.en);
}
const COOKED_IN_SAUCE = / in tomato sauce$| stew\b/i;
const FRIED = /^(?:مقلي\S*|fried)$/;
const NOT_FRIED = /^(?:مسلوق\S*|مشوي\S*|سوتيه|boiled|grilled|steamed|baked)$/;
const FRIED_OR_NOT = /^(?:meat|poultry|fish_seafood|vegetables|main|side|pastry)$/;
const MADE_WITHOUT_FAT = /^(?:grilled|boiled|steamed|baked|cooked|clear)|\(raw\)/i;
const FAT_ANYWAY = /sausage|kebab/i;
const isMadeAlike = (food: FoodRecord, manner: string): boolean =>
  NOT_FRIED.test(manner) && !isMadeOtherwise(food, manner) && MADE_WITHOUT_FAT.test(food.names.en);
/** Whether a word tells if something was made in fat. */
export const tellsOfFat = (word: string): boolean => FRIED.test(word) || NOT_FRIED.test(word);

/** What nobody eats as it is; flour is said by the spoon. */
export const isRaw = ({ id, state, meta }: FoodRecord): boolean =>
  (state === 'raw' || state === 'dry') &&
  meta !== undefined &&
  RAW_AVOID_GROUPS.has(meta.group) &&
  !/flour|starch/.test(id);
