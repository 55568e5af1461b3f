import type { LocalizedText, SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  adaptiveReasons,
  adaptiveSide,
  boundRepRange,
  DEFAULT_CONFIG,
  ENGINE_VERSION,
  estimateBlockSeconds,
  eventsOfUser,
  type LoadSuggestion,
  MOST_REPS,
  type PlanBlock,
  type SessionPlan,
  setsOfExercise,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { isDone } from '../../basics/log/workout-sets';
import { finishEquipmentSession } from '../../person/places/equipment-status';
import { withOnlyWeight } from '../../person/places/own-weights';
import { hasMainWork } from '../../progress/history/main-work';
import { isTimedExercise } from '../../training/exercises/how-to-log';
import { loadForAdded } from '../../training/plans/first-loads';
import { withBlocks, withoutBlockAt } from '../../training/session-plan/plan-blocks';
import { reorderWorkoutBlock } from '../block-order';

type Dose = Pick<PlanBlock, 'sets' | 'restSeconds' | 'targetRir'> & { readonly repRange: [number, number] };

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

/** How an exercise is done when nothing else says so. */
export function defaultDose(goal: string, compound: boolean): Dose {
  const targetRir = 2;
  if (goal === 'endurance') return { sets: 2, repRange: [12, 20], restSeconds: 60, targetRir };
  if (goal === 'strength') {
    return compound
      ? { sets: 3, repRange: [4, 6], restSeconds: 180, targetRir }
      : { sets: 3, repRange: [6, 10], restSeconds: 120, targetRir };
  }
  return compound
    ? { sets: 3, repRange: [6, 10], restSeconds: 150, targetRir }
    : { sets: 3, repRange: [8, 12], restSeconds: 90, targetRir };
}

/** The block of an exercise that the user adds to a workout, with the load of last time where there was one. */
export function blockForAddedExercise(
  state: AppState,
  exerciseId: string,
  now: string,
): { readonly block: PlanBlock; readonly suggestion: LoadSuggestion | null } {
  const exercise = exerciseById(exerciseId);
  if (!exercise) throw new Error('Unknown exercise');
  const { goal, experience, adaptiveLimits } = state.profile;
  const isCompound = exercise.muscles.filter(({ role }) => role === 'direct').length > 1;
  const dose = defaultDose(goal, isCompound);
  const isTimed = isTimedExercise(exercise);
  // Nobody goes for a run twice.
  const sets = exercise.modality === 'cardio' ? 1 : isTimed ? 2 : dose.sets;
  const events = eventsOfUser(state.sets, state.id);
  const repRange = boundRepRange(rangeOfLastTime(state, events, exerciseId, now) ?? dose.repRange);
  const targetRir = reserveToday(state) ?? dose.targetRir;
  const added = { exerciseId, events, now, repRange, targetRir };
  const suggestion = loadForAdded(state, added);
  const block = {
    exerciseId,
    sets: experience === 'beginner' ? Math.min(2, sets) : sets,
    repRange: suggestion?.repRange ?? repRange,
    restSeconds: isTimed ? 60 : dose.restSeconds,
    targetRir,
    suggestedLoadKg: takesExternalLoad(exercise) ? (suggestion?.loadKg ?? null) : null,
    durationSeconds: isTimed ? (exercise.defaultDurationSeconds ?? 60) : null,
    sidePolicy: adaptiveSide(exercise, adaptiveLimits).sidePolicy,
    reasons: adaptiveReasons(exercise, adaptiveLimits),
    ...(suggestion && { loadSuggestion: suggestion }),
  };
  const timed = { ...block, estimatedSeconds: estimateBlockSeconds(block, exercise) };
  return { block: withOnlyWeight(timed, state.equipment), suggestion };
}

/** What the lifts of the running workout leave in reserve: in an easier week that is more than usual. */
function reserveToday(state: Pick<AppState, 'sessions'>): number | undefined {
  const isLift = ({ exerciseId }: PlanBlock) => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && takesExternalLoad(exercise);
  };
  return activeWorkout(state)?.plan.blocks.findLast(isLift)?.targetRir;
}

/** Who did sets of 15 goes on with those, and whoever went beyond their range isn't sent back into it. */
function rangeOfLastTime(
  { sessions }: Pick<AppState, 'sessions'>,
  events: readonly SetEvent[],
  exerciseId: string,
  now: string,
): PlanBlock['repRange'] | undefined {
  const working = setsOfExercise(events, now, exerciseId).filter(({ kind }) => kind === 'working');
  const sessionId = working.at(-1)?.sessionId;
  const session = sessions.find(({ id }) => id === sessionId);
  const range = session?.plan.blocks.find((block) => block.exerciseId === exerciseId)?.repRange;
  if (!range) return undefined;
  const done = working.flatMap((set) => (set.sessionId === sessionId ? (set.reps ?? 0) : []));
  const [fewest, most] = range;
  return [fewest, Math.max(most, Math.min(MOST_REPS, ...done))];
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
