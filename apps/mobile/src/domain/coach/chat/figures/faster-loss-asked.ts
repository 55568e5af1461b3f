/*
 * Answers a wish to lose weight faster by setting the user's present pace against the fastest one
 * that their food allows. The wording and the user's state are checked first, then the reasons
 * behind today's target, and then the two paces are compared. The outcome is one of three lines,
 * each with the page that it leads to, or undefined where the question isn't for this answer.
 */
import { type LocalizedText, localDay } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { fastestByFoodKg, pacesUpTo } from '../../../nutrition/setup/setup-form';
import { targetWhy } from '../../../nutrition/targets/target-why';
import { isUnderweight } from '../../../person/body/weight-goal';
import { paceText } from '../../../person/body/weight-pace';
import { filledText } from '../../lines/filled-text';
import { anyOf } from '../phrases';

/** "Can I lose weight faster?" and "I want to lose faster than this", but not "… than my sister" or "… if I skip dinner". */
const FASTER_LOSS = anyOf(
  /(?:can|could|may|should) i (?:\p{L}+ )?(?:lose|drop|shed|slim down)(?: (?:my|the|some|more|weight|fat|it|kilos))* (?:faster|quicker|more quickly)(?: than (?:this|that|now))?(?: safely)?\s*(?:[?.!,]|$)/u,
  /i (?:want|would like|wanna|need) (?:to )?(?:lose|drop|shed|slim down)(?: (?:my|the|some|more|weight|fat|it|kilos))* (?:faster|quicker|more quickly)(?: than (?:this|that|now))?\s*(?:[?.!,]|$)/u,
  /(?<!\p{L})(?:ينفع|ممكن|هل|يمكنني|ايمكنني|اقدر|بقدر|فيني|عا[يو]زه?|اريد|ابغي|ابي|بدي|نفسي|حابه?|محتاجه?) (?:(?:ان|اني|يمكنني|ممكن|اقدر) )*(?:اخس|انحف|اضعف|(?:انزل|اخسر|انقص|انقاص|خساره|نزول|ينزل) (?:(?:من|في) )?(?:ال)?وزني?|وزني ينزل)(?: (?:ال)?وزني?)? (?:بشكل |بسرعه |ب?وتيره )?(?:اسرع|اكتر|اكثر سرعه)(?: (?:من (?:كده|كدا|هيك|ذلك|هذا|دلوقتي|الان)|شويه|قليلا))?\s*(?:[؟?.!،,]|$)/u,
);

type Answer = { readonly line: LocalizedText; readonly place: '/food' | '/nutrition-targets' };

/** Whether somebody whose food is reckoned for a loss may lose faster, in a folded message. */
export function fasterLossAsked(state: AppState, folded: string, now: string): Answer | undefined {
  // The cheap checks come first, so the targets are looked into only for a message that matches.
  // Somebody underweight gets no answer from here, whatever pace was reckoned.
  if (!FASTER_LOSS.test(folded) || !state.nutritionEnabled || isUnderweight(state)) return undefined;
  // The target belongs to a day in the user's own time zone, which near midnight may differ from
  // the day in UTC.
  const why = targetWhy(state, localDay(now, state.timezone), now);
  const fastestKg = fastestByFoodKg(state, 'lose', now);
  if (why.kind !== 'smart' || why.goal !== 'lose' || fastestKg === undefined) return undefined;
  // This comes before the paces are compared: with next to nothing left to lose, neither "the
  // fastest" nor "up to" would make sense.
  if (fastestKg < LEAST_KG) return { line: LIGHT_ENOUGH, place: '/food' };
  const { unit } = state;
  // The last of the paces to choose from is named, so that the user can find it on the targets
  // page; the limit itself stands in if there are none.
  const offeredKg = pacesUpTo(fastestKg, 'lose').at(-1) ?? fastestKg;
  // At 0.5 kg a week, an offer below 0.65 kg counts as no faster and the present pace is told;
  // from 0.65 kg on, the offered one is. Without this margin a user would be sent to change their
  // targets for a barely different pace.
  return offeredKg < NOTABLY_FASTER * why.rateKgPerWeek
    ? { line: filledText(IS_FASTEST, { pace: paceText(why.rateKgPerWeek, unit) }), place: '/food' }
    : { line: filledText(MAY_BE_FASTER, { pace: paceText(offeredKg, unit) }), place: '/nutrition-targets' };
}

const LEAST_KG = 0.05;
/** As the paces to choose from stand apart. */
const NOTABLY_FASTER = 1.3;

const IS_FASTEST: LocalizedText = {
  ar: 'لأ، دي أقصى سرعة آمنة ليك: {pace} في الأسبوع. لو أسرع من كده، أكلك هيبقى أقل من احتياج جسمك وهتخسر عضل.',
  en: "No, {pace} a week is already the fastest that's safe for you. Any faster, and you'd eat less than your body needs and lose muscle.",
};
const MAY_BE_FASTER: LocalizedText = {
  ar: 'أيوه، لحد {pace} في الأسبوع. اختار السرعة تحت في «أهدافي»:',
  en: 'Yes, up to {pace} a week. Choose your pace further down in “My targets”:',
};
const LIGHT_ENOUGH: LocalizedText = {
  ar: 'لأ، وزنك قريب من أقل وزن صحي لطولك، فسعراتك محسوبة عشان يثبت.',
  en: 'No, your weight is close to the lowest that is healthy for your height, so your calories are set to keep it.',
};
