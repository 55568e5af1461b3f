import { normalizeSearch } from '@velmo/exercise-catalog';
import { entryText } from '@velmo/localisation';
import { localTimeOn } from '../../basics/clock/wall-clock';

/** Which of two numbers comes first in "05/06/2024". */
export type DateOrder = 'dayFirst' | 'monthFirst';

/** The instant that a date of another app or a sheet means, by the clocks of a zone; null when it is no date. */
export function parseLocalDate(text: string, timezone: string, order: DateOrder = 'dayFirst'): string | null {
  const written = plainDate(text);
  const instantMs = ZONED.test(written) ? Date.parse(zonedText(written)) : Number.NaN;
  if (!Number.isNaN(instantMs)) return new Date(instantMs).toISOString();
  for (const { pattern, dayOf } of FORMS) {
    const [date, one = '', two = '', three = ''] = pattern.exec(written) ?? [];
    if (date === undefined) continue;
    const day = dayOf([one, two, three], order);
    if (day) return placed(day, clockOf(written.slice(date.length)), timezone);
  }
  return null;
}

/**
 * In which order a sheet writes its dates. One that can only be read month first may be a slip; with a second one it is
 * the sheet's way.
 */
export function dateOrderOf(dates: Iterable<string>): DateOrder {
  let monthFirst = 0;
  for (const date of dates) {
    const [, first, second] = SLASHED.exec(plainDate(date)) ?? [];
    if (Number(first) > 12) return 'dayFirst';
    if (Number(second) > 12) monthFirst += 1;
  }
  return monthFirst > 1 ? 'monthFirst' : 'dayFirst';
}

/** Arabic dates have digits of their own, and signs between them that only turn the writing. */
const plainDate = (text: string): string => entryText(text.replace(/[\u200e\u200f\u061c]/g, '')).trim();

const ZONED = /^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d(\.\d+)?)?(z|[+-]\d\d:?\d\d)$/i;

/** Engines agree only on "Z" and on offsets with a colon. */
const zonedText = (text: string): string => text.toUpperCase().replace(/([+-]\d\d)(\d\d)$/, '$1:$2');

type Parts = readonly [string, string, string];

const SLASHED = /^(\d{1,2})\/(\d{1,2})\/(\d{4})/;
const FORMS: readonly {
  readonly pattern: RegExp;
  readonly dayOf: (parts: Parts, order: DateOrder) => string | undefined;
}[] = [
  { pattern: /^(\d{4})-(\d\d)-(\d\d)/, dayOf: ([year, month, date]) => isoDay(year, month, date) },
  {
    pattern: /^(\d{1,2}) ([^\s\d,/-]{3,}) (\d{4})/,
    dayOf: ([date, month, year]) => namedDay(year, month, date),
  },
  {
    pattern: /^([^\s\d,/-]{3,}) (\d{1,2}),? (\d{4})/,
    dayOf: ([month, date, year]) => namedDay(year, month, date),
  },
  {
    pattern: SLASHED,
    dayOf: ([first, second, year], order) =>
      order === 'monthFirst' ? isoDay(year, first, second) : isoDay(year, second, first),
  },
];

const isoDay = (year: string, month: string, date: string): string =>
  `${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`;

/** The first letters of each month, as search folds them. */
const MONTHS: readonly string[] = [
  'jan feb mar apr may jun jul aug sep oct nov dec',
  'ينا فبر مار ابر ماي يون يول اغس سبت اكت نوف ديس',
].flatMap((names) => names.split(' '));

function namedDay(year: string, month: string, date: string): string | undefined {
  const place = MONTHS.indexOf(normalizeSearch(month).slice(0, 3));
  return place < 0 ? undefined : isoDay(year, String((place % 12) + 1), date);
}

/** Of what stands behind a date. A day without a time was trained at noon, as far as anyone knows. */
function clockOf(text: string): string {
  const [, hour, minute, half] =
    /^(?:[,،]? |T)(\d{1,2}):(\d\d)(?::\d\d)?\s*([ap]\.?m|[صم])?/i.exec(text) ?? [];
  if (hour === undefined) return '12:00';
  const hours = half === undefined ? Number(hour) : (Number(hour) % 12) + (/^[pم]/i.test(half) ? 12 : 0);
  return `${String(hours).padStart(2, '0')}:${minute}`;
}

function placed(day: string, clock: string, timezone: string): string | null {
  try {
    return localTimeOn(day, timezone, clock);
  } catch {
    // The calendar has no such day, or the day no such time.
    return null;
  }
}
