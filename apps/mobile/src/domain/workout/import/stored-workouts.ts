import { MS_PER_MINUTE } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { type HistoryImportRow, NO_TITLE } from './history-row';

type Moment = Pick<HistoryImportRow, 'start' | 'title'>;

/** By how many minutes two zones put one clock time apart. Further than this, it may be that of another day. */
const ZONE_SHIFTS = Array.from({ length: 97 }, (_, quarter) => (quarter - 48) * 15);

/** Which workouts of a file are there already. `imported` tells of each by the id that it would get. */
export function storedWorkouts(sessions: readonly WorkoutSession[], imported: ReadonlyMap<string, Moment>) {
  const byId = new Map(sessions.map((session) => [session.id, session]));
  const byMoment = new Map(
    sessions.flatMap((session) => {
      const { ar = '', en = '' } = session.plan.title ?? {};
      return [ar, en].map((title) => [momentIn(minuteOf(session.startedAt), title), session] as const);
    }),
  );
  const found = new Map(
    [...imported].flatMap(([id, { start, title }]) => {
      const session = byId.get(id) ?? byMoment.get(momentIn(minuteOf(start), title));
      return session ? [[id, session]] : [];
    }),
  );
  const told = new Set(found.values());

  return {
    /**
     * It was imported before, or one has the same minute and title, as when the app's own export comes back or two apps
     * know of the same training.
     */
    isStored: (id: string): boolean => found.has(id),

    /** The user has changed their time zone since: it stands there at another time. Exercises may have been swapped. */
    isFromOtherZone: (id: string, exerciseIds: readonly string[]): boolean => {
      const { start = '', title = '' } = imported.get(id) ?? {};
      const minute = minuteOf(start);
      return ZONE_SHIFTS.some((shift) => {
        const session = byMoment.get(momentIn(minute + shift, title));
        if (!session || told.has(session)) return false;
        return session.plan.blocks.some(({ exerciseId }) => exerciseIds.includes(exerciseId));
      });
    },
  };
}

const minuteOf = (instant: string): number => Math.floor(Date.parse(instant) / MS_PER_MINUTE);

const momentIn = (minute: number, title: string): string =>
  `${minute}|${(title.trim() || NO_TITLE).toLowerCase()}`;
