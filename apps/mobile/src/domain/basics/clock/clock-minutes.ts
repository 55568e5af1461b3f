import { type AppLocale, arabicDigits, type LocalizedText } from '@velmo/contracts';
import { dateLocale, textSettings } from '@velmo/localisation';

// Times of day such as "18:05", and the minutes since midnight that they stand for.

export const MINUTES_PER_DAY = 24 * 60;
const QUARTER = 15;
const LAST_QUARTER = MINUTES_PER_DAY - QUARTER;

export function clockMinutes(clock: string): number {
  const [hours = 0, minutes = 0] = clock.split(':').map(Number);
  return hours * 60 + minutes;
}

/** The nearest quarter hour of the day. */
export const clockOf = (minutes: number): string =>
  clockText(Math.min(LAST_QUARTER, Math.max(0, Math.round(minutes / QUARTER) * QUARTER)));

/** The nearest quarter of the same hour. */
export function roundQuarter(clock: string): string {
  const [hours = 0, minutes = 0] = clock.split(':').map(Number);
  const hour = Math.min(23, Math.max(0, hours));
  return clockText(hour * 60 + Math.min(45, Math.round(minutes / QUARTER) * QUARTER));
}

/** "18:05" for a minute of the day. */
export function clockText(minutes: number): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
}

/** "6:00 PM" for "18:00", or "18:00" where the user's region writes so: as the screens write it. */
export function clockInWords(clock: string): LocalizedText {
  const minutes = clockMinutes(clock);
  const { locale } = textSettings();
  const hours = Math.floor(minutes / 60);
  const halfDay = `${hours % 12 || 12}:${clock.slice(-2)}`;
  const wholeDay = `${hours}:${clock.slice(-2)}`;
  const isMorning = minutes < MINUTES_PER_DAY / 2;
  return {
    ar: hasHalfDays(locale === 'en' ? 'ar-EG' : locale)
      ? `${arabicDigits(halfDay)} ${isMorning ? 'ص' : 'م'}`
      : arabicDigits(wholeDay),
    en: hasHalfDays('en') ? `${halfDay} ${isMorning ? 'AM' : 'PM'}` : wholeDay,
  };
}

/** By language tag: making a format takes a phone long. */
const halfDays = new Map<string, boolean>();

function hasHalfDays(locale: AppLocale): boolean {
  const tag = dateLocale(locale);
  const known = halfDays.get(tag);
  if (known !== undefined) return known;
  const evening = new Intl.DateTimeFormat(tag, { hour: 'numeric', minute: '2-digit', timeZone: 'UTC' });
  const isHalved = /\p{L}/u.test(evening.format(Date.UTC(2026, 0, 1, 18)));
  halfDays.set(tag, isHalved);
  return isHalved;
}

export type QuietHours = { readonly quietStart: string; readonly quietEnd: string };

/** Whether a minute of the day lies in the quiet hours, which may last over midnight. */
export function isQuiet(minute: number, { quietStart, quietEnd }: QuietHours): boolean {
  const start = clockMinutes(quietStart);
  const end = clockMinutes(quietEnd);
  return start > end ? minute >= start || minute < end : start <= minute && minute < end;
}
