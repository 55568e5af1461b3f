import type { Allergen, LocalizedText } from '@velmo/contracts';
import {
  ALLERGEN_NAMES,
  type FoodRecord,
  isOfLupin,
  type MealComponent,
  mergeAllergens,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { findFood } from './app-foods';

type AllergenStatus = FoodRecord['allergens'][Allergen];
/** A food, or a product, whose maker alone tells what is in it. */
export type CheckedFood = Pick<FoodRecord, 'allergens'> & Partial<Pick<FoodRecord, 'names' | 'meta'>>;

/**
 * The names of what foods have, or may have, that the user can't eat, of what they don't have but set off the same allergy
 * as, and of what nobody knows: a food that was typed in or scanned often says nothing of them.
 */
export function allergensIn(
  foods: readonly CheckedFood[],
  allergies: readonly Allergen[],
): Readonly<Record<'contains' | 'mayContain' | 'alike' | 'unknown', readonly LocalizedText[]>> {
  const alike = allergies.includes('peanut') ? foods.filter(isLikePeanuts) : [];
  const allergens = mergeAllergens(foods.map((food) => (alike.includes(food) ? withoutPeanuts(food) : food)));
  const named = (status: AllergenStatus) =>
    allergies
      .filter((allergen) => allergens[allergen] === status)
      .map((allergen) => ALLERGEN_NAMES[allergen]);
  const isWarnedOf = ['contains', 'may_contain'].includes(allergens.peanut);
  return {
    contains: named('contains'),
    mayContain: named('may_contain'),
    alike: alike.length > 0 && !isWarnedOf ? [ALLERGEN_NAMES.peanut] : [],
    unknown: named('unknown'),
  };
}

const isLikePeanuts = ({ allergens, names, meta }: CheckedFood): boolean =>
  allergens.peanut === 'may_contain' && names !== undefined && isOfLupin({ names, meta });
const withoutPeanuts = ({ allergens }: CheckedFood): CheckedFood => ({
  allergens: { ...allergens, peanut: 'absent' },
});

/** What a logged meal was made of, as far as the app still has it: the ingredients of the user's recipes too. */
export const foodsOfMeal = (
  state: Pick<AppState, 'customFoods' | 'userRecipes'>,
  components: readonly Pick<MealComponent, 'foodId'>[],
): readonly Pick<FoodRecord, 'allergens'>[] =>
  components.flatMap(({ foodId }) => {
    const recipe = state.userRecipes?.find(({ id }) => `recipe-${id}` === foodId);
    return recipe ? recipe.ingredients.map(({ food }) => food) : (findFood(state, foodId) ?? []);
  });

/** Nothing rules out that the food has it. */
export const mayHaveAllergen = (
  { allergens }: Pick<FoodRecord, 'allergens'>,
  allergies: readonly Allergen[],
): boolean => allergies.some((allergen) => allergens[allergen] !== 'absent');
