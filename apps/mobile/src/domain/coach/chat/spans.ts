import { daysBetween, nextWeekStart, shiftDate, type Weeks, weekdayOf } from '@velmo/contracts';
import { daysIn } from './actions/weekday-requests';
import { namedDate, namedMonth } from './named-dates';
import { countOf, DIGITS } from './number-words';
import { anyOf } from './phrases';
import { TOMORROW } from './session-day';
import { AWAY_WORDS } from './session-words';
import { TIME_GONE, withoutFrequency } from './time-words';

/** When something is to begin and when it is over, in days from today. */
export type Span = {
  readonly first: number;
  /** "open" where nobody can date it: "until my exams are over". */
  readonly end: number | 'open' | undefined;
};

const COUNT = `${DIGITS.source}|an?|one|كم|كام`;
/** "Since a month", "in two months" and "5 kilos in a month" aren't for how long something shall hold. */
const NOT_HELD =
  '(?<!(?<!\\p{L})(?:in|after|within|since|last|past|every|each|another|من|منذ|بعد|كمان|قبل|كل|بقالي|خلال|في|ف|اخر|اول|كانت|مره) (?:ال)?)';
const counted = (unit: string, after = '') =>
  new RegExp(
    `${NOT_HELD}(?<![\\p{L}\\p{N}])(?:ل|ال)?(${COUNT}) ?(?:${unit})(?!\\p{L}| (?:ago|out|اللي فات|فات)${after})`,
    'u',
  );
const WEEKS = counted('weeks?|wks?|اسابيع|اسبوع', '|off till');
const MONTHS = counted('months?|شهور|اشهر|شهر');
/** Whoever is away says for how long; who goes to the gym, how often. */
const LEAVES =
  '(?<!\\p{L})(?:مسافره?|[هحب]?[اي]?سافر|طالعين|طالعه?|رايحين|رايحه?|travell?ing|away|going) (?:(?!يوم|on|in|من|(?:لل?|ال)?(?:جيم|نادي|صاله|تمرين)|gym|train|work|lift|run)\\p{L}+ ){0,2}(?:for )?';
/** "3 days" alone is how often. */
const DAYS = new RegExp(
  `(?<!\\p{L})(?:for|next|coming|following|لمده|مده|طول|ال) ?(?:the )?(?:next |coming )?(${DIGITS.source}) ?(?:days|ايام|يوم)(?!\\p{L})|(${DIGITS.source}) ?(?:ايام|يوم) (?:ال)?(?:جايه?|جايين|قادمه|قدام)(?!\\p{L})|(?<!\\p{N})((?:[89]|\\p{N}{2}) ?)(?:ايام|يوم) (?:بس|فقط)(?!\\p{L})|(?<=${LEAVES})(${DIGITS.source}) ?(?:days|ايام|يوم)(?!\\p{L}| from now on)`,
  'u',
);
const IN_ONE_WORD: readonly (readonly [days: number, phrase: RegExp])[] = [
  [7, new RegExp(`(?<=${LEAVES})(?:ال)?اسبوع(?!\\p{L}| (?:اللي )?(?:ال)?(?:جاي|قادم|مقبل|ياي))`, 'u')],
  [14, new RegExp(`${NOT_HELD}(?<!\\p{L})(?:ل?(?:ال)?اسبوعين|fortnight)(?!\\p{L})`, 'u')],
  [60, new RegExp(`${NOT_HELD}(?<!\\p{L})ل?شهرين(?!\\p{L})`, 'u')],
  // "For exam week."
  [
    7,
    /(?<!\p{L})(?:exams?|finals?|midterms?) week(?!\p{L})|(?<!\p{L})ل?اسبوع (?:ال)?(?:امتحان|اختبار)\p{L}*(?! (?:اللي )?(?:ال)?(?:جاي|قادم|مقبل))/u,
  ],
  [2, /(?:لمده|مده) يومين|(?:for|next) (?:a )?(?:couple of|two) days/],
  [
    7,
    /(?:for|over) the next week(?!end)|(?:لمد[هت]|مده) اسبوع|(?<!\p{L})لاسبوع|(?<!\p{L})اسبوع (?:بس(?= *(?:$|[،,.!]| و))|واحد|كده)/u,
  ],
  [
    30,
    /(?:for|over) the next month|(?:لمد[هت]|مده) شهر|(?<!\p{L})لشهر(?!\p{L})|(?<!\p{L})شهر (?:بس|واحد|كده)/u,
  ],
];
export const THIS_WEEK =
  /this week(?!end)|(?:rest|end) of the week(?!end)|(?:ال|هال|هذا ال)اسبوع (?:ده|دا|هذا)(?!\p{L})|هالاسبوع|هذا الاسبوع|(?:اخر|(?<!(?:عطله|اجازه|في|ب) )نهايه|باقي) (?:ال)?اسبوع/u;
export const NEXT_WEEK =
  /next week(?!end)|(?:ال)?اسبوع (?:ال(?:امتحان|اختبار)\p{L}* )?(?:اللي )?(?:ال)?(?:جاي|قادم|مقبل)(?!\p{L})/u;
/** "And back next week": it is over then. */
export const BACK_NEXT_WEEK = new RegExp(
  `(?<!\\p{L})(?:back(?: again| on| to normal)?|again|returns?|و?[هح]?[اتن]?رجع\\p{L}*|و?[اتن]?عود\\p{L}*) (?:زي (?:ال)?(?:اول|عادي|قبل|ما كن[ات]) )?(?:from |في |من )?(?:${NEXT_WEEK.source})`,
  'u',
);
const THIS_MONTH =
  /(?<!(?:from|since) )this month|(?:end of|rest of) (?:the |this )?month|(?<!من )(?:الشهر (?:ده|دا|هذا)|هالشهر|هذا الشهر)|(?:اخر|نهايه|باقي) (?:ال)?شهر/u;
/** "From the first of the month." */
const START_OF_MONTH =
  /(?<!\p{L})(?:the )?(?:first|start|beginning|1st) of (?:the|next) month|(?<!\p{L})(?:اول|بدايه) (?:ال)?شهر(?!\p{L})(?! [0-9])/u;
const END_OF_NEXT_MONTH =
  /end of next month|(?:اخر|نهايه) (?:ال)?شهر (?:اللي )?(?:ال)?(?:جاي|قادم|مقبل)(?!\p{L})/u;
const NEXT_MONTH = /next month|الشهر (?:اللي )?(?:ال)?(?:جاي|قادم|مقبل)(?!\p{L})/u;
/** "For January", "خلال شهر يناير". */
const IN_MONTH =
  /(?<!\p{L})(?:for|during|(?<!(?:kgs?|kilos?|pounds|lbs|weight|fat) )in|خلال(?: شهر)?|طول شهر|في شهر|في|شهر) (\p{L}+)(?!\p{L})/u;
/** It ends, and who knows when. */
const SEASON = anyOf(
  /(?<!\p{L})(?:during|in|for|throughout|في|ف|طول|خلال|ل|ب)(?: (?:the|شهر))? ?(?:ramadan|رمضان)(?!\p{L})/u,
  /(?<!\p{L})(?:during|for|throughout|طول|خلال|(?:في |ف )?(?:فتره|ايام|وقت)) (?:(?:my|the) )?(?:exams|finals|midterms|(?:ال)?(?:امتحان|اختبار)\p{L}*)(?!\p{L}| week)/u,
);
const AFTER_TOMORROW = /day after tomorrow|(?<!\p{L})(?:بعد (?:بكره|بكرا|الغد|غد)|بعده)(?!\p{L})/u;
const SUMMER = /(?<!\p{L})(?:the )?summer(?!\p{L})|(?<!\p{L})(?:ال)?صيف(?!\p{L})/u;
const NEW_YEAR = /new year|end of (?:the |this )?year|(?:راس|اخر|نهايه) (?:ال)?(?:سنه|عام)/;
const DAY_OF_MONTH =
  /(?<!\p{L})(?:the |يوم |ال)(\p{N}{1,2})(?:st|nd|rd|th)?(?!\p{N}| ?(?:days?|ايام|weeks?|اسابيع|minutes|دقيقه))|(?<!\p{N})(\p{N}{1,2})(?:st|nd|rd|th| (?:ال|ه)شهر| of (?:the|this) month)/u;

/** A time of the day, a number or a word for now ends no days. */
export const UNTIL_WHEN =
  /(?<!\p{L})(?:until|till?|'?til|لحد|لي حد|لين|لغايه|لغيت|حتي|الي ان|الي (?=اخر|نهايه|يوم)) ?(?! |و|(?:ال)?(?:ثاني|ثالث|رابع|خامس|سادس|سابع|ثامن|تاسع|عاشر)ه(?!\p{L})|\p{N}+(?!\p{N}|st|nd|rd|th| of (?:the|this) month| (?:ال|ه)?شهر| ?(?!كيلو|كجم|دقي?ق|عد[هات]|تكرار|kilo|pound|min|rep)\p{L}{3,9}(?!\p{L}))|now|then|late|noon|failure|the (?:afternoon|evening)|at (?:least|most)|(?:ال)?(?:ان|اقصي|دلوقتي|الحين|عصر|ضهر|ظهر|مغرب|ليل|ساعه|فجر|صبح|بالليل)(?!\p{L}))/u;
const UNTIL = new RegExp(`${UNTIL_WHEN.source}([^،,.;!؟?\\n]{2,40})`, 'u');
const FROM = new RegExp(
  '(?<!\\p{L})(?:from|starting|as of|beginning|ابتداء من|بدءا من|من) (?!now|غير|ال(?:ان|حين))(.{2,30}?)' +
    '(?: (?:until|till?|for|لحد|لين|لغايه|حتي|لمده)(?!\\p{L})| on(?!\\p{L})|$)',
  'u',
);
/** "The 12th to the 19th", "3-10 July": the last day belongs to it. */
const RANGE = new RegExp(
  '(?<!\\p{L}|\\p{N})((?:the |يوم |ال)?\\p{N}{1,2}(?:st|nd|rd|th)?)' +
    '( \\p{L}+)?(?: (?:to|through|thru|الي|ل) |-|–)(.{2,30})',
  'u',
);

const UNTIL_THEN =
  /(?<!\p{L})(?:until|till?|لحد|لغايه|لين|حتي|الي) (?:then|وقتها|ساعتها|يومها|(?:ذلك|هذاك|ذاك) (?:ال)?(?:حين|وقت|يوم))(?!\p{L})/u;

/** "Away on the 18th, back on the 22nd." */
const BACK_ON =
  /(?<=\p{N}(?:st|nd|rd|th)?)[,،]? (?:and |i'?m |i'?ll be |و)*(?:back|home|returning|راجعه?|[اه]ا?رجع) (?:on )?(?=(?:the |يوم )\p{N})/u;

const DAYS_A_MONTH = 30;
const LONGEST = 180;

const A_FEW_DAYS = 7;
/** And not its end. */
const OF_THE_MONTH = /^(?:this month|(?:هذا )?\S*شهر(?: (?:ده|دا|هذا))?$)/;

/** How far from today the day is that a phrase names, as far as it can be dated. */
function dayNamedIn(text: string, today: string, weeks: Weeks): number | undefined {
  const ahead = (day: string) => daysBetween(today, day);
  const [weekday] = daysIn(text);
  if (weekday !== undefined) return (weekday - weekdayOf(today) + 7) % 7 || 7;
  if (AFTER_TOMORROW.test(text)) return 2;
  if (TOMORROW.test(text) || /^(?:بكره|غد)/.test(text)) return 1;
  if (THIS_WEEK.test(text) || NEXT_WEEK.test(text)) return ahead(nextWeekStart(today, weeks));
  if (END_OF_NEXT_MONTH.test(text)) return ahead(nextMonth(nextMonth(today)));
  if (THIS_MONTH.test(text) || START_OF_MONTH.test(text)) return ahead(nextMonth(today));
  if (SUMMER.test(text)) return ahead(nextDate(today, 6, 1));
  if (NEW_YEAR.test(text)) return ahead(`${Number(today.slice(0, 4)) + 1}-01-01`);
  const dated = namedDate(text);
  if (dated) return ahead(nextDate(today, dated.month, dated.day));
  const named = namedMonth(text);
  if (named) {
    const first = nextDate(today, named.month, 1, named.isEnd);
    return ahead(named.isEnd ? nextMonth(first) : first);
  }
  const [, ofMonth, ordinal] = DAY_OF_MONTH.exec(text) ?? [];
  const day = countOf(ofMonth ?? ordinal ?? '', 31);
  if (!day) return undefined;
  const isAhead = day > Number(today.slice(8));
  return ahead(shiftDate(isAhead ? `${today.slice(0, 7)}-01` : nextMonth(today), day - 1));
}

/** "No workout on the 14th", "مفيش تمرين يوم 20 و21": how far ahead the days are that are named by their dates. */
export function datesAhead(text: string, today: string, weeks: Weeks): readonly number[] {
  const [, one, other] = BY_DATE.exec(text) ?? [];
  const named =
    namedDate(text) && namedMonth(text) ? [text] : [one, other].flatMap((day) => (day ? `the ${day}th` : []));
  return named.flatMap((day) => dayNamedIn(day, today, weeks) ?? []);
}
const BY_DATE =
  /(?<!\p{L})(?:(?:the|on|يوم) )+(\p{N}{1,2})(?:st|nd|rd|th)?(?!\p{N}|[:.]\p{N}| ?(?:[ap]m|days?|weeks?|minutes|ايام|اسابيع|دقيقه|الصبح|العصر|المغرب|بالليل)(?!\p{L}))(?:(?: and| &|,|،)?(?: the| يوم| و| ويوم) ?(\p{N}{1,2})(?!\p{N}))?/u;

/** Its first day: 31 days after the first of any month. */
const nextMonth = (day: string): string => `${shiftDate(`${day.slice(0, 7)}-01`, 31).slice(0, 7)}-01`;

/** The next time that date comes; a month that runs is meant where its end is. */
function nextDate(today: string, month: number, day: number, mayRun = false): string {
  const inYear = (year: number) =>
    `${year}-${String(month).padStart(2, '0')}-${String(day).padStart(2, '0')}`;
  const year = Number(today.slice(0, 4));
  const isOver = mayRun ? inYear(year).slice(0, 7) < today.slice(0, 7) : inYear(year) <= today;
  return inYear(isOver ? year + 1 : year);
}

function countedIn(text: string): number | undefined {
  const weeks = countOf(WEEKS.exec(text)?.[1] ?? '', 26);
  const months = countOf(MONTHS.exec(text)?.[1] ?? '', 6);
  const [, next, coming, only, away] = DAYS.exec(text) ?? [];
  const days = countOf(next ?? coming ?? only?.trim() ?? away ?? '', LONGEST);
  return (
    (weeks && 7 * weeks) ||
    (months && DAYS_A_MONTH * months) ||
    days ||
    IN_ONE_WORD.find(([, phrase]) => phrase.test(text))?.[0]
  );
}

/** "Travelling from 10 to 20": elsewhere such numbers may be reps or hours. */
const BARE_DATES =
  /(?<!\p{L})(?:from|من) (\p{N}{1,2}) (?:to|till?|until|ل|الي|لحد|-) ?(\p{N}{1,2})(?!\p{N}| ?\p{L})/u;
const DATES_OF_MONTH =
  /(?<!\p{L})(?:from|من) (?:the )?(\p{N}{1,2})(?:st|nd|rd|th)? (?:to|till?|until|ل|الي|لحد|-) ?(?:the )?(\p{N}{1,2})(?:st|nd|rd|th)? (?:of (?:the|this) month|(?:ال|ه)?شهر(?: (?:ده|دا|هذا))?)(?!\p{L})/u;
const withDates = (text: string): string =>
  (AWAY_WORDS.test(text) ? text.replace(BARE_DATES, 'the $1 to the $2') : text).replace(
    DATES_OF_MONTH,
    'the $1 to the $2',
  );

function rangeIn(typed: string, today: string, weeks: Weeks): Span | undefined {
  const text = withDates(typed);
  const [, start = '', ofMonth = '', last = ''] = RANGE.exec(text) ?? [];
  const end = dayNamedIn(last, today, weeks);
  // "3 to 10 July" names the month once.
  const month = namedMonth(ofMonth || last)?.month;
  const first =
    end &&
    dayNamedIn(month && /^\p{N}/u.test(start) ? `${parseInt(start, 10)}/${month}` : start, today, weeks);
  if (!first || !end) return undefined;
  // On the 10th, "from the 5th to the 12th" has begun.
  const isRunning = first > end && end < DAYS_A_MONTH && !ofMonth && !namedMonth(last);
  return first < end || isRunning ? { first: isRunning ? 0 : first, end: end + 1 } : undefined;
}

/** "From Sunday make my workouts 40 minutes long": the day that stands first of what begins then. */
function dayBefore(text: string, today: string, weeks: Weeks): string | undefined {
  const [, one = '', two = ''] = FIRST_OF_ALL.exec(text) ?? [];
  if (one === '') return undefined;
  if (dayNamedIn(one, today, weeks) !== undefined) return one;
  const both = `${one} ${two}`;
  // "From breakfast tomorrow" begins with no day.
  const isOne = OPENS_A_DAY.test(one) || dayNamedIn(two, today, weeks) === undefined;
  return isOne && dayNamedIn(both, today, weeks) !== undefined ? both : undefined;
}
const FIRST_OF_ALL =
  /^(?:from|starting|as of|beginning|ابتداء من|بدءا من|من) (?!now|غير|ال(?:ان|حين))(\S+) (\S+) /u;
const OPENS_A_DAY = /^(?:the|next|يوم)$/;

/** "After my exams, so from 20 June, 5 days and all of them at home." */
function dateWithin(text: string): string | undefined {
  const [, date = ''] = FROM_A_DATE.exec(text) ?? [];
  return namedMonth(date) ? date : undefined;
}
const FROM_A_DATE =
  /(?<!\p{L})(?:from|starting|as of|beginning|ابتداء من|بدءا من|من) (?:يوم )?(\p{N}{1,2} \p{L}+|\p{L}+ \p{N}{1,2})(?![\p{L}\p{N}])/u;

/** "A half marathon in October, add running" is for until then. */
const OF_A_RACE =
  /(?= (?:in|on|next|في|بعد|كمان|يوم) )(?<=(?<!\p{L})(?:marathon|triathlon|race|\p{N} ?k|(?:ال)?(?:ماراثون|سباق))(?: \p{L}+)?) (?:in|on|next|في|بعد|كمان|يوم) [^،,.;!؟?\n]+/gu;

/** The time for which a folded message wants something, found once for all that it wishes. */
export function spanIn(folded: string, today: string, weeks: Weeks): Span | undefined {
  const text = withoutFrequency(folded.replace(TIME_GONE, '').replace(OF_A_RACE, ''));
  const away = text.replace(BACK_ON, ' to ');
  const range = rangeIn(away, today, weeks);
  // On the day of the return they train again.
  if (range && away !== text && typeof range.end === 'number') return { ...range, end: range.end - 1 };
  if (range) return range;
  const from = FROM.exec(text)?.[1] ?? dayBefore(text, today, weeks) ?? dateWithin(text);
  const first = (from && dayNamedIn(from, today, weeks)) || 0;
  const until = UNTIL.exec(text)?.[1];
  // "My exams end on the 15th, 2 days a week until then."
  const then = UNTIL_THEN.exec(text);
  const named = then
    ? dayNamedIn(text.slice(0, then.index), today, weeks)
    : until && dayNamedIn(until, today, weeks);
  if (named) return { first, end: Math.min(LONGEST, named) };
  if (BACK_NEXT_WEEK.test(text)) return { first: 0, end: dayNamedIn('next week', today, weeks) };
  if (SEASON.test(text)) return { first: 0, end: 'open' };
  const days = countedIn(text);
  if (days) return { first, end: Math.min(LONGEST, first + days) };
  if (until) return { first, end: 'open' };
  if (!from && NEXT_WEEK.test(text)) {
    const first = dayNamedIn('next week', today, weeks) ?? 7;
    return { first, end: first + 7 };
  }
  if (NEXT_MONTH.test(text)) return { first: dayNamedIn('this month', today, weeks) ?? 0, end: undefined };
  const month = IN_MONTH.exec(text)?.[1];
  // "For June", said in June.
  if (month && namedMonth(month)?.month === Number(today.slice(5, 7)))
    return { first: 0, end: daysBetween(today, nextMonth(today)) };
  const start = month && namedMonth(month) && dayNamedIn(month, today, weeks);
  if (start && start < LONGEST) return { first: start, end: Math.min(LONGEST, start + DAYS_A_MONTH) };
  const running = [THIS_WEEK, THIS_MONTH].find((phrase) => phrase.test(text))?.exec(text)?.[0];
  const left = running ? dayNamedIn(running, today, weeks) : undefined;
  // "This month", said on the 30th, means the weeks to come.
  const isOver = left !== undefined && left < A_FEW_DAYS && OF_THE_MONTH.test(running ?? '');
  const end = isOver ? DAYS_A_MONTH : left;
  return end || first ? { first, end: end || undefined } : undefined;
}
