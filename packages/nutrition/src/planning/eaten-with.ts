import type { FoodRecord } from '../foods/food';
import { isOfGroup } from '../foods/food-roles';
import { animalOf } from '../foods/plate-traits';
import { regionOfCuisine } from '../foods/regions';

const isPasta = (food: FoodRecord): boolean => isOfGroup(food, 'pasta_noodle', 'pasta_noodles');
const isBread = ({ meta }: FoodRecord): boolean => meta?.group === 'bread' || !!meta?.roles.includes('bread');

const SWEET_SUGAR_G = 4.5;

/** Pancakes, porridge and yogurt: neither cucumber nor chicken goes with them. */
export const isSweet = ({ micros, meta }: FoodRecord): boolean =>
  (micros?.sugarG ?? 0) > SWEET_SUGAR_G || meta?.icon === 'oats' || !!meta?.roles.includes('sweet');

const companions = new WeakMap<readonly FoodRecord[], WeakMap<FoodRecord, readonly FoodRecord[]>>();

/** The rice, pasta and bread that people eat with a dish; asked for again and again with the same lists. */
export function eatenWith(dish: FoodRecord, starches: readonly FoodRecord[]): readonly FoodRecord[] {
  const byDish = companions.get(starches) ?? new WeakMap<FoodRecord, readonly FoodRecord[]>();
  companions.set(starches, byDish);
  const found = byDish.get(dish) ?? starches.filter((each) => isEatenWith(dish, each));
  byDish.set(dish, found);
  return found;
}

/** Stews and fish come without pasta, as does what another kitchen has; eggs and cheese come with bread. */
function isEatenWith(dish: FoodRecord, starch: FoodRecord): boolean {
  const isYogurt = dish.meta?.icon === 'yogurt' && !isOfGroup(dish, 'cheese');
  if (isYogurt || isOfGroup(starch, 'breakfast_cereals')) {
    return isOfGroup(dish, 'dairy') && isOfGroup(starch, 'breakfast_cereals');
  }
  if (isOfGroup(dish, 'eggs', 'cheese', 'breakfast')) return isBread(starch);
  return (
    !isPasta(starch) ||
    !(isOfGroup(dish, 'stew', 'soup') || animalOf(dish) === 'fish' || isForeignTo(dish, starch))
  );
}

function isForeignTo(dish: FoodRecord, starch: FoodRecord): boolean {
  const [one, other] = [dish, starch].map(({ meta }) => regionOfCuisine(meta?.cuisine));
  return one !== undefined && other !== undefined && one !== other;
}
