/*
 * Turns words for a time into a range of local days. A named period such as "last week" is tried
 * first, then a weekday in a question about the past, and otherwise the answer covers everything
 * since the start. Two neighbours serve other questions: a pair of periods to compare, and a
 * moment some weeks or months ago. Days are strings with the year first, so callers test them with
 * isWithin by plain comparison.
 */
import { type LocalizedText, localDay, shiftDate, weekdayOf, weekStartOf } from '@velmo/contracts';
import { WEEKDAY_TEXT } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { dateLabel } from '../../lines/day-label';
import { WEEKDAY_TERMS } from '../actions/weekday-requests';
import { anyOf, wordOf } from '../phrases';

/** Days that a question is about, in the user's own time. */
export type Period = {
  /** The first and the last day; open where there is no end to them. */
  readonly from?: string;
  /**
   * The last day itself still belongs to the period.
   */
  readonly to?: string;
  readonly name: LocalizedText;
  /**
   * Set on this week and last week alone, never on a range of days that happens to be as long.
   */
  readonly isWeek?: true;
};

/** What a question is about when it names no time. */
export const EVER: Period = { name: { ar: 'من أول ما بدأت', en: 'Since you started' } };

/**
 * A piece of source for the RegExp constructors below, hence the doubled backslashes. They need
 * the u flag, or \p{L} loses its meaning.
 */
const LAST = '(?:اللي فات\\p{L}*|الماضي\\p{L}*|السابق\\p{L}*|المنصرم)';

/** Of two that a question names, the first here counts. "Last week" comes before "week". */
const NAMED_BY = {
  lastWeek: anyOf(/last week|past week/, new RegExp(`(?:ال)?اسبوع ${LAST}|الاسبوع القديم`, 'u')),
  lastMonth: anyOf(/last month|past month/, new RegExp(`(?:ال)?شهر ${LAST}`, 'u')),
  lastYear: anyOf(/last year/, new RegExp(`(?:ال)?(?:سنه|عام) ${LAST}`, 'u')),
  dayBeforeYesterday: /day before yesterday|اول (?:امبارح|مبارح|امس)/,
  yesterday: wordOf('yesterday', 'امبارح', 'مبارح', 'امس'),
  today: wordOf('today', 'النهارده', 'النهاردا', 'اليوم'),
  thisWeek: anyOf(/this week/, wordOf('الاسبوع', 'هالاسبوع'), /اسبوعي(?!\p{L})/u),
  thisMonth: anyOf(/this month/, wordOf('الشهر', 'هالشهر')),
  thisYear: anyOf(/this year/, wordOf('السنه', 'هالسنه', 'العام')),
};
/**
 * Taken from the patterns, so that periodsAt must return a period for every name that can match.
 */
type PeriodName = keyof typeof NAMED_BY;

type Calendar = Pick<AppState, 'timezone' | 'profile'>;

/**
 * Works out all periods from one "today" in the user's timezone. The profile goes to weekStartOf,
 * since not everyone's week starts on the same day.
 */
function periodsAt(now: string, { timezone, profile }: Calendar): Readonly<Record<PeriodName, Period>> {
  const today = localDay(now, timezone);
  const year = Number(today.slice(0, 4));
  const thisWeek = weekStartOf(today, profile);
  // The day before this week began. Asking for the start of its week gives the whole of last week,
  // with no count of seven here.
  const lastDay = shiftDate(thisWeek, -1);
  const firstOfMonth = `${today.slice(0, 7)}-01`;
  // One day before the 1st, which settles the length of the month and the step from January back
  // into December.
  const lastOfMonth = shiftDate(firstOfMonth, -1);
  // A single closed day: both ends are the same.
  const dayAgo = (days: number, ar: string, en: string): Period => {
    const day = shiftDate(today, -days);
    return { from: day, to: day, name: { ar, en } };
  };
  // Periods that are still running have no `to`; finished ones have both ends.
  return {
    lastWeek: {
      from: weekStartOf(lastDay, profile),
      to: lastDay,
      name: { ar: 'الأسبوع اللي فات', en: 'Last week' },
      isWeek: true,
    },
    lastMonth: {
      from: `${lastOfMonth.slice(0, 7)}-01`,
      to: lastOfMonth,
      name: { ar: 'الشهر اللي فات', en: 'Last month' },
    },
    lastYear: {
      from: `${year - 1}-01-01`,
      to: `${year - 1}-12-31`,
      name: { ar: 'السنة اللي فاتت', en: 'Last year' },
    },
    dayBeforeYesterday: dayAgo(2, 'أول امبارح', 'The day before yesterday'),
    yesterday: dayAgo(1, 'امبارح', 'Yesterday'),
    today: { from: today, name: { ar: 'النهارده', en: 'Today' } },
    thisWeek: { from: thisWeek, name: { ar: 'الأسبوع ده', en: 'This week' }, isWeek: true },
    thisMonth: { from: firstOfMonth, name: { ar: 'الشهر ده', en: 'This month' } },
    thisYear: { from: `${year}-01-01`, name: { ar: 'السنة دي', en: 'This year' } },
  };
}

/**
 * The order of the keys in NAMED_BY decides: the Arabic for "last week" contains that for "this
 * week", and "day before yesterday" contains "yesterday". Moving the shorter one up would take
 * over the longer one's questions.
 */
export function periodIn(text: string, now: string, calendar: Calendar): Period {
  const names = Object.keys(NAMED_BY) as PeriodName[];
  const named = names.find((name) => NAMED_BY[name].test(text));
  return named ? periodsAt(now, calendar)[named] : (lastWeekdayIn(text, now, calendar.timezone) ?? EVER);
}

const IS_PAST =
  /(?<!\p{L})(?:did|was|were|had|have|ate|trained|lifted)(?!\p{L})|(?<!\p{L})(?:عملت|لعبت|ا?كلت|ا?تمرنت|تدربت|شلت|رفعت|حرقت|سويت|كان)(?!\p{L})/u;
/** "How long did I train on Monday?": the last one that there was. */
function lastWeekdayIn(text: string, now: string, timezone: string): Period | undefined {
  // Without a verb of the past the index stays -1. No weekday has that place, so the name is
  // undefined and the function gives up.
  const weekday = IS_PAST.test(text) ? WEEKDAY_TERMS.findIndex((names) => names.test(text)) : -1;
  const name = WEEKDAY_TEXT[weekday];
  if (!name) return undefined;
  const today = localDay(now, timezone);
  // Counts back 0 to 6 days. Asked on weekday 3 about weekday 1 it goes back (3 − 1 + 7) % 7 = 2
  // days, about weekday 5 it goes back 5, and about weekday 3 it means today.
  const day = shiftDate(today, -((weekdayOf(today) - weekday + 7) % 7));
  return { from: day, to: day, name };
}

/** This week and the last one, or the months. */
export function periodsToCompare(question: string, now: string, calendar: Calendar): readonly Period[] {
  // The running period comes first and the finished one second.
  const { thisWeek, lastWeek, thisMonth, lastMonth } = periodsAt(now, calendar);
  return /month|شهر/.test(question) ? [thisMonth, lastMonth] : [thisWeek, lastWeek];
}

/** "What did I weigh 3 weeks ago?": what was true then, which the last entry up to that day tells. */
export function momentIn(text: string, now: string, timezone: string): Period | undefined {
  // English is tried before Arabic. A missing count means one.
  const { count = '1', unit = '', two } = AGO.exec(text)?.groups ?? ARABIC_AGO.exec(text)?.groups ?? {};
  const known = UNITS.find(({ words }) => words.test(unit));
  if (!known) return undefined;
  // The Arabic dual holds its number in the ending and has no digit, so it counts as 2.
  const times = two === undefined ? Number(count.replace(/^(?:an?|one)$/, '1')) : 2;
  // "3 weeks ago" ends 21 days back and starts 28 days back: one unit of room for an earlier
  // entry.
  const to = shiftDate(localDay(now, timezone), -times * known.days);
  const { ar, en } = dateLabel(to);
  return { from: shiftDate(to, -known.days), to, name: { ar: `حوالي ${ar}`, en: `Around ${en}` } };
}
const AGO = /(?<!\p{L})(?<count>\p{N}{1,2}|an?|one) (?<unit>week|month)s? (?:ago|back)(?!\p{L})/u;
const ARABIC_AGO =
  /(?<!\p{L})(?:من|قبل) (?:(?<count>\p{N}{1,2}) )?(?<unit>اسبوع|اسابيع|شهر|شهور|اشهر)(?<two>ين)?(?= *$|[؟?،,.]| (?:فات|كان|كم|كام))/u;
/**
 * A month is a flat 30 days here, so "2 months ago" is 60 days back and not the same day of the
 * month.
 */
const UNITS = [
  { words: /^week|سب[وا]/u, days: 7 },
  { words: /^month|شه/u, days: 30 },
] as const;

/**
 * An end that is missing lets the day pass on that side, so EVER holds all days.
 */
export const isWithin = (day: string, { from = '', to = day }: Period): boolean => day >= from && day <= to;
