import {
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  PART_WORDS,
  VOLUME_WORDS,
  WEIGHT_WORDS,
} from '../search/amount-words';
import { isArabicWord } from '../search/normalize-food-search';
import { AND_A_PART, isQuantity, oneOfTwo } from '../search/typed-amount';
import { isFilling } from './fillings';
import { foodNamed, isRaw, type NamedFood, type Pantry } from './food-named';
import { calledAfter, foodNames, isCalled, isJoinedOn, leftOutCost } from './food-names';
import { amountIn } from './match-food';
import { MEAL_TEXT_LOAF_WORDS, SIZE_WORDS } from './meal-text-words';
import { CONTAINERS } from './measures';
import { comesIn } from './named-portions';
import type { PhraseWord } from './phrase-words';
import { FILLED, HEADS, IN, PROTEINS, TURNING, unjoined, WITH } from './word-kinds';

/** One food of a phrase: its words, those of its amount, and how it is joined to the food before it. */
export type Piece = {
  readonly food: NamedFood['food'];
  /** How far its name and its amount are from how one would say them. */
  readonly cost: number;
  readonly amount: readonly string[];
  readonly words: readonly string[];
  /** What was said behind it of what is in it. */
  readonly inside: readonly string[];
  readonly joined: 'with' | 'in' | undefined;
};

const AMOUNT_BEHIND = 0.1;
const AMOUNT_WITHIN = 1.5;
const AMOUNT_TWICE = 0.25;
const MEASURE_UNNAMED = 0.08;
/** What people mean by a word goes before what is called so. */
const USUAL = 0.2;
const KIND_SAID = 0.25;
export const FLAVOUR = 0.45;
/** It costs nearly as much as one more food. */
export const OTHER_FLAVOUR = 0.9;
const DETAIL_UNKNOWN = 1.1;
export const WORD_UNKNOWN = 0.8;

/** The food that some words of a phrase name, all of them. */
export function pieceOf(
  words: readonly PhraseWord[],
  start: number,
  end: number,
  pantry: Pantry,
): Piece | undefined {
  const said = words.slice(start, end);
  const named = said.filter(({ kind }) => kind !== 'amount');
  const [head] = named;
  if (!head || said.at(-1)?.kind === 'joining' || named.every(({ kind }) => kind === 'aside'))
    return undefined;
  // "حلويات شرقية مشكلة" has no mixed grill in it.
  if (named.every(({ kind }) => kind === 'manner') && words.some(({ kind }) => kind === 'food'))
    return undefined;
  // An unknown pie of fish is no pie.
  const told = named.filter(({ kind }) => kind !== 'manner');
  const isKindAlone = told.length === 1 && HEADS.test(unjoined(told[0]?.text ?? ''));
  // "زيت رغيف" is no oil of loaves.
  const beside = isArabicWord(head.text)
    ? MEAL_TEXT_LOAF_WORDS.has(words[end]?.text ?? '')
      ? undefined
      : words[end]?.kind
    : words.slice(0, start).findLast(({ kind }) => kind !== 'manner')?.kind;
  const isOfAnother = isKindAlone && (beside === 'food' || beside === 'detail');
  if (isOfAnother && !(named.length === 1 && isBehindADish(words, start, pantry))) return undefined;
  // In Arabic a size stands behind what it tells of: "٤ معالق شوفان كبيره بكوباية لبن" is no large cup.
  const isSizeOfLast = start > 0 && SIZE_WORDS.has(said[0]?.text ?? '') && isArabicWord(said[0]?.text ?? '');
  if (isSizeOfLast) return undefined;
  // "حلبه كوبايه بسكر" is a cup with sugar.
  if (
    said[0]?.kind === 'amount' &&
    (start > 0 || !isQuantity(said[0].text)) &&
    /^ب(?:ال)?/.test(head.text) &&
    isJoinedOn(head.text, pantry.foods)
  )
    return undefined;
  // "قشطه معلقه في رغيف" is a spoon of cream.
  const behind = said.find(({ kind }) => kind !== 'amount');
  if (behind !== said[0] && behind?.kind === 'joining' && LYING.has(behind.text)) return undefined;
  const amount = numberFirst(said.flatMap(({ kind, text }) => (kind === 'amount' ? text : [])));
  const eaten = named.flatMap(({ kind, text }) => (kind === 'left out' ? [] : text));
  const { amount: typed } = amountIn([...amount, ...eaten].join(' '));
  // Half an avocado on toast is two foods.
  const isName = foodNames(pantry.foods).byText.has(eaten.join(' ').replace(/^of /, ''));
  if (typed.quantity !== 1 && !isName && said.some(({ text }) => WITH.has(text))) return undefined;

  let best = namedWithNumber(said, amount, eaten, pantry);
  for (const { name, cost, isCounted = true, kind } of namings(said, amount, eaten, pantry)) {
    const found = foodNamed(name, pantry, isCounted ? typed.measure : undefined);
    if (!found || found.cost + cost >= (best?.cost ?? Number.POSITIVE_INFINITY)) continue;
    // "سمك سردين"
    const isOfKind = kind === 'سمك' && found.food.meta?.group === 'fish_seafood';
    if (kind && !isOfKind && !isCalled(found.food, kind, pantry.foods)) continue;
    const all = named.reduce(
      (sum, word) => sum + (word.kind === 'left out' ? calledAfter(found.food, word.text, pantry.foods) : 0),
      found.cost + cost,
    );
    if (all < (best?.cost ?? Number.POSITIVE_INFINITY))
      best = { food: found.food, cost: all, amount: isCounted ? amount : [] };
  }
  if (!best) return undefined;
  const before = words[start - 1]?.text ?? '';
  const isIn = IN.has(before) || isJoinedOn(said[0]?.text ?? '', pantry.foods);
  return {
    food: best.food,
    cost: Math.max(0, best.cost),
    amount: best.amount,
    words: named.map(({ text }) => text),
    inside: [],
    joined: isIn ? 'in' : WITH.has(before) ? 'with' : undefined,
  };
}

/** "Pizza salad" are two foods, and "lobster salad" is an unknown one. */
function isBehindADish(words: readonly PhraseWord[], start: number, pantry: Pantry): boolean {
  const before = words[start - 1]?.text ?? '';
  if (isArabicWord(before) || /^noodles?$/.test(before)) return false;
  const { meta } = foodNamed(amountIn(before).query, pantry)?.food ?? {};
  return meta?.kind === 'dish' || EATEN_ALONE.test(meta?.group ?? '') || HEADS.test(before);
}
const EATEN_ALONE = /^(?:bread|rice_grain|drinks?)$/;

/** "Four cheese pizza", "half cream milk" and "onion rings" are names: without the word for an amount they are of another food. */
function namedWithNumber(
  said: readonly PhraseWord[],
  amount: readonly string[],
  eaten: readonly string[],
  pantry: Pantry,
): Named | undefined {
  const texts = said.map(({ text }) => text);
  // "60 g protein bar" weighs 60 g.
  const weight = texts.findIndex((text) => WEIGHT_WORDS.has(text));
  const weighed = weight > 0 ? texts.slice(weight - 1, weight + 1) : [];
  const own = texts.filter(
    (text, place) => (weight < 1 || place < weight - 1 || place > weight) && !AND_A_PART.test(text),
  );
  if (own.length === eaten.length) return undefined;
  const { byText } = foodNames(pantry.foods);
  const behind = [...eaten, ...own.filter((text) => !eaten.includes(text))];
  const name = byText.get(own.join(' ')) ?? byText.get(behind.join(' '));
  if (!name || isRaw(name.food)) return undefined;
  const counted = foodNamed(eaten.join(' '), pantry);
  if (counted && counted.food === name.food && counted.cost < FLAVOUR) return undefined;
  // "صحن حمص" is a plate of the dip, and "معلقة سمنة" a spoon of it.
  const { measure } = amountIn([...amount, ...eaten].join(' ')).amount;
  // "مثلث جبنة" is one of the cheese triangles.
  const isOne = amount.some((word) => measure !== undefined && saysOne(word, measure));
  const isTwo = amount.some((word) => MEASURE_WORDS.has(word) && oneOfTwo(word) !== undefined);
  const isCounted =
    (CONTAINERS.has(measure) || measure === SPOON || isOne || isTwo) && comesIn(measure ?? '', name.food);
  return { food: name.food, cost: 0, amount: isCounted ? amount : weighed };
}

const SPOON = 'معلقه';
const saysOne = (word: string, measure: string): boolean =>
  word === measure || (MEASURE_WORDS.get(word) === measure && /[a-z](?<!s)$/.test(word));

/** A food with the words that say how much of it. */
type Named = NamedFood & { readonly amount: readonly string[] };

/** Words that may be the name in what was said. */
type Naming = {
  readonly name: string;
  readonly cost: number;
  /** Whether the amount isn't part of the name. */
  readonly isCounted?: boolean;
  /** What the food must be called too. */
  readonly kind?: string;
};

function namings(
  said: readonly PhraseWord[],
  amount: readonly string[],
  eaten: readonly string[],
  pantry: Pantry,
): readonly Naming[] {
  const runs = amountRuns(said);
  const texts = said.map(({ text }) => text);
  const named = said.filter(({ kind }) => kind !== 'amount');
  const plain = named.map(({ text }) => text).join(' ');
  const measures = amount.filter((word) => !isQuantity(word)).length;
  const found: Naming[] = [];
  // "شاي ٣ معالق سكر" is a tea, "granola bar" a bar, and "2 bars of chocolate" are chocolate.
  if (measures > 0 && measures < amount.length)
    found.push({ name: texts.join(' '), cost: 0, isCounted: false });
  if (runs === undefined) return found;
  // "Large fish fingers", "200 grams of protein bar"
  const first = texts.findIndex((text) => !isHowMuch(text));
  const called = texts.slice(Math.max(0, first)).filter((text) => !isQuantity(text));
  if (measures > 0) found.push({ name: called.join(' '), cost: 0 });
  const more = runs + MEASURE_UNNAMED * measures;
  const { query, amount: typed } = amountIn([...amount, ...eaten].join(' '));
  const leftOut = named.reduce(
    (sum, { kind, text }) => sum + (kind === 'left out' ? leftOutCost(text) : 0),
    0,
  );
  // A quarter of a chicken is one of the bird.
  const isPart = typed.quantity < 1 && !typed.measure && query !== eaten.join(' ');
  if (!isPart) found.push({ name: plain, cost: more });
  if (query !== plain) found.push({ name: query, cost: more + (leftOut || -USUAL) });
  // "جبنة كوتدج", "خبز صامولي": it says its kind first.
  const [kind = '', ...own] = eaten;
  if (own.length > 0 && !HEADS.test(kind))
    found.push({ name: own.join(' '), cost: more + leftOut + KIND_SAID, kind });
  // A lemon cake is a cake, and a fish pie no other pie.
  const name = eaten.slice(eaten.at(-2) === 'ice' ? -2 : -1);
  const [head = ''] = name;
  const flavours = eaten.slice(0, -name.length);
  const isFlavoured = flavours.length > 0 && !isArabicWord(head) && FILLED.test(head) && !HEADS.test(head);
  // "Two fish tacos" are tacos, though the known ones are of beef.
  const isOther = flavours.some((word) => PROTEINS.has(word));
  if (
    isFlavoured &&
    (!isOther || typed.quantity !== 1) &&
    flavours.every((word) => !TURNING.test(word) && isFilling(word, head, pantry))
  )
    found.push({
      name: name.join(' '),
      cost: more + leftOut + (isOther ? OTHER_FLAVOUR : FLAVOUR) * flavours.length,
    });
  const details = named.filter((word) => word.kind === 'detail');
  if (details.length === 0 || details.some(({ text }) => TURNING.test(text))) return found;
  const known = named.flatMap((word) =>
    word.kind === 'detail' || word.kind === 'left out' ? [] : word.text,
  );
  const plainer = amountIn([...amount, ...known].join(' ')).query;
  const isKind = known.length === 1 && HEADS.test(known[0] ?? '');
  if (!isKind && named.some((word) => word.kind === 'food'))
    found.push({ name: plainer, cost: more + leftOut + details.length * DETAIL_UNKNOWN });
  return found;
}

const OF = new Set(['of', 'من']);
const LYING = new Set(['في', 'علي', 'in', 'on']);

/** What comes before a food's name, and is never in it. */
const isHowMuch = (word: string): boolean =>
  isQuantity(word) ||
  SIZE_WORDS.has(word) ||
  WEIGHT_WORDS.has(word) ||
  VOLUME_WORDS.has(word) ||
  OF.has(word);

/** What it costs that an amount stands behind or among the words of a food; nothing where they are of two foods. */
function amountRuns(said: readonly PhraseWord[]): number | undefined {
  let cost = 0;
  let told = 0;
  for (const [place, { text, kind }] of said.entries()) {
    // The half of "كوبايتين لبن ونص" is of the cups.
    if (kind !== 'amount' || SIZE_WORDS.has(text) || AND_A_PART.test(text)) continue;
    const before = said[place - 1];
    // "بيض بلدي 2 مقلي بالسمن" are two eggs.
    const isWithin = said.slice(place).some((word) => word.kind === 'food' && !/^ب../.test(word.text));
    const isOf = OF.has(before?.text ?? '') || (before?.text === 'ب' && !isWithin);
    if (before?.kind === 'joining' && !isOf) return undefined;
    // "A small plate" is one amount.
    const last = said.slice(0, place).findLast((word) => !SIZE_WORDS.has(word.text));
    if (last?.kind === 'amount' && (last === before || isQuantity(last.text))) continue;
    told += 1;
    const isFirst = said.slice(0, place).every((word) => word.kind === 'amount');
    if (!isFirst) cost += isWithin ? AMOUNT_WITHIN : AMOUNT_BEHIND;
  }
  return cost + Math.max(0, told - 1) * AMOUNT_TWICE;
}

/** "2 chicken thighs 180 g" weigh 180 g, and "2 tins of tuna 145 g" twice as much. */
function withTotal(amount: readonly string[]): readonly string[] {
  const [count = '', ...others] = amount.filter((word) => !SIZE_WORDS.has(word));
  const unit = others.findIndex((word) => WEIGHT_WORDS.has(word) || VOLUME_WORDS.has(word));
  const [one = '', of = ''] = others.slice(unit - 1, unit + 1);
  const several = Number(count) || MEAL_TEXT_NUMBER_WORDS.get(count);
  const isPacked = !others.some((word) => SERVED_IN.has(MEASURE_WORDS.get(word)));
  const isPart =
    isPacked && amount.some((word) => PART_WORDS.has(word) || (Number(word) > 0 && Number(word) < 1));
  if (unit < 1 || !(several || !isPacked) || isPart || !/^\d/.test(one)) return amount;
  const isEach = VOLUME_WORDS.has(of) || others.some((word) => CONTAINERS.has(MEASURE_WORDS.get(word)));
  return [isEach ? String((several ?? 1) * Number(one)) : one, of];
}

/** Half a cup of 100 g weighs so much, and half a tin of 100 g half of it. */
const SERVED_IN: ReadonlySet<string | undefined> = new Set([
  'كوبايه',
  'معلقه',
  'طبق',
  'سلطانيه',
  'قطعه',
  'شريحه',
]);

/** "كيزان 2" are 2 of them, and a bottle of a litre is a litre. */
function numberFirst(said: readonly string[]): readonly string[] {
  // "One third" is a third.
  const amount = withTotal(said.filter((word, at) => word !== 'one' || !PART_WORDS.has(said[at + 1] ?? '')));
  const isWeighed = amount.some((word) => WEIGHT_WORDS.has(word) || VOLUME_WORDS.has(word));
  // Two pieces out of a box are no box.
  const isOutOf =
    CONTAINERS.has(MEASURE_WORDS.get(amount[0] ?? '')) &&
    oneOfTwo(amount[0] ?? '') === undefined &&
    amount.slice(1).some((word) => MEASURE_WORDS.has(word) && !CONTAINERS.has(MEASURE_WORDS.get(word)));
  const told = (isOutOf ? amount.slice(1) : amount).filter((word) => !(isWeighed && MEASURE_WORDS.has(word)));
  const counted = told.length > 1 ? told.filter((word) => !/^an?$/.test(word)) : told;
  const number = Math.max(
    0,
    counted.findIndex((word) => /^\d/.test(word)),
  );
  return [...counted.slice(number), ...counted.slice(0, number)];
}
