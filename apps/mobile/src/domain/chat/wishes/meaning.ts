import { FOOD_SWAP, FOODS } from '../actions/food-words';
import { clausesOf } from '../clauses';
import { everywhere } from '../phrases';
import { type Place, placeWith } from '../readers/app-places';
import { isDeniedWish } from './denied-wish';
import { type Likeliest, likeliestWish } from './likeliest-wish';
import { inPlainWords } from './plain-words';

/** What a message means: nothing, or the same in words that the readers know, or the way to where the user does it. */
export type Meaning = { readonly isLikely: boolean; readonly isSure: boolean; readonly isPlain: boolean } & (
  | { readonly asksForNothing: true; readonly place?: never; readonly plain?: never }
  | { readonly place: Place; readonly asksForNothing?: never; readonly plain?: never }
  | { readonly plain: string; readonly asksForNothing?: never; readonly place?: never }
);

/** Below these, one wish is about as likely as the next. */
const LEAST_SCORE = -0.7;
const LEAST_LEAD = 0;
/** A change for good wants more. */
const LIKELY_SCORE = -0.45;
const LIKELY_LEAD = 0.2;
/** From here on nine of ten wishes were told rightly: more than the tables of words know of the same messages. */
const SURE_SCORE = -0.4;
const SURE_LEAD = 0.2;
/** As clear as the examples themselves. */
const PLAIN_SCORE = 0.2;
/** The tables know what is dangerous. Whoever they find well is sent to a doctor only if the words are plain. */
const CARE_SCORE = -0.15;
const CARE_LEAD = 0.45;

/** What a folded message means, told by its likeness to examples; undefined when it is like none. */
export function meaningOf(folded: string): Meaning | undefined {
  const likeliest = likeliestWish(folded);
  const { wish, score, lead } = likeliest;
  if (score < LEAST_SCORE || lead < LEAST_LEAD) return undefined;
  if (CARE.test(wish) && !isPlainCare(likeliest)) return undefined;
  if (isDeniedWish(wish, folded)) return undefined;
  if (SWAPS.has(wish) && (swapsFoods(folded) || OWN_NAME.test(folded))) return undefined;
  const isSure = score >= SURE_SCORE && lead >= SURE_LEAD && !NAMES_MORE.has(wish);
  const isLikely = score >= LIKELY_SCORE && lead >= LIKELY_LEAD;
  const certainty = { isLikely, isSure, isPlain: isSure && score >= PLAIN_SCORE };
  if (wish.startsWith('talk:') || ON_THE_SCREEN.has(wish)) return { ...certainty, asksForNothing: true };
  if (LOSES_ALL.has(wish) && !isLikely) return undefined;
  const placeId = PLACES[wish] ?? /^place:(.*)/.exec(wish)?.[1];
  // What is in the kitchen goes along to the screen that cooks with it.
  if ((placeId === 'pantry' || (wish === 'whattoeat' && AT_HAND.test(folded))) && FOODS.test(folded))
    return undefined;
  const place = placeId && placeWith(placeId);
  if (place) return { ...certainty, place };
  const plain = inPlainWords(wish, folded);
  return plain === undefined ? undefined : { ...certainty, plain };
}

/** Whether somebody plainly asks for nothing that the app does: "is creatine safe?" */
export function isTalk(folded: string): boolean {
  const meaning = meaningOf(folded);
  return meaning?.asksForNothing === true && meaning.isSure;
}

/** Whether somebody tells what is in the kitchen, and wants to know what to make of it. */
export function asksWhatToCook(folded: string): boolean {
  const { wish, score, lead } = likeliestWish(folded);
  const isOfKitchen = wish === 'place:pantry' || (wish === 'whattoeat' && AT_HAND.test(folded));
  return isOfKitchen && score >= SURE_SCORE && lead >= SURE_LEAD;
}
const AT_HAND = /(?<!\p{L})(?:have|got|left|fridge)(?!\p{L})|عند(?:ي|نا)|معا(?:ي|يا)|لدي|فاضل|باقي|[تث]لاجه/u;

/** Whether somebody plainly talks or asks, and wants nothing changed. */
export const isOnlyTalk = (folded: string): boolean => isLikeliest(TALKING, folded);

/** Whether somebody plainly tells of themselves or others, and asks nothing either. */
export const isOnlyTold = (folded: string): boolean => isLikeliest(TELLING, folded);

function isLikeliest(wishes: RegExp, folded: string): boolean {
  const { wish, score, lead } = likeliestWish(folded);
  return wishes.test(wish) && score >= SURE_SCORE && lead >= TOLD_LEAD;
}
const TELLING = /^talk:(?:others|told|life|chat|gym)$/;
const TALKING = /^talk:(?:others|told|life|chat|gym|question|cannot)$/;
const TOLD_LEAD = 0.2;

/** Whether a question or a chat is as plain as the examples of those. */
export function isPlainlyChat(folded: string): boolean {
  const { wish, score, lead } = likeliestWish(folded);
  return CHAT.test(wish) && score >= PLAIN_SCORE && lead >= SURE_LEAD;
}
const CHAT = /^talk:(?:question|chat|life|gym)$/;

/** Whether a message is likest to those of pain, illness and danger, however little. */
export const soundsLikeCare = (folded: string): boolean => CARE.test(likeliestWish(folded).wish);

/** The same in plain words for who plainly tells of pain or illness; undefined for all others. */
export function careIn(folded: string): string | undefined {
  const likeliest = likeliestWish(folded);
  return isPlainCare(likeliest) ? inPlainWords(likeliest.wish, folded) : undefined;
}

const isPlainCare = ({ wish, score, lead }: Likeliest): boolean =>
  CARE.test(wish) && score >= CARE_SCORE && lead >= CARE_LEAD;

/** Whether what a message is likest to has to do with how long a workout is. */
export const speaksOfLength = (folded: string): boolean =>
  ['minutes', 'length', 'long', 'hurry'].includes(likeliestWish(folded).wish);

/** Better one alarm too many, but for an illness or a sorrow that the tables know. */
const EMERGENCY_SCORE = { unknown: -0.5, ill: -0.25, sad: 0 };

/** A part of a message says little, so it must be as plain as the examples. */
const EMERGENCY_BESIDE_SCORE = 0;

/** Whether a folded message sounds like those of people who need help at once, be it beside a wish or in a long story. */
export function soundsLikeEmergency(folded: string, known: keyof typeof EMERGENCY_SCORE): boolean {
  const isAsClear = (text: string, least: number) => {
    const { wish, score } = likeliestWish(text);
    return wish === 'emergency' && score >= least;
  };
  if (isAsClear(folded, EMERGENCY_SCORE[known])) return true;
  const parts = new Set([...folded.split(SENTENCE_END), ...clausesOf(folded)]);
  return parts.size > 1 && [...parts].some((part) => isAsClear(part, EMERGENCY_BESIDE_SCORE));
}

const SENTENCE_END = /[,،.;!?؟\n]+/;

/** "Fish instead of meat" is no other exercise, and makes no vegetarian. */
const SWAPS: ReadonlySet<string> = new Set(['swap', 'vegetarian']);
const swapsFoods = (folded: string): boolean =>
  FOOD_SWAP.test(folded) && (folded.match(everywhere(FOODS))?.length ?? 0) > 1;

const OWN_NAME = /(?<!\p{L})(?:اسمي|my name)(?!\p{L})/u;

const CARE = /^(?:emergency|doctor|pain:.*)$/;

/** The food that somebody is allergic to, the lift that is asked for and the length of a plan are worth more than the wish alone. */
const NAMES_MORE: ReadonlySet<string> = new Set(['place:allergies', 'place:ranks', 'newplan']);

/** Nobody is led there by a guess. */
const LOSES_ALL: ReadonlySet<string> = new Set(['place:deleteAccount', 'place:reset']);

/** The workout's own screen does these, and no message can. */
const ON_THE_SCREEN: ReadonlySet<string> = new Set(['skipexercise', 'addexercise']);

/** Where one does what no message can change. */
const PLACES: Readonly<Record<string, string>> = { whattoeat: 'foodPlan', wrongset: 'history' };
