import { type CareCheckIn, dayOrUtcDay, shiftDate, type Weeks, weekStartOf } from '@velmo/contracts';
import { DAY_MS, round1 } from '../basics/numbers';
import { painReports } from './check-ins';

/** How pain at rest, as reported before sessions, has moved. */
export type CarePainTrend = {
  /** The mean of each week, oldest first; null where nothing was reported. */
  readonly weekly: readonly (number | null)[];
  /** The reports of the whole period. */
  readonly sessions: number;
  /** The means of the first and the last three reports. */
  readonly firstAvg: number | null;
  readonly lastAvg: number | null;
  readonly direction: 'better' | 'worse' | 'same' | 'unknown';
};

/** What a direction takes. */
const MIN_REPORTS = 4;
const MIN_SPAN_DAYS = 7;

export function carePainTrend({
  checkIns,
  now,
  weeks = 6,
  profile = { timezone: 'UTC' },
}: {
  readonly checkIns?: readonly CareCheckIn[] | undefined;
  readonly now: string;
  readonly weeks?: number;
  /** Where the user is, and the weekday with which weeks begin there. */
  readonly profile?: Weeks & { readonly timezone: string };
}): CarePainTrend {
  const weekOf = (atUtc: string) => weekStartOf(dayOrUtcDay(atUtc, profile.timezone), profile);
  const starts = [weekOf(now)];
  while (starts.length < weeks) starts.unshift(weekStartOf(shiftDate(starts[0] ?? now, -1), profile));
  const reports = painReports(checkIns).filter(
    ({ atUtc }) => Date.parse(atUtc) <= Date.parse(now) && starts.includes(weekOf(atUtc)),
  );
  const weekly = starts.map((start) =>
    meanRestingPain(reports.filter(({ atUtc }) => weekOf(atUtc) === start)),
  );
  const firstAvg = meanRestingPain(reports.slice(0, 3));
  const lastAvg = meanRestingPain(reports.slice(-3));
  const direction = hasTrend(reports) ? directionOf(firstAvg ?? 0, lastAvg ?? 0) : 'unknown';
  return { weekly, sessions: reports.length, firstAvg, lastAvg, direction };
}

/** To one decimal; null without any report. */
export function meanRestingPain(reports: readonly CareCheckIn[]): number | null {
  if (reports.length === 0) return null;
  return round1(reports.reduce((sum, { painBefore }) => sum + painBefore, 0) / reports.length);
}

function hasTrend(reports: readonly CareCheckIn[]): boolean {
  const [first, last] = [reports[0], reports.at(-1)];
  if (!first || !last || reports.length < MIN_REPORTS) return false;
  return Date.parse(last.atUtc) - Date.parse(first.atUtc) >= MIN_SPAN_DAYS * DAY_MS;
}

/** Compares in tenths, which binary fractions would miss by a hair. */
function directionOf(firstAvg: number, lastAvg: number): CarePainTrend['direction'] {
  const [first, last] = [Math.round(firstAvg * 10), Math.round(lastAvg * 10)];
  const drop = first - last;
  if (drop >= 20 || (first >= 30 && drop >= 10 && last * 10 <= first * 7)) return 'better';
  return drop <= -20 ? 'worse' : 'same';
}
