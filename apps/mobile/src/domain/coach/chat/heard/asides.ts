import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { remembering } from '../remembering';
import { likeliestWish } from '../wishes/likeliest-wish';
import { ASKS } from './asks';
import { partsOf } from './parts';

/**
 * The parts that only belong to the question beside them. "I'm bulking, how fast should I gain?" says who asks, "it's hard,
 * is that normal?" what is asked about, and "when do I weigh myself, mornings or evenings?" what to choose from.
 */
export const asidesIn = remembering((text): readonly string[] => {
  const parts = partsOf(text).map((part) => part.text);
  if (parts.length < 2) return [];
  const asked = parts.filter((part) => wantsAnswer(part));
  const isTold = (part: string) => !asked.includes(part) && !ASKS.test(part);
  return parts.filter((part, place) => {
    const before = parts[place - 1];
    if (IS_NORMAL.test(part)) return before !== undefined && isTold(before);
    if (ONE_OF_TWO.test(part)) return before !== undefined && asked.includes(before);
    if (!isTold(part)) return false;
    return (
      IS_NORMAL.test(parts[place + 1] ?? '') || (asked.length > 0 && SAYS_WHO.test(likeliestWish(part).wish))
    );
  });
});

/** "Is that normal at first?", "did I do something wrong?" */
const IS_NORMAL = anyOf(
  /^(?:(?:is|are) (?:that|this|it|these) (?:normal|ok|okay|fine|usual)|(?:did|have|am) i (?:do|done|doing) (?:some|any)thing wrong) *[?؟]*(?: [^،,.]{1,25})?$/u,
  /^(?:(?:هو|هل|ده|دا|دي|هذا|هاد|هيدا|da|dah) )*(?:امر )?(?:عادي|طبيعي|3ady|tabe3y) *[?؟]*(?: [^،,.]{1,25})?$/u,
);
const ONE_OF_TWO = /^(?:\S+ ){1,2}(?:or|ولا|او|ام|wala) (?:\S+ ?){1,2}$/u;
/** What somebody aims at, and how long they have trained. */
const SAYS_WHO = /^(?:gain|lose|maintain|strength|size|endurance|experience|mylevel)$/;
