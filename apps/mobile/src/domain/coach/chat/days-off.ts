import { dayOrUtcDay, MAX_REST_DAYS, shiftDate, weekdayOf } from '@velmo/contracts';
import { isPlanned, type PlannedDays } from '@velmo/training-engine';
import { ANY_WEEKDAY, daysIn, USUAL_WEEKEND } from './actions/weekday-requests';
import { datesOf, nearDayIn, tradesDays, trainsOnce } from './heard/day-ways';
import { countOf } from './number-words';
import { anyOf } from './phrases';
import { datesAhead, NEXT_WEEK, spanIn, THIS_WEEK, UNTIL_WHEN } from './spans';
import { parseWeeks } from './time-words';

/** "I trained the last 5 days" and "my last workout was 4 days ago" tell of days that are over. */
const DAYS =
  /(?<!\p{N}|(?<!\p{L})(?:last|past|اخر) )(\p{N}{1,2}) ?(?:days|ايام|يوم)(?!\p{L}| ago(?!\p{L})| (?:اللي )?فاتت?(?!\p{L}))/u;
const TWO_DAYS =
  /(?<!\p{L})(?:today|tonight|النهارده|اليوم)(?: \S+){0,3}?(?:[,،]| and| و) ?(?:\S+ ){0,4}?(?:rest|off|free|skip|راحه|اجازه)(?: \S+){0,2}? (?:tomorrow|بكره|بكرا|باجر|غدا)(?!\p{L})|(?<!\p{L})(?:يومين|(?:couple of|two) days|(?:today|tonight|النهارده|اليوم)(?: \S+){0,3}? (?:and|or|nor|و|ولا|او) ?(?:tomorrow|بكره|بكرا|باجر|غدا)|(?:tomorrow|بكره|بكرا|غدا)(?: \S+){0,3}? (?:and|or|nor|و|ولا|او|w|wala) ?(?:the (?:day|one) after|(?:اللي )?بعد(?:ه|ها|يه|و)|بعد (?:بكره|الغد|غد)))(?!\p{L})/u;
/** "Every other week is fine." */
const OTHER_TIMES =
  /(?<!\p{L})(?:(?:every|all|any) other (?:weeks?|days?)|(?:the )?other weeks|باقي (?:ال)?(?:اسابيع|ايام)|الاسابيع التانيه)(?!\p{L})/u;
/** "This Wednesday" may be today, and so may "Wednesday this week". */
const SAYS_THIS = /(?<!\p{L})(?:this|ده|دا|هذا|دي)(?!\p{L})/u;
const IS_BACK =
  /(?<!\p{L})(?:(?:i'?m |and )?back|return\p{L}*|و?[هح]?[اي]?رجع|و?راجع\p{L}*)(?: on| يوم)? (.+)/u;
const WEEKEND = /(?:this|the|next) weekend|(?:ال)?(?:ويك ?اند|ويكند)(?!\p{L})/u;
/** It is no whole week. */
const END_OF_WEEK =
  /(?<!(?:لحد|لغايه|حتي|الي|لين|قبل|من) )(?<!\p{L})(?:اخر|نهايه) (?:ال)?اسبوع(?: (?:ده|دا|هذا|(?:ال)?جاي))?(?!\p{L})/u;

/** "Last workout today, the wedding is tomorrow": today they train. */
const LAST_TODAY =
  /(?<!\p{L})(?:last|final) (?:workout|session|training|one) (?:is |was )?(?:today|tonight)(?!\p{L})|(?<!\p{L})اخر (?:تمرين\p{L}*|حصه) (?:ليا |لي )?(?:النهارده|اليوم)(?!\p{L})/u;

const NEAR_AND_DAY = new RegExp(
  `(?:tomorrow|بكره|بكرا|باجر|غدا),?(?: (?:and|or|nor|ولا|او) (?:on |يوم )?| (?=و))(?:${ANY_WEEKDAY.source})(?! (?:i'?ll|i will|is fine|هتمرن|هلعب|عادي))`,
  'u',
);

const NEXT_DAY = '(?:tomorrow|بكر[هاة]|باجر|باكر|غدا?)(?!\\p{L})';
const LEAVES_IT = new RegExp(
  [
    `(?<!\\p{L})(?:leave|do) (?:it|that|this|todays?'? workout|the workout) (?:for |till? |until )?${NEXT_DAY}`,
    `(?<!\\p{L})و?[اتن]?(?:خلي|خل|ا?جل|سيب|عمل|لعب)(?:ه|ها|يه|يها) (?:ل|الي )?${NEXT_DAY}`,
    `(?<!\\p{L})و?[اتن]?(?:خلي|خل|سيب)(?:ي|لي)? (?:ال)?تمرين (?:اليوم |النهارده )?(?:ل|الي )${NEXT_DAY}`,
  ].join('|'),
  'u',
);
/** "No time today, leave it for tomorrow": today is free. */
export const isLeftForTomorrow = (text: string): boolean => LEAVES_IT.test(text);

type Calendar = {
  readonly timezone: string;
  readonly now: string;
  readonly weekend?: readonly number[] | undefined;
  readonly profile: PlannedDays;
};

/** The days on which somebody says they won't train, from the one that is named on; one where no end is told. */
export function daysOff(
  said: string,
  { timezone, now, weekend = USUAL_WEEKEND, profile }: Calendar,
): string[] {
  const today = dayOrUtcDay(now, timezone);
  if (isLeftForTomorrow(said)) return [today];
  const typed = said.replace(END_OF_WEEK, 'ويك اند');
  const traded = tradesDays(typed) ? datesOf(daysIn(typed), today) : [];
  const trained = traded.filter((day) => isPlanned(day, profile));
  // "Swap Friday and Saturday" frees the one of them on which they train.
  if (traded.length === 2 && trained.length === 1) return trained;
  const { days: instead, rest } = trainsOnce(typed.replace(LAST_TODAY, ' '), today);
  // "Thursday off this week" is one day.
  const folded = (
    ANY_WEEKDAY.test(rest) ? rest.replace(THIS_WEEK, ' ').replace(NEXT_WEEK, ' ') : rest
  ).replace(OTHER_TIMES, ' ');
  const span = spanIn(folded, today, profile);
  const counted =
    countOf(DAYS.exec(folded)?.[1] ?? '', MAX_REST_DAYS) ??
    (TWO_DAYS.test(folded) ? 2 : 7 * (parseWeeks(folded) ?? 0));
  const [back = '', home = ''] = IS_BACK.exec(folded) ?? [];
  const named = daysIn(folded.replace(back, ' '));
  const dates = span || counted > 0 || named.length > 0 ? [] : datesAhead(folded, today, profile);
  if (dates.length > 0) return dates.map((day) => shiftDate(today, day));
  const alone = named.length > 0 ? named : WEEKEND.test(folded) ? weekend : [];
  const starts = span?.first || (nearDayIn(folded) ?? 0);
  const days = nextOf(alone, today, SAYS_THIS.test(rest) ? 0 : 7);
  const until = nextOf(daysIn(home), today)[0];
  const [from] = days;
  // "I leave on Friday and come back on Tuesday".
  if (until !== undefined && from !== undefined)
    return Array.from({ length: (until - from + 7) % 7 }, (_, each) => shiftDate(today, from + each));
  // "Gone to the coast, back on Saturday."
  if (until !== undefined && !counted && until > starts)
    return Array.from({ length: until - starts }, (_, each) => shiftDate(today, starts + each));
  // "Neither tomorrow nor Friday."
  if (starts > 0 && NEAR_AND_DAY.test(folded))
    return [...new Set([starts, ...days])]
      .sort((one, other) => one - other)
      .map((day) => shiftDate(today, day));
  if (!span?.end && !counted && days.length > 0 && (!starts || alone.length > 1))
    return days.map((day) => shiftDate(today, day));
  // "Away on Monday for 10 days", or tomorrow.
  const isFromDay =
    counted > 0 && (days.length === 1 || (starts > 0 && !span?.first)) && !UNTIL_WHEN.test(folded);
  const first = starts || ((span?.end && !isFromDay) || !counted ? 0 : (days[0] ?? 0));
  const last = typeof span?.end === 'number' && !isFromDay ? span.end : first + (counted || 1);
  // "From tomorrow until next Thursday", said on a Wednesday.
  const end = first > 0 && last <= first && UNTIL_WHEN.test(folded) ? last + 7 : last;
  const count = Math.min(MAX_REST_DAYS, Math.max(1, end - first));
  const isOfNoDay = !counted && !span && nearDayIn(folded) === undefined;
  const moved = instead.at(-1);
  if (isOfNoDay && moved) return [nextPlanned(today, moved, profile)];
  return Array.from({ length: count }, (_, each) => shiftDate(today, first + each));
}

/** "Can I put the workout off until Friday?" It is the next one before that, which need not be today's. */
function nextPlanned(today: string, until: string, profile: PlannedDays): string {
  let day = today;
  while (day < until && !isPlanned(day, profile)) day = shiftDate(day, 1);
  return day < until ? day : today;
}

/** In how many days some weekdays come: "Tuesday to Thursday" is one time off, which begins on the Tuesday. */
function nextOf(weekdays: readonly number[], today: string, sameDay = 7): readonly number[] {
  const ahead = (day: number) => (day - weekdayOf(today) + 7) % 7 || sameDay;
  const begins = weekdays.filter((day) => !weekdays.includes((day + 6) % 7));
  const [begin] = begins;
  if (begin === undefined || begins.length > 1) return weekdays.map(ahead).sort((one, other) => one - other);
  return weekdays.map((_, place) => ahead(begin) + place);
}

/** Whoever is ill and is to rest isn't called to train meanwhile. */
export const IS_TO_REST = anyOf(
  /(?:doctor|physio)\p{L}* (?:\p{L}+ ){0,4}rest(?!\p{L})|(?:need|have|must|told) (?:me )?to rest(?!\p{L})|no (?:training|gym|workouts?|exercise)(?!\p{L})|bed rest/u,
  // Who is to have an operation, and pauses the plan for it.
  /(?<!\p{L})(?:pause|freeze|hold|stop) (?:my |the |all )?(?:plan|program(?:me)?|training|workouts)(?!\p{L})|(?<!\p{L})(?:[اتن]?وقف|جمد)\p{L}* (?:ال)?(?:برنامج|خطه|تمري?ن|تمارين)/u,
  /(?:الدكتور|الطبيب|دكتوري|طبيبي) (?:\S+ ){1,3}(?:ا?راحه|ارتاح)|(?:محتاج|لازم|عايز|اجازه|وصف لي|كتب لي) (?:\S+ )?(?:راحه|ارتاح)|مش ه(?:قدر )?[ات]تمرن/,
);
