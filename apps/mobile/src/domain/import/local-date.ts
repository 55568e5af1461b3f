import { normalizeSearch } from '@velmo/exercise-catalog';
import { entryText } from '@velmo/localisation';
import { localTimeOn } from '../notices/wall-clock';

/** Which of two numbers comes first in "05/06/2024". */
export type DateOrder = 'dayFirst' | 'monthFirst';

/** The instant that a date of another app or a sheet means, by the clocks of a zone; null when it is no date. */
export function parseLocalDate(text: string, timezone: string, order: DateOrder = 'dayFirst'): string | null {
  const written = plainDate(text);
  const instant = ZONED.test(written) ? Date.parse(zonedText(written)) : Number.NaN;
  if (!Number.isNaN(instant)) return new Date(instant).toISOString();
  for (const { pattern, day } of FORMS) {
    const { groups } = pattern.exec(written) ?? {};
    const found = groups && day(groups, order);
    if (found) return placed(found, clockOf(groups), timezone);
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
    const { first, second } = SLASHED.exec(plainDate(date))?.groups ?? {};
    if (Number(first) > 12) return 'dayFirst';
    if (Number(second) > 12) monthFirst += 1;
  }
  return monthFirst > 1 ? 'monthFirst' : 'dayFirst';
}

/** Arabic dates have digits of their own, and signs between them that only turn the writing. */
const plainDate = (text: string): string => entryText(text.replace(/[\u200e\u200f\u061c]/g, '')).trim();

type Groups = Readonly<Record<string, string | undefined>>;

const ZONED = /^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d(\.\d+)?)?(z|[+-]\d\d:?\d\d)$/i;

/** Engines agree only on "Z" and on offsets with a colon. */
const zonedText = (text: string): string => text.toUpperCase().replace(/([+-]\d\d)(\d\d)$/, '$1:$2');

const TIME = String.raw`(?<hour>\d{1,2}):(?<minute>\d\d)(?::\d\d)?(?:\s*(?<half>[ap]\.?m|[صم]))?`;
const SLASHED = new RegExp(
  String.raw`^(?<first>\d{1,2})/(?<second>\d{1,2})/(?<year>\d{4})(?:[,،]? ${TIME})?`,
  'i',
);

/** The first letters of each month, as search folds them. */
const MONTHS: readonly string[] = [
  'jan feb mar apr may jun jul aug sep oct nov dec',
  'ينا فبر مار ابر ماي يون يول اغس سبت اكت نوف ديس',
].flatMap((names) => names.split(' '));
const MONTH = String.raw`(?<month>[^\s\d,/-]{3,})`;

const namedDay = ({ year, month = '', date }: Groups): string | undefined => {
  const place = MONTHS.indexOf(normalizeSearch(month).slice(0, 3));
  return place < 0 ? undefined : dayOf(year, String((place % 12) + 1), date);
};

const FORMS: readonly {
  readonly pattern: RegExp;
  readonly day: (groups: Groups, order: DateOrder) => string | undefined;
}[] = [
  {
    pattern: new RegExp(String.raw`^(?<year>\d{4})-(?<month>\d\d)-(?<date>\d\d)(?:[ T]${TIME})?`, 'i'),
    day: ({ year, month, date }) => dayOf(year, month, date),
  },
  {
    pattern: new RegExp(String.raw`^(?<date>\d{1,2}) ${MONTH} (?<year>\d{4})(?:[,،]? ${TIME})?`, 'i'),
    day: namedDay,
  },
  {
    pattern: new RegExp(String.raw`^${MONTH} (?<date>\d{1,2}),? (?<year>\d{4})(?:[,،]? ${TIME})?`, 'i'),
    day: namedDay,
  },
  {
    pattern: SLASHED,
    day: ({ first, second, year }, order) =>
      order === 'monthFirst' ? dayOf(year, first, second) : dayOf(year, second, first),
  },
];

const dayOf = (year = '', month = '', date = ''): string =>
  `${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`;

/** A day without a time was trained at noon, as far as anyone knows. */
function clockOf({ hour, minute, half }: Groups): string {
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
