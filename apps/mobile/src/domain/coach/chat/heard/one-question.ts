import { wantsAnswer } from '../questions';
import { remembering } from '../remembering';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { ASKS } from './asks';
import { BEGINS_ASKING, partsOf } from './parts';
import { wishWith } from './wishes';

/**
 * Whether all of a folded message is one question that many ask: "I sleep 8 hours and still wake up tired", "I eat at 11,
 * will I gain weight?" Its halves are like other wishes, and speak of none.
 */
export const asksOneThing = remembering((text): boolean => {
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
const AS_OTHERS_ASK = 0.05;
const FAR_AHEAD = 0.25;
const PLAINLY_ANOTHER = 0.45;
const AS_PLAIN_REQUEST = -0.1;
