import type { LocalizedText } from '@velmo/contracts';
import { allergensNamed, allergensRefused, type FoodRecord, statedAllergies } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { clauseSpans } from '../clauses';
import { GOES_WITHOUT, REFUSED, REFUSES, tellsOfAnother } from './eater-told';

/** Whether something is named that the user is allergic to, and not as what is left out. */
export const namesAllergyOf = (state: AppState, folded: string, now: string): boolean =>
  !GOES_WITHOUT.test(folded) &&
  allergensNamed(folded).some((allergen) => nutritionPrefs(state, now).allergies.includes(allergen));

/** "I'm lactose intolerant, is yogurt ok?" asks about yogurt alone; undefined where nothing like it is told. */
export function askedBesideRefused(folded: string): string | undefined {
  const { named, beside } = statedAllergies(folded);
  return named || REFUSES.test(folded) ? withoutRefused(named ? beside : folded) : undefined;
}

/** "I don't eat meat. How do I get enough protein?" asks about no meat. */
export const withoutRefused = (folded: string): string => folded.replace(REFUSED, ' ');

/** "Are biscuits with sesame ok?", from who is allergic to it, where plain ones were found. Oat milk is called so itself. */
export function namesOwnAllergen(
  state: AppState,
  folded: string,
  now: string,
  found: readonly FoodRecord[],
): boolean {
  if (!namesAllergyOf(state, folded, now)) return false;
  const { allergies } = nutritionPrefs(state, now);
  const known = found.flatMap(({ names }) =>
    Object.values(names).flatMap((name = '') => allergensNamed(name)),
  );
  return allergensNamed(folded).some((allergen) => allergies.includes(allergen) && !known.includes(allergen));
}

/** "My son is allergic to eggs" changes nothing of the user's own meals. */
export function allergyOfAnother(folded: string): LocalizedText | undefined {
  const ofAllergy = clauseSpans(folded).filter(
    ({ text }) => statedAllergies(text).named || allergensRefused(text).length > 0,
  );
  return ofAllergy.length > 0 && ofAllergy.every(({ text }) => tellsOfAnother(text)) ? OF_ANOTHER : undefined;
}
const OF_ANOTHER: LocalizedText = {
  ar: 'اللي عنده حساسية من أكلة ما ياخدش منها ولا حتة صغيرة: اقرا المكونات على كل عبوة، واسأل وانتوا بتاكلوا برا. لو شفايفه أو لسانه أو زوره ورموا، أو نفسه ضاق، كلّم الإسعاف حالاً. أنا بخطط أكلك انت بس: لو بتاكلوا سوا، قولّي أشيلها من أكلك كمان.',
  en: "Whoever is allergic to a food can't have even a little of it: read the ingredients on every pack, and ask when you eat out. If their lips, tongue or throat swell, or breathing gets hard, call an ambulance at once. I only plan your own meals: if you eat together, ask me to leave it out of yours too.",
};
