import type { LocalizedText } from '@velmo/contracts';
import { type FoodRecord, mergeAllergens } from '@velmo/nutrition';
import { useDisplay } from '../../display/display-context';
import { allergiesOf } from '../../domain/nutrition/allergies';
import { allergensIn } from '../../domain/nutrition/foods/allergens';
import { useAppState } from '../../store/app-context';
import { useFilledText } from '../text/use-filled-text';

/**
 * "Contains milk", of foods that have, or may have, what the user is allergic to, or that sets off the same allergy, as
 * lupin does for peanuts. Empty for others.
 */
export function useAllergenWarning(foods: readonly Pick<FoodRecord, 'allergens'>[]): string {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const eater = useAppState(({ allergies, nutritionPrefs }) => ({ allergies, nutritionPrefs }));
  const allergies = allergiesOf(eater);
  if (allergies.length === 0 || foods.length === 0) return '';
  const { contains, mayContain } = allergensIn({ allergens: mergeAllergens(foods) }, allergies);
  const named = (allergens: readonly LocalizedText[]) => ({
    allergen: allergens.map((allergen) => name(allergen).toLowerCase()).join(text('، ', ', ')),
  });
  return [
    ...(contains.length > 0 ? [filled('فيه {allergen}', 'Contains {allergen}', named(contains))] : []),
    ...(mayContain.length > 0
      ? [filled('خلي بالك: حساسية {allergen}', 'Careful: {allergen} allergy', named(mayContain))]
      : []),
  ].join(' · ');
}
