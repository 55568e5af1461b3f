import { type CareCheckIn, type CareSummary, MS_PER_DAY, sum } from '@velmo/contracts';
import { careRedFlagActive } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

const MOST_SESSIONS = 50;
const TREND_DAYS = 28;
const RECENT = 3;

type CareState = Pick<AppState, 'sessions' | 'careCheckIns' | 'profile' | 'feedbackReportedAtUtc'>;

/** What people who help with the user's care may know, before the server cuts it to what each of them may see. */
export function careSummaryFor(state: CareState, now: string): CareSummary {
  const { careCheckIns = [], profile, feedbackReportedAtUtc } = state;
  const { careMode } = profile;
  const nowMs = Date.parse(now);
  const isPast = (atUtc: string) => Date.parse(atUtc) <= nowMs;
  const finished = state.sessions.flatMap(({ status, finishedAt, plan }) =>
    status === 'completed' && finishedAt && isPast(finishedAt) ? [{ finishedAt, focus: plan.focus }] : [],
  );
  const thisWeek = finished.filter(({ finishedAt }) => Date.parse(finishedAt) > nowMs - 7 * MS_PER_DAY);
  const redFlag = careMode !== undefined && careRedFlagActive(careMode, careCheckIns);
  const redFlagTimes = careCheckIns.flatMap(({ atUtc, redFlag: isRed }) =>
    isRed && Date.parse(atUtc) > Date.parse(careMode?.screenedAtUtc ?? '') ? [atUtc] : [],
  );
  const checkInTimes = [...careCheckIns.map(({ atUtc }) => atUtc), feedbackReportedAtUtc ?? ''];
  return {
    lastActiveAt: latest(finished.map(({ finishedAt }) => finishedAt)),
    sessionsThisWeek: Math.min(MOST_SESSIONS, thisWeek.length),
    careSessionsThisWeek: Math.min(MOST_SESSIONS, thisWeek.filter(({ focus }) => focus === 'care').length),
    painTrend: carePainTrend(careCheckIns, now),
    redFlag,
    redFlagAt: redFlag ? latest(redFlagTimes) : null,
    lastCheckInAt: latest(checkInTimes.filter(isPast)),
  };
}

/** The same text for the same summary, so that only a changed one is sent. */
export const careSummaryKey = (summary: CareSummary): string =>
  JSON.stringify([
    summary.lastActiveAt,
    summary.sessionsThisWeek,
    summary.careSessionsThisWeek,
    summary.painTrend,
    summary.redFlag,
    summary.redFlagAt,
    summary.lastCheckInAt ?? null,
  ]);

/**
 * Whether the pain before the last three sessions was another than before those ahead of them. A warning sign comes
 * without a pain.
 */
export function carePainTrend(
  checkIns: readonly CareCheckIn[] | undefined,
  now: string,
): CareSummary['painTrend'] {
  const nowMs = Date.parse(now);
  const pains = (checkIns ?? [])
    .filter(({ redFlag }) => !redFlag)
    .map(({ atUtc, painBefore }) => ({ atMs: Date.parse(atUtc), painBefore }))
    .filter(({ atMs }) => atMs <= nowMs && atMs >= nowMs - TREND_DAYS * MS_PER_DAY)
    .sort((a, b) => a.atMs - b.atMs)
    .map(({ painBefore }) => painBefore);
  if (pains.length <= RECENT) return null;
  const recent = pains.slice(-RECENT);
  const earlier = pains.slice(-2 * RECENT, -RECENT);
  // Both means in whole numbers, since thirds would miss the bound by a hair.
  const change = sum(recent) * earlier.length - sum(earlier) * recent.length;
  const bound = recent.length * earlier.length;
  if (change <= -bound) return 'better';
  return change >= bound ? 'worse' : 'same';
}

const latest = (times: readonly string[]): string | null =>
  times.reduce<string | null>((last, time) => (last === null || time > last ? time : last), null);
