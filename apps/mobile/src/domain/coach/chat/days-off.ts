import { dayOrUtcDay, daysBetween, mondayOf, shiftDate } from '@velmo/contracts';
import { daysToNamedEnd, endIn, THIS_WEEK } from './for-some-time';
import { anyOf } from './phrases';
import { sessionDayIn } from './session-day';

const MOST_DAYS = 28;
/** "I trained the last 5 days" and "my last workout was 4 days ago" tell of days that are over. */
const DAYS =
  /(?<!\p{N}|(?<!\p{L})(?:last|past|اخر) )(\p{N}{1,2}) ?(?:days|ايام|يوم)(?!\p{L}| ago(?!\p{L})| (?:اللي )?فاتت?(?!\p{L}))/u;

/** The days on which somebody says they won't train, from the one that is named on; one where no end is told. */
export function daysOff(folded: string, timezone: string, now: string): string[] {
  const today = dayOrUtcDay(now, timezone);
  const first = sessionDayIn(folded) === 'tomorrow' ? 1 : 0;
  const count = Math.min(MOST_DAYS, Math.max(1, countOff(folded, today, first)));
  return Array.from({ length: count }, (_, each) => shiftDate(today, first + each));
}

/** An end that is named stays where it is, however late the first day off comes. */
function countOff(folded: string, today: string, first: number): number {
  if (THIS_WEEK.test(folded)) return daysBetween(today, shiftDate(mondayOf(today), 7)) - first;
  const counted = Number(DAYS.exec(folded)?.[1]);
  if (counted) return counted;
  const named = daysToNamedEnd(folded, today);
  if (named !== undefined) return named - first;
  const lasting = endIn(folded, today);
  return typeof lasting === 'number' ? lasting : 1;
}

/** Whoever is ill and is to rest isn't called to train meanwhile. */
export const IS_TO_REST = anyOf(
  /(?:doctor|physio)\p{L}* (?:\p{L}+ ){0,4}rest(?!\p{L})|(?:need|have|must|told) (?:me )?to rest(?!\p{L})|no (?:training|gym|workouts?|exercise)(?!\p{L})|bed rest/u,
  /(?:الدكتور|الطبيب|دكتوري|طبيبي) (?:\S+ ){1,3}(?:ا?راحه|ارتاح)|(?:محتاج|لازم|عايز|اجازه|وصف لي|كتب لي) (?:\S+ )?(?:راحه|ارتاح)|مش ه(?:قدر )?[ات]تمرن/,
);
