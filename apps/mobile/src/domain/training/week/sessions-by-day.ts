import { remembered } from '@velmo/contracts';
import { dayReader, type WorkoutSession } from '@velmo/training-engine';

export type CalendarSession = Pick<WorkoutSession, 'id' | 'startedAt' | 'status'>;

/** The complete workouts of each local day, the first one first. Keeps its last answer for a list. */
export const sessionsByLocalDay = remembered(
  (sessions: readonly CalendarSession[], timezone: string): ReadonlyMap<string, readonly string[]> => {
    const dayOf = dayReader(timezone);
    const days = new Map<string, { readonly id: string; readonly startMs: number }[]>();
    for (const { id, startedAt, status } of sessions) {
      const startMs = Date.parse(startedAt);
      if (status !== 'completed' || Number.isNaN(startMs)) continue;
      const day = dayOf(startMs);
      const known = days.get(day);
      if (known) known.push({ id, startMs });
      else days.set(day, [{ id, startMs }]);
    }
    return new Map(
      Array.from(days, ([day, found]) => [
        day,
        found.sort((one, other) => one.startMs - other.startMs).map(({ id }) => id),
      ]),
    );
  },
);
