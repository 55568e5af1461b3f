import type { SetEvent } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { changeSession } from './change-session';

/**
 * The state with a workout during which a clock that was ahead was put right. It would seem to begin after its end, and
 * count for nothing until that day comes: what was noted before moves back to where the rest began.
 */
export function withClockPutRight(state: AppState, sessionId: string, nowMs: number): AppState {
  const session = state.sessions.find(({ id }) => id === sessionId);
  const startedMs = Date.parse(session?.startedAt ?? '');
  if (!session || !(startedMs > nowMs)) return state;
  // A clock that stands before an earlier workout is the wrong one.
  if (state.sessions.some(({ finishedAt }) => Date.parse(finishedAt ?? '') > nowMs)) return state;
  const isOfIt = (set: SetEvent) => set.sessionId === sessionId;
  const times = state.sets.filter(isOfIt).map(({ occurredAtUtc }) => Date.parse(occurredAtUtc));
  const putRightMs = Math.min(nowMs, ...times.filter((ms) => ms < startedMs));
  const aheadMs = Math.max(startedMs, ...times) - putRightMs;
  const moved = (instant: string): string =>
    Date.parse(instant) < startedMs ? instant : new Date(Date.parse(instant) - aheadMs).toISOString();
  return {
    ...state,
    sessions: changeSession(state.sessions, sessionId, (each) => ({
      ...each,
      startedAt: moved(each.startedAt),
    })),
    sets: state.sets.map((set) =>
      isOfIt(set)
        ? { ...set, occurredAtUtc: moved(set.occurredAtUtc), recordedAtUtc: moved(set.recordedAtUtc) }
        : set,
    ),
  };
}
