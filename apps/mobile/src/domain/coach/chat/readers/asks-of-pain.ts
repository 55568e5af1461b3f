import { PAIN_WORDS } from '../pain-words';
import { wantsAnswer } from '../questions';
import { likeliestWish } from '../wishes/likeliest-wish';

/** "Do squats hurt your knees?", "what if my back hurts?": who asks that has no pain yet, and the answer tells what to do. */
export function asksOfPain(text: string): boolean {
  const { wish, score } = likeliestWish(text);
  // Whom a day at the desk has left stiff needs to move.
  if (wish === 'talk:ask:stiff' && score >= LIKE_EXAMPLES && !PAIN_WORDS.test(text)) return true;
  const isOfPain = /^talk:ask:(?:joints|ifhurts|jointfood|afterinjury)$/.test(wish);
  const isSore = wish === 'talk:ask:sore' && !JOINT.test(text);
  const isAsked = (isOfPain || isSore) && score >= LIKE_EXAMPLES;
  return isAsked && (wantsAnswer(text) || SUPPOSES.test(text));
}
/** After a workout muscles ache, and joints hurt. */
const JOINT =
  /ركب|كوع|رسغ|معصم|كتف|رقب|ضهر|ظهر|كاحل|مفصل|knee|elbow|wrist|shoulder|neck|(?<!\p{L})back(?!\p{L})|ankle|joint|rokb|dahr|ketf/u;
const LIKE_EXAMPLES = -0.15;
const SUPPOSES =
  /(?<!\p{L})(?:if|when should|لو|اذا|ايه|وش|شو|امتي|هل|law)(?!\p{L})|^(?:do|does|are|is|can|could|will) /u;
