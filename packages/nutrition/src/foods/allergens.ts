import { type Allergen, allergenSchema } from '@velmo/contracts';
import type { AllergenStatus, FoodRecord } from './food';

/** From the best to the worst. */
const STATUSES: readonly AllergenStatus[] = ['absent', 'unknown', 'may_contain', 'contains'];

/** The worst that any of the foods says of each allergen; a food that says nothing leaves it unknown. */
export function mergeAllergens(
  foods: readonly Pick<FoodRecord, 'allergens'>[],
): Record<Allergen, AllergenStatus> {
  const worstOf = (allergen: Allergen) =>
    foods.map(({ allergens }) => allergens[allergen] ?? 'unknown').reduce(worse, 'absent');
  return Object.fromEntries(
    allergenSchema.options.map((allergen) => [allergen, worstOf(allergen)]),
  ) as Record<Allergen, AllergenStatus>;
}

const worse = (first: AllergenStatus, second: AllergenStatus): AllergenStatus =>
  STATUSES.indexOf(second) > STATUSES.indexOf(first) ? second : first;
