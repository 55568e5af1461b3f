import type { LocalizedText } from '@velmo/contracts';
import {
  allergensNamed,
  allergensRefused,
  dislikedIn,
  type FoodRecord,
  statedAllergies,
} from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { clauseSpans } from '../clauses';
import { isOfAnother } from '../danger/of-another';
import { anyOf } from '../phrases';

/** "Where do I get calcium if I can't have dairy?" */
const GOES_WITHOUT = anyOf(
  /(?<!\p{L})(?:(?:can'?t|cannot|can not|don'?t|do not|never|not allowed to) (?:eat|have|drink|take|touch|stand)|without|besides|other than|intoleran\p{L}*|free)(?!\p{L})/u,
  /(?<!\p{L})(?:من غير|بدون|بلا|غير|ممنوع\p{L}*|(?:مش|ما|لا|مو|مب) ?ب?[انت]?(?:اكل|كل|شرب|قدر|ستحمل)\p{L}*|مبا?(?:كل|شرب)\p{L}*)(?!\p{L})/u,
);

type Told = { readonly folded: string; readonly now: string; readonly eater: AppState };
/** Several answers ask for the same message, and all foods are judged anew for each eater. */
const lastTold = new WeakMap<AppState, Told>();

/** What a folded message tells of allergies, does without or dislikes counts before it is kept: nothing of it is to be advised. */
export function withAllergiesTold(state: AppState, folded: string, now: string): AppState {
  const last = lastTold.get(state);
  if (last?.folded === folded && last.now === now) return last.eater;
  const eater = eaterTold(state, folded, now);
  lastTold.set(state, { folded, now, eater });
  return eater;
}

function eaterTold(state: AppState, folded: string, now: string): AppState {
  const told = [
    ...statedAllergies(folded).allergens,
    ...(GOES_WITHOUT.test(folded) ? allergensNamed(folded) : []),
  ];
  const disliked = dislikedIn(folded);
  if (told.length === 0 && disliked.length === 0) return state;
  const prefs = nutritionPrefs(state, now);
  return {
    ...state,
    ...(told.length > 0 && { allergies: [...new Set([...state.allergies, ...told])] }),
    ...(disliked.length > 0 && {
      nutritionPrefs: {
        ...prefs,
        dislikedKeywords: [...new Set([...prefs.dislikedKeywords, ...disliked])],
      },
    }),
  };
}

/** Whether something is named that the user is allergic to, and not as what is left out. */
export const namesAllergyOf = (state: AppState, folded: string, now: string): boolean =>
  !GOES_WITHOUT.test(folded) &&
  allergensNamed(folded).some((allergen) => nutritionPrefs(state, now).allergies.includes(allergen));

/** "I don't eat meat. How do I get enough protein?" asks about no meat. */
export const withoutRefused = (folded: string): string => folded.replace(REFUSED, ' ');
const REFUSED = new RegExp(`(?:${GOES_WITHOUT.source})[^,.،؟?!\\n]*`, 'gu');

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
  return ofAllergy.length > 0 && ofAllergy.every(({ text }) => isOfAnother(text)) ? OF_ANOTHER : undefined;
}
const OF_ANOTHER: LocalizedText = {
  ar: 'اللي عنده حساسية من أكلة ما ياخدش منها ولا حتة صغيرة: اقرا المكونات على كل عبوة، واسأل وانتوا بتاكلوا برا. لو شفايفه أو لسانه أو زوره ورموا، أو نفسه ضاق، كلّم الإسعاف حالاً. أنا بخطط أكلك انت بس: لو بتاكلوا سوا، قولّي أشيلها من أكلك كمان.',
  en: "Whoever is allergic to a food can't have even a little of it: read the ingredients on every pack, and ask when you eat out. If their lips, tongue or throat swell, or breathing gets hard, call an ambulance at once. I only plan your own meals: if you eat together, ask me to leave it out of yours too.",
};
