import type { SetEvent } from '@velmo/contracts';
import type { Performed } from '../basics/log/session-clock';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { isDone } from '../basics/log/workout-sets';

/** When each set of a workout was done. One that takes long, as a ride does, is logged at its end. */
export const performedIn = (log: readonly SetEvent[], sessionId: string): Performed[] =>
  setsOfWorkout(log, sessionId)
    .filter(isDone)
    .map(({ occurredAtUtc, durationSeconds }) => {
      const endedMs = Date.parse(occurredAtUtc);
      return { beganMs: endedMs - (durationSeconds ?? 0) * 1000, endedMs };
    });
