import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';

import type { Pantry } from './food-named';
import type { Joint } from './joints';
import { itemOf, type MealTextItem } from './match-food';
import type { SizedAmount } from './named-portions';

/** A food that is said behind others. */
export type Beside = {
  readonly item: MealTextItem;
  readonly amount: SizedAmount;
  readonly joint: Joint | undefined;
  /** The foods before it, the last of them, and the one that all since then are said to be with. */
  readonly items: readonly MealTextItem[];
  readonly before: MealTextItem;
  readonly base: MealTextItem;
  readonly pantry: Pantry;
};

/** What the foods are with the new one; undefined where that is for others to tell. */
export type Rule = (beside: Beside) => readonly MealTextItem[] | undefined;

export const lastChanged = (
  { items, before }: Beside,
  change: Partial<MealTextItem>,
): readonly MealTextItem[] => [...items.slice(0, -1), { ...before, ...change }];

export const sizedGrams = (food: FoodRecord, size: string): number =>
  itemOf(`${size} ${normalizeFoodSearch(food.names.ar)}`, food, 0).grams;
