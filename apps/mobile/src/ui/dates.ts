import { type AppLocale, dayInZone, isTimeZone, weekdayOf } from '@velmo/contracts';
import { dateLocale, toLocaleDigits } from '@velmo/localisation';
import { WEEKDAY_TEXT } from '@velmo/training-engine';
import { CITIES } from '../domain/guide/region/cities';

/** A moment, as an ISO text or in milliseconds. */
export type Instant = string | number;

/** "Tue, Feb 3, 7:30 PM" in a time zone. */
export function formatDateTime(instant: Instant, locale: AppLocale, timeZone: string): string {
  return format(new Date(instant), locale, 'dateTime', timeZone);
}

/** "Feb 3" in a time zone. */
export function formatDate(instant: Instant, locale: AppLocale, timeZone: string): string {
  return format(new Date(instant), locale, 'date', timeZone);
}

/** "Feb 3, 2026", for what may lie years back. */
export const formatWithYear = (instant: Instant, locale: AppLocale, timeZone: string): string =>
  format(new Date(instant), locale, 'withYear', timeZone);

/** "Tue, February 3 • 7:30 PM" in a time zone; in the phone's own where it doesn't know that one. */
export function formatDayAndClock(instant: Instant, locale: AppLocale, timeZone: string): string {
  const date = new Date(instant);
  const zone = isTimeZone(timeZone) ? timeZone : undefined;
  return `${format(date, locale, 'longDay', zone)} • ${format(date, locale, 'clock', zone)}`;
}

/** "Tue 6:00 PM". */
export const formatWeekdayClock = (instant: Instant, locale: AppLocale, timeZone: string): string =>
  format(new Date(instant), locale, 'weekdayClock', timeZone);

/** "Tue, Feb 3" for "2026-02-03". What is no calendar day comes back as it is. */
export function formatDayOnly(day: string, locale: AppLocale): string {
  const noon = utcInstant(day, '12:00');
  return noon === undefined ? day : format(new Date(noon), locale, 'day', 'UTC');
}

/** "7:30 PM" for "19:30". What is no clock time comes back as it is. */
export function formatClock(clock: string, locale: AppLocale): string {
  const [, hours, minutes] = /^(\d\d):(\d\d)$/.exec(clock) ?? [];
  if (hours === undefined || minutes === undefined) return clock;
  return format(new Date(Date.UTC(2026, 0, 1, Number(hours), Number(minutes))), locale, 'clock', 'UTC');
}

/** "March 2026" for "2026-03". */
export const formatMonth = (month: string, locale: AppLocale): string =>
  format(new Date(`${month}-01T12:00:00Z`), locale, 'month', 'UTC');

/** "Tuesday, March 3" for "2026-03-03". */
export const formatFullDay = (day: string, locale: AppLocale): string =>
  format(new Date(`${day}T12:00:00Z`), locale, 'fullDay', 'UTC');

/** "7:30 PM" in a time zone. */
export const formatTime = (instant: Instant, locale: AppLocale, timeZone: string): string =>
  format(new Date(instant), locale, 'clock', timeZone);

/** "1:15", or "1:02:05" from an hour on. */
export function durationClock(seconds: number, locale: AppLocale): string {
  const whole = Math.max(0, Math.floor(seconds));
  const hours = Math.floor(whole / 3600);
  const minutes = Math.floor((whole % 3600) / 60);
  const rest = [whole % 60];
  const [first, ...others] = hours > 0 ? [hours, minutes, ...rest] : [minutes, ...rest];
  return toLocaleDigits([first, ...others.map((part) => String(part).padStart(2, '0'))].join(':'), locale);
}

/** A time zone's name for the user: "Eastern European Time", "GMT+2" or "Cairo"; in Arabic its city, where that is known. */
export function timezoneLabel(timeZone: string, locale: AppLocale, moment: Instant = Date.now()): string {
  // An Arabic zone's own name begins with «توقيت», as the texts before it end.
  const city = locale === 'en' ? undefined : CITIES[timeZone]?.ar;
  return (
    city ||
    // The plain "long" is no more than an offset for Morocco or Jordan.
    zoneName(timeZone, locale, moment, 'longGeneric') ||
    zoneName(timeZone, locale, moment, 'long') ||
    zoneName(timeZone, locale, moment, 'shortOffset') ||
    timeZone.slice(timeZone.lastIndexOf('/') + 1).replaceAll('_', ' ')
  );
}

/** The instant at which UTC shows a day and a clock time, if there are such. */
export function utcInstant(day: string, clock: string): number | undefined {
  const instant = Date.parse(`${day}T${clock}:00Z`);
  if (Number.isNaN(instant)) return undefined;
  // Some engines take 30 February for a day in March.
  return new Date(instant).toISOString().startsWith(`${day}T${clock}`) ? instant : undefined;
}

/** A zone that this phone doesn't know gives way to UTC. */
export const knownZone = (timeZone: string): string => (isTimeZone(timeZone) ? timeZone : 'UTC');

const DAY = { weekday: 'short', month: 'short', day: 'numeric' } as const;
const CLOCK = { hour: 'numeric', minute: '2-digit' } as const;
const STYLES = {
  dateTime: { ...DAY, ...CLOCK },
  date: { month: 'short', day: 'numeric' },
  withYear: { year: 'numeric', month: 'short', day: 'numeric' },
  day: DAY,
  longDay: { ...DAY, month: 'long' },
  clock: CLOCK,
  weekdayClock: { weekday: 'short', ...CLOCK },
  month: { month: 'long', year: 'numeric' },
  fullDay: { weekday: 'long', month: 'long', day: 'numeric' },
} as const satisfies Record<string, Intl.DateTimeFormatOptions>;

/** Making one takes a phone long. */
const formatters = new Map<string, Intl.DateTimeFormat>();

function format(date: Date, locale: AppLocale, style: keyof typeof STYLES, timeZone?: string): string {
  if (Number.isNaN(date.getTime())) return '—';
  const tag = dateLocale(locale);
  const key = `${tag} ${style} ${timeZone}`;
  let formatter = formatters.get(key);
  if (!formatter) {
    const zone = timeZone === undefined ? {} : { timeZone: knownZone(timeZone) };
    formatter = new Intl.DateTimeFormat(tag, { ...STYLES[style], ...zone });
    // Some styles have "8:05" there, and others "08:05".
    if (formatter.resolvedOptions().hourCycle === 'h23')
      formatter = new Intl.DateTimeFormat(tag, { ...STYLES[style], hour: '2-digit', ...zone });
    formatters.set(key, formatter);
  }
  if (locale !== 'ar-EG' || !('weekday' in STYLES[style])) return formatter.format(date);
  const parts = formatter.formatToParts(date);
  return parts
    .map(({ type, value }) => (type === 'weekday' ? spokenWeekday(date, timeZone) : value))
    .join('');
}

/** The platform knows the days by their Standard Arabic names alone. */
function spokenWeekday(date: Date, timeZone?: string): string | undefined {
  const day = timeZone === undefined ? undefined : dayInZone(knownZone(timeZone), date.getTime());
  return WEEKDAY_TEXT[day === undefined ? date.getDay() : weekdayOf(day)]?.ar;
}

function zoneName(
  timeZone: string,
  locale: AppLocale,
  moment: Instant,
  timeZoneName: 'longGeneric' | 'long' | 'shortOffset',
): string | undefined {
  try {
    const parts = new Intl.DateTimeFormat(dateLocale(locale), { timeZone, timeZoneName }).formatToParts(
      new Date(moment),
    );
    return parts.find(({ type }) => type === 'timeZoneName')?.value;
  } catch {
    // The phone doesn't know the zone, or names zones in no such form.
    return undefined;
  }
}
