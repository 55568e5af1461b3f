import { weekdayOf } from '@velmo/contracts';
import { WEEKDAY_TEXT } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';

/** Names the weekday of a date: "Tuesday", or "Tue" where seven stand side by side. */
export function useWeekdayNames() {
  const { locale, name } = useDisplay();
  const full = (day: string): string => {
    const weekday = WEEKDAY_TEXT[weekdayOf(day)];
    return weekday ? name(weekday) : day;
  };
  const short = (day: string): string =>
    locale === 'en' ? full(day).slice(0, 3) : full(day).replace(/^ال/, '');
  return { full, short };
}
