import { wantsAnswer } from '../questions';
import { remembering } from '../remembering';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { asksWhatToCook } from '../wishes/meaning';
import { ASKS } from './asks';
import { AS_EXAMPLES, LEAD_ALONE, PLAINLY_SAID } from './how-sure';
import { BEGINS_ASKING, partsOf } from './parts';
import { wishWith } from './wishes';

/**
 * Whether all of a folded message is one question that many ask: "I sleep 8 hours and still wake up tired", "I eat at 11,
 * will I gain weight?" Its halves are like other wishes, and speak of none.
 */
export const asksOneThing = remembering((text): boolean => {
  if (GOES_ON_INSTEAD.test(text)) return true;
  const { wish, score, lead } = likeliestWish(text);
  if (!wish.startsWith('talk:ask:') || score < AS_OTHERS_ASK || lead < FAR_AHEAD) return false;
  return partsOf(text).every((part) => {
    const own = likeliestWish(part.text);
    if (own.wish === wish) return true;
    // "My legs are sore, train or rest?"
    if (wishWith(own.wish)?.isTold && !wantsAnswer(part.text) && !ASKS.test(part.text)) return true;
    // "I want to walk, without exercises, is that fine?"
    if (rankedWishes(part.text).some((near) => near.wish === wish && near.score >= AS_OTHERS_ASK))
      return true;
    const isRequest = BEGINS_ASKING.test(part.text) && !own.wish.startsWith('talk:');
    return own.score < (isRequest ? AS_PLAIN_REQUEST : PLAINLY_ANOTHER);
  });
});
/** "Can I stay on my Upper A and Lower A instead of your plan?" */
const GOES_ON_INSTEAD =
  /^(?:(?:هل|هو) )?(?:can i|could i|may i|is it (?:ok|okay|fine) to|ينفع|ممكن|اقدر|عادي|يمكنني|يصير)(?: ان)? (?:still |just )?(?:keep|stay|stick|continue|carry on|go on|follow|[اأ]?(?:كمل|فضل|مشي|ستمر|ظل|ضل|بقي|تابع|واصل))(?!\p{L})[^،,.;!؟?\n]* (?:instead of|rather than|بدل|بدال|بدلا من|مكان)(?!\p{L})[^،,.;!؟?\n]*[؟?. ]*$/u;
const AS_OTHERS_ASK = 0.05;
const FAR_AHEAD = 0.25;
const PLAINLY_ANOTHER = 0.45;
const AS_PLAIN_REQUEST = -0.1;

/** "I work nights this week, how do I go about training?": what is told is what the question is about, and has to stay. */
export function isAskedByAll(folded: string, rest: string): boolean {
  const [whole, left] = [likeliestWish(folded), likeliestWish(rest)];
  const isQuestion = whole.wish.startsWith('talk:ask:') && whole.score >= AS_EXAMPLES;
  return isQuestion && whole.wish !== left.wish && whole.score > left.score;
}

type Heard = { readonly id: string; readonly score: number };

/**
 * "Do I need whey, or can I live without it? It's expensive": where all of a message sounds like one question and like nothing
 * else by far, a part that only tells something, or asks in passing, belongs to that.
 */
export function belongsToWish(part: string, whole: string, own: Heard = heardIn(part)): boolean {
  const one = part === whole ? undefined : oneWishOf(whole);
  if (one !== undefined && HOW_MUCH_OF_IT.test(part)) return true;
  // "I train at 5, do I eat before it?" still asks about food.
  if (one === 'timeofday' && wantsAnswer(part)) return false;
  const isAsking = asksFor(part) || wantsAnswer(part) || own.id.startsWith('talk:ask:');
  return one !== undefined && own.id !== one && !(isAsking && own.score >= PLAINLY_SAID);
}

/** "When do I take creatine, and how many grams?" */
const HOW_MUCH_OF_IT =
  /^(?:and |و)?(?:how (?:much|many)|(?:ب|ف)?(?:كام|كم|قد ايه))(?: (?:grams?|g|times|جرام|غرام|جم|مره|مرات))?(?: (?:a|per|in a|في|ف|ب) ?(?:day|ال?يوم))?[\s?؟.!]*$/u;

/** The same where nobody may be left without a word: a part that is like another wish of its own stays open. */
export function saysNoMore(part: string, whole: string): boolean {
  const own = heardIn(part);
  const isTold =
    own.id.startsWith('talk:') || wishWith(own.id)?.isTold || own.score < AS_EXAMPLES || wantsAnswer(part);
  return isTold === true && !asksFor(part) && belongsToWish(part, whole, own);
}

const heardIn = (text: string): Heard => {
  const { wish, score } = likeliestWish(text);
  return { id: wish, score };
};

const oneWishOf = remembering((folded): string | undefined => {
  if (asksWhatToCook(folded)) return undefined;
  const [first, next] = rankedWishes(folded).filter(({ wish }) => wishWith(wish) !== undefined);
  const isOne = first && first.score >= AS_EXAMPLES && first.score - (next?.score ?? -1) >= LEAD_ALONE;
  return isOne && IS_ANSWERED.test(first.wish) ? first.wish : undefined;
});

/** Beside a change, each part may change something of its own. */
const IS_ANSWERED = /^(?:talk:ask:|timeofday$)/;

/** "What else?" wants something in its place. */
const asksFor = (part: string): boolean => (ASKS.test(part) && !wantsAnswer(part)) || INSTEAD.test(part);
const INSTEAD = /(?<!\p{L})(?:what else|instead|بدال\p{L}*|بدل\p{L}*|مكان\p{L}*)(?!\p{L})/u;
