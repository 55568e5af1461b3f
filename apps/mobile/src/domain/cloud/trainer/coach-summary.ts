/*
 * Turns the state of the app into the few numbers that a trainer sees, one section for each scope
 * that is shared. Sessions are first reduced to the finished ones, which the workout and care
 * sections then count by windows that end now. Strength and nutrition are worked out in modules of
 * their own, and weights are averaged by week here. The key is a digest of the sections in a fixed
 * order, with null for a missing one and without the time of making, so equal content gives an
 * equal key.
 */
import {
  COACH_SCOPE_KEYS,
  type CoachClientSummary,
  type CoachScopes,
  clamp,
  groupBy,
  MS_PER_DAY,
  MS_PER_MINUTE,
  mean,
  mondayOf,
  round1,
} from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { Targeted } from '../../nutrition/targets/planned-targets';
import { dayWeighed } from '../../person/body/weight-log';
import { finishedSessions } from '../../progress/strength/lift-assessments';
import { carePainTrend } from '../community/care-summary';
import { digest } from '../digest';
import { nutritionSummary } from './nutrition-summary';
import { strengthSummary } from './strength-summary';
import { lastWeeks, summaryStartMs } from './summary-weeks';

/**
 * Exclusive: a workout of exactly 600 minutes already stays out of the mean length.
 */
const LONGEST_MINUTES = 600;

type Section<Key extends keyof CoachScopes> = NonNullable<CoachClientSummary[Key]>;

/** What of the state a summary is made of. */
export type SummaryState = Pick<
  AppState,
  | 'sessions'
  | 'sets'
  | 'bodyweights'
  | 'meals'
  | 'targets'
  | 'careCheckIns'
  | 'profile'
  | 'nutritionEnabled'
  | 'timezone'
> &
  Targeted;

/** What a trainer may see of the user's weeks: only what the user shares with them is looked at. */
export function coachSummaryFor(
  state: SummaryState,
  scopes: CoachScopes,
  generatedAt: string,
): CoachClientSummary {
  const nowMs = Date.parse(generatedAt);
  const finished = finishedSessions(state.sessions, generatedAt);
  return {
    generatedAt,
    ...(scopes.workouts && { workouts: workoutsSummary(finished, state.profile.daysPerWeek, nowMs) }),
    ...(scopes.strength && { strength: strengthSummary(state, nowMs) }),
    ...(scopes.bodyWeight && { bodyWeight: bodyWeightSummary(state, nowMs) }),
    ...(scopes.nutrition && { nutrition: nutritionSummary(state, generatedAt) }),
    ...(scopes.carePain && { carePain: carePainSummary(finished, state.careCheckIns, generatedAt) }),
  };
}

/** The same for summaries that say the same, whenever they were made. */
export const coachSummaryKey = (summary: CoachClientSummary): string =>
  digest(COACH_SCOPE_KEYS.map((key) => summary[key] ?? null));

function workoutsSummary(
  finished: readonly WorkoutSession[],
  daysPerWeek: number,
  nowMs: number,
): Section<'workouts'> {
  // Negative infinity is only the start of the search. It can't be written as a date, so the
  // result is used only when there are finished sessions.
  const lastMs = finished.reduce((last, session) => Math.max(last, endMs(session)), Number.NEGATIVE_INFINITY);
  const recent = endedWithin(28, finished, nowMs);
  // Lengths that can't be real, such as -5 minutes, are kept from the mean, yet their sessions
  // still count. If none remain, the mean is null, not a division by zero.
  const lengths = recent.map(minutesOf).filter((minutes) => minutes > 0 && minutes < LONGEST_MINUTES);
  return {
    lastWorkoutAt: finished.length > 0 ? new Date(lastMs).toISOString() : null,
    sessionsLast7Days: Math.min(50, endedWithin(7, recent, nowMs).length),
    sessionsLast28Days: Math.min(200, recent.length),
    plannedPerWeek: clamp(daysPerWeek, 0, 7),
    avgMinutes: lengths.length > 0 ? Math.round(mean(lengths)) : null,
  };
}

function bodyWeightSummary(
  { bodyweights, timezone }: Pick<SummaryState, 'bodyweights' | 'timezone'>,
  nowMs: number,
): Section<'bodyWeight'> {
  const sinceMs = summaryStartMs(nowMs);
  // The calendar date stands for the weighing, taken at noon UTC. That noon can lie ahead of now,
  // as for a weighing this morning, so a day of slack is given. Weights of exactly 20 and 400 kg
  // still count.
  const counted = bodyweights.filter(({ date, kg }) => {
    const noonMs = Date.parse(`${date.slice(0, 10)}T12:00:00Z`);
    return noonMs > sinceMs && noonMs <= nowMs + MS_PER_DAY && kg >= 20 && kg <= 400;
  });
  const byWeek = groupBy(counted, ({ date }) => mondayOf(dayWeighed({ date }, timezone)));
  return {
    points: lastWeeks(byWeek).map(([week, weights]) => ({
      week,
      kg: round1(mean(weights.map(({ kg }) => kg))),
    })),
  };
}

const carePainSummary = (
  finished: readonly WorkoutSession[],
  checkIns: AppState['careCheckIns'],
  now: string,
): Section<'carePain'> => ({
  direction: carePainTrend(checkIns, now),
  careSessionsLast7Days: Math.min(
    50,
    endedWithin(7, finished, Date.parse(now)).filter(({ plan }) => plan.focus === 'care').length,
  ),
});

/**
 * The border itself is outside. There is no upper limit here, so callers must pass sessions that
 * have already ended.
 */
const endedWithin = (days: number, finished: readonly WorkoutSession[], nowMs: number) =>
  finished.filter((session) => endMs(session) > nowMs - days * MS_PER_DAY);

const endMs = ({ finishedAt }: WorkoutSession): number => Date.parse(finishedAt ?? '');

/**
 * Pauses don't count: 90 minutes with 9 of them paused are 81. A start after the end gives a
 * negative length, which workoutsSummary filters out.
 */
const minutesOf = (session: WorkoutSession): number =>
  (endMs(session) - Date.parse(session.startedAt) - (session.pausedDurationMs ?? 0)) / MS_PER_MINUTE;
