import type { AppState } from '../../../state/app-state';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { changeSession } from '../change-session';
import { completedSession, HistoryError } from './history-access';

/** The exercises that were done in a workout, in the user's order, then in that of the plan, then in that of the log. */
export function historyExerciseIds(
  state: Pick<AppState, 'id' | 'sessions' | 'sets'>,
  sessionId: string,
): readonly string[] {
  const session = state.sessions.find(({ id }) => id === sessionId);
  const done = new Set(
    setsOfWorkout(state.sets, sessionId)
      .filter((set) => set.userId === state.id && set.completion !== 'planned' && !set.deletedAtUtc)
      .map(({ exerciseId }) => exerciseId),
  );
  const planned = session?.plan.blocks.map(({ exerciseId }) => exerciseId) ?? [];
  const order = [...(session?.historyExerciseOrder ?? []), ...planned, ...done];
  return [...new Set(order)].filter((id) => done.has(id));
}

/** Moves an exercise of a finished workout up (-1) or down (1). Throws a `HistoryError` when that can't be. */
export function moveHistoryExercise(
  state: AppState,
  {
    sessionId,
    ownerId,
    exerciseId,
    direction,
  }: {
    readonly sessionId: string;
    readonly ownerId: string;
    readonly exerciseId: string;
    readonly direction: number;
  },
): AppState {
  completedSession(state, { sessionId, ownerId });
  const order = historyExerciseIds(state, sessionId);
  const place = order.indexOf(exerciseId);
  if (place < 0) throw new HistoryError('unavailable');
  const other = order[place + direction];
  if (other === undefined) return state;
  const swapped = new Map([
    [exerciseId, other],
    [other, exerciseId],
  ]);
  const historyExerciseOrder = order.map((id) => swapped.get(id) ?? id);
  return {
    ...state,
    sessions: changeSession(state.sessions, sessionId, (each) => ({ ...each, historyExerciseOrder })),
  };
}
