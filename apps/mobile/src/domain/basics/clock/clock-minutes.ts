import { arabicDigits, type LocalizedText } from '@velmo/contracts';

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

/** "6:00 PM" for "18:00", as the screens write it. */
export function clockInWords(clock: string): LocalizedText {
  const minutes = clockMinutes(clock);
  const time = `${Math.floor(minutes / 60) % 12 || 12}:${clock.slice(-2)}`;
  const isMorning = minutes < MINUTES_PER_DAY / 2;
  return { ar: `${arabicDigits(time)} ${isMorning ? 'ص' : 'م'}`, en: `${time} ${isMorning ? 'AM' : 'PM'}` };
}

export type QuietHours = { readonly quietStart: string; readonly quietEnd: string };

/** Whether a minute of the day lies in the quiet hours, which may last over midnight. */
export function isQuiet(minute: number, { quietStart, quietEnd }: QuietHours): boolean {
  const start = clockMinutes(quietStart);
  const end = clockMinutes(quietEnd);
  return start > end ? minute >= start || minute < end : start <= minute && minute < end;
}
