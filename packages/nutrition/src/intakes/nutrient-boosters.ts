import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { availabilityIn, isDrink, isEatenByThePinch, isForCooking, isSoldIn } from '../foods/food-kinds';
import { homeCuisines, OPEN_CUISINES } from '../foods/regions';
import {
  DRI_NUTRIENTS,
  dietaryReferenceIntakes,
  type ReferenceIntake,
  upperLimit,
} from './reference-intakes';

export type BoosterOptions = {
  readonly country?: string | undefined;
  /** 0 is no limit, as is none. */
  readonly maxCostTier?: number | undefined;
  readonly limit?: number | undefined;
};

const MIN_KCAL = 10;
/** Per 100 g. */
const SWEET_DRINK_SUGAR_G = 5;
const USUAL_COST_TIER = 3;
const USUAL_POPULARITY = 2;
const AVAILABILITY_FACTOR: Readonly<Record<string, number>> = Object.freeze({
  everywhere: 1.2,
  supermarket: 1,
  specialty: 0.6,
  rare: 0.3,
});
const UNKNOWN_AVAILABILITY = 0.9;
const FOREIGN_FACTOR = 0.6;

/** Foods with much of a nutrient for their energy, that people can find and pay, the best first and no two alike. */
export function nutrientBoosters(
  nutrient: string,
  foods: readonly FoodRecord[],
  { country, maxCostTier, limit = 6 }: BoosterOptions = {},
): FoodRecord[] {
  const hasMilk = foods.some((food) => isMilk(food) && food.meta?.group === 'dairy');
  const scored = foods
    // What is added to an almond milk differs by its maker: it is for those who drink no other.
    .filter((food) => !hasMilk || !isMilk(food) || food.meta?.group === 'dairy')
    .filter((food) => !maxCostTier || (food.meta?.costTier ?? USUAL_COST_TIER) <= maxCostTier)
    .filter((food) => canBeEatenMore(food) && isEnoughAtOnce(nutrient, food))
    .map((food) => ({ food, score: densityOf(nutrient, food) * practicalFactor(food, country) }))
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score);

  const taken = new Map<string, FoodRecord>();
  for (const { food } of scored) {
    if (taken.size >= limit) break;
    const kind = `${food.meta?.icon ?? ''}:${food.meta?.kind ?? ''}`;
    if (!taken.has(kind) && !isTooMuchAtOnce(food)) taken.set(kind, food);
  }
  return [...taken.values()];
}

const isMilk = ({ meta }: FoodRecord): boolean => meta?.icon === 'milk';

/** Per 100 kcal. Nobody lacks sodium. */
function densityOf(nutrient: string, { micros, nutrientsPer100g }: FoodRecord): number {
  const energyKcal = nutrientsPer100g.energyKcal ?? 0;
  if (nutrient === 'sodiumMg' || energyKcal < MIN_KCAL) return 0;
  return ((micros?.[nutrient] ?? 0) / energyKcal) * 100;
}

function practicalFactor(food: FoodRecord, country: string | undefined): number {
  const { meta } = food;
  const availability = country === undefined ? undefined : availabilityIn(food, country);
  return (
    (AVAILABILITY_FACTOR[availability ?? ''] ?? UNKNOWN_AVAILABILITY) *
    (isSoldIn(food, country) && isCookedIn(food, country) ? 1 : FOREIGN_FACTOR) *
    (1.25 - 0.1 * (meta?.costTier ?? USUAL_COST_TIER)) *
    (0.4 + 0.3 * (meta?.popular ?? USUAL_POPULARITY))
  );
}

const isCookedIn = ({ meta }: FoodRecord, country: string | undefined): boolean =>
  !country || !meta?.cuisine || [...homeCuisines(country), ...OPEN_CUISINES].includes(meta.cuisine);

const SELDOM_EATEN = 1;
/** Nearly a third of what is healthy in a day. */
const MOST_SODIUM_MG = 600;

/**
 * Kidneys, thyme and tomato purée are full of iron, energy drinks and sweet juices are full of vitamins, smoked herring is full
 * of both them and salt, and none of them is an advice.
 */
const canBeEatenMore = (food: FoodRecord): boolean =>
  (food.meta?.popular !== SELDOM_EATEN || isMilk(food)) &&
  !isForCooking(food) &&
  !(food.state === 'dry' && food.meta?.group === 'legumes') &&
  food.meta?.group !== 'snacks' &&
  !isEatenByThePinch(food) &&
  food.meta?.roles.join() !== 'condiment' &&
  ((food.nutrientsPer100g.sodiumMg ?? 0) * defaultServingGrams(food)) / 100 <= MOST_SODIUM_MG &&
  !(isDrink(food) && isSweetOrWaking(food));

const NEEDS: ReadonlyMap<string, ReferenceIntake> = dietaryReferenceIntakes({ age: 25, sex: 'female' });
const ENOUGH_SHARE = 0.1;

/** Lettuce has much iron for its energy, and next to none in what anybody eats of it. */
function isEnoughAtOnce(nutrient: string, food: FoodRecord): boolean {
  const { rda, ai = 0 } = NEEDS.get(nutrient) ?? {};
  return ((food.micros?.[nutrient] ?? 0) * defaultServingGrams(food)) / 100 >= ENOUGH_SHARE * (rda ?? ai);
}

const isSweetOrWaking = ({ micros }: FoodRecord): boolean =>
  (micros?.caffeineMg ?? 0) > 0 || (micros?.sugarG ?? 0) >= SWEET_DRINK_SUGAR_G;

/**
 * One serving of liver has more vitamin A than is safe in a day, which harms an unborn child, and a few Brazil nuts
 * have too much selenium. Whoever lacks iron isn't sent there either.
 */
function isTooMuchAtOnce(food: FoodRecord): boolean {
  const servings = defaultServingGrams(food) / 100;
  return DRI_NUTRIENTS.some((nutrient) => {
    const { ul = Number.POSITIVE_INFINITY, ulSource } = upperLimit(nutrient, '19-30');
    return ulSource !== 'supplements' && (food.micros?.[nutrient] ?? 0) * servings > ul;
  });
}
