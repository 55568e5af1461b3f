import type { SetEvent } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import {
  previewActiveSessionShortening,
  type ShorteningPreview,
} from '../../training/session-plan/shorten-session';
import { withBlockAt } from './plan-edits';
import { withSetsBack } from './skip-set';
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

/** What the workout was before it was shortened, and the sets that went. */
export type Shortening = { readonly plan: SessionPlan; readonly ids: readonly string[] };

/** What has to come back if the shortened workout is to be the one before again; undefined where nothing went. */
export function shorteningOf(before: AppState, after: AppState): Shortening | undefined {
  const session = activeWorkout(before);
  if (!session || before === after) return undefined;
  const planned = new Set(
    setsOfWorkout(before.sets, session.id)
      .filter(isPlanned)
      .map(({ id }) => id),
  );
  const gone = setsOfWorkout(after.sets, session.id).filter((set) => planned.has(set.id) && !isPlanned(set));
  return gone.length > 0 ? { plan: session.plan, ids: gone.map(({ id }) => id) } : undefined;
}

/** Brings back what the shortening took away; what was done or changed since stays. */
export function withLengthBack(state: AppState, { plan: before, ids }: Shortening, now: string): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const goneIds = new Set(
    setsOfWorkout(state.sets, session.id).flatMap(({ id, exerciseId }) =>
      ids.includes(id) ? exerciseId : [],
    ),
  );
  const blockBefore = (exerciseId: string) => before.blocks.find((block) => block.exerciseId === exerciseId);
  const planned = withPlan(state, (plan) => {
    const blocks = plan.blocks.map((block) => blockBefore(block.exerciseId) ?? block);
    const whole = before.blocks.reduce(
      (changed, block, index) =>
        goneIds.has(block.exerciseId) ? withBlockAt(changed, block, index) : changed,
      { ...plan, blocks, durationMinutes: before.durationMinutes },
    );
    return withGroupDuration(whole);
  });
  return withSetsBack(planned, ids, now);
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
