import type { LocalizedText } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { allergiesOf } from '../../domain/nutrition/allergies';
import { allergensIn, type CheckedFood } from '../../domain/nutrition/foods/allergens';
import { useAppState } from '../../store/app-context';
import { useFilledText } from '../text/use-filled-text';

/**
 * "Contains milk", "May contain peanut": what foods have, or may have, that the user is allergic to, or that sets off the
 * same allergy, as lupin does for peanuts. Empty for others.
 */
export function useAllergenWarning(foods: readonly CheckedFood[]): string {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const eater = useAppState(({ allergies, nutritionPrefs }) => ({ allergies, nutritionPrefs }));
  const allergies = allergiesOf(eater);
  if (allergies.length === 0 || foods.length === 0) return '';
  const { contains, mayContain, alike } = allergensIn(foods, allergies);
  const named = (allergens: readonly LocalizedText[]) => ({
    allergen: allergens.map((allergen) => name(allergen).toLowerCase()).join(text('، ', ', ')),
  });
  return [
    ...(contains.length > 0 ? [filled('فيه {allergen}', 'Contains {allergen}', named(contains))] : []),
    ...(mayContain.length > 0
      ? [filled('ممكن يكون فيه {allergen}', 'May contain {allergen}', named(mayContain))]
      : []),
    ...(alike.length > 0
      ? [filled('خلي بالك: حساسية {allergen}', 'Careful: {allergen} allergy', named(alike))]
      : []),
  ].join(' · ');
}
