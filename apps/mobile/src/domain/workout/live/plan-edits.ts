import type { LocalizedText, SetEvent } from '@velmo/contracts';
import { DEFAULT_CONFIG, ENGINE_VERSION, type PlanBlock, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isDone } from '../../basics/log/workout-sets';
import { finishEquipmentSession } from '../../person/places/equipment-status';
import { hasMainWork } from '../../progress/history/main-work';
import { withBlocks, withoutBlockAt } from '../../training/session-plan/plan-blocks';
import { reorderWorkoutBlock } from '../block-order';

/** For a user without a plan: a workout to which they add what they like. */
export function emptyPlan(
  { profile }: Pick<AppState, 'profile'>,
  createdAt: string,
  title: LocalizedText,
): SessionPlan {
  return {
    id: `manual-${createdAt}`,
    focus: 'custom',
    title,
    blocks: [],
    warmupSeconds: 0,
    bufferSeconds: 0,
    estimatedSeconds: 0,
    durationMinutes: profile.durationMinutes,
    createdAtUtc: createdAt,
    versions: {
      engine: ENGINE_VERSION,
      catalog: 'manual',
      config: DEFAULT_CONFIG.version,
      preference: profile.preferenceVersion,
      inputSnapshotHash: 'manual',
      asOf: createdAt,
    },
    reservedExposure: {},
  };
}

/** The last thing to do, but for the cool-down. */
export function withAddedBlock(plan: SessionPlan, block: PlanBlock): SessionPlan {
  const at = plan.blocks.findIndex(({ role }) => role === 'cooldown');
  const end = at < 0 ? plan.blocks.length : at;
  return withBlocks(plan, [...plan.blocks.slice(0, end), block, ...plan.blocks.slice(end)]);
}

/** The plan without an exercise, and what puts it back; null when it isn't in the plan. */
export function withoutBlock(
  plan: SessionPlan,
  exerciseId: string,
): { readonly plan: SessionPlan; readonly block: PlanBlock; readonly index: number } | null {
  const index = plan.blocks.findIndex((block) => block.exerciseId === exerciseId);
  const block = plan.blocks[index];
  return block ? { plan: withoutBlockAt(plan, index), block, index } : null;
}

/** A block trades places with the next one. */
export const withBlockMovedDown = (plan: SessionPlan, index: number): SessionPlan =>
  reorderWorkoutBlock(plan, plan.blocks[index]?.exerciseId ?? '', 1);

/** Puts a block back at its place. An exercise that is in the plan already stays where it is. */
export function withBlockAt(plan: SessionPlan, block: PlanBlock, index: number): SessionPlan {
  if (plan.blocks.some(({ exerciseId }) => exerciseId === block.exerciseId)) return plan;
  const at = Math.max(0, index);
  return withBlocks(plan, [...plan.blocks.slice(0, at), block, ...plan.blocks.slice(at)]);
}

/** Removes a workout with its sets, or gives null when more has come of it than the warm-up. */
export function discardEmptySession(state: AppState, sessionId: string, now: string): AppState | null {
  const isOfSession = (set: SetEvent) => set.sessionId === sessionId;
  const session = state.sessions.find(({ id }) => id === sessionId);
  const done = state.sets.filter((set) => isOfSession(set) && isDone(set));
  if (session ? hasMainWork(session, done, state.profile) : done.length > 0) return null;
  return {
    ...state,
    sessions: state.sessions.filter(({ id }) => id !== sessionId),
    // The account may know of what was done.
    sets: state.sets.flatMap((set) => {
      if (!isOfSession(set)) return [set];
      return isDone(set)
        ? [{ ...set, deletedAtUtc: now, recordedAtUtc: now, revision: set.revision + 1 }]
        : [];
    }),
    equipment: finishEquipmentSession(state.equipment, sessionId),
  };
}

/** Whoever leaves a workout to which nothing was added has only had a look: it mustn't stand in the way of a real one. */
export function withoutBareWorkout(state: AppState, sessionId: string, now: string): AppState {
  const session = state.sessions.find(({ id }) => id === sessionId);
  if (session?.status !== 'active' || session.plan.blocks.length > 0 || session.note) return state;
  return discardEmptySession(state, sessionId, now) ?? state;
}
