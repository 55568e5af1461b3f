import { dayOrUtcDay } from '../basics/days';
import { DAY_MS } from '../basics/numbers';
import { pelvicLevel } from './levels';
import type { PelvicFloorSettings } from './pelvic-settings';
import type { PelvicFloorRating, PelvicFloorSession } from './practice-log';

const REVIEW_AFTER_DAYS = 84;

type Sessions = readonly PelvicFloorSession[];

export function pelvicSetsToday(sessions: Sessions = [], now: string, timezone: string): number {
  const today = dayOrUtcDay(now, timezone);
  return sessions.filter(({ completedAtUtc }) => dayOrUtcDay(completedAtUtc, timezone) === today).length;
}

/** On how many of the last seven calendar days, today among them, a set was done. */
export function pelvicDaysThisWeek(sessions: Sessions = [], now: string, timezone: string): number {
  const today = Date.parse(dayOrUtcDay(now, timezone));
  const practised = daysOf(sessions, timezone);
  return [0, 1, 2, 3, 4, 5, 6].filter((daysAgo) =>
    practised.has(new Date(today - daysAgo * DAY_MS).toISOString().slice(0, 10)),
  ).length;
}

/** Whether the sets since the last change of level call for a harder or an easier one. */
export function pelvicLevelSuggestion(
  settings: Pick<PelvicFloorSettings, 'level' | 'focus' | 'levelChangedAtUtc'>,
  sessions: Sessions = [],
  timezone: string,
): 'up' | 'down' | undefined {
  if (settings.focus !== 'strength') return undefined;
  const { level } = pelvicLevel(settings.level);
  const since = settings.levelChangedAtUtc ? Date.parse(settings.levelChangedAtUtc) : 0;
  const relevant = sessions.filter(
    (session) => isStrengthAt(level, session) && Date.parse(session.completedAtUtc) >= since,
  );
  const ratings = relevant.flatMap(({ rating }) => rating ?? []);
  if (level > 1 && endsWith(ratings, 'hard', 2)) return 'down';
  const isSettled = relevant.length >= 9 && daysOf(relevant, timezone).size >= 5;
  return level < 5 && isSettled && endsWith(ratings, 'easy', 3) ? 'up' : undefined;
}

/** Whether the practice has gone on for so long that lasting leaks deserve a professional's look. */
export function pelvicReviewDue(sessions: Sessions = [], now: string): boolean {
  const latestStart = Date.parse(now) - REVIEW_AFTER_DAYS * DAY_MS;
  return sessions.some(({ completedAtUtc }) => Date.parse(completedAtUtc) <= latestStart);
}

/** The first sets ever logged carry neither level nor focus. */
const isStrengthAt = (
  wanted: number,
  { level = 1, focus = 'strength' }: Partial<PelvicFloorSession>,
): boolean => level === wanted && focus === 'strength';

const endsWith = (ratings: readonly PelvicFloorRating[], rating: PelvicFloorRating, times: number): boolean =>
  ratings.length >= times && ratings.slice(-times).every((each) => each === rating);

const daysOf = (sessions: Sessions, timezone: string): ReadonlySet<string> =>
  new Set(sessions.map(({ completedAtUtc }) => dayOrUtcDay(completedAtUtc, timezone)));
