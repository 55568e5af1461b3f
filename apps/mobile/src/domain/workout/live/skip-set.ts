import type { LocalizedText, SetEvent } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';
import { deleteLogicalSet } from '../../basics/log/workout-sets';
import { isPlanned, withoutPlannedSets } from './workout-edit';

export const SKIPPED_NOTE: LocalizedText = {
  ar: 'اتخطّيتها قبل ما تبدأها',
  en: 'Skipped before you started it',
};
export const SKIPPED_PART_NOTE: LocalizedText = {
  ar: 'اتخطّيتها (إضافة اختيارية)',
  en: 'Skipped (optional extra)',
};

/** A set that was left out, and what went with it. */
export type SetsRemoved = { readonly state: AppState; readonly ids: readonly string[] };

/**
 * Leaves a set out, with its other side and what hangs on it, as far as they are still to do. Whatever was done in the
 * meantime stays.
 */
export function withSkippedSet(state: AppState, setId: string, now: string, note: string): SetsRemoved {
  const session = activeWorkout(state);
  const sets = session ? setsOfWorkout(state.sets, session.id) : [];
  const target = sets.find(({ id }) => id === setId);
  if (!session || !target || !isPlanned(target)) return { state, ids: [] };
  const { pairedSetId, parentClusterId } = target;
  const isPart = (set: SetEvent) =>
    set.id === setId ||
    (pairedSetId !== null && set.pairedSetId === pairedSetId) ||
    (parentClusterId !== null && set.parentClusterId === parentClusterId);
  const ids = sets.filter((set) => isPlanned(set) && isPart(set)).map(({ id }) => id);
  const isGone = ({ id }: SetEvent) => ids.includes(id);
  return {
    state: { ...state, sets: withoutPlannedSets(state.sets, session.id, now, isGone, note) },
    ids,
  };
}

/** Deletes a set, done or not, with its other side and its drop sets. */
export function withDeletedSet(state: AppState, setId: string, now: string): SetsRemoved {
  const session = activeWorkout(state);
  if (!session) return { state, ids: [] };
  const before = setsOfWorkout(state.sets, session.id);
  const sets = deleteLogicalSet(state.sets, setId, now);
  if (sets === state.sets) return { state, ids: [] };
  const after = setsOfWorkout(sets, session.id);
  const ids = after.filter((set, place) => set !== before[place]).map(({ id }) => id);
  return { state: { ...state, sets }, ids };
}

/** Brings sets back that were left out or deleted: the done ones always, the others while their exercise is planned. */
export function withSetsBack(state: AppState, ids: readonly string[], now: string): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const planned = new Set(session.plan.blocks.map(({ exerciseId }) => exerciseId));
  const sets = changeWorkoutSets(state.sets, session.id, (set) => {
    const isWanted = set.completion === 'completed' || planned.has(set.exerciseId);
    if (!set.deletedAtUtc || !ids.includes(set.id) || !isWanted) return set;
    return {
      ...set,
      deletedAtUtc: null,
      recordedAtUtc: now,
      revision: set.revision + 1,
      note: set.completion === 'planned' ? null : set.note,
    };
  });
  return sets === state.sets ? state : { ...state, sets };
}
