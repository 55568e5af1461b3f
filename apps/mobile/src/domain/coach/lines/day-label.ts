/*
 * Writes a calendar day in Arabic and English, with the weekday from a table and the date from
 * `Intl`.
 */
import { dayOrUtcDay, type LocalizedText, weekdayOf } from '@velmo/contracts';
import { WEEKDAY_TEXT } from '@velmo/training-engine';

const DAY_AND_MONTH = { day: 'numeric', month: 'long', timeZone: 'UTC' } as const;

/** "Sunday, March 8": the day that the user's clocks show at an instant. */
export function dayLabel(instant: string, timezone: string): LocalizedText {
  const day = dayOrUtcDay(instant, timezone);
  const weekday = WEEKDAY_TEXT[weekdayOf(day)];
  const date = dateLabel(day);
  return { ar: `${weekday?.ar} ${date.ar}`, en: `${weekday?.en}, ${date.en}` };
}

/** "March 8". */
export function dateLabel(day: string): LocalizedText {
  // The day is already the user's own, so it's both built and formatted in UTC. The device's
  // timezone can't move it to a neighbouring date.
  const noon = new Date(`${day}T12:00:00.000Z`);
  const dateIn = (tag: string) => new Intl.DateTimeFormat(tag, DAY_AND_MONTH).format(noon);
  // The Arabic tag asks for the Gregorian calendar and Arabic-Indic digits outright instead of
  // relying on the locale's defaults.
  return { ar: dateIn('ar-EG-u-ca-gregory-nu-arab'), en: dateIn('en') };
}
