import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/**
 * Why a change of a finished workout was refused. "conflict": it has changed since the user looked at it, or its
 * versions on two devices are waiting for a decision.
 */
export class HistoryError extends Error {
  constructor(readonly code: 'unavailable' | 'conflict' | 'invalid') {
    super(code);
    this.name = 'HistoryError';
  }
}

type Owned = { readonly sessionId: string; readonly ownerId: string };

/** A finished workout that its user may change now. */
export function completedSession(state: AppState, { sessionId, ownerId }: Owned): WorkoutSession {
  const session = state.sessions.find(({ id, status }) => id === sessionId && status === 'completed');
  if (ownerId !== state.id || !session) throw new HistoryError('unavailable');
  if (isInConflict(state, sessionId)) throw new HistoryError('conflict');
  return session;
}

/** A set of such a workout, as long as it is still the revision that the user saw. */
export function ownedSet(
  state: AppState,
  { sessionId, ownerId, eventId, revision }: Owned & { readonly eventId: string; readonly revision: number },
): SetEvent {
  completedSession(state, { sessionId, ownerId });
  const set = state.sets.find(({ id }) => id === eventId);
  if (set?.userId !== ownerId || set.sessionId !== sessionId) throw new HistoryError('unavailable');
  if (set.revision !== revision || isInConflict(state, eventId)) throw new HistoryError('conflict');
  return set;
}

const isInConflict = ({ syncConflicts = [] }: AppState, entityId: string): boolean =>
  syncConflicts.some((conflict) => conflict.entityId === entityId);
