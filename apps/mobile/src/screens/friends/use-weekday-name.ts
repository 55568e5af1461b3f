import { useDisplay } from '../../display/display-context';

/** The name of a weekday; 0 is Sunday. */
export function useWeekdayName(): (day: number) => string {
  const { text } = useDisplay();
  const names = [
    text('الحد', 'Sun'),
    text('الاتنين', 'Mon'),
    text('التلات', 'Tue'),
    text('الأربع', 'Wed'),
    text('الخميس', 'Thu'),
    text('الجمعة', 'Fri'),
    text('السبت', 'Sat'),
  ];
  return (day) => names[day] ?? '';
}
