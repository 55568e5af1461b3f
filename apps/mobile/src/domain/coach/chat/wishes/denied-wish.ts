import { denies } from '../denials';
import { anyOf } from '../phrases';
import {
  CROWDED_WORDS,
  ENERGETIC_WORDS,
  LIGHT_WEEK,
  MISSED_WORDS,
  POOR_SLEEP_WORDS,
  TIRED_WORDS,
} from '../session-words';
import { CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS } from '../style-words';
import { DAYS_APART } from '../time-words';

/** "Don't turn them off": what is switched off, taken out or deleted stays. */
const TAKING_AWAY =
  /stop(?!s)|وقف|turn(?:ing)? (?:\p{L}+ )?off|switch(?:ing)? (?:\p{L}+ )?off|disabl|delet|remov|tak(?:e|ing) (?:\p{L}+ )*out|drop|hid(?:e|ing)|mut(?:e|ing)|clos(?:e|ing)|reset|eras|قفل|طفي|مسح|حذف|شيل|لغي|خفي/u;
const HARD = /hard|difficult|tough|heavy|صعب|تقيل|ثقيل|شديد/;
const EASY = /easy|easier|light|سهل|خفيف/;
// Who can't get there wishes it all the more.
export const LOSING =
  /(?<!(?:can'?t|cannot|not able to|struggling to) (?:seem to )?)(?:los(?:e|ing) (?:\p{L}+ )?(?:weight|fat|kilos?)|slim|diet)|(?<!(?:قادره?|عارفه?|اقدر|اعرف) )(?:(?<!\p{L})[اب]?(?:خس|نحف|ضعف|فقد|خسر)(?!\p{L}| (?:\p{L}+ )?(?:ال)?عضل)|تخسيس|(?:انزل|انقص) (?:ال)?وزن)/u;
export const GAINING =
  /(?<!(?:can'?t|cannot|not able to|struggling to) (?:seem to )?)(?:gain(?:ing)?|bulk)|(?<!(?:قادره?|عارفه?|اقدر|اعرف) )(?:(?<!\p{L})[اب]?(?:تخن|سمن)(?!\p{L})|ازود وزن)/u;

const WANTED = /want|need|like|love|(?:عا[يو]ز|محتاج)|ابي|ابغ|اريد|بدي|حب/;
const REMINDED = /remind|notif|فكر|ذكر|نبه/;

/** In which words people wish it, where "not" before them turns it around. */
const WORDS: Readonly<Record<string, RegExp>> = {
  tired: TIRED_WORDS,
  energetic: ENERGETIC_WORDS,
  crowded: CROWDED_WORDS,
  missed: MISSED_WORDS,
  sleepless: POOR_SLEEP_WORDS,
  hard: HARD,
  allhard: HARD,
  lightload: HARD,
  easy: EASY,
  alleasy: EASY,
  heavyload: EASY,
  bored: /bor(?:ed|ing)|tired of|sick of|ممل|زهق|مليت/,
  long: /long|short|طويل|طول|قصر|قصير/,
  longer: /longer|طول/,
  hungry: /hungry|starv|جعان|جوع/,
  toofull: /too much|full|كتير|شبعان/,
  lighterweek: anyOf(LIGHT_WEEK, /deload|ديلود/),
  size: /(?:big(?:ger)?(?! enough) )?muscles?|عضل|ضخام|تضخيم|حجم/,
  strength: /strong(?! enough)|strength|قوه/,
  newplan: /(?<!\p{L})(?:blocks?|phases?)(?!\p{L})|periodi|مراحل|بلوك/u,
  crossfit: CROSSFIT_WORDS,
  powerlifting: POWERLIFTING_WORDS,
  calisthenics: CALISTHENICS_WORDS,
  days: /[0-9٠-٩] ?(?:days|ايام)|يومين/,
  dayoff:
    /(?<!\p{L})(?:cancel|skip|miss(?:ing)?|[تن]?لغي|[هحس]?ا?فوت|away|travell?ing|(?:on )?(?:holidays?|vacation)|مسافره?|[هحس]{0,2}ا?سافر|(?:في )?(?:ال)?اجازه)(?!\p{L})/u,
  lose: LOSING,
  gain: GAINING,
  vegetarian: /vegetarian|vegan|veggie|نباتي/,
  nodairy: /intoleran|allerg|حساسي/,
  // "Can't you swap the rows?" asks for it.
  swap: /(?<!(?:can'?t|won'?t|couldn'?t|don'?t|not) (?:you|we|i) )(?:swap|replac|switch)/,
  exclude:
    /hat(?:e|ed|ing)(?!\p{L})|dislik|avoid|leav(?:e|ing) (?:\p{L}+ )?out|exclud|skip|remov|tak(?:e|ing) (?:\p{L}+ )*out|drop|[اب]?كره|شيل|حذف|تجنب|استبعد/u,
  bringback: WANTED,
  favourite: WANTED,
  trainingreminder: REMINDED,
  reminderat: REMINDED,
  waterreminder: REMINDED,
  voiceon: /talk|speak|voice|read|sound|كلم|قول|صوت/,
};

const REFUSES =
  /(?:don'?t|do not|not) (?:want|like|wanna)(?!\p{L})|(?<!\p{L})(?:مش|مو|مب|ما|لا) (?:عا[يو]ز|حاب|ا?ب[يغ]|اريد|بدي|ودي|اود|احب|بحب)/u;

const TAKE_AWAY: ReadonlySet<string> = new Set([
  'nonotices',
  'nowaterreminder',
  'voiceoff',
  'nomascot',
  'nocardio',
  'place:deleteAccount',
  'place:reset',
]);

/** "A lighter week? Nah." */
const SAYS_NO = /[?؟] *(?:nah|nope|no|لا+|لاا|مش لازم)(?:[ ,،]+(?:thanks?(?: you)?|شكرا|way|thx))?[ .!]*$/u;

/** "I wouldn't say it's too easy." */
const NOT_SAYING = /(?<!\p{L})(?:would ?n'?t|not|never|did ?n'?t) (?:say|saying|said)(?! no)(?!\p{L})/u;

/** "My trip got cancelled", "I am training tomorrow after all." */
const CALLED_OFF =
  /(?<!\p{L})(?:train(?:ing)?|going|lift(?:ing)?) (?:\p{L}+ ){0,3}after all(?!\p{L})|(?<!\p{L})(?:trip|travel|holidays?|vacation|flight)(?!\p{L})[^,.\n]{0,20}(?:cancel\p{L}*|called off|fell through)|(?:cancell?ed|called off) (?:my |the |our )?(?:\p{L}+ )?(?:trip|travel|holidays?|vacation|flight)|(?:لغيت|الغيت|اتلغ\p{L}*|انلغ\p{L}*|تلغ\p{L}*) (?:ال)?(?:سفر|رحل|اجاز)\p{L}*|(?:سفر|رحل)\p{L}* (?:اتلغ|انلغ|تلغ|الغي)\p{L}*/u;
const OF_TRAVEL: ReadonlySet<string> = new Set(['dayoff', 'movetomorrow', 'nokit', 'onlykit']);

/** Whether a folded message names a wish only to deny it: "not tired", "don't delete my account". */
export function isDeniedWish(wish: string, folded: string): boolean {
  if (SAYS_NO.test(folded) || NOT_SAYING.test(folded)) return true;
  if (OF_TRAVEL.has(wish) && CALLED_OFF.test(folded)) return true;
  // "No two days in a row" wishes for days, only apart.
  if (wish === 'days' && DAYS_APART.test(folded)) return false;
  const words = TAKE_AWAY.has(wish) ? TAKING_AWAY : WORDS[wish];
  // "I don't want heavy weights" wishes for lighter ones.
  if (words === undefined || (words === HARD && REFUSES.test(folded))) return false;
  return denies(folded, words);
}
