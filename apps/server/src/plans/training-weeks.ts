import { MS_PER_DAY } from '@velmo/contracts';

/** A Monday, from which weeks are counted. */
const FIRST_MONDAY_MS = Date.parse('2024-01-01');

/** The number of a day's week. It rises by one each Monday, whatever the user has logged. */
export const weekNumber = (date: string): number =>
  Math.floor((Date.parse(date) - FIRST_MONDAY_MS) / (7 * MS_PER_DAY));
