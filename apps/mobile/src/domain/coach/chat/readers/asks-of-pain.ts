import { ASKS_WHAT_NOW } from '../asked-of-pain';
import { PAIN_WORDS } from '../pain-words';
import { wantsAnswer } from '../questions';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';

/** "Do squats hurt your knees?", "what if my back hurts?": who asks that has no pain yet, and the answer tells what to do. */
export function asksOfPain(text: string): boolean {
  const { wish, score } = likeliestWish(text);
  // Whom a day at the desk has left stiff needs to move.
  if (wish === 'talk:ask:stiff' && score >= LIKE_EXAMPLES && !PAIN_WORDS.test(text)) return true;
  if (PASSES.test(wish) && score >= LIKE_EXAMPLES && !JOINT.test(text)) return true;
  if (clicksWithoutPain(text)) return true;
  // "My knee hurts and I don't know what to do."
  if (ASKS_WHAT_NOW.test(text)) return false;
  const isOfPain = /^talk:ask:(?:joints|ifhurts|jointfood|afterinjury|whenhealed|headache)$/.test(wish);
  const isSore = /^talk:ask:(?:sore|longsore|iceheat|painkiller)$/.test(wish) && !JOINT.test(text);
  const isAsked = (isOfPain || isSore) && score >= LIKE_EXAMPLES;
  return isAsked && (wantsAnswer(text) || SUPPOSES.test(text));
}
/** What goes away by itself needs its answer, and no exercise left out. */
const PASSES = /^talk:ask:(?:stitch|cramps|longsore)$/;
/** "كتفي بيطقطق بس مفيش وجع" */
export function clicksWithoutPain(text: string): boolean {
  const asked = rankedWishes(text).find(({ wish }) => !wish.startsWith('pain:'));
  const rest = text.replace(WITHOUT_PAIN, ' ');
  const isSpared = rest !== text && !PAIN_WORDS.test(rest);
  return asked?.wish === 'talk:ask:clicks' && asked.score >= NEAR_EXAMPLES && isSpared;
}
const WITHOUT_PAIN =
  /(?<!\p{L})و?(?:(?:مفيش|مافيش|ما ?فيه?|من غير|بدون|بلا|دون) (?:اي )?(?:وجع|الم)|(?:مش|مو|ما|لا) ?[بيت]{0,2}(?:وجع|ولم|عور)\p{L}*|(?:no|without(?: any)?) pain|painless\p{L}*|(?:doesn'?t|don'?t|not) (?:really )?hurt(?:ing)?)(?!\p{L})/gu;
const NEAR_EXAMPLES = -0.35;
/** After a workout muscles ache, and joints hurt. */
const JOINT =
  /ركب|كوع|رسغ|معصم|كتف|رقب|ضهر|ظهر|كاحل|مفصل|knee|elbow|wrist|shoulder|neck|(?<!\p{L})back(?!\p{L})|ankle|joint|rokb|dahr|ketf/u;
const LIKE_EXAMPLES = -0.15;
const SUPPOSES =
  /(?<!\p{L})(?:if|when should|لو|اذا|ايه|وش|شو|امتي|هل|law)(?!\p{L})|^(?:do|does|are|is|can|could|will) /u;
