import { weekdayOf } from '@velmo/contracts';
import { DAY_MS } from '../basics/numbers';

/** A Sunday, with which the week of a plan begins. */
const FIRST_SUNDAY_MS = Date.parse('2023-12-31');

/** The number of a day's week. It rises by one each Sunday, whatever the user has logged. */
export const weekNumber = (date: string): number =>
  Math.floor((Date.parse(date) - FIRST_SUNDAY_MS) / (7 * DAY_MS));

/** Which of the user's training days of a week a date is, from 0; a day off counts as the next one. */
export const trainingDayOfWeek = (date: string, weekdays: readonly number[]): number =>
  weekdays.filter((weekday) => weekday < weekdayOf(date)).length;

/** A number that rises by one from one training day to the next. */
export const trainingDayNumber = (date: string, weekdays: readonly number[]): number =>
  weekNumber(date) * Math.max(1, weekdays.length) + trainingDayOfWeek(date, weekdays);
