import type { FoodRecord } from '../foods/food';
import { isForCooking, isKnownIn } from '../foods/food-kinds';
import { gradeFood, gradeRank } from '../planning/food-grade';

const MAX_FOODS = 3;
const USUAL_COST_TIER = 3;

/** Up to three good foods that fit, the cheapest that the user's country has, of different kinds if there are such. */
export function cheapFoods(
  allowed: readonly FoodRecord[],
  country: string | undefined,
  fits: (food: FoodRecord) => boolean,
): FoodRecord[] {
  const foods = allowed
    .filter((food) => fits(food) && isReadyToSuggest(food))
    .sort(
      (one, other) =>
        Number(isKnownIn(other, country)) - Number(isKnownIn(one, country)) ||
        (one.meta?.costTier ?? USUAL_COST_TIER) - (other.meta?.costTier ?? USUAL_COST_TIER) ||
        (other.meta?.popular ?? 1) - (one.meta?.popular ?? 1),
    );
  // Lentils beside beans, rather than a third kind that hardly anyone knows.
  const familiar = foods.filter(isWidelyEaten);
  const kinds = differentKinds(familiar, MAX_FOODS);
  return [...new Set([...kinds, ...familiar, ...differentKinds(foods, MAX_FOODS)])].slice(0, MAX_FOODS);
}

const isWidelyEaten = ({ meta }: FoodRecord): boolean => (meta?.popular ?? 1) > 1;

/** The first foods, one an icon: three sorts of beans are one idea. */
export function differentKinds(foods: readonly FoodRecord[], limit: number): FoodRecord[] {
  const kinds = new Map<string, FoodRecord>();
  for (const food of foods) {
    const kind = food.meta?.icon ?? food.id;
    if (!kinds.has(kind)) kinds.set(kind, food);
  }
  return [...kinds.values()].slice(0, limit);
}

function isReadyToSuggest(food: FoodRecord): boolean {
  const { meta, state, names } = food;
  if (!meta?.kind || state === 'dry' || isForCooking(food)) return false;
  // Chicken feet and lemons are cheap, and nobody's idea of protein or fruit.
  const isPart = ['poultry', 'meat'].includes(meta.group) && !isWidelyEaten(food);
  if (isPart || meta.roles.includes('condiment')) return false;
  if (/pickle/i.test(names.en) || names.ar.includes('مخلل')) return false;
  const { grade } = gradeFood(food);
  return grade === null || gradeRank(grade) <= 1;
}
