import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { MY_BODY } from '../danger/worry';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { UNTIL_WHEN } from '../spans';
import { SINCE_THEN } from '../time-words';
import { rankedWishes } from '../wishes/likeliest-wish';
import {
  ASKED_PLAINLY,
  LEAST_ASKED_FOR,
  LEAST_WISHED,
  NEARLY,
  NEARLY_ASKED,
  NEXT_TO_TALK,
  PLAIN_REQUEST,
} from './how-sure';
import { BEGINS_ASKING, partsOf, REQUESTS } from './parts';
import { wishWith } from './wishes';

/** "No floor work", "and add a stretch": such words ask for something, where a reason only tells. */
export const ASKS = anyOf(
  BEGINS_ASKING,
  new RegExp(`(?<!\\p{L})(?:${REQUESTS})(?!\\p{L})`, 'u'),
  /^(?:please |pls )?(?:log|record|delete|erase)(?! (?:in|out|off|book))(?!\p{L})/u,
  /(?<!\p{L})(?:i (?:don'?t|do not|can'?t|never) (?:eat|drink|like)|want|wanna|need|put|please|pls)(?!\p{L})/u,
  /(?<!\p{L})(?:مت\p{L}{2,}ش|لا|[اتن]?تجنبي?|ا?ب[يغ]ا|ا?عطني|اعطيني|[اد]{0,2}ديني|ا?عمل(?:لي|يلي|ي لي)|ا?عملي (?=ال|تمرين|جدول|حاج)|سو(?:ي|لي|يلي)|هات\p{L}*|وري?ني|اقترح\p{L}*|(?:مش |ما |لا )(?:ب?(?:شرب|اكل|حب)|اشرب|احب)|ما?ب(?:شرب|اكل|كل|حب)\p{L}*ش)(?!\p{L})/u,
);

/** "That workout killed me 😂" wants no other program. */
export const LAUGHS =
  /[😂🤣😅💀]|(?<!\p{L})(?:lo+l|lmao|(?:ha){2,}h?|ه{2,}|من (?:كتر )?(?:ال)?ضحك)(?!\p{L})/u;

/** Whether a text neither asks a question or a favour nor has a word of wishing. */
export function asksForNothing(folded: string): boolean {
  const [first] = rankedWishes(folded);
  const isFavour = first !== undefined && /^talk:(?:cannot|question)$/.test(first.wish);
  return !isFavour && !asksAnything(folded) && !hasWordOfAsking(folded.replace(JOINED_AND, ''));
}
const hasWordOfAsking = (folded: string): boolean =>
  I_WANT.test(folded) || ASKS.test(folded.replace(FROM_MUCH, ' ').replace(MY_BREATH, ' '));
/** In the Gulf "I want"; elsewhere "my father". */
const I_WANT = /(?<!\p{L})ابي (?!ي|بي|عند|كان|عمره|مريض|قال|راح|جاب)\p{L}/u;
/** "Sure, 12 reps, I'm made of iron": whoever asks for nothing, and sounds as much like talk as like a wish. */
export function soundsLikeTalk(folded: string): boolean {
  if (!asksForNothing(folded) || ANY_WEEKDAY.test(folded)) return false;
  const ranked = rankedWishes(folded);
  const wished = ranked.find(({ wish }) => wishWith(wish) !== undefined);
  if (!wished) return true;
  return ranked.some(({ wish, score }) => IS_TALK.test(wish) && score >= wished.score - NEXT_TO_TALK);
}
const IS_TALK = /^talk:(?:told|life|others|chat|gym|calm)(?!\w)/;

/** "What do I do with them?" can be asked with the last word. */
export const asksAnything = (folded: string): boolean => wantsAnswer(folded) || ASKING_WORD.test(folded);
const ASKING_WORD =
  /[?؟]|^(?:did|do|does|am|is|are|was|were|have|has|can|could|should|will) (?:i|my|we|it|the|this|that|there|you)(?!\p{L})|(?<!\p{L})(?:what|(?<!(?:love|like|funny) )how|why|where|when|which|ايه|eh|وش|ايش|شو|شنو|ماذا|مين|فين|وين|منين|امتي|متي|ازاي|كيف|شلون|ولا (?:لا|عادي))(?!\p{L})/u;
/** "من كتر الضحك" wants no more of it. */
const FROM_MUCH = /(?<!\p{L})من (?:كتر|كثر)(?!\p{L})/gu;
/** "نفسي" is also "I wish". */
const MY_BREATH =
  /(?<!\p{L})(?:(?:[اتن]?ت?قطع|راح|ضاق|خلص)\p{L}* نفسي|نفسي (?:ا[تن]قطع|راح|ضاق|خلص|طلع)\p{L}*)(?!\p{L})/gu;
/** "واريد" wishes like "اريد". */
const JOINED_AND = /(?<!\p{L})[وف](?=\p{L}{3})/gu;

/** "Only this week" belongs to what is wished, and "today" alone asks for nothing. */
export const saysOnlyWhen = (folded: string): boolean =>
  ONLY_WHEN.test(folded) ||
  ONLY_HOW_LONG.test(folded) ||
  ONLY_WHERE.test(folded) ||
  IS_BACK.test(folded) ||
  UNTIL_THEN.test(folded) ||
  // "It has hurt since last week."
  /^\s*$/.test(folded.replace(SINCE_THEN, ''));
/** "Two days a week until the end of the month." */
const UNTIL_THEN = new RegExp(
  `^(?:(?:a|per) (?:week|month) |(?:في |ب|كل )?(?:ال)?(?:اسبوع|شهر) )?(?:${UNTIL_WHEN.source}) ?(?:\\S+ ?){1,3}$`,
  'u',
);
/** "Away on Thursday, back on Monday": until when. */
const IS_BACK = new RegExp(
  `^(?:(?:and |i'?m |i'?ll be |be )*(?:back|home|return\\p{L}*)|و?[اهحبن]{0,2}رجع|و?راجعه?)(?: (?:on|by|يوم))* (?:${ANY_WEEKDAY.source})$`,
  'u',
);
/** Where most train anyway. */
const ONLY_WHERE = /^(?:@|at|in) (?:the |my )?gym$|^(?:في|ف) (?:ال)?(?:جيم|نادي)$/;
/** "For the next 10 days, shorter workouts." */
const ONLY_HOW_LONG =
  /^(?=(?:just |only |بس )?(?:for|over|the next|next|لمده|خلال|طول) )(?:(?:just|only|for|over|the|next|coming|about|بس|لمده|خلال|طول) )+(?:(?:\p{N}+|an?|one|two|few|couple of) )?(?:days?|weeks?|months?|ايام|يوم|اسبوع(?:ين)?|اسابيع|شهر(?:ين)?|شهور)(?: (?:ال)?(?:جايه?|جايين|قادمه?|بس|only))*$/u;
const ONLY_WHEN =
  /^(?:(?:just|only|for|from|starting|as of|بس|في|من|لمده|ابتداء|بدءا) )*(?:(?:this|next|the coming) (?:week|month)|today|tonight|tomorrow|الليله|(?:(?:ال|هال|هذا ال)(?:اسبوع|شهر)|اليوم|النهارده|بكره)(?: (?:ده|دا|هذا|دي|الجاي|القادم))?)(?: (?:only|بس|فقط))?$/u;

/** Whether all of a message asks plainly for something, which tells of no body in trouble. */
export const onlyAsks = (folded: string): boolean =>
  (ASKS_NAME.test(folded) && !MY_BODY.test(folded)) ||
  partsOf(folded).every(({ text }) => {
    const [first] = rankedWishes(text);
    const asked = first && wishWith(first.wish);
    const isWish = asked ? asked.isTold !== true : first?.wish === 'talk:cannot';
    return first !== undefined && isWish && first.score >= (ASKS.test(text) ? ASKED_PLAINLY : PLAIN_REQUEST);
  });
/** "What's the machine called where you pull a rope down?" */
const ASKS_NAME =
  /(?<!\p{L})(?:اسم(?:ه|ها|هم)? (?:ايه|شو|وش|ايش|شنو)|(?:ايه|شو|وش|ايش|ما|شنو) اسم(?:ه|ها|هم)?|what(?:'?s| is| are| do you call)(?!\p{L})[^.\n]* (?:called|name)|what do (?:you|they) call)(?!\p{L})/u;

/** Whether it is worth asking what was meant: it is most like a wish, or nearly so and plainly asks for something. */
export function soundsLikeWish(folded: string): boolean {
  const ranked = rankedWishes(folded).filter(({ wish }) => !OF_PAIN.test(wish) && wish !== 'talk:keep');
  const [first] = ranked;
  const wished = ranked.find(({ wish }) => wishWith(wish) !== undefined);
  const isAsking = hasWordOfAsking(folded) || asksAnything(folded);
  if (!first || !wished || wished.score < (isAsking ? LEAST_ASKED_FOR : LEAST_WISHED)) return false;
  return wished === first || wished.score >= first.score - (isAsking ? NEARLY_ASKED : NEARLY);
}
/** Whoever reads pain has had a turn before, and found none. */
const OF_PAIN = /^pain:/;
