/*
 * Keeps the finished sets in the state, in the order they were logged, and their ratings. Both
 * functions leave the old state as it was and return a new one, or the very same object where
 * nothing changes. A set counts as finished when it lasted as long as the plan for its level and
 * focus.
 */
import type { PelvicFloorFocus } from './pelvic-settings';
import { pelvicFloorPlan } from './practice-plan';

/** One finished set of the practice. */
export type PelvicFloorSession = {
  readonly id: string;
  readonly level: number;
  readonly focus: PelvicFloorFocus;
  readonly completedAtUtc: string;
  readonly durationSeconds: number;
  readonly rating?: PelvicFloorRating;
};

export type PelvicFloorRating = 'easy' | 'ok' | 'hard';

const MAX_SESSIONS = 500;

type LogState = { readonly pelvicFloorSessions?: readonly PelvicFloorSession[] };

/** Adds a set that ran through its whole script, and refuses any other. */
export function recordPelvicFloorSession<State extends LogState>(
  state: State,
  session: PelvicFloorSession,
): State {
  // Comes before the check for a repeat, so a broken set throws even when its id is already in the
  // log.
  if (!isWhole(session)) throw new Error('Invalid pelvic floor session');
  const { pelvicFloorSessions: log = [] } = state;
  if (log.some(({ id }) => id === session.id)) return state;
  // Drops from the front: the set logged first goes, whatever its date.
  return { ...state, pelvicFloorSessions: [...log, session].slice(-MAX_SESSIONS) };
}

export function ratePelvicFloorSession<State extends LogState>(
  state: State,
  sessionId: string,
  rating: PelvicFloorRating,
): State {
  const { pelvicFloorSessions: log = [] } = state;
  const isToRate = (session: PelvicFloorSession) => session.id === sessionId && session.rating !== rating;
  if (!log.some(isToRate)) return state;
  return {
    ...state,
    pelvicFloorSessions: log.map((session) => (isToRate(session) ? { ...session, rating } : session)),
  };
}

/**
 * An empty id, level 0 and a level of NaN are refused. The duration has to match to the second:
 * level 1 strength takes 105, so 104 fails.
 */
const isWhole = ({ id, level, focus, completedAtUtc, durationSeconds }: PelvicFloorSession): boolean =>
  Boolean(id && level) &&
  !Number.isNaN(Date.parse(completedAtUtc)) &&
  durationSeconds === pelvicFloorPlan(level, focus).totalSeconds;
