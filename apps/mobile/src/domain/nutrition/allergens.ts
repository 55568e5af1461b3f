import type { Allergen, LocalizedText } from '@velmo/contracts';
import type { FoodRecord } from '@velmo/nutrition';

type AllergenStatus = FoodRecord['allergens'][Allergen];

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
