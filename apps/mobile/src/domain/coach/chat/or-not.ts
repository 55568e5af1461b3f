import { foldMessage, foldSurely } from './fold-message';
import { isEmergency } from './readers/emergency';
import { likeliestWish } from './wishes/likeliest-wish';

/** "…, or not?", "… ولا لأ؟", "… wala la2?" at the end of a question, as people type it. */
const OR_NOT =
  /(?<=\S\s+\S+)[\s،,]+(?:و+ل+[اىآ]+|والا|ولّا|[أا]م|[أا]و|or|wal+a|wl+a|wel+a|walla)\s+(?:ل+[أاآ]+ء?|لء|بلاش|مش (?:محتاج|لازم|ضروري|وقته)\p{L}*|la+2?a*|not?|nah|nope)(?:\s+(?:يا )?(?:كوتش|كيفو|coach|kivo))?\s*[؟?!.…]*\s*$/iu;
/** Who doesn't know whether to do it asks for no more than that. */
const IN_DOUBT = /(?<!\p{L})(?:whether|if|not sure|محتار\p{L}*|مش عارف\p{L}*|لو)(?!\p{L})/iu;

/** What others have asked in these very words is known with them. */
const IS_ANSWERED = /^(?:talk:ask|number|nextworkout)/;
const MARKS = /[\u064B-\u0652]/gu;

/** A question that ends in "or not?" without those words, which turn nothing down. */
export function withoutOrNot(typed: string): string {
  const message = typed.replace(MARKS, '');
  const asked = message.replace(OR_NOT, '؟');
  if (asked === message || IN_DOUBT.test(message) || isEmergency(foldSurely(typed))) return typed;
  const [whole, bare] = [typed, asked].map((text) => likeliestWish(foldMessage(text)));
  return whole && bare && IS_ANSWERED.test(whole.wish) && whole.score >= bare.score ? typed : asked;
}
