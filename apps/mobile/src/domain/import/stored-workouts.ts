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
      return [ar, en].map((title) => [momentOf({ start: session.startedAt, title }), session] as const);
    }),
  );
  const found = new Map(
    [...imported].flatMap(([id, moment]) => {
      const session = byId.get(id) ?? byMoment.get(momentOf(moment));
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
      const moment = imported.get(id);
      return ZONE_SHIFTS.some((minutes) => {
        const session = moment && byMoment.get(momentOf(moment, minutes));
        if (!session || told.has(session)) return false;
        return session.plan.blocks.some(({ exerciseId }) => exerciseIds.includes(exerciseId));
      });
    },
  };
}

const momentOf = ({ start, title }: Moment, minutesLater = 0): string =>
  `${Math.floor(Date.parse(start) / MS_PER_MINUTE) + minutesLater}|${(title.trim() || NO_TITLE).toLowerCase()}`;
