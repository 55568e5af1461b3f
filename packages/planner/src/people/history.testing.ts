import { MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { createSetEvent } from '@velmo/training-engine';

/** Exercises of one session with the load and reps of every set; cardio has its minutes in place of reps. */
export type LoggedSession = Readonly<Record<string, readonly [loadKg: number | null, reps: number]>>;

/** Sets and sessions with other ids aren't read. */
export const uuid = (kind: number, number: number): string =>
  `${String(kind).padStart(8, '0')}-0000-4000-8000-${String(number).padStart(12, '0')}`;

/** Weeks of the same sessions up to `now`; `daysAgo` tells on which days of the last week they were. */
export function logged(
  userId: string,
  now: string,
  weeks: number,
  sessions: readonly (readonly [daysAgo: number, session: LoggedSession])[],
): SetEvent[] {
  let count = 0;
  return Array.from({ length: weeks }, (_, week) =>
    sessions.flatMap(([daysAgo, session], place) => {
      const atMs = Date.parse(now) - (daysAgo + 7 * week) * MS_PER_DAY;
      const sessionId = uuid(2, week * 10 + place);
      return Object.entries(session).flatMap(([exerciseId, [loadKg, amount]]) => {
        const exercise = exerciseById(exerciseId);
        if (!exercise) throw new Error(`Nobody can have done ${exerciseId}`);
        const isCardio = exercise.modality === 'cardio';
        const sides = exercise.unilateral ? (['left', 'right'] as const) : (['bilateral'] as const);
        return Array.from({ length: isCardio ? 1 : 3 }, () =>
          sides.map((side) => {
            count += 1;
            const set = createSetEvent({
              id: uuid(3, count),
              sessionId,
              userId,
              exerciseId,
              occurredAtUtc: new Date(atMs + count * 1000).toISOString(),
              side,
              reps: isCardio ? null : amount,
              durationSeconds: isCardio ? amount * 60 : null,
              rir: isCardio ? null : 2,
              effortSource: isCardio ? 'unknown' : 'reportedRir',
            });
            return { ...set, load: { ...set.load, value: loadKg } };
          }),
        ).flat();
      });
    }),
  ).flat();
}
