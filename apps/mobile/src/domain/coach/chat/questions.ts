import { anyOf, wordOf } from './phrases';
import { remembering } from './remembering';

/** "Eggs or beans?", "بيض ولا فول"; "لا بيض ولا فول" wants neither. */
const EITHER_OF_TWO =
  /^(?!(?:no|not|neither|لا|مش|مو|ما|بلاش|بدون|من غير|ولا) )(?:[\p{L}']+ )?[\p{L}']+ (?:or|ولا|والا) (?:[\p{L}']+ )?[\p{L}']+ *[?؟]*$/u;
export const asksWhichOfTwo = (text: string): boolean => EITHER_OF_TWO.test(text);

/** They ask about a thing instead of asking for it. */
const QUESTION_WORDS = anyOf(
  /what is|what'?s|explain|difference|how (?:many|much|often|long(?! as))|tell me (?:how|what|why|when|where|if|which|who)(?![a-z])/,
  /(?:^|[,،.\n]\s*)(?:why|who|when|which|should|does|do i|will i|is(?! it possible| there (?:a|any) way)|are|(?:how|what)(?! about))(?![a-z'])/,
  wordOf(
    /(?:يعني|هو|هي) ايه/,
    /ايه (?:هو|هي|الفرق|احسن)/,
    /اشرح(?:لي)?/,
    'كام',
    /ا?متي/,
    'كم',
    'قد ايه',
    'ليه',
    'ليش',
    'لماذا',
    'ازاي',
    'كيف',
    'شلون',
    /(?:وين|فين|منين)/,
    /(?:عا[يو]زه?|ا?ب[يغ]ي?|ودي|حابه?) ا?عرف/,
    /هل (?!ممكن|يمكن|تستطيع|تقدر|بامكانك)/,
    /(?<!(?:مثل|متل|زي|علي) )ما (?:هو|هي|الفرق)/,
    /(?:ا?حسن|افضل|اهم) (?:ولا|ام|او|والا)/,
  ),
);
const POLITE = anyOf(
  /(?:can|could|may) (?:we|i|you)/,
  /how about|what about|(?:please|pls|plz|لو سمحت|من فضلك) *[?؟]/,
  wordOf('ممكن', /يمكن(?:ني|نا)?/, /ينفع(?! *[؟?])/, /هل (?:تستطيع|تقدر|بامكانك)/),
);

/** "Do I train chest today or rest?" */
const WHICH_TO_DO =
  /(?:^|[،,.!؟?\n] *)(?:ا|ه)?(?:تمرن|تدرب|لعب|نزل|روح|كمل|ستني|رتاح|ريح|خس|نشف|ضخم|نام|بدا|عمل)(?: (?!لا(?!\p{L}))\p{L}+){0,4} ولا (?:ا|ه)\p{L}{2,}(?: \p{L}+){0,3}[\s؟?]*$/u;

export const isQuestion = remembering(
  (text): boolean =>
    QUESTION_WORDS.test(text) ||
    WHICH_TO_DO.test(text) ||
    asksWhichOfTwo(text) ||
    (/[?؟]/.test(text) && !POLITE.test(text)),
);

/** "Can I eat rice at night?" asks whether it is all right, "can I have three days?" for the days. */
const IS_ALL_RIGHT = anyOf(
  /(?:can|could|may|should) i (?:still |also |even )?(?:eat|drink|train|work ?out|exercise|run|walk|lift|swim|take)(?!\p{L})/u,
  /(?<!\p{L})(?<!(?<!\p{L})(?:ما|مش|لا) )(?:ينفع|ممكن|عادي|اقدر|يصير|يجوز|هل يمكن(?:ني)?) (?:ان )?(?:اكل|اشرب|اتمرن|اتدرب|اجري|امشي|العب|اخد|اعوم)(?!\p{L})/u,
  /[^،,.\s] (?:ينفع|عادي|يصير|ولا عادي)[ ?؟]*$/u,
);

/** They want to know something: an answer is worth more to them than a change. */
export const wantsAnswer = remembering((text): boolean => isQuestion(text) || IS_ALL_RIGHT.test(text));

/** "Do I need to go to failure?", "are my rests too long?": who asks whether wants no change yet, however plainly one is named. */
const ASKS_WHETHER = anyOf(
  /(?<!\p{L})(?:do i (?:really |even |still )?(?:need|have) to|must i|is it (?:necessary|a must))(?!\p{L})/u,
  /^(?:so |and |but )?(?:should i|would(?! you| i like)|is it (?:better|worth|ok|okay|good|bad|fine)|(?:is|are) (?:my|the|these|\p{N}+)|am i|does)(?!\p{L})/u,
  /(?<!\p{L})(?:هل (?!ممكن|يمكن|تقدر|تستطيع)|(?:هو |هل )(?:انا )?لازم(?!\p{L}))|^(?:لازم|المفروض) [^،,.]*[?؟]|(?<!\p{L})(?:كفايه|كتيره?|كثيره?|قليله?|احسن|افضل)(?: ولا لا)?[?؟]/u,
  // "Lose the belly and grow the shoulders, possible or a lie?"
  /(?<!\p{L})(?:(?:is (?:it|that|this) )?(?:even |really )?(?:possible|true|a myth|a lie)|(?:ممكن|حقيقه|صح|حقيقي|معقول) (?:ولا|او|ام) \p{L}+(?: \p{L}+)?)[\s?؟.!]*$/u,
  // "Fasting 16/8, yes or no?"
  /(?:yes or no|good or bad|worth it|(?:اه|ايوه|نعم|كويسه?|مفيده?) (?:ولا|او|ام) (?:لا+|وحشه?|غلط|مضره?))[\s?؟.!]*$/u,
);
export const asksWhether = remembering((text): boolean => ASKS_WHETHER.test(text));

/** "I sleep for 5 hours, is that a problem?" needs no page for problems. */
export const IS_IT_BAD =
  /[\s،,.]*(?<!\p{L})(?:(?:is (?:that|this|it) )?(?:an? )?(?:problem|issue)|(?:ده |دي |فيها |في )?مشكله)(?: ولا لا)? *[?؟] *$/u;
