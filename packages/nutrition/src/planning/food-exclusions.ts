/*
 * Decides whether a user may be offered a food, and names the first reason against it. A question
 * goes through a cache to judge, which checks religion, health and diet first, then dislikes, and
 * leaves equipment, time, shops and price to practicalReason. That order decides which reason is
 * reported when several apply. Verdicts are kept for each pair of preferences and food, so both
 * have to be treated as unchangeable once they have been asked about.
 */
import { type NutritionPreferences, onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { databaseFood } from '../foods/food-database';
import { availabilityIn, isSoyMilk, standsForMeat } from '../foods/food-kinds';
import type { FoodMeta } from '../foods/food-meta';
import { isHalal } from '../guards/halal';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { cookingReason } from './bought-ready';
import { isDisliked, isOutForFavism } from './disliked-words';

/** Why a food may not be planned or suggested. */
export type ExclusionReason =
  | 'haram'
  | 'allergy'
  | 'intolerance'
  | 'diet'
  | 'pork'
  | 'alcohol'
  | 'disliked'
  | 'powder'
  | 'stand_in'
  | 'kitchen'
  | 'time'
  | 'availability'
  | 'budget';

type Verdicts = WeakMap<FoodRecord, ExclusionReason | null>;

/**
 * Keyed by the objects themselves, so changed preferences need a new object: one edited in place
 * would keep its old verdicts. The weak maps let verdicts go together with the preferences or
 * foods they belong to.
 */
const verdictsOf = new WeakMap<NutritionPreferences, Verdicts>();

/** The first reason why the user doesn't eat a food, or null for one that they may. Thousands are asked at once. */
export function exclusionReason(food: FoodRecord, prefs: NutritionPreferences): ExclusionReason | null {
  let verdicts = verdictsOf.get(prefs);
  if (!verdicts) {
    verdicts = new WeakMap();
    verdictsOf.set(prefs, verdicts);
  }
  let verdict = verdicts.get(food);
  // Null is a verdict too and means allowed. A test for a falsy value would judge each allowed
  // food again at every call.
  if (verdict === undefined) {
    verdict = judge(food, prefs);
    verdicts.set(food, verdict);
  }
  return verdict;
}

export const foodAllowed = (food: FoodRecord, prefs: NutritionPreferences): boolean =>
  exclusionReason(food, prefs) === null;

function judge(food: FoodRecord, prefs: NutritionPreferences): ExclusionReason | null {
  if (!isKnownHalal(food)) return 'haram';
  // Anything but a clear "absent" counts, so a possible trace or a missing entry excludes the food
  // as well.
  if (prefs.allergies.some((allergen) => food.allergens[allergen] !== 'absent')) return 'allergy';
  if (isOutForFavism(food, prefs)) return 'allergy';
  if (isNotTolerated(food, prefs)) return 'intolerance';
  if (!fitsDiet(food, prefs)) return 'diet';
  const has = (tag: string) => food.dietaryTags.includes(tag);
  if (prefs.excludePork && has('contains_pork')) return 'pork';
  // Even 0.2 g is too much, while an unknown amount counts as none.
  if (prefs.excludeAlcohol && (has('contains_alcohol') || (food.micros?.alcoholG ?? 0) > 0)) return 'alcohol';
  if (isDisliked(food, prefs)) return 'disliked';
  // A food without meta has no data on cooking, shops or price, so it is allowed once the checks
  // above have passed.
  return food.meta ? practicalReason(food, food.meta, prefs) : null;
}

/** The foods of the database were guarded when it was made. */
const isKnownHalal = (food: FoodRecord): boolean => databaseFood(food.id) === food || isOwnHalal(food);
/**
 * Asked only when the food isn't the very object in the database, since a copy with the same id
 * may hold other values.
 */
const isOwnHalal = onceEach(isHalal);

/**
 * Compared with a normalized name, so a new word has to be spelled as normalizeFoodSearch leaves
 * it.
 */
const FERMENTED_MILK = ['yogurt', 'yoghurt', 'zabadi', 'زبادي', 'labneh', 'لبنه', 'kefir'];

/** Cheese and yogurt have little lactose left. */
function isNotTolerated(food: FoodRecord, { intolerances }: NutritionPreferences): boolean {
  // Gluten needs a tag that rules it out. Lactose is judged less strictly than a milk allergy:
  // only milk that is surely contained counts, not a trace.
  if (intolerances.includes('gluten') && !food.dietaryTags.includes('gluten_free')) return true;
  if (!intolerances.includes('lactose') || food.allergens.milk !== 'contains') return false;
  const { en, ar, arEG = '' } = food.names;
  const name = normalizeFoodSearch(`${en} ${ar} ${arEG}`);
  return food.meta?.group !== 'cheese' && !FERMENTED_MILK.some((word) => name.includes(word));
}

const ANIMAL_ALLERGENS = ['milk', 'egg', 'fish', 'shellfish'] as const;

function fitsDiet({ allergens, dietaryTags, meta }: FoodRecord, { diet }: NutritionPreferences): boolean {
  if (diet === 'omnivore') return true;
  const isOf = (...groups: string[]) => groups.includes(meta?.group ?? '');
  const has = (...tags: string[]) => tags.some((tag) => dietaryTags.includes(tag));
  // Comes before the tags are read, so meat or poultry with a wrong vegetarian tag still stays
  // out.
  if (isOf('meat', 'poultry') || has('contains_pork')) return false;
  if (diet === 'pescatarian') return has('vegetarian', 'vegan', 'pescatarian');
  if (isOf('fish_seafood')) return false;
  if (diet === 'vegetarian') return has('vegetarian', 'vegan');
  // The vegan tag alone isn't enough: eggs that carry it are refused by their group. Possible
  // traces don't count here.
  const isAnimal =
    isOf('dairy', 'cheese', 'eggs') || ANIMAL_ALLERGENS.some((name) => allergens[name] === 'contains');
  return has('vegan') && !isAnimal;
}

/** What keeps a food that the user would eat off the table. */
function practicalReason(
  food: FoodRecord,
  meta: FoodMeta,
  prefs: NutritionPreferences,
): ExclusionReason | null {
  const { id, dietaryTags } = food;
  const isPowder = meta.group === 'protein_products' || dietaryTags.includes('protein_powder');
  if (isPowder && !prefs.proteinPowder) return 'powder';
  const { country, shoppingReach, budget, diet } = prefs;
  // Soy mince is for who has no meat, or hardly the money for it.
  const hasMeat = (diet === 'omnivore' || diet === 'pescatarian') && budget.tier > 1;
  // A user who eats meat and has a budget above tier 1 gets these foods only after liking them by
  // id.
  if (standsForMeat(food) && hasMeat && !prefs.likedFoodIds.includes(id)) return 'stand_in';
  const reason = cookingReason(food, prefs);
  if (reason) return reason;
  const availability = availabilityIn({ meta }, country);
  const isFar = availability === 'rare' || availability === 'specialty';
  // Rare and specialty foods need a user who shops at that level. Supermarket foods are refused
  // only to those who buy what is found everywhere.
  if (isFar && shoppingReach !== 'specialty') return 'availability';
  if (availability === 'supermarket' && shoppingReach === 'everywhere') return 'availability';
  // One tier above the budget is still accepted: tier 3 allows a cost of up to 4, so 5 is too
  // dear, while tier 4 allows 5. Soy milk is exempt for users who have no cow's milk, as it takes
  // its place.
  const isTooDear = meta.costTier > Math.min(5, budget.tier + 1);
  return isTooDear && !(isSoyMilk(food) && !hasMilk(prefs)) ? 'budget' : null;
}

/** Whether there is milk from cows in what the user eats. */
export const hasMilk = ({
  diet,
  intolerances,
  allergies,
}: Pick<NutritionPreferences, 'diet' | 'intolerances' | 'allergies'>): boolean =>
  diet !== 'vegan' && !intolerances.includes('lactose') && !allergies.includes('milk');
