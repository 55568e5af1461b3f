import { WEEKDAY_TEXT } from '@velmo/training-engine';
import { dayWaysIn, tradesDays } from '../heard/day-ways';
import { anyOf, everywhere, wordOf } from '../phrases';
import { NOTIFICATION_WORDS } from './notice-words';
import type { ClauseReader, Reading, RequestContext } from './reading';
import { DAY_WORDS } from './request-words';
import {
  ANY_WEEKDAY,
  isOneAbsence,
  namesOnlyWeekdays,
  ONE_TIME_EVENTS,
  trainingOn,
  trainsOnTheOthers,
  USUAL_WEEKEND,
  WEEKDAYS,
  weekOf,
  without,
} from './weekday-requests';

type Week = Reading & {
  /** A day is named without a word of training on it or not. */
  readonly isGuess?: boolean;
};

/** What becomes of the training days by what a text says of the days that it names. */
export function wishedWeek(
  said: string,
  { profile: { scheduledWeekdays: scheduled }, weekend }: Pick<RequestContext, 'profile' | 'weekend'>,
  /** How many days a week are wished for, and whether all that are named shall be free. */
  { count = 7, isOff = false }: { readonly count?: number | undefined; readonly isOff?: boolean } = {},
): Week {
  const trained = withWeekend(said, weekend).replace(NOT_A_REST, 'اتمرن');
  const text = trained.replace(OTHER_INSTEAD, (all, comma, day) =>
    all.replace(`${comma}${day}`, `${comma}${/[ء-ي]/.test(day) ? 'خليها' : 'do'} ${day}`),
  );
  const ways = dayWaysIn(text);
  const named = [...ways.wanted, ...ways.unsaid];
  // "Move my rest day to Sunday."
  const isOfRest = (MOVES_REST.test(text) || RESTS_ON.test(text)) && ways.unwanted.length === 0;
  const isOnOthers = trainsOnTheOthers(text) || isOfRest;
  const [wanted, unwanted] =
    isOff || isOnOthers ? [[], [...ways.unwanted, ...named]] : [named, ways.unwanted];
  if (wanted.length === 0 && ALL_BUT.test(text))
    return trainingOn(WEEKDAYS.filter((day) => !unwanted.includes(day)));
  // "5 days, and Friday off."
  if (count < 7 && wanted.length < count) return weekOf(count, { wanted, unwanted }, scheduled);
  const [day, other] = wanted;
  const [gone, ...others] = unwanted;
  // "Not Wednesday, make it Tuesday or Monday": one of them is enough. "Sunday, Tuesday and Thursday instead of Saturday" is a list.
  const isOneForOne = other === undefined || EITHER.test(text);
  if (ways.isExchange && isOneForOne && day !== undefined && gone !== undefined && others.length === 0)
    // "My rest day from Friday to Monday" frees the Monday.
    return MOVES_REST.test(text)
      ? exchanged(day, gone, scheduled)
      : // "Swap Friday and Thursday", where Friday is free.
        (SWAPS.test(text) || tradesDays(text)) && scheduled.includes(day) && !scheduled.includes(gone)
        ? exchanged(day, gone, scheduled)
        : exchanged(gone, wanted.find((each) => !scheduled.includes(each)) ?? day, scheduled);
  if (day === undefined)
    return { ...without(unwanted, scheduled, true), isGuess: ways.unwanted.length === 0 && !isOnOthers };
  // "Friday back and Monday off" leaves the others; who names several wants those.
  const isList = other !== undefined && !ADDS.test(text) && !(unwanted.length > 0 && DROPS.test(text));
  const kept = isList || (unwanted.length === 0 && ONLY.test(text)) ? [] : scheduled;
  const days = [...new Set([...kept, ...wanted])].filter((each) => !unwanted.includes(each)).sort();
  return days.join() === [...scheduled].sort().join()
    ? { reply: other === undefined ? TRAINS_THEN : TRAINS_ON_THESE }
    : { ...trainingOn(days), isGuess: !isList && unwanted.length === 0 && !TRAINS.test(text) };
}

/** "الجمعة مش راحة عندي" */
const NOT_A_REST =
  /(?<!\p{L})(?:مش|مو|مب|ليست?) (?:يوم )?(?:ال)?(?:راحه|اجازه)(?: (?:عندي|ليا|بالنسبه لي))?(?!\p{L})/u;
/** "Not on Sundays, Mondays instead": only what is to be done comes in place of the first. */
const OTHER_INSTEAD = new RegExp(
  `(?<=(?<!\\p{L})(?:not?|مش|مو|مب|بلاش)(?: \\p{L}+){0,2} (?:${ANY_WEEKDAY.source}))([،,] ?)(${ANY_WEEKDAY.source}) (?:instead|بدال\\p{L}*|مكان\\p{L}*)`,
  'u',
);

/** One day makes way for another, and all others stay. */
function exchanged(from: number, to: number, scheduled: readonly number[]): Reading {
  if (!scheduled.includes(from)) return { reply: NOTHING_TO_MOVE };
  if (scheduled.includes(to)) return { reply: BOTH_TRAINED };
  return { ...trainingOn(scheduled.map((day) => (day === from ? to : day))), lines: [FOR_EACH_WEEK] };
}
/** "Friday instead of Saturday" may be meant once: that has a button of its own. */
export const FOR_EACH_WEEK = {
  ar: 'ده هيبقى كل أسبوع، إلا لو اخترت «الأسبوع ده بس».',
  en: 'This change is for every week, unless you choose “This week only”.',
};

export const WEEKENDS =
  /weekends?|(?<!\p{L})(?:ب|في )?(?:ال)?(?:ويك ?اند|ويكند|(?:(?:عطله|اجازه) )?نهايه (?:ال)?اسبوع|(?<!(?:لحد|لغايه|حتي|الي|لين|قبل) )اخر (?:ال)?اسبوع)(?!\p{L})/u;
const withWeekend = (text: string, weekend = USUAL_WEEKEND): string =>
  ANY_WEEKDAY.test(text)
    ? text
    : text.replace(
        everywhere(WEEKENDS),
        ` ${weekend.map((day) => WEEKDAY_TEXT[day]?.en.toLowerCase()).join(' and ')} `,
      );

const EITHER = /(?<!\p{L})(?:or|either|whichever|او|ولا|يا)(?!\p{L})/u;
const SWAPS = /swap|switch|تبديل/;
const MOVES_REST =
  /(?:mov(?:e|ing)|chang(?:e|ing)|shift(?:ing)?|switch(?:ing)?) (?:my |the )?(?:rest day|day off)|(?:[اتن]?(?:غير|نقل|بدل)\p{L}*|خلي) (?:لي )?(?:يوم )?(?:ال)?(?:راحه|اجازه|راحتي|اجازتي)(?!\p{L})/u;
/** "Two rest days in a row, Saturday and Sunday." */
const RESTS_ON = new RegExp(
  `(?<!\\p{L})(?:(?:two|three|my|\\p{N}) (?:rest days|days off)|(?:يومين|\\p{N} ايام) (?:راحه|اجازه))(?!\\p{L})[^،,.:]*[،,:] *(?:يوم )?(?:${ANY_WEEKDAY.source})`,
  'u',
);
const ALL_BUT =
  /(?:every ?day|daily|all (?:the )?days|any day)(?: \S+){0,3} (?:except|but|other than|apart from)|(?:كل|اي) (?:يوم|ال?ايام)(?: \S+){0,3} (?:الا|غير|(?:ما ?)?عدا|سوي|باستثناء)|يومي(?:ا|ه) (?:الا|غير|(?:ما ?)?عدا|سوي)/;
const ADDS =
  /(?<!\p{L})(?:add|too|also|as well|back|more|extra|كمان|برضه|ايضا|(?:اضف|ضيف|زود|زيد|رجع)\p{L}*|زد)(?!\p{L})/u;
/** "Monday out, put in Friday and Saturday." */
const DROPS =
  /(?<!\p{L})(?:remove|drop|scrap|cancel|take (?:out|off)|out|(?:[اتن]|ا?ن)?(?:شيل|لغي|حذف)\p{L}*|شل|الغي?|احذف)(?!\p{L})/u;
const ONLY = /(?<!\p{L})(?:only|just|بس|فقط)(?!\p{L})/u;
const TRAINS =
  /train|work ?out|gym|put|add|instead|(?<!\p{L})on(?!\p{L})|تمرين|[اهن]تمرن|اضف|ضيف|زود|زيد|حط|بدال|مكان|جيم/u;

/** "خلّي الجمعة راحة". */
const REST = anyOf(/rest(?: day)?(?!\p{L})|days? off/u, wordOf('راحه', 'اجازه'));

const SCHEDULE_WORDS = anyOf(
  /train|work ?out|gym|lift|(?<![a-z])days?(?![a-z])|schedule|(?:i'?m|am) (?:only )?free/,
  /تمرن|تمرين|تدرب|تدريب|جيم|ايام|يوم|مواعيد|خليها|فاضيه?|جدول/,
  REST,
);

const CANNOT_TRAIN_PHRASES = anyOf(
  /(?:can'?t|cannot) (?:train|go|make it|do|work ?out|come)/,
  /(?:can'?t|cannot) on/,
  /off on|(?:^| )not on|no gym on|busy on|busy every|(?:no|don'?t have) time/,
  /مش (?:فاضيه?|هقدر|بقدر|هعرف|قادر|هينفع|بينفع|نافع|مناسب)|ما? ?ب?ا?قدرش|مينفعش|(?:مب|مو|ما) (?:ب?قدر|اقدر|فيني|يناسبني)|لا (?:يناسبني|يمكنني)|معرفش اتمرن|لا استطيع|مشغوله?|(?:معنديش|مفيش|مافيش|ما عندي|ليس لدي) وقت/,
  wordOf('اجازه'),
  /(?:don'?t|doesn'?t|won'?t|not) (?:really )?work(?:ing)? for me/,
  /any day (?:except|but)|اي يوم (?:الا|غير|ماعدا|ما عدا)/,
);

const ONE_WEEK_ONLY = /this week|(?:ال)?اسبوع (?:ده|دا)/;
/** What was, and what else fills a week. */
const OTHER_MATTERS = anyOf(
  /trained|worked out|went|missed|skipped|did |was |last |yesterday/,
  /اتمرنت|روحت|فاتني|فوت|كنت|عملت|لعبت|اللي فات/,
  // For some days only.
  /(?<!\p{L})(?:till|til|until|travel(?:l?ing)?|away|trip)(?!\p{L})/u,
  wordOf(/مسافره?/, /(?:[هح]ا?|سا)سافر/, 'لحد', 'لغايه', 'حتي'),
  /cardio|mobility|stretch|yoga|football|soccer|swim|padel|tennis|(?<![a-z])(?:run|running|class|exams?|photos?)(?![a-z])/,
  /(?:^| )i work (?!out)|have work/,
  // Whether two days may follow each other.
  /back to back|in a row|ورا بعض|متتالي/,
  /كارديو|مرونه|اطاله|كوره|سباحه|جري|محاضر|امتحان|صور/,
  ONE_TIME_EVENTS,
  wordOf(/(?<!(?:ايام|يوم) (?:ال)?)شغلي?/),
  /(?<!\p{L})fast(?:ing)?(?!\p{L})|صايم|صوم|صيام/u,
);
/** Whatever else is told is the reason. */
const ONLY_THEN = anyOf(
  /can only (?:train|work ?out|go|make it|lift)|only (?:train|free|available)/,
  /(?:[اهب]قدر|ينفع|استطيع) (?:ان )?(?:اتمرن|اتدرب|اروح|انزل|اجي|التمرن|التدرب) .*(?:بس|فقط)(?!\p{L})/u,
);

const ONLY_WEEKENDS = anyOf(
  /(?:only|just) (?:\p{L}+ ){0,4}(?:on |at )?(?:the )?weekends?(?!\p{L})|weekends? only/u,
  /(?:الويك ?اند|عطله (?:نهايه )?(?:ال)?اسبوع|نهايه (?:ال)?اسبوع|ايام (?:ال)?اجازه) (?:بس|فقط)|(?:بس|فقط) (?:في |ف )?(?:ال)?(?:ويك ?اند|نهايه (?:ال)?اسبوع)/,
);

/** Read word for word, as far as a clause speaks of nothing but the days of training. */
export const weekdayRequest: ClauseReader = (clause, { profile, weekend = USUAL_WEEKEND }) => {
  if (ONLY_WEEKENDS.test(clause) && !ONE_WEEK_ONLY.test(clause)) return trainingOn(weekend);
  if (!ANY_WEEKDAY.test(clause)) return undefined;
  const isOnTraining = [CANNOT_TRAIN_PHRASES, SCHEDULE_WORDS].some((words) => words.test(clause));
  if (!isOnTraining && !namesOnlyWeekdays(clause) && !dayWaysIn(clause).isExchange) return undefined;
  if ([ONE_WEEK_ONLY, DAY_WORDS, NOTIFICATION_WORDS].some((words) => words.test(clause))) return undefined;
  if (OTHER_MATTERS.test(clause) && !ONLY_THEN.test(clause)) return undefined;
  if (isOneAbsence(clause)) return undefined;
  const { isGuess, ...week } = wishedWeek(clause, { profile, weekend });
  return isGuess ? undefined : week;
};

export const TRAINS_THEN = {
  ar: 'اليوم ده أصلاً يوم تمرين في خطتك.',
  en: 'That day is already a training day in your plan.',
};
const TRAINS_ON_THESE = {
  ar: 'دي أصلاً أيام تمرينك.',
  en: 'Those are already your training days.',
};
export const NOTHING_TO_MOVE = {
  ar: 'مفيش تمرين في اليوم ده عشان ننقله. قولّي ننقل تمرين أنهي يوم، ولأنهي يوم.',
  en: "You don't train on that day, so there's nothing to move. Tell me which day's workout to move, and to which day.",
};
const BOTH_TRAINED = {
  ar: 'اليومين فيهم تمرين أصلاً. قولّي على يوم فاضي أنقل له التمرين.',
  en: 'You already train on both days. Which free day should I move the workout to?',
};
