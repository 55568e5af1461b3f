import type { WorkoutSession } from '@velmo/training-engine';

const LONGEST_WORKOUT_MS = 4 * 60 * 60 * 1000;

/** Whether a running workout was forgotten for good. */
export const isForgottenAfter = (activeMs: number): boolean => activeMs >= LONGEST_WORKOUT_MS;

/** Nobody rests for longer between two sets, be it for a taken machine or a prayer: in the meantime they didn't train. */
export const LONGEST_REST_MS = 20 * 60 * 1000;
/** Sets that follow each other sooner were written down together, after they had been done. */
const SHORTEST_SET_MS = 15_000;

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

/**
 * Makes pauses of the breaks in which nobody trained, once the next set (`sets` are those with it) tells of them. What was
 * paused then counts once.
 */
export function withoutIdleBreaks(
  session: WorkoutSession,
  setsBefore: readonly Performed[],
  sets: readonly Performed[],
): WorkoutSession {
  const { pausedAt, pausedDurationMs = 0 } = session;
  // A pause that goes on counts the last of them by itself.
  if (pausedAt !== null) return session;
  const knownMs = idleBreaksMs(session, setsBefore);
  const idleMs = idleBreaksMs(session, sets);
  if (idleMs === knownMs) return session;
  const pausesMs =
    idleMs > knownMs ? Math.max(pausedDurationMs, idleMs) : Math.max(0, pausedDurationMs - knownMs + idleMs);
  return { ...session, pausedDurationMs: pausesMs };
}

/** When a set ended, and when it began. */
export type Performed = { readonly beganMs: number; readonly endedMs: number };

/** All breaks together that are too long for a rest, from the start to the last set. */
function idleBreaksMs({ startedAt }: WorkoutSession, sets: readonly Performed[]): number {
  const inOrder = [...sets].sort((one, other) => one.endedMs - other.endedMs);
  let sinceMs = Date.parse(startedAt);
  let idleMs = 0;
  inOrder.forEach(({ beganMs, endedMs }, place) => {
    const breakMs = beganMs - sinceMs;
    if (breakMs > LONGEST_REST_MS * writtenTogether(inOrder.slice(place))) idleMs += breakMs;
    sinceMs = Math.max(sinceMs, endedMs);
  });
  return idleMs;
}

/** How many sets were written down in one go with the first, which is as long as they took before; two sides are one. */
export function writtenTogether(sets: readonly Performed[]): number {
  let count = 1;
  for (const [place, { endedMs }] of sets.entries()) {
    const sinceLastMs = endedMs - (sets[place - 1]?.endedMs ?? endedMs);
    if (sinceLastMs >= SHORTEST_SET_MS) break;
    if (sinceLastMs > 0) count += 1;
  }
  return count;
}

/**
 * Closes a workout. One that lay forgotten, be it for half an hour, ended with the last thing done in it: closed the next
 * morning, it has neither lasted the night nor filled that day.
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
  const { pausedDurationMs = 0 } = session;
  // A long pause that shows in no break between two sets came after the last one.
  const earlierMs =
    pausedDurationMs <= LONGEST_REST_MS
      ? pausedDurationMs
      : Math.max(idleBreaksMs(session, sets), pausedDurationMs - idleMs);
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

/** When a finished workout would have ended without its pauses; null where its times can't be read. */
export function endWithoutPauses(session: WorkoutSession): string | null {
  const startMs = Date.parse(session.startedAt);
  if (session.finishedAt === null || Number.isNaN(startMs)) return null;
  return new Date(startMs + activeDurationMs(session)).toISOString();
}
