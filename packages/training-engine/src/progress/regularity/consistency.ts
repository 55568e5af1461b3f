import {
  dayOrUtcDay,
  daysOfWeek,
  remembered,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
  weekStartOf,
} from '@velmo/contracts';
import { clamp } from '../../basics/numbers';
import type { WorkoutSession } from '../../basics/session';
import { beginningAt } from '../../set-log/workout-days';
import { type PerformedSession, performedSessions } from '../performed-sessions';
import { type Achievement, achievementsOf } from './achievements';
import { type FlexibleStreak, streakUpTo } from './flexible-streak';
import {
  calendarDays,
  type DatedSession,
  dated,
  isBrought,
  MOST_GOAL_DAYS,
  type TrainingWeek,
  trainingWeeks,
  weeksOfMonth,
} from './training-weeks';
import { isPlanned, type PlannedDays } from './workouts-of-week';

/** How regularly the user trains. Weeks begin as where the user lives; all days are those of their time zone. */
export type ConsistencyRecord = {
  readonly completedSessions: number;
  /** Days of this week with a workout that its goal asks for, and how many the user aims at. */
  readonly weeklyDays: number;
  readonly daysThisWeek: readonly string[];
  /** The ids of all workouts of this week, with those that its goal doesn't ask for. */
  readonly workoutsThisWeek: readonly string[];
  /** The same of last week; of one before the first workout nothing was asked. */
  readonly lastWeek: {
    readonly days: readonly string[];
    readonly asked: number;
    readonly workouts: readonly string[];
  };
  readonly weeklyGoal: number;
  /** Its first day; in the user's first week the day of the first workout, and before that today. */
  readonly weekBeganOn: string;
  /** What is left of the goal from then on, and the days before it that workouts were brought along for. */
  readonly askedThisWeek: number;
  /** This month's trained days, its weeks so far, and how many of them met the goal. */
  readonly month: { readonly days: number; readonly weeks: number; readonly weeksMet: number };
  /** Weeks in a row that met the goal; this one doesn't end the run before it is over. */
  readonly consistentWeeks: number;
  /** Whether the run ends with this week, unless its goal is still reached. */
  readonly isRunOpen: boolean;
  /** Whether it will, with fewer planned days left than the goal still asks for. */
  readonly isWeekLost: boolean;
  /** How long the run was that ended with last week, for the first days of this one; else 0. */
  readonly endedWeeks: number;
  readonly achievements: readonly Achievement[];
  readonly latestSession: WorkoutSession | null;
  readonly flexibleStreak: FlexibleStreak;
};

type TrainingSchedule = PlannedDays &
  Pick<TrainingProfile, 'id' | 'timezone' | 'daysPerWeek' | 'goal' | 'careMode'>;

type Question = {
  readonly profile: TrainingSchedule;
  readonly events: readonly SetEvent[];
  readonly sessions: readonly WorkoutSession[];
  readonly now: string;
};

/** The very same record until a workout, the profile or the day changes. */
export function deriveConsistency(question: Question): ConsistencyRecord {
  const { profile, sessions, now } = question;
  const performed = performedSessions(question);
  const today = dayOrUtcDay(now, profile.timezone);
  // A workout that hurts makes its own day one of rest while it still goes on.
  const trainsInRest =
    profile.restDays?.includes(today) === true && sessions.some(({ status }) => status === 'active');
  const { isNight } = beginningAt(Date.parse(now), profile.timezone);
  return recordOn(performed, profile, today, trainsInRest, isNight);
}

/** The same step by step, for who can't wait for all at once: each is remembered. */
export function* derivingConsistency(question: Question): Generator<unknown> {
  const performed = performedSessions(question);
  yield performed;
  yield calendarDays(performed, question.profile.timezone);
  yield deriveConsistency(question);
}

const recordOn = remembered(
  (
    performed: readonly PerformedSession[],
    profile: TrainingSchedule,
    today: string,
    trainsInRest: boolean,
    isNight: boolean,
  ): ConsistencyRecord => {
    const weeklyGoal = clamp(profile.daysPerWeek, 1, MOST_GOAL_DAYS);
    const sessions = dated(performed, profile.timezone, profile);
    const trainedDays = new Set(sessions.map(({ day }) => day));
    // Workouts that were brought along began nothing here, and were on no plan.
    const ownDays = new Set(sessions.flatMap((session) => (isBrought(session) ? [] : session.day)));
    const [beganOn = today] = ownDays;
    const withToday = trainsInRest ? new Set([...trainedDays, today]) : trainedDays;
    const weeks = trainingWeeks(sessions, profile, weeklyGoal, {
      beganOn,
      today,
      trainedDays: withToday,
    });
    const countedDays = new Map(weeks.map(({ week, days }) => [week, days]));
    const daysThisWeek = weeks.at(-1)?.days ?? [];
    const weeklyDays = daysThisWeek.length;
    const askedThisWeek = weeks.at(-1)?.asked ?? weeklyGoal;
    const workoutsOf = (week: string | undefined) =>
      sessions.flatMap((each) => (each.week === week ? each.session.id : []));
    const thisWeek = weekStartOf(today, profile);
    const evening = shiftDate(today, -1);
    const isEveningLeft = isNight && isPlanned(evening, profile) && !trainedDays.has(evening);
    const excused = excusedWeeks(sessions, weeks, isEveningLeft ? weekStartOf(evening, profile) : undefined);
    const isRunOpen = weeklyDays < askedThisWeek && !excused.has(thisWeek);
    return {
      completedSessions: sessions.length,
      weeklyDays,
      daysThisWeek,
      workoutsThisWeek: workoutsOf(thisWeek),
      lastWeek: {
        days: weeks.at(-2)?.days ?? [],
        asked: weeks.at(-2)?.asked ?? 0,
        workouts: workoutsOf(weeks.at(-2)?.week),
      },
      weeklyGoal,
      weekBeganOn: later(beganOn, thisWeek),
      askedThisWeek,
      month: monthSoFar(weeks, calendarDays(performed, profile.timezone), today, profile),
      consistentWeeks: goalWeeksInARow(weeks, excused),
      isRunOpen,
      isWeekLost: isRunOpen && weeklyDays + plannedDaysLeft(today, profile, trainedDays) < askedThisWeek,
      // Nobody hears all week of a run that is over.
      endedWeeks: today <= shiftDate(thisWeek, 1) ? goalWeeksEnded(weeks, excused) : 0,
      achievements: achievementsOf(sessions, weeks, profile),
      latestSession: performed.at(-1)?.session ?? null,
      flexibleStreak: streakUpTo(today, ownDays, profile, (week) => new Set(countedDays.get(week))),
    };
  },
);

const later = (day: string, other: string): string => (day > other ? day : other);

const plannedDaysLeft = (today: string, profile: PlannedDays, trainedDays: ReadonlySet<string>): number =>
  daysOfWeek(today, profile).filter((day) => day >= today && isPlanned(day, profile) && !trainedDays.has(day))
    .length;

function monthSoFar(
  weeks: readonly TrainingWeek[],
  trainedDays: ReadonlySet<string>,
  today: string,
  profile: PlannedDays,
): ConsistencyRecord['month'] {
  const month = today.slice(0, 7);
  const isMet = (week: string) => weeks.some((each) => each.week === week && each.metAtUtc);
  const isExcused = (week: string) =>
    weeks.some((each) => each.week === week && each.isShort) && !isMet(week);
  const begun = weeksOfMonth(month, profile).filter((week) => week <= today && !isExcused(week));
  return {
    days: [...trainedDays].filter((day) => day.startsWith(month)).length,
    weeks: begun.length,
    weeksMet: begun.filter(isMet).length,
  };
}

/**
 * The weeks that end no run: short ones, those in which somebody who has brought workouts along came over, the last one
 * elsewhere and the first one here, and in the night after its last evening the one whose goal that evening's workout still reaches.
 */
function excusedWeeks(
  sessions: readonly DatedSession[],
  weeks: readonly TrainingWeek[],
  weekOfEvening: string | undefined,
): ReadonlySet<string | undefined> {
  const isInReach = ({ asked, days, week }: TrainingWeek) =>
    week === weekOfEvening && days.length + 1 >= asked;
  const short = weeks.flatMap((each) => (each.isShort || isInReach(each) ? each.week : []));
  const brought = sessions.findLast(isBrought);
  const joining = brought && [brought.week, sessions.find((session) => !isBrought(session))?.week];
  return new Set([...short, ...(joining ?? [])]);
}

function goalWeeksEnded(weeks: readonly TrainingWeek[], excused: ReadonlySet<string | undefined>): number {
  const [lastWeek, thisWeek] = weeks.slice(-2);
  const isMissed = lastWeek?.metAtUtc === undefined && !excused.has(lastWeek?.week);
  return isMissed && thisWeek?.days.length === 0 ? runUpTo(weeks.slice(0, -2), excused) : 0;
}

function goalWeeksInARow(weeks: readonly TrainingWeek[], excused: ReadonlySet<string | undefined>): number {
  const isOpen = weeks.at(-1)?.metAtUtc === undefined;
  return runUpTo(isOpen ? weeks.slice(0, -1) : weeks, excused);
}

/** The run that the last of these weeks, all over or met, belongs to. */
function runUpTo(weeks: readonly TrainingWeek[], excused: ReadonlySet<string | undefined>): number {
  const missed = weeks.findLastIndex(({ week, metAtUtc }) => metAtUtc === undefined && !excused.has(week));
  return weeks.slice(missed + 1).filter(({ metAtUtc }) => metAtUtc !== undefined).length;
}
