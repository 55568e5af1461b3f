import { groupBy, MS_PER_DAY } from '@velmo/contracts';
import { exerciseById, type MovementPattern } from '@velmo/exercise-catalog';
import { performedSets, setsSince } from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';

type Log = Pick<PlanningRequest, 'events' | 'now'>;

const SESSIONS_TO_JUDGE = 2;
const FEWEST_REPS = 6;
const MANY_REPS = 20;
/** By then it is worth another try. */
const REMEMBERED_DAYS = 42;

/** What the user did only a few times in each of the last sessions. Where the load can't be made lighter, it is too hard. */
export const tooHardIds = (log: Log): ReadonlySet<string> =>
  new Set(repsLately(log).flatMap(({ id, reps }) => (Math.max(...reps) < FEWEST_REPS ? [id] : [])));

/** The movements that the user does so often, time after time, that they are ready for a harder form. */
export const masteredPatterns = (log: Log): ReadonlySet<MovementPattern | undefined> =>
  new Set(
    repsLately(log).flatMap(({ id, reps }) =>
      Math.min(...reps) >= MANY_REPS ? [exerciseById(id)?.pattern] : [],
    ),
  );

/** The reps of the last sessions with each exercise that had several lately. */
function repsLately({ events, now }: Log): { readonly id: string; readonly reps: readonly number[] }[] {
  const sinceMs = Date.parse(now) - REMEMBERED_DAYS * MS_PER_DAY;
  const done = setsSince(performedSets(events, now), sinceMs).filter(({ kind }) => kind === 'working');
  return [...groupBy(done, ({ exerciseId }) => exerciseId)].flatMap(([id, sets]) => {
    const sessions = [...groupBy(sets, ({ sessionId }) => sessionId).values()].slice(-SESSIONS_TO_JUDGE);
    const reps = sessions.flat().flatMap((set) => set.reps ?? []);
    return sessions.length === SESSIONS_TO_JUDGE && reps.length > 0 ? [{ id, reps }] : [];
  });
}
