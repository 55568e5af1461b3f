/*
 * Turns an instant into the weekday and date that the user's time zone shows at that moment, in
 * Arabic and English.
 */
import { dayOrUtcDay, type LocalizedText, weekdayOf } from '@velmo/contracts';
import { WEEKDAY_TEXT } from '@velmo/training-engine';

const DAY_AND_MONTH = { day: 'numeric', month: 'long', timeZone: 'UTC' } as const;

/** "Sunday, March 8": the day that the user's clocks show at an instant. */
export function dayLabel(instant: string, timezone: string): LocalizedText {
  const day = dayOrUtcDay(instant, timezone);
  // The formatter also works in UTC, so from noon it can't slip to a neighbouring date.
  const noon = new Date(`${day}T12:00:00.000Z`);
  const weekday = WEEKDAY_TEXT[weekdayOf(day)];
  const dateIn = (tag: string) => new Intl.DateTimeFormat(tag, DAY_AND_MONTH).format(noon);
  return {
    ar: `${weekday?.ar} ${dateIn('ar-EG-u-ca-gregory-nu-arab')}`,
    en: `${weekday?.en}, ${dateIn('en')}`,
  };
}
