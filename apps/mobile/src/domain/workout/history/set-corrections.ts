import { canonicalJson, type SetEvent } from '@velmo/contracts';
import { normalizeSetEvent } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SetCorrection } from '../../../state/records/set-correction';
import { replaceSetEvent, setsOfWorkout } from '../../basics/log/workout-in-log';
import { HistoryError, ownedSet } from './history-access';
import { type HistoryDraft, withDraft } from './history-draft';

// Logged sets of a finished workout are never changed in place. Each change writes a new revision and keeps the set as
// it was before and after, so that the last one can be taken back.

type SetChange = {
  readonly sessionId: string;
  readonly eventId: string;
  readonly ownerId: string;
  /** The revision that the user saw. */
  readonly expectedRevision: number;
  /** A new id for this change. */
  readonly correctionId: string;
  readonly now: string;
};

/**
 * When a change of a workout's sets is made: not before the last one, which may come from another phone of the user,
 * whose clock is ahead.
 */
export function correctionTime({ sets }: Pick<AppState, 'sets'>, sessionId: string, now: string): string {
  const times = setsOfWorkout(sets, sessionId).map(({ recordedAtUtc }) => recordedAtUtc);
  return times.reduce((last, time) => (Date.parse(time) > Date.parse(last) ? time : last), now);
}

/** Throws a `HistoryError` when the set can't be changed, or not to this. */
export function correctHistoricalSet(
  state: AppState,
  change: SetChange & { readonly draft: HistoryDraft },
): AppState {
  const set = keptSet(state, change);
  const corrected = withDraft(set, change.draft);
  return corrected === set ? state : publish(state, set, corrected, { ...change, action: 'correct' });
}

/** Takes a set out of every total; what it was stays on record. Throws a `HistoryError` when that can't be. */
export function removeHistoricalSet(state: AppState, change: SetChange): AppState {
  const set = keptSet(state, change);
  return publish(state, set, { ...set, deletedAtUtc: change.now }, { ...change, action: 'remove' });
}

/** Throws a `HistoryError` unless the correction is the last change of its set. */
export function undoHistoricalCorrection(
  state: AppState,
  {
    sessionId,
    ownerId,
    correctionId,
    undoId,
    now,
  }: Pick<SetChange, 'sessionId' | 'ownerId' | 'correctionId' | 'now'> & { readonly undoId: string },
): AppState {
  const correction = state.setCorrections?.find(({ id }) => id === correctionId);
  if (correction?.ownerId !== ownerId || correction.sessionId !== sessionId) {
    throw new HistoryError('unavailable');
  }
  const { before, after } = correction;
  const set = ownedSet(state, { sessionId, ownerId, eventId: after.id, revision: after.revision });
  if (!sameHistorySet(set, after)) throw new HistoryError('conflict');
  return publish(state, set, before, { action: 'undo', correctionId: undoId, now, undoOf: correctionId });
}

/** Whether two values are equal, in whatever order their keys stand. */
export const sameHistorySet = (one: unknown, other: unknown): boolean =>
  canonicalJson(one) === canonicalJson(other);

/** A set that was done and still counts. */
function keptSet(state: AppState, { expectedRevision, ...change }: SetChange): SetEvent {
  const set = ownedSet(state, { ...change, revision: expectedRevision });
  if (set.deletedAtUtc || set.completion === 'planned') throw new HistoryError('unavailable');
  return set;
}

/** Puts new values in the place of a set, as its next revision, and notes the change. */
function publish(
  state: AppState,
  set: SetEvent,
  values: SetEvent,
  {
    action,
    correctionId: id,
    now,
    undoOf,
  }: Pick<SetCorrection, 'action' | 'undoOf'> & Pick<SetChange, 'correctionId' | 'now'>,
): AppState {
  const { setCorrections = [] } = state;
  const next = { ...values, revision: set.revision + 1, recordedAtUtc: now };
  // A revision never goes back in time.
  const isLater = Date.parse(now) >= Date.parse(set.recordedAtUtc);
  const isNew = id !== '' && setCorrections.every((correction) => correction.id !== id);
  if (!isLater || !isNew || !normalizeSetEvent(next, { now }).ok) throw new HistoryError('invalid');
  const correction: SetCorrection = {
    id,
    ownerId: state.id,
    sessionId: set.sessionId,
    action,
    recordedAtUtc: now,
    before: set,
    after: next,
    ...(undoOf !== undefined && { undoOf }),
  };
  return {
    ...state,
    sets: replaceSetEvent(state.sets, next),
    setCorrections: [...setCorrections, correction],
  };
}
