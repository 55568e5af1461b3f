import { allergensNamed, preferencesTold, statedAllergies } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { foldMessage } from '../fold-message';
import { anyOf } from '../phrases';

/** "I can't have dairy." */
export const REFUSES = anyOf(
  /(?<!\p{L})(?:can'?t|cannot|can not|don'?t|do not|never|not allowed to) (?:eat|have|drink|take|touch|stand)(?!\p{L})/u,
  /(?<!\p{L})(?:ممنوع\p{L}*|(?:مش|ما|لا|مو|مب) ?ب?[انت]?(?:اكل|كل|شرب|قدر|ستحمل)\p{L}*|مبا?(?:كل|شرب)\p{L}*)(?!\p{L})/u,
);
/** The same, and "where do I get calcium without dairy?" */
export const GOES_WITHOUT = anyOf(
  REFUSES,
  /(?<!\p{L})(?:without|besides|other than|intoleran\p{L}*|free|من غير|بدون|بلا|غير)(?!\p{L})/u,
);

type Told = { readonly message: string; readonly now: string; readonly eater: AppState };
/** Several answers ask for the same message, and all foods are judged anew for each eater. */
const lastTold = new WeakMap<AppState, Told>();

/**
 * The user as a message tells of them: allergies, what they can't or don't eat, a diet, a pregnancy. Its answers
 * are for them as they will be once it is kept: nothing of what they leave out is to be advised.
 */
export function eaterAsTold(state: AppState, message: string, now: string): AppState {
  const last = lastTold.get(state);
  if (last?.message === message && last.now === now) return last.eater;
  const eater = eaterTold(state, message, now);
  lastTold.set(state, { message, now, eater });
  return eater;
}

function eaterTold(state: AppState, message: string, now: string): AppState {
  const prefs = nutritionPrefs(state, now);
  const folded = foldMessage(message);
  const told = preferencesTold(asRead(message), prefs);
  const allergies = [
    ...told.allergies,
    ...statedAllergies(folded).allergens,
    ...(GOES_WITHOUT.test(folded) ? allergensNamed(folded.replace(LACTOSE, ' ')) : []),
  ].filter((allergen, place, all) => all.indexOf(allergen) === place);
  const isSame = JSON.stringify({ ...told, allergies }) === JSON.stringify(prefs);
  const eater = isSame ? state : { ...state, allergies, nutritionPrefs: { ...told, allergies } };
  return OF_PREGNANCY.test(folded) ? asPregnant(eater) : eater;
}

/** As it was typed: once folded, «بكرة» reads as "I hate". Only Arabic in Latin letters has to be folded. */
export const asRead = (message: string): string => (/[ء-ي]/.test(message) ? message : foldMessage(message));

/** Whoever can't digest it still eats yogurt. */
const LACTOSE = /lactose|لاكتوز/g;

const asPregnant = (state: AppState): AppState => ({
  ...state,
  pregnancy: { toldAtUtc: new Date().toISOString() },
  ...(state.nutritionBody && { nutritionBody: { ...state.nutritionBody, context: 'pregnancy' } }),
});

export const OF_PREGNANCY = anyOf(
  /(?<!\p{L})(?:(?:while|when|if|during|in|for|and|a|the|i'?m|i am|is|she'?s|she is) )*(?:pregnan(?:t|cy)|expecting)(?: wom[ae]n| lad(?:y|ies))?(?!\p{L})/u,
  /(?<!\p{L})(?:(?:و?انا|و?هي|لو|في|اثناء|وقت|فتره|خلال) )*(?:ال|لل|ل)?(?:حامله?|حوامل|حبلي|حملي?|جنين)(?!\p{L})/u,
);
