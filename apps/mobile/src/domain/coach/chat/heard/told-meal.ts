import { anyOf } from '../phrases';
import { remembering } from '../remembering';
import { rankedWishes } from '../wishes/likeliest-wish';
import { piecesIn } from './parts';
import { subjectOf } from './wishes';

const ATE = anyOf(
  /^(?:so |just |today |yesterday |this morning )*(?:i )?(?:just |already )*(?:had|ate|drank|smashed|scoffed|grabbed|munched)(?! (?:enough|it with|to|a (?:bad|good|hard|long|\p{L}+ (?:day|night|session|workout))))(?!\p{L})/u,
  /^(?:انا |لسه |النهارده |اليوم |امبارح |الصبح |و)*(?:ا?كل(?:ت|نا)|واكل|ا?فطر(?:ت|نا)|ات?غدي(?:ت|نا)|تغدي(?:ت|نا)|ات?عشي(?:ت|نا)|تعشي(?:ت|نا)|ات?سحر(?:ت|نا)|تسحر(?:ت|نا)|تر[يو]ق(?:ت|نا)|شرب(?:ت|نا)|تناولت|ضرب(?:ت|نا)|ضارب|لهطت|ا?خ[دذ]ت|ا?خذيت)(?!\p{L})/u,
  /^(?:breakfast|lunch|dinner|snack|فطار|فطور|غدا|غداء|عشا|عشاء|سناك|سحور)(?: (?:today|النهارده|اليوم))? ?[:=-]/u,
);
/** How it went down is another matter. */
const HOW_IT_WAS =
  /(?<!\p{L})(?:bloat\p{L}*|hurts?|sick|stomach|hungry|starving|full|rash|itch\p{L}*|allerg\p{L}*|too much|still|but)(?!\p{L})|نفخ|وجع|تعب|مغص|حساسي|هرش|جعان|جوعان|شبعان|شبعت|ترجيع|رجعت|كتير|بس |لسه ج/u;

/** Whether a text only tells what somebody ate: "had beans on toast and tea with milk". */
export const tellsOfMeal = remembering((text): boolean => ATE.test(text) && !HOW_IT_WAS.test(text));

/** What is wished after a meal, from where it begins: "had eggs and toast, make my workouts shorter". */
export const wishedAfterMeal = remembering((text): string | undefined => {
  const pieces = tellsOfMeal(text) ? piecesIn(text).map((piece) => piece.text) : [];
  const first = pieces.findIndex(isPlainWish);
  return first > 0 ? pieces.slice(first).join(', ') : undefined;
});

/** "No oil" and "without sugar" are of the meal. */
function isPlainWish(piece: string): boolean {
  const [learned] = rankedWishes(piece);
  if (!learned || learned.score < PLAINLY || /^(?:talk|place):/.test(learned.wish)) return false;
  return subjectOf(learned.wish) !== 'food';
}
const PLAINLY = 0.15;
