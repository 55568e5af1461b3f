import type { LocalizedText } from '@velmo/contracts';
import { ANY_WEEKDAY, isOneAbsence, ONE_TIME_EVENTS } from '../actions/weekday-requests';
import { says } from '../denials';
import { anyOf, wordOf } from '../phrases';
import { isQuestion } from '../questions';
import type { Reader } from '../reading';
import { parseWeeks } from '../time-words';

/** "Can't train today", "skip tomorrow": nothing has to be changed for it, and nothing is lost. */
export const readDayOff: Reader = ({ text, day, muscles }, { lines, actions }) => {
  const isAnswered = lines.length > 0 || actions?.reply != null || (actions?.actions.length ?? 0) > 0;
  if (isAnswered || muscles.length > 0) return undefined;
  const rests = !isQuestion(text) && says(text, REST_WISH);
  if (day === null && parseWeeks(text) !== undefined && (rests || NOT_ABLE.test(text))) {
    return { lines: [LONG_BREAK], isAboutSession: true };
  }
  if (rests) return { lines: [NOTHING_LOST], isAboutSession: true };
  const isTaken = ONE_TIME_EVENTS.test(text);
  const isOneDay =
    day !== null || (isTaken && ANY_WEEKDAY.test(text)) || THIS_TIME.test(text) || isOneAbsence(text);
  return isOneDay && (isTaken || NOT_ABLE.test(text) || CALLED_OFF.test(text))
    ? { lines: [NOTHING_LOST], isAboutSession: true }
    : undefined;
};

/** "I need a day off". Between sets one rests as well. */
const REST_WISH = anyOf(
  /(?:tak(?:e|ing)|need|want|having) (?:(?:a|an|the|today|tomorrow|this|some|few|couple|of|[0-9]+|days?|weeks?|months?|time) )+off(?!\p{L})/u,
  /(?:tak(?:e|ing)|need|want|having) (?:a |the )?(?:rest(?: day)?|break|(?:[0-9]+ |\p{L}+ )?(?:days?|weeks?|months?) (?:rest|break))(?= *(?:$|[,.]|today|tomorrow|from (?:the gym|training|lifting)|for))/u,
  /(?:off|break) from (?:the gym|training|lifting)|(?:اجازه|بريك) من (?:ال)?(?:جيم|تمرين|نادي)/,
  /(?:won'?t be|not be|away) (?:at|in|from) (?:the )?gym/,
  /(?:[هح]ا?|سا?)(?:غيب|قطع|بطل|توقف|وقف) (?:اسبوعا?|اسبوعين|شهرا?|فتره)? ?(?:عن |من )?(?:ال)?(?:جيم|تمرين|نادي|تدريب)/,
  wordOf(/[اهن](?:ري?ح|رتاح)(?!.* بين )/, /[اهن]ا?ستريح(?!.* بين )/, 'سارتاح'),
  /(?:عايزه?|عاوزه?|محتاجه?|هاخد|اخد|واخده?|ناخد|اريد|احتاج(?: الي)?|ساخذ|اخذ|باخذ|ابي|ابغي|بدي) (?:يوم |اسبوعين |شهر |[0-9]+ \p{L}+ )?(?:راحه|اجازه|بريك|استراحه)(?! (?:بين|اقل|اكتر|اكثر|اطول|اقصر))/u,
);
/** What one won't be able to do is the next workout. */
const THIS_TIME =
  /won'?t be able|(?<!\p{L})لن (?:اتمكن|استطيع|اقدر|احضر|اتي)|(?:days?|break) off|need a break|(?:مش|ما) ?ه(?:قدر|عرف|ينفع)|ارتاح يوم/u;
const NOT_ABLE = anyOf(
  /no time for (?:the gym|training|working out)/,
  /not (?:going|coming) to (?:the )?gym|not (?:training|working out|lifting)/,
  /(?:can'?t|cannot|won'?t|not going to|not gonna|(?:not|un)able to|don'?t want to|dont wanna|not) (?:be able to )?(?:train|work ?out|go|come|make it|lift|hit the gym)(?!\p{L})|(?:too |so |really )?busy(?! gym)/u,
  /(?:مش|مو|مب|ما|لا|لن) ?(?:ه|ب|س)?(?:هقدر|قادره?|[اب]?قدر|فيني|ابي|ابغي|بدي|استطيع|اتمكن من|هعرف|[اب]?عرف|عايزه?|عاوزه?|هينفع|ه)? ?(?:ان )?(?:اتمرن|تمرن|اتدرب|التمرن|التدريب|التمرين|اروح|الذهاب|اذهب|الحضور|احضر|انزل|اجي|العب|اتمرنش)(?!\p{L})/u,
  /(?:مش|ما) ?ه(?:قدر|عرف|ينفع)(?= *(?:$|[،,.]|النهارده|بكره))/,
  /(?:مقدرش|معرفش|مش جايه?|مش نازله?|مش رايحه?|مش فاضيه?|مشغوله?)(?!\p{L})/u,
);
const CALLED_OFF = anyOf(
  /postpone (?:to|until|till)|^(?:اجازه|راحه) (?:النهارده|اليوم|بكره)/,
  /(?:can (?:we|i)|let'?s) (?:do|move|push|make) (?:it|this) (?:to |for )?tomorrow/,
  /swap (?:today|tomorrow)/,
  /بدل تمرين (?:النهارده|اليوم|بكره)/,
  /(?:do|make|have|train|move) (?:it |this |the workout |today'?s? (?:workout|session) )?(?:on )?tomorrow instead/,
  /خلي\p{L}* (?:ال)?(?:تمرين )?(?:ل ?)?بكره/u,
  /(?:skip|cancel|postpone|push|move|leave) (?:it|this|today|tomorrow|that day|(?:my |the |today'?s? |tomorrow'?s? )?(?:workout|session|training|gym))(?!\p{L})/u,
  wordOf(
    /شيل(?:ها|ه|لي)?/,
    /[انت]?(?:[اء]?جل|نقل|رحل)(?:ها|ه|ي|لي)?/,
    /ت(?:اجيل|رحيل)/,
    /[انتي]?لغي?(?:ها|ه|لي)?/,
    /فوت(?:ها|ه|لي)?/,
    /خليه?ا? (?:ل ?)?بكره/,
  ),
);

export const LONG_BREAK: LocalizedText = {
  ar: 'خد راحتك، مفيش حاجة بتتصفّر. لو الغيبة طولت، الأوزان بتبدأ أخف وتزيد مع كل تمرين تسجّله.',
  en: 'Take your time off, nothing resets. After a long break loads start lighter and grow with every workout you log.',
};
export const NOTHING_LOST: LocalizedText = {
  ar: 'مفيش مشكلة، اليوم اللي بتفوّته مش بيبوّظ الخطة: تمرينك الجاي بيكمّل من مكان ما وقفت.',
  en: "No problem, a skipped day doesn't break the plan: your next workout picks up where you left off.",
};
