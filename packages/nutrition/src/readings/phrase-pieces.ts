import { MEASURE_WORDS, VOLUME_WORDS, WEIGHT_WORDS } from '../search/amount-words';
import { foodNamed, type NamedFood, type Pantry } from './food-named';
import { isJoinedOn, leftOutCost } from './food-names';
import { amountIn } from './match-food';
import { SIZE_WORDS } from './meal-text-words';
import type { PhraseWord } from './phrase-words';
import { HEADS, IN, WITH } from './word-kinds';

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
const AMOUNT_TWICE = 0.5;
const MEASURE_UNNAMED = 0.08;
/** What people mean by a word goes before what is called so. */
const USUAL = 0.2;
export const WORD_UNKNOWN = 0.8;

/** The food that some words of a phrase name, all of them. */
export function pieceOf(
  words: readonly PhraseWord[],
  start: number,
  end: number,
  pantry: Pantry,
): Piece | undefined {
  const said = words.slice(start, end);
  const texts = said.map(({ text }) => text);
  const named = said.filter(({ kind }) => kind !== 'amount');
  const [head] = named;
  if (!head || said.at(-1)?.kind === 'joining') return undefined;
  // An unknown pie of fish is no pie.
  const isKindAlone = named.length === 1 && HEADS.test(head.text.replace(/^(?:بال|ب|ال)(?=...)/, ''));
  if (isKindAlone && words[head.text > 'z' ? end : start - 1]?.kind === 'food') return undefined;
  const runs = amountRuns(said);
  if (runs === undefined) return undefined;

  const amount = numberFirst(said.flatMap(({ kind, text }) => (kind === 'amount' ? text : [])));
  const eaten = named.filter(({ kind }) => kind !== 'left out').map(({ text }) => text);
  const { query, amount: typed } = amountIn([...amount, ...eaten].join(' '));
  // Half an avocado on toast is two foods.
  if (typed.quantity !== 1 && said.some(({ text }) => WITH.has(text))) return undefined;
  const leftOut = named.reduce(
    (sum, { kind, text }) => sum + (kind === 'left out' ? leftOutCost(text) : 0),
    0,
  );
  // A quarter of a chicken is one of the bird.
  const isPart = typed.quantity < 1 && !typed.measure && query !== eaten.join(' ');
  const measures = amount.filter((word) => !/^\d/.test(word)).length;
  const more = runs + MEASURE_UNNAMED * measures;
  const plain = named.map(({ text }) => text).join(' ');
  const ways: (readonly [name: string, cost: number])[] = [];
  // "Granola bar" is a bar, "2 bars of chocolate" are chocolate.
  if (measures > 0) ways.push([texts.filter((text) => !/^\d/.test(text)).join(' '), 0]);
  if (!isPart) ways.push([plain, more]);
  if (query !== plain) ways.push([query, more + (leftOut || -USUAL)]);
  const details = named.filter(({ kind }) => kind === 'detail').length;
  if (details > 0 && named.some(({ kind }) => kind === 'food')) {
    const known = named.flatMap(({ kind, text }) => (kind === 'detail' || kind === 'left out' ? [] : text));
    ways.push([amountIn([...amount, ...known].join(' ')).query, more + leftOut + details * WORD_UNKNOWN]);
  }

  let best: NamedFood | undefined;
  for (const [name, cost] of ways) {
    const found = foodNamed(name, pantry, typed.measure);
    if (found && found.cost + cost < (best?.cost ?? Number.POSITIVE_INFINITY))
      best = { food: found.food, cost: found.cost + cost };
  }
  if (!best) return undefined;
  const before = words[start - 1]?.text ?? '';
  const isIn = IN.has(before) || isJoinedOn(texts[0] ?? '', pantry.foods);
  const joined = isIn ? 'in' : WITH.has(before) ? 'with' : undefined;
  return {
    food: best.food,
    cost: Math.max(0, best.cost),
    amount,
    words: named.map(({ text }) => text),
    inside: [],
    joined,
  };
}

const OF = new Set(['of', 'من']);

/** What it costs that an amount stands behind or among the words of a food; nothing where they are of two foods. */
function amountRuns(said: readonly PhraseWord[]): number | undefined {
  let cost = 0;
  let told = 0;
  for (const [place, { text, kind }] of said.entries()) {
    if (kind !== 'amount' || SIZE_WORDS.has(text)) continue;
    const before = said[place - 1];
    const isWithin = said.slice(place).some((word) => word.kind === 'food');
    const isOf = OF.has(before?.text ?? '') || (before?.text === 'ب' && !isWithin);
    if (before?.kind === 'joining' && !isOf) return undefined;
    if (before?.kind === 'amount' && !SIZE_WORDS.has(before.text)) continue;
    told += 1;
    const isFirst = said.slice(0, place).every((word) => word.kind === 'amount');
    if (!isFirst) cost += isWithin ? AMOUNT_WITHIN : AMOUNT_BEHIND;
  }
  return cost + Math.max(0, told - 1) * AMOUNT_TWICE;
}

/** "كيزان 2" are 2 of them, and a bottle of a litre is a litre. */
function numberFirst(amount: readonly string[]): readonly string[] {
  const isWeighed = amount.some((word) => WEIGHT_WORDS.has(word) || VOLUME_WORDS.has(word));
  const told = amount.filter((word) => !(isWeighed && MEASURE_WORDS.has(word)));
  const counted = told.length > 1 ? told.filter((word) => !/^an?$/.test(word)) : told;
  const number = Math.max(
    0,
    counted.findIndex((word) => /^\d/.test(word)),
  );
  return [...counted.slice(number), ...counted.slice(0, number)];
}
