import type { SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { isDone } from '../basics/log/workout-sets';
import { withLoggedBodyweight } from './loads/assisted-load';

/** The bodyweight that counts in a set of the exercise; null where the body is no part of the load. */
export function bodyweightMoved(
  { bodyweightFraction }: Pick<ExerciseRecord, 'bodyweightFraction'>,
  bodyweightKg: number | null,
): number | null {
  return bodyweightFraction !== undefined && bodyweightKg !== null && bodyweightKg > 0 ? bodyweightKg : null;
}

/**
 * A set with the user's bodyweight of the moment in which it is logged, so that what it moved doesn't change when the
 * user does. A set that was already done in the log keeps what it has.
 */
export function withBodyweight(
  log: readonly SetEvent[],
  set: SetEvent,
  bodyweightKg: number | null,
): SetEvent {
  const stamped = stampedWith(set, bodyweightKg);
  if (stamped.load.bodyweightKg === set.load.bodyweightKg || !isDone(set)) return set;
  const wasDone = setsOfWorkout(log, set.sessionId).some((logged) => logged.id === set.id && isDone(logged));
  return wasDone ? set : stamped;
}

function stampedWith(set: SetEvent, bodyweightKg: number | null): SetEvent {
  if (set.load.semantics === 'assistance') return withLoggedBodyweight(set, bodyweightKg);
  const exercise = exerciseById(set.exerciseId);
  const movedKg = exercise ? bodyweightMoved(exercise, bodyweightKg) : null;
  return movedKg === null ? set : { ...set, load: { ...set.load, bodyweightKg: movedKg } };
}
