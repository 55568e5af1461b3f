import type { AppState } from '../../../state/app-state';
import type { TypedSet } from '../../../state/records/typed-set';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';

/** Keeps what was typed for sets that are still to be done, for as long as their workout runs. */
export function withTypedSets(
  state: AppState,
  sessionId: string,
  typed: ReadonlyMap<string, TypedSet>,
): AppState {
  const { typedSets: before, ...others } = state;
  const open = activeWorkout(state)?.id === sessionId ? setsOfWorkout(state.sets, sessionId) : [];
  const typedSets = Object.fromEntries(
    open.flatMap(({ id, completion, deletedAtUtc }) => {
      const own = completion === 'planned' && !deletedAtUtc ? typed.get(id) : undefined;
      return own ? [[id, own]] : [];
    }),
  );
  if (Object.keys(typedSets).length > 0) return { ...others, typedSets };
  return before ? others : state;
}
