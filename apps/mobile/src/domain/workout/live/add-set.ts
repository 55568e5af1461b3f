import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { loadInUnitKg, loadToKg } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { loggedLogicalSets } from '../../basics/log/workout-sets';
import { prefillLoad } from '../../basics/units/load-units';
import { appendDropSet } from '../drop-sets';
import { plannedSetLoadKg } from '../planned-sets';
import { withLoadOf } from '../regulate-sets';
import { draftsFor, type EditMoment } from './workout-edit';

/**
 * One more set of an exercise of the running workout. It goes on with the exercise's own plan of sets, or else with the load
 * of the set before it, and asks for no more reps than that one.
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
    if (!last || draft.kind !== 'working' || !isAsBefore) return draft;
    const isFewer = !block.setPlan && draft.reps !== null && last.reps !== null && last.reps < draft.reps;
    return { ...withLoadOf(draft, last), reps: isFewer ? last.reps : draft.reps };
  });
  return { ...state, sets: [...state.sets, ...sets] };
}

/** What is left on after a drop. */
const DROPPED_SHARE = 0.8;

/** A drop set on the last working set of an exercise, with less than that has; null without one to hang it on. */
export function withDropSet(
  state: AppState,
  exerciseId: string,
  { now, newId }: EditMoment,
): AppState | null {
  const session = activeWorkout(state);
  const block = session?.plan.blocks.find((each) => each.exerciseId === exerciseId);
  if (!session || !block) return null;
  const sets = appendDropSet(state.sets, block, state.profile, session.id, now, newId);
  if (!sets) return null;
  const before = sets.slice(0, state.sets.length);
  const segments = sets.slice(state.sets.length).map((segment) => withDroppedLoad(segment, before, state));
  return { ...state, sets: [...before, ...segments] };
}

function withDroppedLoad(
  segment: SetEvent,
  log: readonly SetEvent[],
  { equipment, unit }: Pick<AppState, 'equipment' | 'unit'>,
): SetEvent {
  const exercise = exerciseById(segment.exerciseId);
  const before = log.findLast(
    (set) =>
      set.parentClusterId === segment.parentClusterId &&
      set.side === segment.side &&
      Boolean(set.load.value) &&
      !set.deletedAtUtc,
  );
  const beforeKg = before && loadToKg(before.load);
  if (!exercise || !beforeKg || !DROPPED_LOADS.has(segment.load.semantics)) return segment;
  const mostKg = beforeKg * DROPPED_SHARE;
  const loadKg = loadInUnitKg(mostKg, exercise, equipment, unit, 'down');
  return loadKg > 0
    ? { ...segment, load: { ...segment.load, ...prefillLoad(loadKg, unit, segment.load.semantics) } }
    : segment;
}

/** Less help would make it harder, and a body with a little less on it is hardly lighter. */
const DROPPED_LOADS: ReadonlySet<LoadSemantics> = new Set([
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
]);
