import { useDisplay } from '../../display/display-context';
import { weekdayName } from '../../domain/training/week/adherence';

/** The name of a weekday; 0 is Sunday. */
export function useWeekdayName(): (day: number) => string {
  const { locale, name, text } = useDisplay();
  const names = [
    text('الحد', 'Sun'),
    text('الاتنين', 'Mon'),
    text('التلات', 'Tue'),
    text('الأربع', 'Wed'),
    text('الخميس', 'Thu'),
    text('الجمعة', 'Fri'),
    text('السبت', 'Sat'),
  ];
  // The short English names stand for other Arabic ones too.
  return (day) => (locale === 'ar' ? name(weekdayName(day)) : (names[day] ?? ''));
}
