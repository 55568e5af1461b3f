import type { LocalizedText } from '@velmo/contracts';
import { anyOf, without, wordOf } from './phrases';
import { CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS } from './style-words';

const TODAY = anyOf(
  /today|tonight/,
  /نهارد[هاي]/,
  // "Once a day" is every day.
  /(?<!في |طول |طوال )(?<!\p{L})(?:و|ل)?اليوم(?!\p{L})/u,
  wordOf('الليله'),
  /(?<!\p{L})(?:just |only )?this (?:once|time|session|workout)(?!\p{L})|(?<!\p{L})(?:ال|هال)مره (?:دي|هذه?|هاي|ذي)?(?= *(?:$|[،,.]|بس|فقط| بس| فقط))/u,
  /(?<!\p{L})(?:عندي|ورايا) (?:\p{L}+ ){1,3}(?:بالليل|بليل|العصر|المغرب)/u,
);

/** "Not only today" is for good. */
export const NOT_ONLY_TODAY =
  /(?<!\p{L})(?:(?:and |but )?not (?:(?:just|only) (?:for )?(?:today|tonight|this (?:time|workout|once))|(?:for )?(?:today|tonight) only)|[وف]?(?:مش|مو|مب|ماهو|ليس) (?:بس |فقط )?(?:(?:ل|في )?(?:النهارد[هاي]|اليوم|الليله|المره دي)) (?:بس|فقط|وبس)|[وف]?(?:مش|مو|مب|ليس) (?:بس|فقط) (?:النهارد[هاي]|اليوم|الليله))(?!\p{L})/u;

/** Before "من": what is taken out of today doesn't begin then. */
export const NOT_OUT = '(?<!(?<!\\p{L})(?:[اتن]?شيل|شل|احذف|الغي)\\p{L}* \\p{L}+ )';
/** It only begins then. */
const FROM_TODAY = anyOf(
  /(?:from|starting|since|as of) today/,
  `${NOT_OUT}(?<!\\p{L})من (?:النهارد[هاي]|اليوم)(?! (?:بس|فقط))`,
);

const STYLES = [CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS].map(({ source }) => source).join('|');

/**
 * "غدا" is lunch too: only next to a workout or a time it is a day. "بكره" is also "I hate", which what is hated follows,
 * with its article.
 */
export const TOMORROW = anyOf(
  /tomorrow|tomorow|tmrw|(?<!\p{L})tmr(?!\p{L})|2morrow/u,
  /بكرا|(?<!(?:وقت|صباح) )(?<!\p{L})با[كج]ر(?!\p{L})/u,
  wordOf('الغد'),
  /(?:تمرين|يوم|جيم|ماتش|مبارا?ه|كوره|سباق|امتحان|سفر|فرح) بكره/,
  /(?<!\p{L})(?:عندي|ورايا) (?:\p{L}+ ){1,2}بكره(?! ال)/u,
  /(?<=\p{L} )بكره(?= *(?:$|[،,.!؟?\n]))/u,
  /(?<!\p{L})بكره (?:الصبح|علي[اي]|ورايا|ايه|فيه?|بالليل|العصر|المغرب|بعد|ان شاء|تمرين|راحه|اجازه|عندي|معايا|معنديش|مش|مفيش|مسافره?|[هس][اتني]\p{L}{2,})(?!\p{L})/u,
  /(?<!\p{L})بكره (?:يوم )?(?:صدر|ضهر|ظهر|كتف|اكتاف|رجل|دراع|باي|تراي|بطن)(?!\p{L})/u,
  /(?<!\p{L})بكره ن(?:لعب|تمرن|تدرب|عمل|جري|ريح|رتاح|بدا|كمل)(?!\p{L})/u,
  new RegExp(`(?<!\\p{L})بكره (?=${STYLES})`),
  /(?<=\p{L} )بكره (?=(?:عشان|علشان|لان\p{L}*|بسبب)(?!\p{L}))/u,
  /(?:تمرين|تدريب|تدريبي|اتمرن|جيم|نادي|صباح) غدا(?!\p{L})/u,
  /(?:تمرين|تدريب|اتمرن|اتدرب)[^،,.\n]* غدا(?= *(?:$|[،,.\n]))/,
  /(?<!\p{L})غدا (?=(?:\p{L}+ ){0,2}(?:ال)?(?:تمرين|تدريب|ساتمرن|ساتدرب|اتمرن|دقيق|نصف ساعه|ساعه|جيم|نادي|صباحا|مساء))/u,
);

/** "بكره" is also "I hate": it needs a time or a crowd beside it. */
const BARE_TOMORROW = wordOf('بكره');
const TIME_OR_CROWD = /[0-9٠-٩۰-۹]|دقيق|ساعه|زحمه/;

/** Most messages hold nothing of the kind, and the whole phrase takes long to look for. */
const LIKE_TOMORROW = /tom|tmr|2mor|با?كر|باجر|غد/;

/** "I have a match tomorrow, easy on the legs today." */
const OCCASION =
  /(?<!\p{L})(?:عندي|ورايا|لدي|i have|i'?ve got|got|my|there'?s)(?: \S+){1,4}? (?:بكره|بكرا|غدا|tomorrow|tmrw?)(?!\p{L})/u;

/** "So no legs today." */
const SO = /(?<!\p{L})(?:so(?!\p{L})|ف(?=بلاش|من غير|خلي|خفف|قصر|شيل|بدل|قلل|عا[يو]ز|ابي))/u;

/** "Only 20 minutes today and tomorrow." */
export const isOfBothDays = (text: string): boolean => BOTH_DAYS.test(text);
const BOTH_DAYS =
  /(?<!\p{L})(?:today|tonight|النهارده|اليوم) ?(?:and|&|و) ?(?:tomorrow|بكره|بكرا|باجر|غدا)(?!\p{L})/u;

/** The one day that a message is about, if it names one. */
export function sessionDayIn(said: string): 'today' | 'tomorrow' | null {
  const text = without(said, NOT_ONLY_TODAY);
  if (isOfBothDays(text)) return 'today';
  const [reason = '', wished = ''] = text.split(SO);
  if (LIKE_TOMORROW.test(reason) && TODAY.test(wished) && !LIKE_TOMORROW.test(wished)) return 'today';
  const isToday = TODAY.test(text) && TODAY.test(without(text, FROM_TODAY));
  const mayBe = LIKE_TOMORROW.test(isToday ? text.replace(OCCASION, ' ') : text);
  if (mayBe && (TOMORROW.test(text) || (BARE_TOMORROW.test(text) && TIME_OR_CROWD.test(text))))
    return 'tomorrow';
  return isToday ? 'today' : null;
}

/** How a sentence about the next workout begins. */
export const whoseWorkout = (day: 'today' | 'tomorrow' | null): LocalizedText =>
  day === 'tomorrow' ? { ar: 'تمرين بكرة', en: "Tomorrow's" } : { ar: 'تمرين النهارده', en: "Today's" };

/** "Never again", "from now on", "in the whole program": no day that is named beside it holds for it. */
export const hasOwnTime = (text: string): boolean => FOR_GOOD.test(text);
const FOR_GOOD = anyOf(
  /(?<!\p{L})(?:ever|never|always|for good|from now on|any ?more|(?:from|in|of|off|into|to) (?:my |the )?(?:whole )?(?:program|plan))(?!\p{L})/u,
  /(?<!\p{L})(?:ابدا?|نهاييا|خالص|دايما|تاني|علي طول|من هنا ورايح|في اي \p{L}+|(?:من|في|ف) (?:ال)?(?:برنامج|جدول|خطه))(?!\p{L})/u,
);
