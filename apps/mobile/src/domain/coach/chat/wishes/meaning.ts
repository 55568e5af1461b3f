import { AT_HAND } from '../actions/food-words';
import { withoutDeniedSigns } from '../danger/denied-signs';
import { isDeniedWish } from './denied-wish';
import { likeliestWish } from './likeliest-wish';

/** From here on nine of ten messages were told rightly. */
const SURE_SCORE = -0.4;
const SURE_LEAD = 0.2;
/** As clear as the examples themselves. */
const PLAIN_SCORE = 0.2;

function isSurely(wishes: RegExp, folded: string, least = SURE_SCORE): boolean {
  const { wish, score, lead } = likeliestWish(folded);
  return wishes.test(wish) && score >= least && lead >= SURE_LEAD && !isDeniedWish(wish, folded);
}

/** Whether somebody asks for nothing that the app does: "is creatine safe?" */
export const isTalk = (folded: string): boolean => isSurely(/^talk:/, withoutDeniedSigns(folded));

/** Whether somebody talks or asks, and wants nothing changed. */
export const isOnlyTalk = (folded: string, isAsExamples = false): boolean =>
  isSurely(
    /^talk:(?:others|told|life|chat|gym|question|cannot)$/,
    folded,
    isAsExamples ? PLAIN_SCORE : SURE_SCORE,
  );

/** Whether somebody tells of themselves or others, and asks nothing either. */
export const isOnlyTold = (folded: string): boolean =>
  !ORDER.test(folded) && isSurely(/^talk:(?:others|told|life|chat|gym|calm)$/, folded);
/** Whoever gives one tells nothing. */
const ORDER =
  /^(?:please |(?:can|could) you )?(?:write|tell me|sing|draw|translate|play|call|order|book|buy|find|send|help)(?!\p{L})|^(?:ممكن )?(?:اكتب|احكي|غني|ارسم|ترجم|اطلب|احجز|اشتري|ابعت)(?:لي|ي)?(?!\p{L})/u;

/** Whether somebody asks for what no coach does: the weather, a pizza, a poem. */
export const isBeyondHim = (folded: string): boolean => isSurely(/^talk:cannot$/, folded);

/** Whether somebody tells what is in the kitchen, and wants to know what to make of it. */
export const asksWhatToCook = (folded: string): boolean =>
  isSurely(/^place:pantry$/, folded) || (AT_HAND.test(folded) && isSurely(/^whattoeat$/, folded));
