import type { SetEvent } from '@velmo/contracts';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { changeWorkoutSets } from '../../basics/log/workout-in-log';
import { latestBodyweightKg } from '../../person/body/bodyweight';
import { isOptionalBlock } from '../../training/session-plan/plan-parts';
import { changeSession } from '../change-session';
import { draftSet } from '../planned-sets';
import { withRepsAsked } from '../reps-of-last-time';
import { WorkoutPast } from './workout-past';

/** What an edit of the running workout takes from its moment. */
export type EditMoment = { readonly now: string; readonly newId: () => string };

/** The state with another plan for the running workout; the very same one without a workout, or for the same plan. */
export function withPlan(state: AppState, change: (plan: SessionPlan) => SessionPlan): AppState {
  const session = activeWorkout(state);
  const plan = session && change(session.plan);
  if (!plan || plan === session.plan) return state;
  return { ...state, sessions: changeSession(state.sessions, session.id, (each) => ({ ...each, plan })) };
}

/** Whoever adds an exercise, or takes a longer one, means to stay for it, and isn't late then. */
export function withTimeFor(plan: SessionPlan): SessionPlan {
  const work = plan.blocks.filter((block) => !isOptionalBlock(block));
  const seconds = work.reduce((sum, { estimatedSeconds }) => sum + estimatedSeconds, 0);
  const minutes = Math.min(LONGEST_MINUTES, Math.ceil(seconds / 60));
  return minutes > plan.durationMinutes ? { ...plan, durationMinutes: minutes } : plan;
}

const LONGEST_MINUTES = 120;

/** Takes out those of the workout's sets that are still to do and that the test names. */
export const withoutPlannedSets = (
  log: readonly SetEvent[],
  sessionId: string,
  now: string,
  isGone: (set: SetEvent) => boolean,
  note?: string,
): readonly SetEvent[] =>
  changeWorkoutSets(log, sessionId, (set) =>
    isPlanned(set) && isGone(set)
      ? {
          ...set,
          deletedAtUtc: now,
          recordedAtUtc: now,
          revision: set.revision + 1,
          ...(note !== undefined && { note }),
        }
      : set,
  );

/** Whether a set is still to do. */
export const isPlanned = ({ completion, deletedAtUtc }: SetEvent): boolean =>
  completion === 'planned' && !deletedAtUtc;

/** New sets of a block, in the user's unit. */
export const draftsFor = (
  state: AppState,
  sessionId: string,
  { now, newId }: EditMoment,
  block: Parameters<typeof draftSet>[0],
  kind: SetEvent['kind'] = 'working',
  options: { readonly setIndex?: number; readonly failure?: boolean } = {},
): SetEvent[] =>
  draftSet(block, state.profile, sessionId, now, newId, kind, {
    ...options,
    unit: state.unit,
    bodyweightKg: latestBodyweightKg(state),
  });

/** The working sets of an exercise that joins the workout, with the repetitions that any plan would ask for. */
export function newSetsOf(
  state: AppState,
  sessionId: string,
  moment: EditMoment,
  block: PlanBlock,
  count: number,
): readonly SetEvent[] {
  const sets = Array.from({ length: count }, () => draftsFor(state, sessionId, moment, block)).flat();
  const past = new WorkoutPast(state.sets, sessionId, moment.now);
  return withRepsAsked(sets, [block], past, state);
}
