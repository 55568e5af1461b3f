import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';

const LONGEST_WORKOUT_MS = 4 * 60 * 60 * 1000;

/** Whether a running workout was forgotten for good. */
export const isForgottenAfter = (activeMs: number): boolean => activeMs >= LONGEST_WORKOUT_MS;

/** Nobody rests for longer between two sets: in the meantime the workout was forgotten. */
const LONGEST_REST_MS = 2 * 60 * 60 * 1000;

/**
 * Whether a running workout lies forgotten, as after a call that took the evening: its clock tells nothing until its next
 * set, which makes a pause of the break.
 */
export function isForgotten(session: WorkoutSession, sets: readonly SetEvent[], nowMs: number): boolean {
  const { id, pausedAt, pausedDurationMs = 0, startedAt } = session;
  if (isForgottenAfter(activeDurationMs(session, nowMs))) return true;
  const last = sets.reduce(
    (latest, { sessionId, completion, occurredAtUtc }) =>
      sessionId === id && completion === 'completed' && occurredAtUtc > latest ? occurredAtUtc : latest,
    startedAt,
  );
  return pausedAt === null && nowMs - Date.parse(last) - pausedDurationMs > LONGEST_REST_MS;
}

/** How long a workout has run, in milliseconds, without its pauses. */
export function activeDurationMs(session: WorkoutSession, nowMs: number = Date.now()): number {
  const { startedAt, finishedAt, pausedAt, pausedDurationMs = 0 } = session;
  const endMs = finishedAt === null ? nowMs : Date.parse(finishedAt);
  const clockMs = pausedAt === null ? endMs : Math.min(endMs, Date.parse(pausedAt));
  const activeMs = Math.round(clockMs - Date.parse(startedAt) - pausedDurationMs);
  return Number.isFinite(activeMs) ? Math.max(0, activeMs) : 0;
}

/** Ends a pause. The rest that was running goes on where it stood. */
export function resumeSession(session: WorkoutSession, nowMs: number): WorkoutSession {
  const { pausedAt, restEndsAt, pausedDurationMs = 0 } = session;
  if (pausedAt === null) return session;
  // A pause whose begin can't be read lasted no time.
  const passedMs = nowMs - Date.parse(pausedAt) || 0;
  return {
    ...session,
    pausedAt: null,
    pausedDurationMs: pausedDurationMs + Math.max(0, passedMs),
    // Back too, with a clock that was put back.
    restEndsAt: restEndsAt === null ? null : movedBy(restEndsAt, passedMs),
  };
}

/** Makes pauses of the breaks in which a workout lay forgotten before it went on. What was paused then counts once. */
export function withoutForgottenBreaks(session: WorkoutSession, sets: readonly Performed[]): WorkoutSession {
  const { pausedAt, pausedDurationMs = 0 } = session;
  // A pause that goes on counts the last of them by itself.
  if (pausedAt !== null) return session;
  const forgottenMs = forgottenBreaksMs(session, sets);
  return forgottenMs - pausedDurationMs > LONGEST_REST_MS
    ? { ...session, pausedDurationMs: forgottenMs }
    : session;
}

/** When a set ended, and when it began. */
export type Performed = { readonly beganMs: number; readonly endedMs: number };

/** All breaks together that are too long for a rest, from the start to the last set. */
function forgottenBreaksMs({ startedAt }: WorkoutSession, sets: readonly Performed[]): number {
  let sinceMs = Date.parse(startedAt);
  let forgottenMs = 0;
  for (const { beganMs, endedMs } of [...sets].sort((one, other) => one.endedMs - other.endedMs)) {
    const breakMs = beganMs - sinceMs;
    if (breakMs > LONGEST_REST_MS) forgottenMs += breakMs;
    sinceMs = Math.max(sinceMs, endedMs);
  }
  return forgottenMs;
}

/**
 * Closes a workout. One that lay forgotten ended with the last thing done in it: closed the next morning, it has neither
 * lasted the night nor filled that day.
 */
export function endSession(
  session: WorkoutSession,
  sets: readonly Performed[],
  nowMs: number,
): WorkoutSession {
  const lastMs = Math.max(...sets.map(({ endedMs }) => endedMs).filter((endedMs) => endedMs <= nowMs));
  const idleMs = nowMs - lastMs;
  const isForgotten = idleMs > LONGEST_REST_MS && lastMs >= Date.parse(session.startedAt);
  if (!isForgotten) return completeSession(session, nowMs);
  const { startedAt, pausedDurationMs = 0 } = session;
  // Pauses that don't fit in before the end came after it.
  const earlierMs =
    pausedDurationMs <= lastMs - Date.parse(startedAt)
      ? pausedDurationMs
      : Math.max(forgottenBreaksMs(session, sets), pausedDurationMs - idleMs);
  return completeSession({ ...session, pausedDurationMs: earlierMs }, lastMs);
}

/** Closes a workout, out of a pause too. */
export function completeSession(session: WorkoutSession, nowMs: number): WorkoutSession {
  if (session.status === 'completed') return session;
  return {
    ...resumeSession(session, nowMs),
    status: 'completed',
    finishedAt: new Date(nowMs).toISOString(),
    restEndsAt: null,
  };
}

/** Opens a finished workout again. The time since its end was a pause. */
export function reopenSession(session: WorkoutSession, nowMs: number): WorkoutSession {
  const { finishedAt, pausedDurationMs = 0 } = session;
  if (finishedAt === null) return session;
  const awayMs = Math.max(0, nowMs - Date.parse(finishedAt));
  return { ...session, status: 'active', finishedAt: null, pausedDurationMs: pausedDurationMs + awayMs };
}

function movedBy(instant: string, ms: number): string | null {
  const moved = Date.parse(instant) + ms;
  return Number.isNaN(moved) ? null : new Date(moved).toISOString();
}
