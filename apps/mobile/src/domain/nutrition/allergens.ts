import type { Allergen, LocalizedText } from '@velmo/contracts';
import { ALLERGEN_NAMES, type FoodRecord } from '@velmo/nutrition';

type AllergenStatus = FoodRecord['allergens'][Allergen];

/** The names of what a food has, or may have, that the user can't eat. */
export function allergensIn(
  { allergens }: Pick<FoodRecord, 'allergens'>,
  allergies: readonly Allergen[],
): { readonly contains: LocalizedText[]; readonly mayContain: LocalizedText[] } {
  const named = (status: AllergenStatus) =>
    allergies
      .filter((allergen) => allergens[allergen] === status)
      .map((allergen) => ALLERGEN_NAMES[allergen]);
  return { contains: named('contains'), mayContain: named('may_contain') };
}

/** Nothing rules out that the food has it. */
export const mayHaveAllergen = (
  { allergens }: Pick<FoodRecord, 'allergens'>,
  allergies: readonly Allergen[],
): boolean => allergies.some((allergen) => allergens[allergen] !== 'absent');
