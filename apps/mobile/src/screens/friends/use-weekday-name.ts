import { useDisplay } from '../../display/display-context';

/** The name of a weekday; 0 is Sunday. */
export function useWeekdayName(): (day: number) => string {
  const { text } = useDisplay();
  const names = [
    text('الأحد', 'Sun'),
    text('الإثنين', 'Mon'),
    text('الثلاثاء', 'Tue'),
    text('الأربعاء', 'Wed'),
    text('الخميس', 'Thu'),
    text('الجمعة', 'Fri'),
    text('السبت', 'Sat'),
  ];
  return (day) => names[day] ?? '';
}
