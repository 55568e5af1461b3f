import { remembered, shiftDate } from '@velmo/contracts';
import {
  dayReader,
  isPlanned,
  type PlannedDays,
  plannedDays,
  type WorkoutSession,
} from '@velmo/training-engine';
import { isLight } from '../plans/is-light';

export type CalendarSession = Pick<WorkoutSession, 'id' | 'startedAt' | 'status'> &
  Partial<Pick<WorkoutSession, 'plan'>>;

/** The complete workouts of each local day, the first one first. Keeps its last answer for a list. */
export const sessionsByLocalDay = remembered(
  (sessions: readonly CalendarSession[], timezone: string): ReadonlyMap<string, readonly string[]> => {
    const dayOf = dayReader(timezone);
    const days = new Map<string, string[]>();
    for (const { id, startMs } of completeInOrder(sessions)) {
      const day = dayOf(startMs);
      const known = days.get(day);
      if (known) known.push(id);
      else days.set(day, [id]);
    }
    return days;
  },
);

/**
 * The days from one on whose workout was done: one that begins in the night may be that of the evening before, as in the
 * plans. A long history lies far off, and naming the day of each of its workouts would take a phone long.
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
    const { dayOf, take } = plannedDays(timezone, (day) => isPlanned(day, planned));
    return new Set(
      completeInOrder(lately).map(({ plan, startMs }) => {
        const isEasy = plan !== undefined && isLight(plan);
        const day = dayOf(startMs, isEasy);
        if (!isEasy) take(day);
        return day;
      }),
    );
  },
);

const completeInOrder = (sessions: readonly CalendarSession[]) =>
  sessions
    .filter(({ status }) => status === 'completed')
    .map((session) => ({ ...session, startMs: Date.parse(session.startedAt) }))
    .filter(({ startMs }) => !Number.isNaN(startMs))
    .sort((one, other) => one.startMs - other.startMs);
