import type { SetEvent } from '@velmo/contracts';
import { setsBySession, type WorkoutSession, workoutVolume } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SetCorrection } from '../../../state/records/set-correction';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { bodyweightAt } from '../../person/body/bodyweight';
import { oneRepMaxOf } from '../../progress/history/exercise-history';
import { countMainExercises, countMainSets, mainWork } from '../../progress/history/main-work';
import { historyExerciseIds } from './history-order';
import { sameHistorySet } from './set-corrections';

/** A finished workout as its log tells it now, with all that was changed in it since. */
export type FinishedWorkout = {
  readonly session: WorkoutSession;
  /** What was done, in the order of the log and as it was written. */
  readonly sets: readonly SetEvent[];
  /** In the user's order. */
  readonly exerciseIds: readonly string[];
  /** How many different ones there were, without the warm-up and the stretches; so are the figures below. */
  readonly exercises: number;
  readonly workingSets: number;
  /** Kilograms times repetitions. */
  readonly volume: number;
  /** What could be lifted once in kg, by the id of each set that tells. */
  readonly oneRepMaxes: ReadonlyMap<string, number>;
  /** The newest first. */
  readonly corrections: readonly SetCorrection[];
  /** Those that are still the last change of their set. */
  readonly undoable: readonly SetCorrection[];
  /** Another device has changed it too, and the user hasn't decided yet. */
  readonly isInConflict: boolean;
};

type HistoryState = Pick<
  AppState,
  'id' | 'sessions' | 'sets' | 'bodyweights' | 'setCorrections' | 'syncConflicts'
>;

export function finishedWorkout(
  state: HistoryState,
  sessionId: string,
  now: string,
): FinishedWorkout | undefined {
  const session = state.sessions.find(({ id, status }) => id === sessionId && status === 'completed');
  if (!session) return undefined;
  const own = setsOfWorkout(state.sets, sessionId).filter(({ userId }) => userId === state.id);
  const sets = own.filter(({ completion, deletedAtUtc }) => completion !== 'planned' && !deletedAtUtc);
  const counted = setsBySession(state.sets, state.id, now).get(sessionId) ?? [];
  const working = mainWork(session, counted);
  const corrections = (state.setCorrections ?? [])
    .filter((correction) => correction.sessionId === sessionId && correction.ownerId === state.id)
    .reverse();
  return {
    session,
    sets,
    exerciseIds: historyExerciseIds(state, sessionId),
    exercises: countMainExercises(session, working),
    workingSets: countMainSets(session, working),
    volume: workoutVolume(working, bodyweightAt(state.bodyweights, session.startedAt)),
    oneRepMaxes: new Map(
      counted.flatMap((set) => {
        const kg = oneRepMaxOf(set);
        return kg === null ? [] : [[set.id, kg]];
      }),
    ),
    corrections,
    undoable: corrections.filter((correction) => isLastChange(correction, own)),
    isInConflict: (state.syncConflicts ?? []).some(
      ({ entityId }) => entityId === sessionId || sets.some(({ id }) => id === entityId),
    ),
  };
}

function isLastChange({ action, after }: SetCorrection, sets: readonly SetEvent[]): boolean {
  const set = sets.find(({ id }) => id === after.id);
  return action !== 'undo' && set?.revision === after.revision && sameHistorySet(set, after);
}
