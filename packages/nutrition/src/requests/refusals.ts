import type { FoodRecord } from '../foods/food';
import { isAllergenOfTwo } from './allergen-words';
import { foodPhraseAt } from './food-phrases';
import { parseNumber } from './pantry-words';
import { NO_FOODS, REFUSAL } from './refusal-words';

const REFUSED = new RegExp(`^[وف]?(?:${REFUSAL})(?= )`);
/** Say what isn't there, of foods alone: "مفيش وقت" refuses nothing. */
const MISSING = /^و?(?:don ?t have|ما? ?عنديش|ما?فيش|مش عندي|لا يوجد)(?= )/;
const ALTERNATIVE = /^(?:or|nor|او|ولا)(?= )/;
/** The longest of these phrases. */
const MAX_WORDS = 4;

/** The foods that a folded text refuses or says to lack, and the text without them. */
export function refusedFoods(
  text: string,
  foods: readonly FoodRecord[],
): { readonly refused: readonly string[]; readonly rest: string } {
  const words = text.split(' ');
  const refused: string[] = [];
  const rest: string[] = [];
  let refusedUpTo = -1;
  let at = 0;
  while (at < words.length) {
    const food = refusedAt(words, at, foods, refusedUpTo === at);
    if (food) refused.push(food.name);
    else rest.push(words[at] ?? '');
    at = food?.end ?? at + 1;
    if (food) refusedUpTo = at;
  }
  return { refused: [...new Set(refused)], rest: rest.join(' ') };
}

type Refused = { readonly name: string; readonly end: number };

function refusedAt(
  words: readonly string[],
  at: number,
  foods: readonly FoodRecord[],
  isAfterRefusal: boolean,
): Refused | undefined {
  const refusal = leadLength(words, at, REFUSED) || (isAfterRefusal ? leadLength(words, at, ALTERNATIVE) : 0);
  const start = at + (refusal || leadLength(words, at, MISSING));
  const name = words[start];
  if (start === at || name === undefined || NO_FOODS.has(name) || parseNumber(name) !== undefined)
    return undefined;

  if (isAllergenOfTwo(words, start)) return { name: `${name} ${words[start + 1]}`, end: start + 2 };
  // An unknown food takes the word behind it along, which may be a part of its name.
  const isNewRefusal = leadLength(words, start + 1, REFUSED) + leadLength(words, start + 1, ALTERNATIVE) > 0;
  const said = words.slice(start, start + (isNewRefusal ? 1 : 2));
  const food = foodPhraseAt(said, 0, foods);
  if (food) return { name: food.phrase, end: start + food.words.length };
  return refusal > 0 ? { name, end: start + said.length } : undefined;
}

/** How many words such a lead has here. */
function leadLength(words: readonly string[], at: number, lead: RegExp): number {
  const found = lead.exec(words.slice(at, at + MAX_WORDS + 1).join(' '))?.[0];
  return found ? found.split(' ').length : 0;
}
