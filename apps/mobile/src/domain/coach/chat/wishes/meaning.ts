import { AT_HAND } from '../actions/food-words';
import { withoutDeniedSigns } from '../danger/denied-signs';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { isDeniedWish } from './denied-wish';
import { likeliestWish, rankedWishes } from './likeliest-wish';

/** From here on nine of ten messages were told rightly. */
const SURE_SCORE = -0.4;
const SURE_LEAD = 0.2;

/** Which of them is the nearest doesn't matter, as long as all others are far behind. */
function isSurely(wishes: RegExp, folded: string): boolean {
  const ranked = rankedWishes(folded);
  const [first] = ranked;
  if (!first || !wishes.test(first.wish) || first.score < SURE_SCORE) return false;
  const next = ranked.find(({ wish }) => !wishes.test(wish));
  return first.score - (next?.score ?? -1) >= SURE_LEAD && !isDeniedWish(first.wish, folded);
}

/** Whether somebody asks for nothing that the app does: "is creatine safe?" */
export const isTalk = (folded: string): boolean => isSurely(/^talk:/, withoutDeniedSigns(folded));

/** Whether somebody talks or asks, and wants nothing changed. */
export const isOnlyTalk = (folded: string): boolean =>
  isSurely(/^talk:(?:others|told|life|chat|gym|question|cannot)(?!\w)/, folded);

/** What kind of small talk a text surely is: "thanks", "glad". */
export const talkHeard = (folded: string): string | undefined =>
  isSurely(SMALL_TALK, folded) ? SMALL_TALK.exec(likeliestWish(folded).wish)?.[1] : undefined;
const SMALL_TALK = /^talk:chat:(\w+)$/;

/** Wishes of who tells of themselves or others, and asks for nothing. */
export const ONLY_TELLS = /^talk:(?:others|told|life|chat|gym|calm)(?!\w)/;

/** Whether somebody does no more than that. */
export const isOnlyTold = (folded: string): boolean =>
  !ORDER.test(folded) && !wantsAnswer(folded) && !isBeyondHim(folded) && isSurely(ONLY_TELLS, folded);
/** Whoever gives one tells nothing. */
const ORDER =
  /^(?:please |(?:can|could) you )?(?:write|tell me|sing|draw|translate|play|call|order|book|buy|find|send|help)(?!\p{L})|^(?:ممكن )?(?:اكتب|احكي|غني|ارسم|ترجم|اطلب|احجز|اشتري|ابعت)(?:لي|ي)?(?!\p{L})/u;

/** What only somebody else does: he rings nobody, plays no song and knows no way. */
const ERRAND = anyOf(
  /^(?:please |kivo |(?:can|could|will) you (?:please )?)*(?:ring|call(?! it)|phone|text|dial|e-?mail|message|play|order|book|buy|pay|translate|sing|draw|unlock)(?!\p{L})/u,
  /^(?:ممكن |لو سمحت |يا كيفو |يلا )*(?:رن|كلم|اتصل|اتصلي|دق|دقي|ارسل|ارسلي|ابعت|ابعتي|ابعث|دز|دزي|طرش|اطلب|اطلبي|احجز|احجزي|اشتر|اشتري|ادفع|ادفعي|ترجم|ترجمي|غن|غني|ارسم|ارسمي|شغل|شغلي)(?:لي| لي| ل)?(?!\p{L})/u,
  /(?:where is|where'?s|find) (?:the |a )?(?:nearest|closest)|(?:فين|وين|اين) (?:ال)?(?:اقرب)|password|(?:باسورد|باسوورد|كلمه (?:سر|مرور)) ?\p{L}* ?(?:ال)?(?:واي|wifi)/u,
);

/** Hours of work. */
export const MOVES_SHIFT =
  /(?<!\p{L})(?:swap|switch|trade|cover|change|move|[اتن]?(?:بدل|غير|نقل)\p{L}*) (?:my |a |the |\p{L}+'s )?(?:\p{L}+ )?(?:shifts?|(?:ال)?(?:شيفت|ورديت?|نوبت|دوام|مناوب)\p{L}*)(?!\p{L})/u;

/** Whether somebody asks for what no coach does: the weather, a pizza, a poem. */
export function isBeyondHim(folded: string): boolean {
  const { wish } = likeliestWish(folded);
  return (
    isSurely(/^talk:cannot$/, folded) ||
    MOVES_SHIFT.test(folded) ||
    (ERRAND.test(folded) && wish.startsWith('talk:'))
  );
}

/** Whether somebody tells what is in the kitchen, and wants to know what to make of it. */
export const asksWhatToCook = (folded: string): boolean =>
  isSurely(/^place:pantry$/, folded) ||
  (AT_HAND.test(folded) && isSurely(/^(?:whattoeat|place:pantry)$/, folded));
