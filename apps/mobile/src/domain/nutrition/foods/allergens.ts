import type { Allergen, LocalizedText } from '@velmo/contracts';
import { ALLERGEN_NAMES, type FoodRecord, type MealComponent } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { findFood } from './app-foods';

type AllergenStatus = FoodRecord['allergens'][Allergen];

/**
 * The names of what a food has, or may have, that the user can't eat, and of what nobody knows: a food that was typed in
 * or scanned often says nothing of them.
 */
export function allergensIn(
  { allergens }: Pick<FoodRecord, 'allergens'>,
  allergies: readonly Allergen[],
): Readonly<Record<'contains' | 'mayContain' | 'unknown', readonly LocalizedText[]>> {
  const named = (...statuses: readonly AllergenStatus[]) =>
    allergies
      .filter((allergen) => statuses.includes(allergens[allergen]))
      .map((allergen) => ALLERGEN_NAMES[allergen]);
  return {
    contains: named('contains'),
    mayContain: named('may_contain'),
    unknown: named('unknown', undefined),
  };
}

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
