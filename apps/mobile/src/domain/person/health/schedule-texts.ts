/*
 * Puts the days, durations and training times of a fasting schedule into words, in Arabic and
 * English. Both languages are built side by side and localized picks one at the end.
 * spokenDuration and trainingTimeHint share durationText, so a length reads the same in both. Text
 * that is still being typed is checked first: a bad day comes back unchanged, a bad time gives no
 * hint.
 */
import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { countMessage, localized, number } from '@velmo/localisation';
import type { RamadanSettings } from '../../../state/records/ramadan-settings';
import { minutesAfter, validDate, validTime } from './schedule-times';

/** "8 Feb". What is no day comes back as it is. */
export function formatDay(day: string, locale: AppLocale): string {
  if (!validDate(day)) return day;
  // Number drops the leading zero, so "08" is written as 8.
  const [month, date] = [Number(day.slice(5, 7)), Number(day.slice(8))];
  // validDate has let through only months 1 to 12, so the empty names merely satisfy the type.
  const { ar, en } = MONTHS[month - 1] ?? { ar: '', en: '' };
  return localized(`${number(date, 'ar-EG')} ${ar}`, `${date} ${en}`, locale);
}

/** "1 h 30 min"; in Arabic as one says it: "ساعة ونص". */
export const spokenDuration = (minutes: number, locale: AppLocale): string => {
  const { ar, en } = durationText(minutes);
  return localized(ar, en, locale);
};

/** Where the training lies between iftar and the next one; nothing while a time isn't one. */
export function trainingTimeHint(
  { iftarTime, suhoorTime, trainingTime }: Pick<RamadanSettings, 'iftarTime' | 'suhoorTime' | 'trainingTime'>,
  locale: AppLocale,
): string | undefined {
  if (![iftarTime, suhoorTime, trainingTime].every(validTime)) return undefined;
  const after = minutesAfter(iftarTime, trainingTime);
  if (after === 0) return localized('مع الفطار', 'At iftar', locale);
  // With iftar at 18:00 and suhoor at 04:00 the open window is 600 minutes. Training at 20:00 is
  // 120 after iftar and inside it; training at 04:00 is at 600, no longer less, and counts as
  // fasting.
  if (after < minutesAfter(iftarTime, suhoorTime)) {
    const { ar, en } = durationText(after);
    return localized(`بعد الفطار ${by(ar)}`, `${en} after iftar`, locale);
  }
  // Counts forward to the next iftar, across midnight if need be: from 04:00 to 18:00 is 14 h.
  const { ar, en } = durationText(minutesAfter(trainingTime, iftarTime));
  return localized(`قبل الفطار ${by(ar)} (وانت صايم)`, `${en} before iftar (while fasting)`, locale);
}

function durationText(minutes: number): LocalizedText {
  const [hours, rest] = [Math.floor(minutes / 60), minutes % 60];
  if (hours === 0)
    return { ar: rest === 0 ? '٠ دقيقة' : countMessage('minutes', rest, 'ar-EG'), en: `${rest} min` };
  const whole = { ar: countMessage('hours', hours, 'ar-EG'), en: `${hours} h` };
  if (rest === 0) return whole;
  // Quarter and half are used only after whole hours: 75 minutes ends in "ربع", while 30 alone
  // stays a count of minutes.
  const part = SPOKEN_PARTS[rest] ?? countMessage('minutes', rest, 'ar-EG');
  return { ar: `${whole.ar} و${part}`, en: `${whole.en} ${rest} min` };
}

const SPOKEN_PARTS: Readonly<Record<number, string>> = { 15: 'ربع', 30: 'نص' };

/**
 * In calendar order, as formatDay looks a month up by its number less one.
 */
const MONTHS = [
  { ar: 'يناير', en: 'Jan' },
  { ar: 'فبراير', en: 'Feb' },
  { ar: 'مارس', en: 'Mar' },
  { ar: 'أبريل', en: 'Apr' },
  { ar: 'مايو', en: 'May' },
  { ar: 'يونيو', en: 'Jun' },
  { ar: 'يوليو', en: 'Jul' },
  { ar: 'أغسطس', en: 'Aug' },
  { ar: 'سبتمبر', en: 'Sep' },
  { ar: 'أكتوبر', en: 'Oct' },
  { ar: 'نوفمبر', en: 'Nov' },
  { ar: 'ديسمبر', en: 'Dec' },
] as const;

/** "By" is written on to a word, and keeps its stroke before a figure. */
const by = (duration: string): string => (/^\p{Nd}/u.test(duration) ? `بـ${duration}` : `ب${duration}`);
