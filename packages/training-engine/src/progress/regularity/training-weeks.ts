import {
  daysBetween,
  daysOfWeek,
  groupBy,
  median,
  nextWeekStart,
  remembered,
  shiftDate,
  type TrainingProfile,
  type Weeks,
  weekdayOf,
  weekStartOf,
} from '@velmo/contracts';
import { type Beginning, beginningAt, LONGEST_NIGHT_MS } from '../../set-log/workout-days';
import type { PerformedSession } from '../performed-sessions';
import {
  aimOfWeek,
  daysOffIn,
  daysOfWorkouts,
  isForWeek,
  isPlanned,
  isWorkoutOfWeek,
  type PlannedDays,
} from './workouts-of-week';

/** A workout with the day whose workout it was, where the user was, and the first day of its week. */
export type DatedSession = PerformedSession & { readonly day: string; readonly week: string };

export const MOST_GOAL_DAYS = 6;

export type TrainingWeek = {
  /** Its first day. */
  readonly week: string;
  /**
   * Weeks began on another weekday before its goal was reached, or all its workouts were asked off: it ends no run, and counts
   * if it had most of its days.
   */
  readonly isShort: boolean;
  /** Those with a workout that the week's goal asks for. */
  readonly days: readonly string[];
  /** How many days the user aimed at then, and what was left of them for who began in the middle of the week. */
  readonly goal: number;
  readonly asked: number;
  /** The end of the workout with which that was done. */
  readonly metAtUtc: string | undefined;
};

type BegunSession = PerformedSession & Beginning;

/** Of each workout once, since dates are costly to read and a workout that is over keeps its beginning. */
const begun = remembered((session: PerformedSession, timezone: string): BegunSession => {
  const { startedMs, finishedMs } = session;
  const zone = session.session.timezone ?? timezone;
  const isKnown = startedMs < finishedMs && finishedMs - startedMs < LONGEST_NIGHT_MS;
  const { day, isNight } = beginningAt(isKnown ? startedMs : finishedMs, zone);
  return { ...session, day, isNight };
});

const withWeek = remembered(
  (session: BegunSession, weekStarts: Weeks['weekStarts']): DatedSession => ({
    ...session,
    week: weekStartOf(session.day, { weekStarts }),
  }),
);

/** The days on which workouts began by the clock; for the week, one of the night may be the evening's. */
export const calendarDays = remembered(
  (performed: readonly PerformedSession[], timezone: string): ReadonlySet<string> =>
    new Set(performed.map((session) => begun(session, timezone).day)),
);

export function dated(
  performed: readonly PerformedSession[],
  timezone: string,
  planned: PlannedDays,
): readonly DatedSession[] {
  const { dayOfWorkout } = daysOfWorkouts(planned);
  return performed.map((each) => {
    const session = begun(each, timezone);
    const day = dayOfWorkout(session, each.session);
    return day === session.day
      ? withWeek(session, planned.weekStarts)
      : { ...session, day, week: weekStartOf(day, planned) };
  });
}

/** It was done with another app. */
export const isBrought = ({ session }: DatedSession): boolean => session.plan.focus === 'imported';

type Outset = {
  /** The day of the first workout here; before that today. */
  readonly beganOn: string;
  readonly today: string;
  readonly trainedDays: ReadonlySet<string>;
};

/** Every week from the first workout to the current one, those without a workout too. */
export function trainingWeeks(
  sessions: readonly DatedSession[],
  profile: PlannedDays & Pick<TrainingProfile, 'goal' | 'careMode'>,
  goalDays: number,
  { beganOn, today, trainedDays }: Outset,
): readonly TrainingWeek[] {
  const currentWeek = weekStartOf(today, profile);
  const trained = groupBy(sessions, ({ week }) => week);
  // What was brought along counts as done, so what was still planned comes on top of it.
  const leftOfWeek = (days: readonly string[]): number =>
    days.filter((day) => day < beganOn).length + daysSince(beganOn, profile, trainedDays);
  const broughtGoal = Math.min(goalDays, usualBroughtDays(sessions));
  const weeks: TrainingWeek[] = [];
  let week = sessions[0]?.week ?? currentWeek;
  let lastLifted = week;
  let next = week;
  for (; week <= currentWeek; week = next) {
    next = nextWeekStart(week, profile);
    const done = trained.get(week) ?? [];
    if (done.some(({ hasLifting }) => hasLifting)) lastLifted = week;
    const aim = aimOfWeek(week, lastLifted, profile);
    const firstOfDays = firstOfEachDay(
      done.filter(({ day, hasLifting, cardioSeconds, session }) => {
        const isCare = session.plan.focus === 'care';
        const wasForWeek = isForWeek({ hasLifting, hasCardio: cardioSeconds > 0, isCare }, aim);
        return isWorkoutOfWeek(day, profile, wasForWeek, session.weekdays);
      }),
    );
    const aimedAt = goalThen(done) ?? (done.some(isBrought) ? broughtGoal : goalDays);
    const isCurrent = week === currentWeek;
    const goal = isCurrent ? goalDays : aimedAt;
    const weekdays = isCurrent ? profile.scheduledWeekdays : weekdaysThen(done);
    const due = Math.min(goal, dueDays(done, weekdays, week));
    const days = firstOfDays.map(({ day }) => day);
    const usualEnd = shiftDate(week, 7);
    const isBegunMidweek = week < beganOn && week === weekStartOf(beganOn, profile);
    const left = isBegunMidweek
      ? leftOfWeek(days)
      : // Rest ends no run of weeks.
        due - daysOffIn([week, usualEnd], profile, { today, trainedDays }).lost;
    const askedOfAll = Math.min(goal, Math.max(1, left));
    const isShort = days.length < askedOfAll && (next < usualEnd || left <= 0);
    const asked = isShort ? Math.min(askedOfAll, daysFor(daysOfWeek(week, profile), profile)) : askedOfAll;
    const mayCount = !isShort || daysBetween(week, next) > 7 / 2;
    weeks.push({
      week,
      isShort,
      days,
      goal,
      asked,
      metAtUtc: mayCount ? firstOfDays[asked - 1]?.finishedAt : undefined,
    });
  }
  return weeks;
}

/** How many days there are to train on; any will do for who has no fixed ones. */
const daysFor = (days: readonly string[], profile: PlannedDays): number =>
  profile.scheduledWeekdays.length === 0
    ? days.length
    : Math.max(1, days.filter((day) => isPlanned(day, profile)).length);

/**
 * That day itself, and the planned ones after it. A workout that hurt makes its own day one of rest, and was asked for; a day
 * that was added makes up for another one, and asks for no more than the usual days do.
 */
function daysSince(start: string, profile: PlannedDays, trainedDays: ReadonlySet<string>): number {
  if (profile.scheduledWeekdays.length === 0) return 7;
  const wasAsked = (day: string) =>
    trainedDays.has(day) && profile.scheduledWeekdays.includes(weekdayOf(day));
  const days = daysOfWeek(start, profile).filter((day) => day >= start);
  const isUsual = (day: string) => profile.scheduledWeekdays.includes(weekdayOf(day));
  return Math.min(
    days.filter((day) => day === start || isUsual(day)).length,
    days.filter((day) => day === start || isPlanned(day, profile) || wasAsked(day)).length,
  );
}

/** Who wants to train more often from now on keeps the weeks behind them. Old records tell no weekdays. */
function goalThen(sessions: readonly DatedSession[]): number | undefined {
  const { length } = weekdaysThen(sessions);
  return length === 0 ? undefined : Math.min(length, MOST_GOAL_DAYS);
}

const weekdaysThen = (sessions: readonly DatedSession[]): readonly number[] =>
  sessions.findLast(({ session }) => session.weekdays?.length)?.session.weekdays ?? [];

/** Nobody owes a week the days that were over when they chose them: until the last workout the ones before hold. */
function dueDays(sessions: readonly DatedSession[], weekdays: readonly number[], week: string): number {
  const chosen = new Set(weekdays);
  const last = sessions.findLast(
    ({ session: { weekdays: then = [] } }) =>
      then.length > 0 && (then.length !== chosen.size || then.some((weekday) => !chosen.has(weekday))),
  );
  if (!last || chosen.size === 0) return MOST_GOAL_DAYS;
  const placeInWeek = (weekday: number) => (weekday - weekdayOf(week) + 7) % 7;
  const isOver = (weekday: number) => placeInWeek(weekday) <= placeInWeek(weekdayOf(last.day));
  const before = last.session.weekdays?.filter(isOver) ?? [];
  return before.length + weekdays.filter((weekday) => !isOver(weekday)).length;
}

/** Another app's file tells no goal, only how many days a week were usual. */
function usualBroughtDays(sessions: readonly DatedSession[]): number {
  const weeks = [...groupBy(sessions.filter(isBrought), ({ week }) => week).values()];
  return Math.max(1, Math.floor(median(weeks.map((week) => new Set(week.map(({ day }) => day)).size))));
}

/** A week belongs to the month of its fourth day, which has most of it. */
export const monthOfWeek = (week: string): string => shiftDate(week, 3).slice(0, 7);

/** The first days of a month's four or five weeks. */
export function weeksOfMonth(month: string, profile: Weeks): readonly string[] {
  const weeks: string[] = [];
  let week = weekStartOf(shiftDate(`${month}-01`, -3), profile);
  for (; week.slice(0, 7) <= month; week = nextWeekStart(week, profile)) weeks.push(week);
  return weeks.filter((each) => monthOfWeek(each) === month);
}

const firstOfEachDay = (sessions: readonly DatedSession[]): readonly DatedSession[] =>
  sessions.filter(({ day }, place) => sessions.findIndex((other) => other.day === day) === place);
