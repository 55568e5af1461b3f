import { dayOrUtcDay, shiftDate, weekdayOf } from '@velmo/contracts';
import { endIn } from './for-some-time';
import { anyOf } from './phrases';
import { sessionDayIn } from './session-day';

const MOST_DAYS = 28;
const DAYS = /(?<!\p{N})(\p{N}{1,2}) ?(?:days|ايام|يوم)(?!\p{L})/u;

const THIS_WEEK = /this week|(?:ال|هال|هذا ال)اسبوع (?:ده|دا|هذا)(?!\p{L})|هالاسبوع|هذا الاسبوع/u;

/** The days on which somebody says they won't train, from the one that is named on; one where no end is told. */
export function daysOff(folded: string, timezone: string, now: string): string[] {
  const today = dayOrUtcDay(now, timezone);
  const first = sessionDayIn(folded) === 'tomorrow' ? shiftDate(today, 1) : today;
  const daysOfWeek = 7 - ((weekdayOf(today) + 6) % 7);
  const counted = Number(DAYS.exec(folded)?.[1]);
  const end = THIS_WEEK.test(folded) ? daysOfWeek : counted || endIn(folded, now);
  const count = Math.min(MOST_DAYS, typeof end === 'number' ? end : 1);
  return Array.from({ length: count }, (_, ahead) => shiftDate(first, ahead));
}

/** Whoever is ill and is to rest isn't called to train meanwhile. */
export const IS_TO_REST = anyOf(
  /(?:doctor|physio)\p{L}* (?:\p{L}+ ){0,4}rest(?!\p{L})|(?:need|have|must|told) (?:me )?to rest(?!\p{L})|no (?:training|gym|workouts?|exercise)(?!\p{L})|bed rest/u,
  /(?:الدكتور|الطبيب|دكتوري|طبيبي) (?:\S+ ){1,3}(?:ا?راحه|ارتاح)|(?:محتاج|لازم|عايز|اجازه|وصف لي|كتب لي) (?:\S+ )?(?:راحه|ارتاح)|مش ه(?:قدر )?[ات]تمرن/,
);
