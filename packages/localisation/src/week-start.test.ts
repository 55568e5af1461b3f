import { expect, it } from 'vitest';
import { calendarWeekStart } from './week-start';

it.each([
  ['ar-EG', 'ar-EG', 6],
  ['ar', 'ar-SA', 0],
  ['ar', 'ar-AE', 1],
  ['en', 'en-US', 0],
  ['en', 'en-GB-u-ca-gregory', 1],
  ['en', 'dv-MV', 5],
  ['en', 'fa', 6],
  ['en', 'pt', 0],
  ['ar', 'ar', 6],
  ['en', 'en', 1],
  ['ar', 'arz', 6],
] as const)('%s as "%s" begins its weeks on day %i', (locale, tag, weekday) => {
  expect(calendarWeekStart(locale, tag)).toBe(weekday);
});
