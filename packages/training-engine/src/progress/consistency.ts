import {
  dayOrUtcDay,
  groupBy,
  mondayOf,
  remembered,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
} from '@velmo/contracts';
import { dayReader } from '../basics/day-reader';
import { clamp } from '../basics/numbers';
import type { WorkoutSession } from '../basics/session';
import { LONGEST_NIGHT_MS } from '../set-log/workout-days';
import { type Achievement, achievementsOf } from './achievements';
import { type FlexibleStreak, streakUpTo } from './flexible-streak';
import type { PlannedDays } from './missed-workouts';
import { type PerformedSession, performedSessions } from './performed-sessions';
import {
  type DatedSession,
  datedSessions,
  type TrainingWeek,
  trainingWeeks,
  weeksOfMonth,
} from './training-weeks';

/** How regularly the user trains. Weeks begin on Monday; all days are those of the user's time zone. */
export type ConsistencyRecord = {
  readonly completedSessions: number;
  /** Trained days of this week, and how many the user aims at. */
  readonly weeklyDays: number;
  readonly weeklyGoal: number;
  /** This month's trained days, its weeks so far, and how many of them met the goal. */
  readonly month: { readonly days: number; readonly weeks: number; readonly weeksMet: number };
  /** Weeks in a row that met the goal; this one doesn't end the run before it is over. */
  readonly consistentWeeks: number;
  /** How long the run was that ended with last week, until the user trains again; else 0. */
  readonly endedWeeks: number;
  readonly achievements: readonly Achievement[];
  readonly latestSession: WorkoutSession | null;
  readonly flexibleStreak: FlexibleStreak;
};

type TrainingSchedule = PlannedDays & Pick<TrainingProfile, 'id' | 'timezone' | 'daysPerWeek'>;

const MOST_GOAL_DAYS = 6;

/** The very same record until a workout, the profile or the day changes. */
export function deriveConsistency(question: {
  readonly profile: TrainingSchedule;
  readonly events: readonly SetEvent[];
  readonly sessions: readonly WorkoutSession[];
  readonly now: string;
}): ConsistencyRecord {
  const { profile, now } = question;
  return recordOn(performedSessions(question), profile, dayOrUtcDay(now, profile.timezone));
}

const recordOn = remembered(
  (performed: readonly PerformedSession[], profile: TrainingSchedule, today: string): ConsistencyRecord => {
    const weeklyGoal = clamp(profile.daysPerWeek, 1, MOST_GOAL_DAYS);
    const { sessions, trainedDays, streakDays, liftedDaysOf } = calendarOf(performed, profile.timezone);
    const weeks = trainingWeeks(sessions, weeklyGoal, mondayOf(today));
    return {
      completedSessions: sessions.length,
      weeklyDays: weeks.at(-1)?.days.length ?? 0,
      weeklyGoal,
      month: monthSoFar(weeks, trainedDays, today),
      consistentWeeks: goalWeeksInARow(weeks, weeksOfJoining(sessions)),
      endedWeeks: goalWeeksEnded(weeks, weeksOfJoining(sessions)),
      achievements: achievementsOf(sessions, weeks),
      latestSession: performed.at(-1)?.session ?? null,
      flexibleStreak: streakUpTo(today, streakDays, profile, liftedDaysOf),
    };
  },
);

/** On which days somebody trained, whatever they aim at: dates are costly to read, and each new goal asks for them. */
const calendarOf = remembered((performed: readonly PerformedSession[], timezone: string) => {
  const sessions = datedSessions(performed, timezone);
  const trainedDays = new Set(sessions.map(({ day }) => day));
  return {
    sessions,
    trainedDays,
    streakDays: withEvenings(trainedDays, sessions, timezone),
    liftedDaysOf: liftedDaysIn(sessions, timezone),
  };
});

/** A workout that ends after midnight keeps the streak on the evening for which it was planned, too. */
function withEvenings(
  trainedDays: ReadonlySet<string>,
  sessions: readonly DatedSession[],
  timezone: string,
): ReadonlySet<string> {
  const dayOf = dayReader(timezone);
  const days = new Set(trainedDays);
  for (const { startedMs, finishedMs } of sessions) {
    if (startedMs < finishedMs && finishedMs - startedMs < LONGEST_NIGHT_MS) days.add(dayOf(startedMs));
  }
  return days;
}

/** Undefined for who lifts nothing. */
function liftedDaysIn(sessions: readonly DatedSession[], timezone: string) {
  const weeks = groupBy(
    sessions.filter(({ hasLifting }) => hasLifting),
    ({ monday }) => monday,
  );
  if (weeks.size === 0) return undefined;
  const dayOf = dayReader(timezone);
  return (monday: string): ReadonlySet<string> => {
    // The last one of Sunday may have ended on Monday.
    const lifted = [...(weeks.get(monday) ?? []), ...(weeks.get(shiftDate(monday, 7))?.slice(0, 1) ?? [])];
    return new Set(lifted.map(({ startedMs }) => dayOf(startedMs)));
  };
}

function monthSoFar(
  weeks: readonly TrainingWeek[],
  trainedDays: ReadonlySet<string>,
  today: string,
): ConsistencyRecord['month'] {
  const month = today.slice(0, 7);
  const mondays = weeksOfMonth(month).filter((monday) => monday <= today);
  const isMet = (monday: string) => weeks.some((week) => week.monday === monday && week.metAtUtc);
  return {
    days: [...trainedDays].filter((day) => day.startsWith(month)).length,
    weeks: mondays.length,
    weeksMet: mondays.filter(isMet).length,
  };
}

/**
 * The Mondays of the weeks in which somebody who has brought workouts along came over: the last one elsewhere, and the
 * first one here.
 */
function weeksOfJoining(sessions: readonly DatedSession[]): ReadonlySet<string | undefined> {
  const isBrought = ({ session }: DatedSession) => session.plan.focus === 'imported';
  const brought = sessions.findLast(isBrought);
  return new Set(brought && [brought.monday, sessions.find((session) => !isBrought(session))?.monday]);
}

function goalWeeksEnded(weeks: readonly TrainingWeek[], joining: ReadonlySet<string | undefined>): number {
  const [lastMet, , thisWeek] = weeks.slice(-3);
  const hasEnded = lastMet?.metAtUtc !== undefined && thisWeek?.days.length === 0;
  return hasEnded && goalWeeksInARow(weeks, joining) === 0 ? goalWeeksInARow(weeks.slice(0, -2), joining) : 0;
}

function goalWeeksInARow(weeks: readonly TrainingWeek[], joining: ReadonlySet<string | undefined>): number {
  const isOpen = weeks.at(-1)?.metAtUtc === undefined;
  const finished = isOpen ? weeks.slice(0, -1) : weeks;
  const missed = finished.findLastIndex(
    ({ monday, metAtUtc }) => metAtUtc === undefined && !joining.has(monday),
  );
  return finished.slice(missed + 1).filter(({ metAtUtc }) => metAtUtc !== undefined).length;
}
