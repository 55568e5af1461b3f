import { type AppLocale, isTimeZone, shiftDate } from '@velmo/contracts';
import { localized } from '@velmo/localisation';
import type { MealEntry } from '@velmo/nutrition';
import { formatDayOnly, formatTime } from '../dates';

/** "Today", "Yesterday" or "Tue, Feb 3". */
export function dayLabel(day: string, today: string, locale: AppLocale): string {
  if (day === today) return localized('النهارده', 'Today', locale);
  if (day === shiftDate(today, -1)) return localized('امبارح', 'Yesterday', locale);
  return formatDayOnly(day, locale);
}

/** The same, with "Tomorrow" for whom may plan ahead. */
export function dayName(day: string, today: string, locale: AppLocale): string {
  if (day !== shiftDate(today, 1)) return dayLabel(day, today, locale);
  return localized('بكرة', 'Tomorrow', locale);
}

/** "8:20 AM", by the clocks of where the meal was eaten; nothing where that isn't known. */
export function mealTime({ occurredAt, localTimeZone }: MealEntry, locale: AppLocale): string {
  if (!isTimeZone(localTimeZone)) return '';
  const time = formatTime(occurredAt, locale, localTimeZone);
  // What is logged for another day stands at its noon.
  const isPlaceholder = Date.parse(occurredAt) % 60_000 === 0 && time === formatTime(NOON, locale, 'UTC');
  return isPlaceholder ? '' : time;
}

const NOON = '2026-01-01T12:00:00.000Z';
