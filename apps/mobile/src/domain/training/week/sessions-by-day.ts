import { remembered, shiftDate } from '@velmo/contracts';
import {
  beginningAt,
  dayReader,
  daysOfWorkouts,
  type PlannedDays,
  type WorkoutSession,
} from '@velmo/training-engine';

export type CalendarSession = Pick<WorkoutSession, 'id' | 'startedAt' | 'status'> &
  Partial<Pick<WorkoutSession, 'plan' | 'weekdays' | 'timezone'>>;

/** The complete workouts of each local day, the first one first. Keeps its last answer for a list. */
export const sessionsByLocalDay = remembered(
  (sessions: readonly CalendarSession[], timezone: string): ReadonlyMap<string, readonly string[]> => {
    const days = new Map<string, string[]>();
    for (const { session, startMs } of completeInOrder(sessions, startOf)) {
      const day = dayReader(session.timezone ?? timezone)(startMs);
      const known = days.get(day);
      if (known) known.push(session.id);
      else days.set(day, [session.id]);
    }
    return days;
  },
);

/**
 * The days from one on whose workout was done. A long history lies far off, and naming the day of each of its workouts would
 * take a phone long.
 */
export const daysDone = remembered(
  (
    sessions: readonly CalendarSession[],
    timezone: string,
    planned: PlannedDays,
    from: string,
  ): ReadonlySet<string> => {
    // The days before tell whose workout that of the first night was.
    const earliest = shiftDate(from, -7);
    const lately = sessions.filter(({ startedAt }) => startedAt >= earliest);
    return new Set(daysTaken(lately, timezone, planned).taken.map(({ day }) => day));
  },
);

/**
 * The complete workouts in order, each with the day whose workout it was: one that begins in the night may be that of the
 * evening before, as in the plans. `dayOf` tells the same of a moment after them.
 */
export function daysTaken<Session extends CalendarSession>(
  sessions: readonly Session[],
  timezone: string,
  planned: PlannedDays,
  begins: (session: Session) => string = startOf,
): {
  readonly taken: readonly { readonly session: Session; readonly day: string }[];
  readonly dayOf: (ms: number) => string;
} {
  const { dayOf, dayOfWorkout } = daysOfWorkouts(planned);
  const taken = completeInOrder(sessions, begins).map(({ session, startMs }) => ({
    session,
    day: dayOfWorkout(beginningAt(startMs, session.timezone ?? timezone), session),
  }));
  return { taken, dayOf: (ms) => dayOf(beginningAt(ms, timezone)) };
}

const startOf = ({ startedAt }: CalendarSession): string => startedAt;

const completeInOrder = <Session extends CalendarSession>(
  sessions: readonly Session[],
  begins: (session: Session) => string,
) =>
  sessions
    .filter(({ status }) => status === 'completed')
    .map((session) => ({ session, startMs: Date.parse(begins(session)) }))
    .filter(({ startMs }) => !Number.isNaN(startMs))
    .sort((one, other) => one.startMs - other.startMs);
