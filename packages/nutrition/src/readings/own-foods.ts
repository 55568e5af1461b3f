import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';

export type KnownFoods = {
  readonly foods: readonly FoodRecord[];
  /** The user's own foods by those that stand for them in the list. */
  readonly ownOf: ReadonlyMap<FoodRecord, FoodRecord>;
};

/** What a food is, is told by its id: the user's own ones go by that of the food that their name ends with. */
export const asKnownFoods = onceEach((foods: readonly FoodRecord[]): KnownFoods => {
  const ownOf = new Map<FoodRecord, FoodRecord>();
  if (!foods.some(isOwn)) return { foods, ownOf };
  const idOf = new Map(foods.flatMap((food) => (isOwn(food) ? [] : [[nameOf(food), food.id]])));
  const known = foods.map((food) => {
    const words = isOwn(food) ? nameOf(food).split(' ') : [];
    const id = words.map((_, at) => idOf.get(words.slice(at).join(' '))).find(Boolean);
    if (!id) return food;
    const standIn = { ...food, id };
    ownOf.set(standIn, food);
    return standIn;
  });
  return { foods: known, ownOf };
});

const isOwn = ({ reviewStatus }: FoodRecord): boolean => reviewStatus === 'user_owned';
const nameOf = ({ names }: FoodRecord): string => normalizeFoodSearch(names.en);
