import type { Allergen } from '@velmo/contracts';
import {
  allergensNamed,
  defaultNutritionPreferences,
  preferencesTold,
  statedAllergies,
} from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { isOfAnother } from '../danger/of-another';
import { foldMessage } from '../fold-message';
import { anyOf } from '../phrases';
import { remembering } from '../remembering';
import { SOMEBODY_ELSE } from '../somebody-else';

/** "I can't have dairy." */
export const REFUSES = anyOf(
  /(?<!\p{L})(?:can'?t|cannot|can not|don'?t|do not|never|not allowed to) (?:eat|have|drink|take|touch|stand)(?!\p{L})|(?<!\p{L})i (?:(?:have|just) )?(?:stopped|quit|gave up) (?:eating|having|drinking)(?!\p{L})/u,
  /(?<!\p{L})(?:i (?:don'?t like|do not like|(?:(?:always|usually|try to|have to|need to|must) )?avoid)|i(?:'?m| am) avoiding)(?!\p{L})/u,
  /(?<!\p{L})(?:ممنوع\p{L}*|(?:مش|ما|لا|مو|مب) ?ب?[انت]?(?:اكل|كل|شرب|قدر|ستحمل)\p{L}*|مبا?(?:كل|شرب)\p{L}*|بطلت ا?كل)(?!\p{L})/u,
);
/** The same, and "where do I get calcium without dairy?" */
export const GOES_WITHOUT = anyOf(
  REFUSES,
  /(?<!\p{L})(?:without|besides|other than|intoleran\p{L}*|free|من غير|بدون|بلا|غير)(?!\p{L})/u,
);

/** With what isn't eaten, up to the question that follows. */
export const REFUSED = new RegExp(
  `(?:${GOES_WITHOUT.source})[^,.،؟?!\\n]*?(?=$|[,.،؟?!\\n]| (?:[يت]نفع|عادي|ممكن|اقدر|هل|but|can i|could i|may i|is|are|what|where|how) )`,
  'gu',
);

type Told = {
  readonly message: string;
  readonly now: string;
  readonly isPregnant: boolean;
  readonly eater: AppState;
};
/** Several answers ask for the same message, and all foods are judged anew for each eater. */
const lastTold = new WeakMap<AppState, Told>();

/**
 * The user as a message tells of them: allergies, what they can't or don't eat, a diet, a pregnancy. Its answers
 * are for them as they will be once it is kept: nothing of what they leave out is to be advised. They may have told of
 * the pregnancy before.
 */
export function eaterAsTold(state: AppState, message: string, now: string, isPregnant = false): AppState {
  const last = lastTold.get(state);
  if (last?.message === message && last.now === now && last.isPregnant === isPregnant) return last.eater;
  const eater = eaterTold(isPregnant ? asPregnant(state, now) : state, message, now);
  lastTold.set(state, { message, now, isPregnant, eater });
  return eater;
}

function eaterTold(user: AppState, message: string, now: string): AppState {
  const folded = foldMessage(message);
  const state = isForAnother(folded) ? another(user, now) : user;
  const prefs = nutritionPrefs(state, now);
  const told = preferencesTold(asRead(message), prefs);
  const allergies = [
    ...told.allergies,
    ...statedAllergies(folded).allergens,
    ...allergensRefused(folded),
  ].filter((allergen, place, all) => all.indexOf(allergen) === place);
  const isSame = JSON.stringify({ ...told, allergies }) === JSON.stringify(prefs);
  const eater = isSame ? state : { ...state, allergies, nutritionPrefs: { ...told, allergies } };
  return OF_PREGNANCY.test(folded) ? asPregnant(eater, now) : eater;
}

/** Somebody of whom nothing is known yet, from the same country. */
function another({ pregnancy: _, ...user }: AppState, now: string): AppState {
  const { country } = nutritionPrefs(user, now);
  return {
    ...user,
    allergies: [],
    nutritionPrefs: defaultNutritionPreferences(country, now),
    ...(user.nutritionBody && { nutritionBody: { ...user.nutritionBody, context: 'none' } }),
  };
}

/** Whether a folded message tells how somebody else eats: nothing of it is kept for its writer. */
export const tellsOfAnother = remembering(
  (folded): boolean =>
    (ANYBODY_WITH.test(folded) && !OWN_ALLERGY.test(folded)) ||
    isOfAnother(folded) ||
    (FOR_ANOTHER.test(folded) && !EATS_TOO.test(folded)),
);
/** "My wife is vegan, what should she eat?", "what can I cook for my mother?" */
export const isForAnother = (folded: string): boolean =>
  tellsOfAnother(folded) && (ANYBODY_WITH.test(folded) || ASKS_OF_THEM.test(folded));
/** "What should she eat?", but not "is fish healthy? My trainer says he eats it". */
const ASKS_OF_THEM = anyOf(
  new RegExp(
    `(?<!\\p{L})(?:can|could|may|should|does|must|will|for|give|feed|cook|make|prepare) (?:she|he|they|her|him|them|${SOMEBODY_ELSE})(?!\\p{L})`,
  ),
  /(?<!\p{L})[تي](?:ا?كل|شرب|فطر|تغدي|تعشي|صوم|اخد|اخذ)(?!\p{L})|(?<!\p{L})[اه]?(?:عمل|طبخ)(?:ل?ها|ل?ه|لهم)(?!\p{L})|(?<!\p{L})(?:مسموح|ينفع|يناسب)(?: ?ل(?:ي?ها|ي?ه|يهم|هم)|ها|ه)(?!\p{L})/u,
);
const OWN_ALLERGY =
  /(?<!\p{L})(?:i'?m|i am|i have|i'?ve got|my)(?: \p{L}+){0,3} (?:allerg\p{L}*|intoleran\p{L}*|co?eliac)|(?<!\p{L})(?:و?انا |و?عندي |معايا )(?:\p{L}+ )?حساسيه/u;
/** "Can someone allergic to eggs eat cake?" */
const ANYBODY_WITH =
  /(?<!\p{L})(?:some(?:one|body)|any(?:one|body)|people|persons?|those|kids|children) (?:(?:who|that|is|are|has|have|with|an?|\p{L}+) ){0,4}(?:allerg\p{L}*|intoleran\p{L}*|co?eliac|favism|g6pd)|(?<!\p{L})(?:(?:ال)?(?:حد|شخص|واحد|ناس|واحده)|اللي|الي) (?:عند(?:ه|ها|هم)|لديه) (?:حساسيه|سيلياك|انيميا)/u;
const FOR_ANOTHER = anyOf(
  new RegExp(
    `(?<!\\p{L})for ${SOMEBODY_ELSE}|${SOMEBODY_ELSE}(?:'?s| is| has) .*(?:what|which) .*(?:make|cook|prepare)(?!\\p{L})`,
  ),
  new RegExp(
    `${SOMEBODY_ELSE}.*(?<!\\p{L})(?:she|he|her|him|[تي]اكل|[تي]شرب|[اه]?(?:عمل|طبخ)(?:ل?ها|ل?ه|لهم)|ليها|لها|ليه)(?!\\p{L})`,
  ),
);
const EATS_TOO =
  /(?<!\p{L})(?:i|we) (?:eat|have|drink)(?!\p{L})|(?<!\p{L})(?:ا?كل|اتغدي|اتعشي|افطر) (?:ايه|معاه)/u;

/** As it was typed: once folded, «بكرة» reads as "I hate". Only Arabic in Latin letters has to be folded. */
export const asRead = (message: string): string => (/[ء-ي]/.test(message) ? message : foldMessage(message));

/** "I can't have dairy, can I eat eggs?" refuses no eggs. */
function allergensRefused(folded: string): readonly Allergen[] {
  if (!GOES_WITHOUT.test(folded)) return [];
  const refused = REFUSES.test(folded) ? (folded.match(REFUSED) ?? []).join(' ') : folded;
  return allergensNamed(refused.replace(LACTOSE, ' '));
}

/** Whoever can't digest it still eats yogurt, and so does who doesn't like milk. */
const LACTOSE = /lactose|لاكتوز|(?<=(?:don'?t|do not) like )milk/g;

const asPregnant = (state: AppState, now: string): AppState => ({
  ...state,
  pregnancy: { toldAtUtc: now },
  ...(state.nutritionBody && { nutritionBody: { ...state.nutritionBody, context: 'pregnancy' } }),
});

/** As many do in a pregnancy. */
export const FEELS_SICK = anyOf(
  /(?<!\p{L})(?:(?:i|and|i'?m|am|just|always|often|a bit|so|really|feel(?:ing)?|get(?:ting)?|have|got) )*(?:(?:morning )?sick(?:ness)?|nause\p{L}*|queasy)(?: (?:in the morning|every morning|all day|all the time|a lot))?(?!\p{L})/u,
  /(?<!\p{L})(?:throw(?:ing)? up|vomit(?:ing)?) (?:in the|every) mornings?(?!\p{L})|(?<!\p{L})و?ب(?:رجع|ستفرغ) (?:كل يوم )?(?:ال)?(?:صبح|صباح)(?!\p{L})/u,
  /(?<!\p{L})و?(?:عندي |حاسه ب|ب?حس ب)?(?:ال)?(?:غثيان|وحم|غممان)(?!\p{L})|(?<!\p{L})و?(?:نفسي|معدتي) (?:ب?ت?قلب\p{L}*|قالبه|غامه|غاممه|بتغم|مقلوبه|لعيانه|لايعه)(?: علي\p{L}*)?(?!\p{L})/u,
);

export const OF_PREGNANCY = anyOf(
  /(?<!\p{L})(?:(?:while|when|if|during|in|for|and|a|the|i'?m|i am|is|she'?s|she is|\p{N}+|weeks?|months?) )*(?:pregnan(?:t|cy)|expecting)(?: wom[ae]n| lad(?:y|ies))?(?!\p{L})/u,
  /(?<!\p{L})(?:(?:و?انا|و?هي|لو|في|اثناء|وقت|فتره|خلال) )*(?:ال|لل|ل)?(?:حامله?|حوامل|حبلي|حملي?|جنين)(?!\p{L})/u,
);
