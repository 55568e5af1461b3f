import { anyOf } from '../phrases';
import { likeliestWish } from '../wishes/likeliest-wish';
import { wishWith } from './wishes';

/** "Because", but neither "that's why" nor what somebody trains for: "عشان اخس". */
const BECAUSE =
  '(?<!\\p{L})(?:because(?: of)?|cause|cuz|coz|bcz|since(?= (?:i|my|we|our|the)(?!\\p{L}))|(?:و)?لان(?:ي|نا|ه|ها|هم)?|(?:عشان|علشان)(?! (?:كده|كدا|خاطر|(?:ان)?(?:اخس|انزل|انحف|اضعف|ازيد|ازود|اكبر|اضخم|ابني عضل|اقوي|اشد|اتعلم|اركز))\\p{L}*)|بسبب|بما ان)(?!\\p{L})';
/** Where what is wished begins again. */
const WISHES_AGAIN = anyOf(
  /[,،.;!؟?\n]/u,
  /(?<!\p{L})(?:so|then|but|and|please|can|could|i (?:want|need|can only)|give|make|let'?s|put|no|skip|remove|add|keep|set)(?!\p{L})/u,
  /(?<!\p{L})[فو]?(?:بلاش|عا[يو]زه?|محتاجه?|ا?ب[يغ][يا]?|بدي|ودي|اريد|ممكن|خل(?:ي|يني|يلي|يها|يه|نا|ينا)?|شيل\p{L}*|زود\p{L}*|قلل\p{L}*|خفف\p{L}*|غير\p{L}*|بدل\p{L}*|ضيف\p{L}*|حط\p{L}*|وقف\p{L}*|فكرني|ذكرني|اديني|هات\p{L}*|اجعل|قصر\p{L}*|م[اتن]\p{L}+ش)(?!\p{L})/u,
);
const REASON = new RegExp(`${BECAUSE}(?:(?!${WISHES_AGAIN.source}).)*`, 'gsu');

/** What a folded message asks for, without why, where it says so by itself. */
export function withoutReasons(text: string): string {
  const rest = text
    .replace(REASON, ' ')
    .replace(/ {2,}/g, ' ')
    .replace(/^[\s،,.]+|[\s،,]+$/gu, '');
  if (rest === text || rest === '') return text;
  const { wish, score } = likeliestWish(rest);
  return wishWith(wish) && score >= LEAST_SAID ? rest : text;
}
const LEAST_SAID = -0.5;
