import type { LocalizedText } from '@velmo/contracts';
import { ANY_WEEKDAY, isOneAbsence, ONE_TIME_EVENTS } from '../actions/weekday-requests';
import { anyOf, wordOf } from '../phrases';
import type { Reader } from '../reading';

/** "Can't train today", "skip tomorrow": nothing has to be changed for it, and nothing is lost. */
export const readDayOff: Reader = ({ text, day, muscles }, { lines, actions }) => {
  const isAnswered = lines.length > 0 || actions?.reply != null || (actions?.actions.length ?? 0) > 0;
  if (isAnswered || muscles.length > 0) return undefined;
  const isTaken = ONE_TIME_EVENTS.test(text);
  const isOneDay =
    day !== null || (isTaken && ANY_WEEKDAY.test(text)) || THIS_TIME.test(text) || isOneAbsence(text);
  return isOneDay && (isTaken || NOT_ABLE.test(text) || CALLED_OFF.test(text))
    ? { lines: [NOTHING_LOST], isAboutSession: true }
    : undefined;
};

/** What one won't be able to do is the next workout. */
const THIS_TIME = /won'?t be able|(?:days?|break) off|need a break|(?:مش|ما) ?ه(?:قدر|عرف|ينفع)|ارتاح يوم/;
const NOT_ABLE = anyOf(
  /(?:can'?t|cannot|won'?t|not going to|not gonna|(?:not|un)able to|don'?t want to|dont wanna|not) (?:be able to )?(?:train|work ?out|go|come|make it|lift|hit the gym)(?!\p{L})|(?:too |so |really )?busy(?! gym)/u,
  /(?:مش|مو|مب|ما|لا|لن) ?(?:ه|ب|س)?(?:هقدر|قادره?|[اب]?قدر|استطيع|هعرف|[اب]?عرف|عايزه?|عاوزه?|هينفع|ه)? ?(?:ان )?(?:اتمرن|تمرن|اتدرب|التمرن|التدريب|التمرين|اروح|انزل|اجي|العب|اتمرنش)(?!\p{L})/u,
  /(?:مش|ما) ?ه(?:قدر|عرف|ينفع)(?= *(?:$|[،,.]|النهارده|بكره))/,
  /(?:مقدرش|معرفش|مش جايه?|مش نازله?|مش رايحه?|مش فاضيه?|مشغوله?)(?!\p{L})/u,
);
const CALLED_OFF = anyOf(
  /(?:skip|cancel|postpone|push|move|leave) (?:it|this|today|tomorrow|that day|(?:my |the |today'?s? |tomorrow'?s? )?(?:workout|session|training|gym))(?!\p{L})/u,
  wordOf(
    /شيل(?:ها|ه|لي)?/,
    /ا?[جء]ل(?:ها|ه|ي|لي)?/,
    /[اي]?لغي(?:ها|ه|لي)?/,
    /فوت(?:ها|ه|لي)?/,
    /خليه?ا? (?:ل ?)?بكره/,
  ),
);

const NOTHING_LOST: LocalizedText = {
  ar: 'مفيش مشكلة، اليوم اللي بتفوّته مش بيبوّظ الخطة: تمرينك الجاي بيكمّل من مكان ما وقفت.',
  en: "No problem, a skipped day doesn't break the plan: your next workout picks up where you left off.",
};
