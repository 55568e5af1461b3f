import { MS_PER_DAY } from '@velmo/contracts';

const WINDOW_MS = 84 * MS_PER_DAY;
const MOST_WEEKS = 12;

/** What a trainer sees of weeks is younger than this moment. */
export const summaryStartMs = (nowMs: number): number => nowMs - WINDOW_MS;

/** The last weeks that have something, the oldest first. */
export const lastWeeks = <Value>(byWeek: ReadonlyMap<string, Value>): [week: string, value: Value][] =>
  [...byWeek].sort(([a], [b]) => (a < b ? -1 : 1)).slice(-MOST_WEEKS);
