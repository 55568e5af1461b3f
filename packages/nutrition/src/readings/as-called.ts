import type { FoodRecord } from '../foods/food';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { isRaw, type Pantry } from './food-named';
import { foodNames } from './food-names';
import { amountIn, type MealTextItem } from './match-food';

/**
 * The food that is called just what was typed. Names such as "half and half" or "جوز البرازيل" are made of words that say
 * something else elsewhere: they are asked for where nothing else could be read, or only with doubt.
 */
export function foodCalled(typed: string, { foods }: Pantry): FoodRecord | undefined {
  if (typed.length > LONGEST_NAME) return undefined;
  const { byText } = foodNames(foods);
  const text = normalizeKeepingDecimals(typed);
  // "2 مثلثات" counts what is called after its measure.
  const names = [text, amountIn(text).query, text.replace(/^[\d.]+ /, '')];
  const food = names.flatMap((name) => byText.get(name) ?? [])[0]?.food;
  return food && !isRaw(food) ? food : undefined;
}

/** In letters, with an amount before it */
const LONGEST_NAME = 120;

/** Whether words were read with no doubt about which food they name. */
export const isSurelyRead = (items: readonly MealTextItem[], unheard: readonly string[]): boolean =>
  items.length > 0 && unheard.length === 0 && !items.some(({ isFoodInDoubt }) => isFoodInDoubt);
