/*
 * Tells whether a message only mentions something coming up, such as a match, a wedding or an
 * exam, and asks for nothing. The text has to fit one of the `OCCASION` patterns and hold no
 * asking word from `ASKS_FOR_IT`. That second check matters because the wedding and exam patterns
 * are open at the end, so a wish may follow. The patterns ignore no case, so the text has to
 * arrive in lower case.
 */
import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { anyOf } from '../phrases';

/**
 * Wrapped in one group, so the alternatives stay together inside a longer pattern.
 */
const SOON = `(?:today|tonight|tomorrow|this (?:week|weekend|morning|evening|afternoon)|(?:ال)?(?:نهارده|اليوم|الليله|بكره|باجر|غدا|بليل|بالليل|ويك ?اند)|${ANY_WEEKDAY.source})`;
/**
 * "10k" and "10 k" both fit.
 */
const GAME =
  '(?:\\p{N}+ ?k|race|(?:half )?marathon|triathlon|hike|match|game|football|soccer|padel|tennis|basketball|(?:ال)?(?:ماتش|مباراه|سباق|ماراثون|كوره|بادل|تنس|كره))';
/** "My wedding is in 3 months", "running a 10k on Saturday", "عندي ماتش بكره". */
const OCCASION = anyOf(
  new RegExp(
    `^(?:going )?(?:hiking|cycling|climbing|swimming|skiing|surfing|camping|running)(?: with \\p{L}+(?: \\p{L}+)?)? (?:(?:on|this|next|coming) )*${SOON}$`,
    'u',
  ),
  new RegExp(
    `^(?:(?:i'?m|i am|im|i|i'?ve|we|we'?re|have|got|playing|running|doing) )+(?:(?:a|an|my|the) )?(?:\\p{L}+ )?${GAME}(?: (?:\\p{L}+ )?(?:match|game|race|run))?(?:(?: (?:on|this|next|coming))* ${SOON}| in (?:\\p{N}+ )?\\p{L}+)$`,
    'u',
  ),
  new RegExp(
    `^(?:(?:انا|عندي|لدي|عندنا|لاعب|لاعبه|هلعب|بلعب|العب|راح العب|هجري|بجري) )+${GAME}(?: \\p{L}+)? (?:(?:(?:يوم|في) )*${SOON}(?: (?:ده|دا|الجاي))?|(?:في|بعد|كمان) (?:شهر )?(?:\\p{N}+ )?\\p{L}+)$`,
    'u',
  ),
  new RegExp(`^${SOON} (?:عندي|لدي|عندنا|هلعب|بلعب|العب) ${GAME}(?: \\p{L}+)?$`, 'u'),
  /^(?:(?:my|our|the) )?(?:\p{L}+'?s )?(?:wedding|holidays?|vacation|birthday|party|exams?|trip)(?: (?:is|are))? (?:in|on|at|next|this|coming)(?!\p{L})/u,
  /^(?:عندي |لدي )?(?:فرح|عرس|زفاف|زواج|خطوب|امتحان|اختبار|عيد ميلاد|حفل)\p{L}*(?: \p{L}+)? (?:بعد|كمان|يوم|في|ال(?:شهر|اسبوع))(?!\p{L})/u,
);
/** "My wedding is in 6 weeks, so arms please." */
const ASKS_FOR_IT = /(?<!\p{L})(?:so|please|pls|عشان كد[هاي]|لذلك|ف?(?:عا[يو]زه?|ابي|ابغي|اريد))(?!\p{L})/u;

/** What somebody has before them, and says beside what they wish for. */
export const tellsOfOccasion = (text: string): boolean => OCCASION.test(text) && !ASKS_FOR_IT.test(text);
