import type { SetEvent } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import {
  previewActiveSessionShortening,
  type ShorteningPreview,
} from '../../training/session-plan/shorten-session';
import { isPlanned, withoutPlannedSets, withPlan } from './workout-edit';

/** Takes away what the preview for this time takes away, and nothing that the user did or added. */
export function withShortenedWorkout(state: AppState, remainingMinutes: number, now: string): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const preview = previewActiveSessionShortening({
    plan: session.plan,
    events: state.sets,
    remainingMinutes,
    sessionId: session.id,
  });
  const gone = cutSets(preview, setsOfWorkout(state.sets, session.id));
  return {
    ...withPlan(state, () => withGroupDuration(preview.plan)),
    sets: withoutPlannedSets(state.sets, session.id, now, ({ id }) => gone.has(id)),
  };
}

/** An exercise that is left out takes all its planned sets along, the warm-ups too; of others the last ones go. */
function cutSets(
  { trimmed, omittedExerciseIds }: ShorteningPreview,
  sessionSets: readonly SetEvent[],
): ReadonlySet<string> {
  const planned = sessionSets.filter(isPlanned);
  const omitted = planned.filter(({ exerciseId }) => omittedExerciseIds.includes(exerciseId));
  const cut = trimmed.flatMap(({ exerciseId, fromSets, toSets }) => {
    const own = planned.filter((set) => set.exerciseId === exerciseId && set.kind !== 'warmup');
    const lastIds = [...new Set(own.map(logicalId))].slice(toSets - fromSets);
    return own.filter((set) => lastIds.includes(logicalId(set)));
  });
  return new Set([...omitted, ...cut].map(({ id }) => id));
}

/** The same for both sides of a set, and for a set with its drop sets. */
const logicalId = ({ id, pairedSetId, parentClusterId }: SetEvent): string =>
  parentClusterId ?? pairedSetId ?? id;
