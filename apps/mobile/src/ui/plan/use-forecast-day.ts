import { dayOrUtcDay } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import type { WorkoutForecast } from '../../domain/training/plans/next-workout';
import { useAppState } from '../../store/app-context';
import { formatFullDay } from '../dates';
import { useNow } from '../use-now';

/** When the next workout is. Past midnight its day may have begun, and a date would look like that of the one just done. */
export function useForecastDay(forecast: WorkoutForecast | null): string | undefined {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const today = dayOrUtcDay(useNow(), timezone);
  if (!forecast) return undefined;
  const day = dayOrUtcDay(forecast.availableAt, timezone);
  return day === today
    ? text('النهارده، بعد ما تنام', "today, after you've slept")
    : formatFullDay(day, locale);
}
