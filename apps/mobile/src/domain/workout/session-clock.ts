import type { WorkoutSession } from '@velmo/training-engine';

/** A workout that has run for longer was forgotten. */
export const LONGEST_WORKOUT_MS = 4 * 60 * 60 * 1000;

/** Nobody rests for longer between two sets: in the meantime the workout was forgotten. */
const LONGEST_REST_MS = 2 * 60 * 60 * 1000;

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
  const pauseMs = Math.max(0, nowMs - Date.parse(pausedAt)) || 0;
  return {
    ...session,
    pausedAt: null,
    pausedDurationMs: pausedDurationMs + pauseMs,
    restEndsAt: restEndsAt === null ? null : movedBy(restEndsAt, pauseMs),
  };
}

/** Makes a pause of the hours in which a workout lay forgotten, from its last set, or its start, to the next one. */
export function withoutForgottenHours(
  session: WorkoutSession,
  lastSetMs: number | undefined,
  nextSetMs: number,
): WorkoutSession {
  const { startedAt, pausedAt, pausedDurationMs = 0 } = session;
  // A pause that goes on counts them by itself.
  if (pausedAt !== null) return session;
  const sinceMs = Math.max(Date.parse(startedAt), lastSetMs ?? 0);
  // The pauses so far may lie in between; none of them counts twice.
  const forgottenMs = nextSetMs - sinceMs - pausedDurationMs;
  return forgottenMs > LONGEST_REST_MS
    ? { ...session, pausedDurationMs: pausedDurationMs + forgottenMs }
    : session;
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

function movedBy(instant: string, ms: number): string | null {
  const moved = Date.parse(instant) + ms;
  return Number.isNaN(moved) ? null : new Date(moved).toISOString();
}
