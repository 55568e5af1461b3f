import { MS_PER_DAY } from '@velmo/contracts';

/** A Sunday, with which the week of a plan begins. */
const FIRST_SUNDAY_MS = Date.parse('2023-12-31');

/** The number of a day's week. It rises by one each Sunday, whatever the user has logged. */
export const weekNumber = (date: string): number =>
  Math.floor((Date.parse(date) - FIRST_SUNDAY_MS) / (7 * MS_PER_DAY));
