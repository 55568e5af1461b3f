import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { normalizeSetEvent, takesExternalLoad } from '@velmo/training-engine';
import { onWatchMessage } from '../../../device/watch';
import type { AppState } from '../../../state/app-state';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { waitsForCheckIn } from '../../training/care/care-session-advice';
import { isTimedExercise } from '../../training/exercises/how-to-log';
import { restAfterTrainingSet } from '../set-order';

/** A set that the user has marked as done on the watch. */
export type WearEvent = {
  readonly v: 1;
  readonly type: 'setDone';
  readonly sessionId: string;
  readonly eventId: string;
  readonly reps: number | null;
  readonly seconds: number | null;
  /** In the user's unit. */
  readonly load: number | null;
  readonly sentAtMs: number;
};

const LONGEST_MESSAGE = 2048;
const LONGEST_ID = 128;

/** Reads a message of the watch; null when it isn't one. */
export function decodeWearEvent(payload: unknown): WearEvent | null {
  const message = readRecord(payload);
  if (message?.v !== 1 || message.type !== 'setDone') return null;
  const { sessionId, eventId } = message;
  const reps = readNumber(message.reps, 1, 1000);
  const seconds = readNumber(message.seconds, 1, 86_400);
  const load = readNumber(message.load, 0, 2000);
  const sentAtMs = readNumber(message.sentAtMs, 0, Number.MAX_SAFE_INTEGER);
  const isSound =
    isId(sessionId) &&
    isId(eventId) &&
    reps !== undefined &&
    (reps === null || Number.isInteger(reps)) &&
    seconds !== undefined &&
    (reps !== null || seconds !== null) &&
    load !== undefined &&
    typeof sentAtMs === 'number';
  return isSound ? { v: 1, type: 'setDone', sessionId, eventId, reps, seconds, load, sentAtMs } : null;
}

/** Calls back with each message that can be read. Returns what ends it. */
export const subscribeWearEvents = (listener: (event: WearEvent) => void): (() => void) =>
  onWatchMessage((payload) => {
    const event = decodeWearEvent(payload);
    if (event) listener(event);
  });

/** The planned set as it was done on the watch; null when it isn't there to be done any more. */
export function wearSetDoneEvent(
  state: AppState,
  { sessionId, eventId, reps, seconds, load }: WearEvent,
  now = new Date().toISOString(),
): { readonly event: SetEvent; readonly restSeconds: number } | null {
  const { sessions, sets, unit, profile } = state;
  const { excludedExerciseIds } = profile;
  const session = sessions.find(({ id, status }) => id === sessionId && status === 'active');
  const sessionSets = setsOfWorkout(sets, sessionId);
  const planned = sessionSets.find(({ id }) => id === eventId);
  const exercise = planned && exerciseById(planned.exerciseId);
  if (
    !session ||
    waitsForCheckIn(state, session) ||
    !exercise ||
    planned.completion !== 'planned' ||
    planned.deletedAtUtc
  )
    return null;
  const isTimed = isTimedExercise(exercise);
  const isRuledOut = excludedExerciseIds.includes(planned.exerciseId);
  if (isRuledOut || (isTimed ? seconds : reps) === null) return null;

  const event: SetEvent = {
    ...planned,
    revision: planned.revision + 1,
    completion: 'completed',
    occurredAtUtc: now,
    recordedAtUtc: now,
    source: 'wearable',
    reps: isTimed ? null : reps,
    durationSeconds: isTimed ? seconds : null,
    rir: null,
    effortSource: 'unknown',
    load: loadDone(planned.load, takesExternalLoad(exercise) && !isTimed, load, unit),
  };
  if (!normalizeSetEvent(event, { now }).ok) return null;
  const restSeconds = restAfterTrainingSet(session.plan, sessionSets, eventId, excludedExerciseIds);
  return { event, restSeconds };
}

/** A load that wasn't touched on the watch is the planned one. */
function loadDone(
  planned: SetEvent['load'],
  takesLoad: boolean,
  load: number | null,
  unit: 'kg' | 'lb',
): SetEvent['load'] {
  if (!takesLoad) return { ...planned, value: null, unit };
  return load === null ? planned : { ...planned, value: load, unit };
}

function readRecord(payload: unknown): Readonly<Record<string, unknown>> | null {
  if (typeof payload !== 'string' || payload.length > LONGEST_MESSAGE) return null;
  try {
    const value: unknown = JSON.parse(payload);
    return typeof value === 'object' ? (value as Readonly<Record<string, unknown>> | null) : null;
  } catch {
    // Whatever else comes over that channel is no message for the app.
    return null;
  }
}

const isId = (value: unknown): value is string => typeof value === 'string' && value.length <= LONGEST_ID;

/** Null for no number, undefined for a wrong one. */
function readNumber(value: unknown, min: number, max: number): number | null | undefined {
  if (value === null || value === undefined) return null;
  return typeof value === 'number' && value >= min && value <= max ? value : undefined;
}
