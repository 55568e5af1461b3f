import { MEASURE_WORDS, VOLUME_WORDS, WEIGHT_WORDS } from '../search/amount-words';
import { isArabicWord } from '../search/normalize-food-search';
import { oneOfTwo } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { isFilling } from './fillings';
import { foodNamed, type Pantry } from './food-named';
import { foodWordKind, isJoinedOn } from './food-names';
import { AND, isJoint, startOf, textOf, WITH, type Word } from './joints';
import { SIZE_WORDS } from './meal-text-words';
import { numberOf } from './numbers-said';
import { isFood } from './read-phrase';
import { isOneFruit, JOINING_WORDS, STUFFED } from './word-kinds';

/** So many of some things, of which there were so many of this kind. */
type Group = { readonly count: Word; readonly kind: readonly Word[] };

const OF_THEM = /^(?:of|them|منهم|منها|were|was|is|كانوا|كان)$/;
const WITHOUT = /^(?:without|no|plain|بدون|بلا|ساده?)$/;

/** "Three tacos, two beef and one chicken" are two beef tacos and a chicken one. */
export function withKindsCounted(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const [place, word] of words.entries()) {
    const one = oneOfTwo(word.text);
    const all = one ? 2 : numberOf(word.text);
    if (all < 2) continue;
    // "فراخ 200 جم رز 150 خيار 50" are three foods with their weights.
    const unit = words[place + 1]?.text ?? '';
    if ((WEIGHT_WORDS.has(unit) || VOLUME_WORDS.has(unit)) && startOf(words, place) < place) continue;
    const end = endOfWords(words, place + 1);
    const counted = [...(one ? [{ ...word, text: one }] : []), ...words.slice(place + 1, end)];
    // "كنافة حتتين" names them before.
    const start = counted.every(({ text }) => MEASURE_WORDS.has(text)) ? startOf(words, place) : place;
    const things = [...counted, ...words.slice(start, place)];
    const { groups, until } = groupsFrom(words, end, all);
    const sum = groups.reduce((told, { count }) => told + numberOf(count.text), 0);
    if (things.length === 0 || groups.length < 2 || sum !== all) continue;
    // "سندوتشين فول وواحد طعمية وواحد بطاطس" are four: the two are of ful.
    if (SANDWICH.test(things[0]?.text ?? '') && SOLD_AT_A_CART.test(things[1]?.text ?? '')) continue;
    if (!groups.every(({ kind }) => isKind(kind, things, pantry))) continue;
    return [
      ...words.slice(0, start),
      ...groups.flatMap(({ count, kind }, at) => [
        ...(at > 0 ? [{ ...count, text: ',' }] : []),
        { ...count, text: String(numberOf(count.text)) },
        ...withKind(kind, thingsOf(count, things)),
      ]),
      ...withKindsCounted(words.slice(until), pantry),
    ];
  }
  return words;
}

/** What comes with this or that in it, and is bought by the piece. */
const BOUGHT_BY_KIND =
  /^(?:سندوتش|سمبوس|فطاي?ر|فطير|مناقيش|باتيه|كريب|كرواسون|بيتزا|برجر|دونات|sandwiches|pizzas?|burgers|muffins|wraps|crepes|donuts)/;
/** Salad, sauce and fries are eaten with all of them. */
const OF_A_KIND =
  /^(?:meat|poultry|fish_seafood|cheese|eggs|legumes|breakfast|street_food|main|sweets|sandwich|fast_food)$/;
const SOLD_AT_A_CART = /^(?:فول|طعميه|فلافل|بتنجان|باذنجان|كبده|سجق|كفته|حواوشي)$/;
const FRIES = /^(?:بطاطس|fries|chips)$/;
const MOST_IN_A_KIND = 2;

/** "Three sandwiches, ful, falafel and potatoes" are one of each, and four of two kinds are two of each. */
export function withKindsListed(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const [place, word] of words.entries()) {
    const one = oneOfTwo(word.text);
    const all = one ? 2 : numberOf(word.text);
    const at = one || MEASURE_WORDS.has(words[place + 1]?.text ?? '') === false ? place + 1 : place + 2;
    const thing = one ? { ...word, text: one } : words[at];
    if (all < 2 || !thing || !BOUGHT_BY_KIND.test(thing.text)) continue;
    const measure = words.slice(place + 1, one ? place + 1 : at);
    const { kinds, until } = kindsFrom(words, one ? place + 1 : at + 1, thing, pantry);
    if (kinds.length < 2 || all < kinds.length) continue;
    // "Four sandwiches of ful and an omelette" may be four and an omelette.
    const isOneOfEach = all === kinds.length;
    const isCart = kinds.every((kind) => SOLD_AT_A_CART.test(textOf(kind)));
    if (SANDWICH.test(thing.text) && !isOneOfEach && !(isCart && all % kinds.length === 0)) continue;
    const each = String(Math.round((100 * all) / kinds.length) / 100);
    return [
      ...words.slice(0, place),
      ...kinds.flatMap((kind, order) => [
        ...(order > 0 ? [{ ...(kind[0] as Word), text: ',' }] : []),
        { ...word, text: each },
        ...withKind(kind, [...measure, { ...thing, text: thing.text.replace(/ات$/, '') }]),
      ]),
      ...withKindsListed(words.slice(until), pantry),
    ];
  }
  return words;
}

/** The kinds that are listed from a place on: "ful and falafel", "cheese, tuna and egg". */
function kindsFrom(words: readonly Word[], start: number, thing: Word, pantry: Pantry) {
  const kinds: (readonly Word[])[] = [];
  // "٣ سندوتشات: فول، طعمية، بطاطس", where "٣ سندوتشات فول، طعمية" has falafel beside them.
  const isList = !isArabicWord(thing.text) || words[start]?.text === ',';
  const isComma = (word: Word | undefined) => isList && word?.text === ',' && !word.isLine;
  let until = start;
  for (let at = isComma(words[start]) ? start + 1 : start; at < words.length; at = until + 1) {
    const end = endOfWords(words, at);
    // "Kebab and kofta" is one kind.
    const both = endOfWords(words, end + 1);
    const isBoth = AND.has(words[end]?.text ?? '') && isFood(textOf(words.slice(at, both)), pantry);
    const kind = words.slice(at, isBoth ? both : end);
    if (!isListedKind(kind, thing, pantry)) break;
    kinds.push(kind);
    until = at + kind.length;
    const next = words[until];
    if (!AND.has(next?.text ?? '') && !isComma(next)) break;
  }
  return { kinds, until };
}

function isListedKind(kind: readonly Word[], thing: Word, pantry: Pantry): boolean {
  const [first] = kind;
  if (!first || kind.filter(({ text }) => !AND.has(text)).length > MOST_IN_A_KIND || oneOfTwo(first.text))
    return false;
  if (BOUGHT_BY_KIND.test(first.text) || JOINING_WORDS.has(first.text) || EVERYDAY_WORDS.has(first.text))
    return false;
  if (FRIES.test(first.text)) return SANDWICH.test(thing.text);
  const named = isBefore(kind) ? [...kind, thing] : [thing, ...kind];
  const group = foodNamed(textOf(kind), pantry)?.food.meta?.group ?? '';
  // "بيضه" is one beside them, and no kind.
  const isOne = /^(?:fruits|eggs|vegetables)$/.test(group) && isOneFruit(first.text);
  return !isOne && (OF_A_KIND.test(group) || isFood(textOf(named), pantry));
}

/** "Slices of tuna pizza", "سندوتش تونة" */
const withKind = (kind: readonly Word[], things: readonly Word[]): readonly Word[] =>
  // "Pieces of chicken, two legs"
  CUT.test(kind[0]?.text ?? '')
    ? [...things.slice(-1), ...kind]
    : isBefore(kind)
      ? [...things.slice(0, -1), ...kind, ...things.slice(-1)]
      : [...things, ...kind];

/** "One chicken taco" */
const thingsOf = (count: Word, things: readonly Word[]): readonly Word[] =>
  numberOf(count.text) > 1
    ? things
    : things.map((word) => ({ ...word, text: word.text.replace(/(?<=[a-rt-z])s$/, '') }));

/** "Two toasts with jam and one with peanut butter", "بيضتين مسلوقين وواحدة مقلية": the last is one more of them. */
export function withOnesMore(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const [place, word] of words.entries()) {
    const before = words[place - 1]?.text ?? '';
    if (numberOf(word.text) === 0 || !AND.has(before)) continue;
    const end = endOfWords(words, place + 1);
    const kind = words.slice(place + 1, end);
    const isMore = kind.length === 0 ? WITH.has(words[end]?.text ?? '') : isHowItIs(kind, pantry);
    const things = isMore ? thingsBefore(words.slice(0, place - 1), pantry) : [];
    if (things.length === 0) continue;
    const own = kind.every(({ text }) => WITHOUT.test(text)) ? [] : kind;
    return [
      ...words.slice(0, place - 1),
      { ...word, text: ',' },
      { ...word, text: String(numberOf(word.text)) },
      ...withKind(own, thingsOf(word, things)),
      ...withOnesMore(words.slice(end), pantry),
    ];
  }
  return words;
}

/** Whether some words tell no more than how a food is, or what is in it. */
const isHowItIs = (kind: readonly Word[], { foods }: Pantry): boolean =>
  kind.every(
    ({ text }) =>
      WITHOUT.test(text) ||
      foodWordKind(text, foods) === 'manner' ||
      (/^ب/.test(text) && isJoinedOn(text, foods)),
  );

/** What was counted last, without how it was: the eggs of "بيضتين مسلوقين". */
function thingsBefore(told: readonly Word[], pantry: Pantry): readonly Word[] {
  const words = told.at(-1)?.text === ',' ? told.slice(0, -1) : told;
  const counted = words.findLastIndex((word) => numberOf(word.text) > 0 || oneOfTwo(word.text) !== undefined);
  const word = words[counted];
  if (!word || words.slice(counted).some(({ text }) => AND.has(text) || text === ',')) return [];
  const one = numberOf(word.text) > 0 ? undefined : oneOfTwo(word.text);
  const named = words
    .slice(counted + 1, endOfWords(words, counted + 1))
    .filter((next) => !isHowItIs([next], pantry));
  return [...(one ? [{ ...word, text: one }] : []), ...named];
}

/** The first place from one on where other words begin to be counted or joined. */
function endOfWords(words: readonly Word[], start: number): number {
  const length = words.slice(start).findIndex((word) => isJoint(word.text) || numberOf(word.text) > 0);
  return length < 0 ? words.length : start + length;
}

/** The groups that make up so many. */
function groupsFrom(words: readonly Word[], start: number, all: number) {
  const groups: Group[] = [];
  let until = start;
  for (let at = start, left = all; at < words.length && left > 0; ) {
    const isBetween = (word: Word | undefined) =>
      word !== undefined && isJoint(word.text) && !WITH.has(word.text);
    while (isBetween(words[at])) at += 1;
    const count = words[at];
    if (!count || numberOf(count.text) === 0) break;
    let end = endOfWords(words, at + 1);
    if (WITH.has(words[end]?.text ?? '')) end = endOfWords(words, end + 1);
    const kind = words.slice(at + 1, end).filter(({ text }) => !OF_THEM.test(text));
    // "One with cheese and one without"
    groups.push({ count, kind: kind.length === 1 && WITHOUT.test(kind[0]?.text ?? '') ? [] : kind });
    left -= numberOf(count.text);
    until = end;
    at = end;
  }
  return { groups, until };
}

const CUT = /^(?:legs?|thighs?|wings?|breasts?|drumsticks?|fillets?)$/;
const isBefore = ([first]: readonly Word[]): boolean =>
  first !== undefined &&
  !CUT.test(first.text) &&
  !isArabicWord(first.text) &&
  !JOINING_WORDS.has(first.text) &&
  !WITHOUT.test(first.text);

/** Whether some words tell which of the things they are, and no other food: "five eggs, two toasts and three apples". */
function isKind(kind: readonly Word[], things: readonly Word[], pantry: Pantry): boolean {
  const [first] = kind;
  const thing = (isArabicWord(things[0]?.text ?? '') ? things[0] : things.at(-1))?.text ?? '';
  if (!first || JOINING_WORDS.has(first.text) || WITHOUT.test(first.text)) return true;
  if (kind.every(({ text }) => SIZE_WORDS.has(text) || foodWordKind(text, pantry.foods) === 'manner'))
    return true;
  if (things.every(({ text }) => MEASURE_WORDS.has(text))) return true;
  // "Two toasts, an egg and a cheese" are no toasts of egg.
  const filled = foodNamed(thing, pantry)?.food.meta?.group ?? '';
  if (filled === 'bread') return false;
  // Two stuffed zucchini and an eggplant are no zucchini of eggplant.
  if ([kind, things].every((words) => words.some(({ text }) => STUFFED.has(text)))) return false;
  const named = isBefore(kind) ? [...kind, { text: thing }] : [{ text: thing }, ...kind];
  if (isFood(named.map(({ text }) => text).join(' '), pantry)) return true;
  const group = foodNamed(first.text, pantry)?.food.meta?.group ?? '';
  return SANDWICH.test(thing) || FILLED_GROUPS.test(filled)
    ? IN_BREAD.test(group)
    : isFilling(first.text, thing.replace(/s$/, ''), pantry);
}

const SANDWICH = /^(?:سندوتش|sandwich)/;
const FILLED_GROUPS = /^(?:sandwich|pastry|fast_food|snack)$/;
const IN_BREAD =
  /^(?:meat|poultry|fish_seafood|cheese|eggs|legumes|vegetables|breakfast|street_food|main|side|sweets|sandwich)$/;
