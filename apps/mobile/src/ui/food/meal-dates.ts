import { type AppLocale, isTimeZone, shiftDate } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import { formatDayOnly, formatTime } from '../dates';

/** "Today", "Yesterday" or "Tue, Feb 3". */
export function dayLabel(day: string, today: string, locale: AppLocale): string {
  const isEnglish = locale === 'en';
  if (day === today) return isEnglish ? 'Today' : 'النهارده';
  if (day === shiftDate(today, -1)) return isEnglish ? 'Yesterday' : 'امبارح';
  return formatDayOnly(day, locale);
}

/** The same, with "Tomorrow" for whom may plan ahead. */
export function dayName(day: string, today: string, locale: AppLocale): string {
  if (day !== shiftDate(today, 1)) return dayLabel(day, today, locale);
  return locale === 'en' ? 'Tomorrow' : 'بكرة';
}

/** "8:20 AM", by the clocks of where the meal was eaten; nothing where that isn't known here. */
export const mealTime = ({ occurredAt, localTimeZone }: MealEntry, locale: AppLocale): string =>
  isTimeZone(localTimeZone) ? formatTime(occurredAt, locale, localTimeZone) : '';
