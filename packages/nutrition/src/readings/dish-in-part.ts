import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { foodNames, foodWords, holds } from './food-names';
import { startOf, textOf, type Word } from './joints';
import { amountIn } from './match-food';

/** "Ramen, didn't finish the noodles": a dish of which one thing was eaten in part; nothing where no dish has it. */
export function withDishInPart(
  words: readonly Word[],
  name: string,
  share: number,
  pantry: Pantry,
): readonly Word[] | undefined {
  for (let end = words.length; end > 0; end = startOf(words, end) - 1) {
    const start = startOf(words, end);
    const told = words.slice(start, end).filter(({ text }) => !EVERYDAY_WORDS.has(text) && text !== 'but');
    const dish = foodNamed(amountIn(textOf(told)).query, pantry)?.food;
    const part = dish?.meta?.kind === 'dish' ? partIn(dish, name, pantry) : 0;
    if (part === 0) continue;
    const eaten = 1 - part * (1 - share);
    return words.map((word, place) =>
      place >= start && place < end ? { ...word, share: (word.share ?? 1) * eaten } : word,
    );
  }
  return undefined;
}

/** What dishes are built on, by what it is called, and how much of them it is where nobody knows. */
const BASES: readonly (readonly [dishes: RegExp, called: readonly string[], part: number])[] = [
  [/sandwich|fast_food|burger/, ['عيش', 'خبز', 'bread', 'bun', 'toast', 'roll'], 1 / 3],
  [/noodle|ramen|pasta/, ['مكرونه', 'نودلز', 'pasta', 'noodles', 'spaghetti'], 1 / 2],
  [/rice/, ['رز', 'rice'], 1 / 2],
];
const OTHER_PART = 1 / 4;

export const isBase = (name: string): boolean => BASES.some(([, called]) => called.includes(name));

/** The share of a dish that one thing in it is. */
function partIn(dish: FoodRecord, name: string, { foods }: Pantry): number {
  const { rootOf } = foodNames(foods);
  const base = BASES.find(([, called]) => called.includes(name));
  const roots = (base?.[1] ?? [name]).map(rootOf);
  const ingredients = dish.meta?.ingredients ?? [];
  const gramsOf = (all: typeof ingredients) => all.reduce((sum, { g }) => sum + g, 0);
  const isSo = (said: string) =>
    foodWords(normalizeFoodSearch(said)).some((word) => roots.includes(rootOf(word)));
  const inIt = gramsOf(ingredients.filter(({ names }) => isSo(names.ar) || isSo(names.en)));
  if (inIt > 0) return inIt / gramsOf(ingredients);
  if (base?.[0].test(`${dish.id} ${dish.meta?.group}`)) return base[2];
  return holds(dish, name, foods) ? OTHER_PART : 0;
}
