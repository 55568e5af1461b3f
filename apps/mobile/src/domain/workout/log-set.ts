import type { SetEvent } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { withoutIdleBreaks } from '../basics/log/session-clock';
import { replaceSetEvent, setsOfWorkout } from '../basics/log/workout-in-log';
import { isDone } from '../basics/log/workout-sets';
import { latestBodyweightKg } from '../person/body/bodyweight';
import { bodyToday } from '../training/plans/body-today';
import { withBodyweight } from './bodyweight-stamp';
import { changeSession } from './change-session';
import { performedIn } from './performed';
import { autoregulatePlannedSets } from './regulate-sets';
import { startRestDeadline, withRestBefore } from './rest';

/** The set as the log keeps it, with what only the moment knows: the rest before it and the user's bodyweight. */
export const stampedSet = (state: AppState, set: SetEvent): SetEvent =>
  withRestBefore(state.sets, withBodyweight(state.sets, set, latestBodyweightKg(state)));

/** The log with the sets that follow one as it tells them. */
export function setsAfter(state: AppState, set: SetEvent, isPutRight: boolean): readonly SetEvent[] {
  const { equipment, sessions, sets } = state;
  const session = sessions.find(({ id }) => id === set.sessionId);
  return autoregulatePlannedSets({
    sets,
    completed: set,
    block: session?.plan.blocks.find(({ exerciseId }) => exerciseId === set.exerciseId),
    profile: bodyToday(state, set.recordedAtUtc),
    incrementsKg: equipment.incrementsKg,
    availability: equipment.availability,
    availableLoadsKg: equipment.availableLoadsKg,
    implementWeightsKg: equipment.implementWeightsKg,
    now: set.recordedAtUtc,
    isPutRight,
  });
}

/** The set takes its place in the log, the sets after it follow how it went, and the rest begins. */
export function withLoggedSet(state: AppState, set: SetEvent, restSeconds: number, nowMs: number): AppState {
  const session = state.sessions.find(({ id }) => id === set.sessionId);
  const before = setsOfWorkout(state.sets, set.sessionId).find(({ id }) => id === set.id);
  const isPutRight = before !== undefined && isDone(before);
  const sets = setsAfter({ ...state, sets: replaceSetEvent(state.sets, set) }, set, isPutRight);
  if (session?.status !== 'active') return { ...state, sets };
  const restEndsAt = set.deletedAtUtc ? null : startRestDeadline(session.pausedAt, nowMs, restSeconds);
  return {
    ...state,
    sets,
    sessions: changeSession(state.sessions, session.id, (each) => ({
      ...(isDone(set)
        ? withoutIdleBreaks(each, performedIn(state.sets, each.id), performedIn(sets, each.id))
        : each),
      restEndsAt,
    })),
  };
}
