/*
 * Turns a typed time or date into the noon, in UTC, of a day that isn't over. Spans such as "in 3
 * weeks" are tried first and counted from the user's own day; a named date is tried only when no
 * span is found. Text with neither gives undefined.
 */
import { dayOrUtcDay, MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { entryText } from '@velmo/localisation';
import { namedDate } from '../named-dates';
import { countOf } from '../number-words';

/** The noon of a meet's day, in UTC, wherever the user is. */
export function parseMeetDate(text: string, now: string, timezone = 'UTC'): string | undefined {
  const typed = entryText(text);
  const days = daysAhead(typed);
  if (days !== undefined) return `${shiftDate(dayOrUtcDay(now, timezone), days)}T12:00:00.000Z`;

  const named = namedDate(typed);
  if (!named) return undefined;
  const { day, month, year } = named;
  if (day < 1 || day > 31 || month < 1 || month > 12) return undefined;
  // Date.UTC rolls a day that the month lacks into the next month, so 31 April becomes 1 May.
  const noonIn = (someYear: number) => Date.UTC(someYear, month - 1, day, 12);
  // A full day of slack keeps a meet of today valid after its noon has passed.
  const earliest = Date.parse(now) - MS_PER_DAY;
  const thisYear = new Date(now).getUTCFullYear();
  // Only a date without a year moves on to the next one. On 1 June 2026, "12/5" is 12 May 2027,
  // while "12/5/25" gives no date.
  const isOver = year === undefined && noonIn(thisYear) < earliest;
  const dateMs = noonIn(year ?? (isOver ? thisYear + 1 : thisYear));
  return dateMs > earliest ? new Date(dateMs).toISOString() : undefined;
}

const MOST_UNITS = 999;
const UNIT =
  '(اسبوعين|يومين|شهرين|اسابيع|اسبوع|ايام|يوم|شهور|اشهر|شهر|weeks?|wks?|days?|months?)(?!\\p{L})(\\s*و\\s*نص)?';
/**
 * The count is lazy, so the unit is first looked for without one.
 */
const COUNT = '(?:(\\d{1,3}|\\p{L}+)[\\s-]*)??';
const ABOUT = '(?:(?:about|around|like|حوالي|تقريبا)\\s+)?';

const AHEAD = [
  new RegExp(`(?<!\\p{L})(?:بعد|كمان|in|after)\\s*${ABOUT}${COUNT}${UNIT}`, 'u'),
  new RegExp(`(?:باقي|فاضل)\\p{L}*\\s+(?:علي\\p{L}*\\s+(?:\\p{L}+\\s+)?)?${ABOUT}${COUNT}${UNIT}`, 'u'),
  new RegExp(`(?<!\\p{L})${COUNT}${UNIT}\\s+(?:away|out|from (?:now|today)|left|to go)(?!\\p{L})`, 'u'),
];

/** "In 3 weeks", "بعد شهر ونص", "next month". */
function daysAhead(text: string): number | undefined {
  for (const phrase of AHEAD) {
    const [found, count, unit = '', half] = phrase.exec(text) ?? [];
    if (found === undefined) continue;
    const number = count === undefined ? impliedCount(unit) : countOf(count, MOST_UNITS);
    // A count of zero or one that can't be read lets the next pattern try. "A month and a half" in
    // Arabic gives 1.5 times 30, or 45 days.
    if (number) return Math.round((number + (half ? 0.5 : 0)) * daysIn(unit));
  }
  // "The 20th of next month" is a date that this can't tell.
  if (/\d/.test(text)) return undefined;
  if (/next week|الاسبوع (?:اللي )?(?:ال)?(?:جاي|قادم)/.test(text)) return 7;
  return /next month|الشهر (?:اللي )?(?:ال)?(?:جاي|قادم)/.test(text) ? 30 : undefined;
}

/** Arabic says two in the noun itself. */
const impliedCount = (unit: string): number => (unit.endsWith('ين') ? 2 : 1);

function daysIn(unit: string): number {
  if (/^(?:w|اس)/.test(unit)) return 7;
  return /^(?:d|يوم|ايام)/.test(unit) ? 1 : 30;
}
