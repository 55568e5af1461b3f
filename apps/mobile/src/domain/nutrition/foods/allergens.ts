import type { Allergen, LocalizedText } from '@velmo/contracts';
import { ALLERGEN_NAMES, type FoodRecord } from '@velmo/nutrition';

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

/** Nothing rules out that the food has it. */
export const mayHaveAllergen = (
  { allergens }: Pick<FoodRecord, 'allergens'>,
  allergies: readonly Allergen[],
): boolean => allergies.some((allergen) => allergens[allergen] !== 'absent');
