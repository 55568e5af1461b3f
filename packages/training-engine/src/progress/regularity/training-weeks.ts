import { groupBy, mondayOf, remembered, shiftDate, type TrainingProfile, weekdayOf } from '@velmo/contracts';
import { dayReader } from '../../basics/day-reader';
import { LONGEST_NIGHT_MS } from '../../set-log/workout-days';
import type { PerformedSession } from '../performed-sessions';
import { isLiftingWeek, isWorkoutOfWeek, type PlannedDays } from './missed-workouts';

/** A workout with the day on which it began and the Monday of its week, where the user is. */
export type DatedSession = PerformedSession & { readonly day: string; readonly monday: string };

export const MOST_GOAL_DAYS = 6;

export type TrainingWeek = {
  readonly monday: string;
  /** Those with a workout that the week's goal asks for. */
  readonly days: readonly string[];
  /** The end of the workout that met the week's goal. */
  readonly metAtUtc: string | undefined;
};

/** Of each workout once, since dates are costly to read and a workout that is over keeps its day. */
export const dated = remembered((session: PerformedSession, timezone: string): DatedSession => {
  const { startedMs, finishedMs } = session;
  const isNight = startedMs < finishedMs && finishedMs - startedMs < LONGEST_NIGHT_MS;
  const day = dayReader(timezone)(isNight ? startedMs : finishedMs);
  return { ...session, day, monday: mondayOf(day) };
});

/** Every week from the first workout to the current one, those without a workout too. */
export function trainingWeeks(
  sessions: readonly DatedSession[],
  profile: PlannedDays & Pick<TrainingProfile, 'goal' | 'careMode'>,
  goalDays: number,
  currentMonday: string,
): readonly TrainingWeek[] {
  const trained = groupBy(sessions, ({ monday }) => monday);
  const weeks: TrainingWeek[] = [];
  let monday = sessions[0]?.monday ?? currentMonday;
  let lastLifted = monday;
  for (; monday <= currentMonday; monday = shiftDate(monday, 7)) {
    const done = trained.get(monday) ?? [];
    if (done.some(({ hasLifting }) => hasLifting)) lastLifted = monday;
    const isForLifting = isLiftingWeek(monday, lastLifted, profile);
    const firstOfDays = firstOfEachDay(
      done.filter(({ day, hasLifting, session }) =>
        isWorkoutOfWeek(day, profile, hasLifting || !isForLifting, session.weekdays),
      ),
    );
    const goal = monday === currentMonday ? goalDays : (goalThen(done) ?? goalDays);
    weeks.push({
      monday,
      days: firstOfDays.map(({ day }) => day),
      metAtUtc: firstOfDays[goal - 1]?.finishedAt,
    });
  }
  return weeks;
}

/** Who wants to train more often from now on keeps the weeks behind them. Old records tell no weekdays. */
function goalThen(sessions: readonly DatedSession[]): number | undefined {
  const days = sessions.findLast(({ session }) => session.weekdays?.length)?.session.weekdays?.length;
  return days === undefined ? undefined : Math.min(days, MOST_GOAL_DAYS);
}

/** A week belongs to the month of its Thursday. */
export const monthOfWeek = (monday: string): string => shiftDate(monday, 3).slice(0, 7);

/** The Mondays of a month's four or five weeks. */
export function weeksOfMonth(month: string): readonly string[] {
  const first = `${month}-01`;
  const firstThursday = shiftDate(first, (4 - weekdayOf(first) + 7) % 7);
  const mondays = [0, 1, 2, 3, 4].map((week) => shiftDate(firstThursday, 7 * week - 3));
  return mondays.filter((monday) => monthOfWeek(monday) === month);
}

const firstOfEachDay = (sessions: readonly DatedSession[]): readonly DatedSession[] =>
  sessions.filter(({ day }, place) => sessions.findIndex((other) => other.day === day) === place);
