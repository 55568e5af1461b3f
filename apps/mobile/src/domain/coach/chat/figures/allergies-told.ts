import { allergensNamed, statedAllergies } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { anyOf } from '../phrases';

/** "Where do I get calcium if I can't have dairy?" */
const GOES_WITHOUT = anyOf(
  /(?<!\p{L})(?:(?:can'?t|cannot|can not|don'?t|do not|never|not allowed to) (?:eat|have|drink|take|touch|stand)|without|besides|other than|intoleran\p{L}*|free)(?!\p{L})/u,
  /(?<!\p{L})(?:من غير|بدون|بلا|غير|ممنوع\p{L}*|(?:مش|ما|لا|مو|مب) ?ب?[انت]?(?:اكل|كل|شرب|قدر|ستحمل)\p{L}*|مبا?(?:كل|شرب)\p{L}*)(?!\p{L})/u,
);

/** What a folded message tells of allergies, and does without, counts before it is kept: nothing of it is to be advised. */
export function withAllergiesTold(state: AppState, folded: string): AppState {
  const told = [
    ...statedAllergies(folded).allergens,
    ...(GOES_WITHOUT.test(folded) ? allergensNamed(folded) : []),
  ];
  return told.length === 0 ? state : { ...state, allergies: [...new Set([...state.allergies, ...told])] };
}
