import type { Allergen, LocalizedText } from '@velmo/contracts';
import type { FoodRecord } from '@velmo/nutrition';

/** In the order in which they are listed. */
export const ALLERGEN_NAMES: Readonly<Record<Allergen, LocalizedText>> = Object.freeze({
  milk: { ar: 'لبن', en: 'Milk' },
  egg: { ar: 'بيض', en: 'Egg' },
  wheat: { ar: 'قمح', en: 'Wheat' },
  peanut: { ar: 'فول سوداني', en: 'Peanut' },
  sesame: { ar: 'سمسم', en: 'Sesame' },
  fish: { ar: 'سمك', en: 'Fish' },
  soy: { ar: 'صويا', en: 'Soy' },
  tree_nut: { ar: 'مكسرات', en: 'Tree nuts' },
  shellfish: { ar: 'قشريات', en: 'Shellfish' },
});

/** The names of what a food has, or may have, that the user can't eat. */
export const allergensIn = (
  { allergens }: Pick<FoodRecord, 'allergens'>,
  allergies: readonly Allergen[],
): LocalizedText[] =>
  allergies
    .filter((allergen) => allergens[allergen] === 'contains' || allergens[allergen] === 'may_contain')
    .map((allergen) => ALLERGEN_NAMES[allergen]);

/** Nothing rules out that the food has it. */
export const mayHaveAllergen = (
  { allergens }: Pick<FoodRecord, 'allergens'>,
  allergies: readonly Allergen[],
): boolean => allergies.some((allergen) => allergens[allergen] !== 'absent');
