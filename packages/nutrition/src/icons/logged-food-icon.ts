import type { LocalizedText } from '@velmo/contracts';
import { databaseFood } from '../foods/food-database';
import { getFood } from '../search/search-foods';
import { foodIcon, guessFoodIcon } from './food-icon';

const UNKNOWN = 'plate';

/** What the id of a food tells, where no list has it any more. The first that fits holds. */
const ICONS_BY_ID: readonly (readonly [icon: string, ids: RegExp])[] = [
  ['eggplant', /^eggplant/],
  ['egg', /^egg/],
  ['chicken', /^chicken/],
  ['meat', /^(beef|liver)/],
  ['fish', /^(tilapia|tuna|sardine)/],
  ['rice', /^rice/],
  ['pasta', /^(pasta|couscous|bulgur)/],
  ['bread', /^(pita|flour)/],
  ['cereal', /^oats/],
  ['milk', /^milk/],
  ['yogurt', /^yogurt/],
  ['cheese', /^cottage|cheese/],
  ['beans', /^fava/],
  ['legumes', /^(lentil|chickpea)/],
  ['banana', /^banana/],
  ['apple', /^apple/],
  ['orange', /^(orange|lemon)/],
  ['dates', /^dates/],
  ['tomato', /^tomato/],
  ['onion', /^(onion|garlic)/],
  ['cucumber', /^(cucumber|zucchini|okra)/],
  ['carrot', /^carrot/],
  ['potato', /^potato/],
  ['leafy', /^(spinach|molokhia|parsley|lettuce)/],
  ['pepper', /^red-pepper/],
  ['nuts', /^(peanut|almond|walnut|tahini)/],
  ['seeds', /^sesame/],
  ['oil', /oil$|^(ghee|butter)/],
  ['sugar', /^sugar/],
  ['spices', /^salt/],
  ['water', /^water/],
];

/** The icon of a food that was logged, also where its record is gone. */
export function foodIconId(id: string, names?: LocalizedText): string {
  const food = databaseFood(id) ?? getFood(id);
  if (food) return foodIcon(food);
  const guessed = names ? guessFoodIcon(names) : UNKNOWN;
  return guessed === UNKNOWN ? (ICONS_BY_ID.find(([, ids]) => ids.test(id))?.[0] ?? UNKNOWN) : guessed;
}
