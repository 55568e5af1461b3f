import { anyOf, wordOf } from './phrases';
import { remembering } from './remembering';

/** They ask about a thing instead of asking for it. */
const QUESTION_WORDS = anyOf(
  /what is|what'?s|explain|difference|how (?:many|much|often)/,
  /(?:^|[,،.\n]\s*)(?:why|who|when|which|should|does|do i|is(?! it possible| there (?:a|any) way)|are|(?:how|what)(?! about))(?![a-z'])/,
  wordOf(
    /(?:يعني|هو|هي) ايه/,
    /ايه (?:هو|هي|الفرق|احسن)/,
    /اشرح(?:لي)?/,
    'كام',
    /ا?متي/,
    'كم',
    'قد ايه',
    'ليه',
    'لماذا',
    'ازاي',
    'كيف',
    /هل (?!ممكن|يمكن)/,
    /(?<!(?:مثل|متل|زي|علي) )ما (?:هو|هي|الفرق)/,
    /(?:ا?حسن|افضل|اهم) (?:ولا|ام|او|والا)/,
  ),
);
const POLITE = anyOf(
  /(?:can|could|may) (?:we|i|you)/,
  /how about|what about/,
  wordOf('ممكن', /يمكن(?:ني|نا)?/, 'ينفع'),
);

export const isQuestion = remembering(
  (text): boolean => QUESTION_WORDS.test(text) || (/[?؟]/.test(text) && !POLITE.test(text)),
);

/** "Can I eat rice at night?" asks whether it is all right, "can I have three days?" for the days. */
const IS_ALL_RIGHT = anyOf(
  /(?:can|could|may|should) i (?:still |also |even )?(?:eat|drink|train|work ?out|exercise|run|walk|lift|swim|take)(?!\p{L})/u,
  /(?<!\p{L})(?:ينفع|ممكن|عادي|اقدر|يصير|يجوز|هل يمكن(?:ني)?) (?:ان )?(?:اكل|اشرب|اتمرن|اتدرب|اجري|امشي|العب|اخد|اعوم)(?!\p{L})/u,
);

/** They want to know something: an answer is worth more to them than a change. */
export const wantsAnswer = remembering((text): boolean => isQuestion(text) || IS_ALL_RIGHT.test(text));
