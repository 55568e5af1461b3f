import type { SetEvent } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { loggedLogicalSets } from '../../basics/log/workout-sets';
import { appendDropSet } from '../drop-sets';
import { plannedSetLoadKg } from '../planned-sets';
import { withLoadOf } from '../regulate-sets';
import { draftsFor, type EditMoment } from './workout-edit';

/**
 * One more set of an exercise of the running workout. It goes on with the exercise's own plan of sets, or else with the load
 * of the set before it.
 */
export function withAddedSet(
  state: AppState,
  exerciseId: string,
  moment: EditMoment,
  kind: SetEvent['kind'] = 'working',
  failure = false,
): AppState {
  const session = activeWorkout(state);
  const block = session?.plan.blocks.find((each) => each.exerciseId === exerciseId);
  if (!session || !block) return state;
  const setIndex = loggedLogicalSets(state.sets, session.id, exerciseId);
  const drafts = draftsFor(state, session.id, moment, block, kind, { setIndex, failure });
  const isAsBefore = plannedSetLoadKg(block, setIndex) === plannedSetLoadKg(block, setIndex - 1);
  const before = setsOfWorkout(state.sets, session.id).filter(
    (set) => set.exerciseId === exerciseId && set.kind === 'working' && !set.deletedAtUtc,
  );
  const sets = drafts.map((draft) => {
    const last = before.findLast(({ side }) => side === draft.side);
    return last && draft.kind === 'working' && isAsBefore ? withLoadOf(draft, last) : draft;
  });
  return { ...state, sets: [...state.sets, ...sets] };
}

/** A drop set on the last working set of an exercise; null without one to hang it on. */
export function withDropSet(
  state: AppState,
  exerciseId: string,
  { now, newId }: EditMoment,
): AppState | null {
  const session = activeWorkout(state);
  const block = session?.plan.blocks.find((each) => each.exerciseId === exerciseId);
  if (!session || !block) return null;
  const sets = appendDropSet(state.sets, block, state.profile, session.id, now, newId);
  return sets && { ...state, sets };
}
