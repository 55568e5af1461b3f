import { type NutritionPreferences, remembered } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { databaseFood, databaseFoods } from '../foods/food-database';
import { foodNames, foodWords, isCalled } from '../readings/food-names';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { FAVISM, isDisliked } from './disliked-words';

type Disliked = Pick<NutritionPreferences, 'dislikedFoodIds' | 'dislikedKeywords'>;

export type EatenAgain = {
  readonly foodIds: string[];
  readonly keywords: string[];
  /** They leave out far more than what is eaten again, so they stay: "fish" for somebody who eats tuna again. */
  readonly wider: string[];
};

/** Whoever eats fish again also eats tuna, but not the other way round. */
const SHARE_OF_SAME = 0.5;

const NOTHING: Disliked = { dislikedFoodIds: [], dislikedKeywords: [] };
const MOST_CALLED = 40;
/** Peanuts and soy are called beans in Arabic. */
const OTHER_BEANS = /فول (?:ال)?(?:سوداني|صويا)/;

/** The foods and dishes that go by such names, which somebody would like to see more often. */
export const foodsCalled = (names: readonly string[], prefs: NutritionPreferences): readonly FoodRecord[] =>
  calledBy(prefs, names.join('|'));

const calledBy = remembered((prefs: NutritionPreferences, names: string) =>
  newlyCalled(names.split('|').filter(Boolean), prefs),
);

function newlyCalled(names: readonly string[], prefs: NutritionPreferences): FoodRecord[] {
  const foods = databaseFoods();
  const { byRoot, rootOf } = foodNames(foods);
  const called = names.flatMap((name) => {
    const [first, ...others] = foodWords(normalizeFoodSearch(name));
    if (first === undefined) return [];
    const known = (byRoot.get(rootOf(first)) ?? []).map(({ food }) => food);
    const own = [...new Set(known)].filter(
      (food) =>
        [first, ...others].every((word) => isCalled(food, word, foods)) &&
        (OTHER_BEANS.test(name) || !OTHER_BEANS.test(namesOf(food))),
    );
    // Mackerel is a fish that isn't called so.
    if (rootOf(first) === rootOf('fish') && others.length === 0) own.push(...foods.filter(isFish));
    // "Vegetables" and "nuts" are kinds, by which few are called.
    const meant = { ...prefs, ...NOTHING, dislikedKeywords: [name] };
    const isOfKind = (food: FoodRecord) =>
      food.meta?.kind === 'ingredient' && isDisliked(food, meant) && !OTHER_BEANS.test(namesOf(food));
    return own.length < FEW_CALLED ? [...own, ...foods.filter(isOfKind)] : own;
  });
  const all = new Set(called);
  return foods.filter((food) => all.has(food)).slice(0, MOST_CALLED);
}

const FEW_CALLED = 4;
const isFish = ({ meta, allergens }: FoodRecord): boolean =>
  meta?.group === 'fish_seafood' && allergens.fish === 'contains';

const namesOf = ({ names: { ar, en, arEG = '' } }: FoodRecord): string =>
  normalizeFoodSearch(`${en} ${ar} ${arEG}`);

/** Whoever says these means all of the kind. */
const GROUPS: ReadonlyMap<string, string> = new Map([
  ['سمك', 'fish'],
  ['اسماك', 'fish'],
  ['البان', 'dairy'],
]);

/** Which of the foods that somebody left out are meant by names such as "tuna" or "تونة". */
export function eatenAgain(called: readonly string[], prefs: NutritionPreferences): EatenAgain {
  const names = [...called, ...called.flatMap((name) => GROUPS.get(normalizeFoodSearch(name)) ?? [])];
  const leftOutBy = (disliked: Disliked) => (food: FoodRecord) => isDisliked(food, { ...prefs, ...disliked });
  const isMeant = leftOutBy({ ...NOTHING, dislikedKeywords: [...names] });
  const plain = databaseFoods().filter(({ meta }) => meta?.kind === 'ingredient');
  const meant = plain.filter(isMeant);
  /** How much of the first foods are among the second. */
  const shareOf = (foods: readonly FoodRecord[], others: readonly FoodRecord[]) =>
    foods.length > 0 ? foods.filter((food) => others.includes(food)).length / foods.length : 0;
  const keywords: string[] = [];
  const wider: string[] = [];
  for (const keyword of prefs.dislikedKeywords) {
    const foods = plain.filter(leftOutBy({ ...NOTHING, dislikedKeywords: [keyword] }));
    const isSame = names.includes(keyword) || shareOf(foods, meant) >= SHARE_OF_SAME;
    // Favism is for life, whatever somebody would like to eat.
    if (isSame && keyword !== FAVISM) keywords.push(keyword);
    else if (shareOf(meant, foods) >= SHARE_OF_SAME) wider.push(keyword);
  }
  return {
    foodIds: prefs.dislikedFoodIds.filter((id) => {
      const food = databaseFood(id);
      return food !== undefined && isMeant(food);
    }),
    keywords,
    wider,
  };
}
