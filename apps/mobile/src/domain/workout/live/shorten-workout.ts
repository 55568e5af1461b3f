import type { SetEvent } from '@velmo/contracts';
import type { ExerciseGroup, SessionPlan, WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';
import { isDone } from '../../basics/log/workout-sets';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import {
  previewActiveSessionShortening,
  type ShorteningPreview,
} from '../../training/session-plan/shorten-session';
import { planAsItStands } from './plan-as-it-stands';
import { withBlockAt } from './plan-edits';
import { withRestSeconds } from './rest-edits';
import { withSetsBack } from './skip-set';
import { isPlanned, withoutPlannedSets, withPlan } from './workout-edit';

/** What stays of a running workout in this time, by the sets that it still has: of a swapped exercise some may have been done. */
export function shorteningIn(
  { id, plan }: Pick<WorkoutSession, 'id' | 'plan'>,
  log: readonly SetEvent[],
  remainingMinutes: number,
): ShorteningPreview {
  const events = setsOfWorkout(log, id);
  const open = events.filter((set) => isPlanned(set) || isDone(set));
  return previewActiveSessionShortening({
    plan: planAsItStands(plan, open),
    events,
    remainingMinutes,
    sessionId: id,
  });
}

/** Takes away what the preview for this time takes away, and nothing that the user did or added. */
export function withShortenedWorkout(state: AppState, remainingMinutes: number, now: string): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const preview = shorteningIn(session, state.sets, remainingMinutes);
  const gone = cutSets(preview, setsOfWorkout(state.sets, session.id));
  const sets = withoutPlannedSets(state.sets, session.id, now, ({ id }) => gone.has(id));
  return withTimesOfPlan(
    withPlan({ ...state, sets }, () => withGroupDuration(preview.plan)),
    session.plan,
  );
}

/** A walk that has become shorter, or as long as it was again, is so in the log too while it is still to do. */
function withTimesOfPlan(state: AppState, { blocks: before }: SessionPlan): AppState {
  const session = activeWorkout(state);
  const changed = new Map(
    session?.plan.blocks.flatMap(({ exerciseId, durationSeconds }) =>
      before.some((block) => block.exerciseId === exerciseId && block.durationSeconds !== durationSeconds)
        ? [[exerciseId, durationSeconds]]
        : [],
    ),
  );
  if (!session || changed.size === 0) return state;
  const sets = changeWorkoutSets(state.sets, session.id, (set) => {
    const durationSeconds = changed.get(set.exerciseId);
    return isPlanned(set) && durationSeconds !== undefined ? { ...set, durationSeconds } : set;
  });
  return { ...state, sets };
}

/** What the workout was before it was shortened, and the exercises and sets that went. */
export type Shortening = {
  readonly plan: SessionPlan;
  readonly exerciseIds: readonly string[];
  readonly setIds: readonly string[];
};

/** What has to come back if the shortened workout is to be the one before again; undefined where nothing went. */
export function shorteningOf(before: AppState, after: AppState): Shortening | undefined {
  const session = activeWorkout(before);
  if (!session || before.sets === after.sets) return undefined;
  const planned = new Set(
    setsOfWorkout(before.sets, session.id)
      .filter(isPlanned)
      .map(({ id }) => id),
  );
  const gone = setsOfWorkout(after.sets, session.id).filter((set) => planned.has(set.id) && !isPlanned(set));
  const left = new Set(activeWorkout(after)?.plan.blocks.map(({ exerciseId }) => exerciseId));
  const exerciseIds = session.plan.blocks.map(({ exerciseId }) => exerciseId).filter((id) => !left.has(id));
  return { plan: session.plan, exerciseIds, setIds: gone.map(({ id }) => id) };
}

/** Brings back what the shortening took away; what was done or changed since stays. */
export function withLengthBack(state: AppState, shortening: Shortening, now: string): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const { exerciseIds, setIds } = shortening;
  // An exercise that went and was added again has new sets.
  const added = session.plan.blocks
    .map(({ exerciseId }) => exerciseId)
    .filter((id) => exerciseIds.includes(id));
  const back = setsOfWorkout(state.sets, session.id).filter(
    ({ id, exerciseId }) => setIds.includes(id) && !added.includes(exerciseId),
  );
  const whole = withSetsBack(
    withPlan(state, (plan) => lengthened(plan, shortening)),
    back.map(({ id }) => id),
    now,
  );
  return withTimesOfPlan(whole, session.plan);
}

function lengthened(plan: SessionPlan, { plan: before, exerciseIds }: Shortening): SessionPlan {
  const stayed = before.blocks.filter(({ exerciseId }) => !exerciseIds.includes(exerciseId));
  const blockBefore = (exerciseId: string) => stayed.find((block) => block.exerciseId === exerciseId);
  const { bufferSeconds, reservedExposure } = before;
  const blocks = plan.blocks.map((block) => blockBefore(block.exerciseId) ?? block);
  const whole = before.blocks.reduce(
    (changed, block, index) =>
      exerciseIds.includes(block.exerciseId) ? withBlockAt(changed, block, index) : changed,
    { ...plan, blocks, bufferSeconds, reservedExposure },
  );
  const isOfGone = (group: ExerciseGroup) => group.exerciseIds.some((id) => exerciseIds.includes(id));
  const groupsBack = (before.exerciseGroups ?? []).filter(isOfGone);
  const groupsNow = (plan.exerciseGroups ?? []).map(
    (group) => groupsBack.find(({ id }) => id === group.id) ?? group,
  );
  // Each exercise belongs to the first group that names it: what was tied together since stays so.
  const grouped = withGroupDuration({ ...whole, exerciseGroups: [...groupsNow, ...groupsBack] });
  return plan.blocks
    .filter(({ exerciseId, restSeconds }) => blockBefore(exerciseId)?.restSeconds !== restSeconds)
    .reduce(
      (changed, { exerciseId, restSeconds }) => withRestSeconds(changed, exerciseId, restSeconds),
      grouped,
    );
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
