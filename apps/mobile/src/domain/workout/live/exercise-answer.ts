/*
 * Logs what the user says of an exercise and carries it to two more places: the last finished
 * working set can get an effort label, and the profile a new favourite. What
 * exerciseFeedbackEffect makes of the answer decides which of the two happens. Without a running
 * workout the state comes back untouched.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseFeedbackEffect } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';
import { isDone } from '../../basics/log/workout-sets';
import { withExerciseFeedback } from '../../progress/strength/progression-review';
import type { FeedbackAnswer } from './swap-reasons';

/** What the user says of an exercise after its last set: the plans learn from it, and so does that set. */
export function withExerciseAnswer(
  state: AppState,
  exerciseId: string,
  answer: FeedbackAnswer,
  now: string,
): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const { effortLabel, preference } = exerciseFeedbackEffect(answer);
  const noted = withExerciseFeedback(state, { exerciseId, sessionId: session.id, answer, atUtc: now });
  // Without an effort label, or without a finished working set, the sets stay the same array.
  const last = effortLabel && lastWorkingSet(setsOfWorkout(state.sets, session.id), exerciseId);
  const sets = last
    ? changeWorkoutSets(state.sets, session.id, (set) => (set.id === last.id ? labelled(set) : set))
    : state.sets;
  return { ...noted, sets, profile: preference === 'favorite' ? withFavorite() : state.profile };

  function labelled(set: SetEvent): SetEvent {
    // Reps in reserve that were reported stay the source; the label becomes it only where there
    // are none.
    const effortSource = set.rir === null ? 'reportedLabel' : set.effortSource;
    return { ...set, effortLabel, effortSource, revision: set.revision + 1, recordedAtUtc: now };
  }

  function withFavorite(): AppState['profile'] {
    const { favoriteExerciseIds: known } = state.profile;
    // Saying it twice must not list the exercise twice.
    if (known.includes(exerciseId)) return state.profile;
    return { ...state.profile, favoriteExerciseIds: [...known, exerciseId] };
  }
}

function lastWorkingSet(sets: readonly SetEvent[], exerciseId: string): SetEvent | undefined {
  // Of two sets with the same time the one later in the list wins, as `last` is kept only when
  // strictly later.
  return sets
    .filter((set) => set.exerciseId === exerciseId && set.kind === 'working' && isDone(set))
    .reduce<SetEvent | undefined>(
      (last, set) => (last && last.occurredAtUtc > set.occurredAtUtc ? last : set),
      undefined,
    );
}
