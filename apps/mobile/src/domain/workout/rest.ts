import type { SetEvent } from '@velmo/contracts';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { isDone } from '../basics/log/workout-sets';

const LONGEST_REST_SECONDS = 86_400;

/** Seconds since the set before this one in its session; null for the first. */
export function restBeforeSeconds(log: readonly SetEvent[], set: SetEvent): number | null {
  const setMs = Date.parse(set.occurredAtUtc);
  let previousMs = Number.NEGATIVE_INFINITY;
  for (const other of setsOfWorkout(log, set.sessionId)) {
    if (other.id === set.id || !isDone(other)) continue;
    const otherMs = Date.parse(other.occurredAtUtc);
    if (otherMs <= setMs && otherMs > previousMs) previousMs = otherMs;
  }
  if (!Number.isFinite(previousMs)) return null;
  return Math.min(LONGEST_REST_SECONDS, Math.round((setMs - previousMs) / 1000));
}

/** Notes on a set that is being logged how long the user rested; a set taken back to planned loses that. */
export function withRestBefore(log: readonly SetEvent[], set: SetEvent): SetEvent {
  const known = set.restBeforeSeconds ?? null;
  if (set.completion === 'planned') return known === null ? set : { ...set, restBeforeSeconds: null };
  if (!isDone(set) || known !== null) return set;
  const rest = restBeforeSeconds(log, set);
  return rest === set.restBeforeSeconds ? set : { ...set, restBeforeSeconds: rest };
}

/** When a rest that begins now ends. In a paused workout it stands still from the start. */
export function startRestDeadline(pausedAt: string | null, nowMs: number, restSeconds: number): string {
  return later(clockMs(pausedAt, nowMs), restSeconds);
}

/** When the running rest ends with some seconds more; one that has run out begins anew. */
export function extendRestDeadline(
  restEndsAt: string | null,
  pausedAt: string | null,
  nowMs: number,
  seconds: number,
): string {
  const fromMs = clockMs(pausedAt, nowMs);
  return later(Math.max(fromMs, readMs(restEndsAt) ?? fromMs), seconds);
}

/** The workout's own time: it stands still while that is paused. */
const clockMs = (pausedAt: string | null, nowMs: number): number => readMs(pausedAt) ?? nowMs;

function readMs(instant: string | null): number | null {
  const ms = instant === null ? Number.NaN : Date.parse(instant);
  return Number.isNaN(ms) ? null : ms;
}

const later = (fromMs: number, seconds: number): string => new Date(fromMs + seconds * 1000).toISOString();
