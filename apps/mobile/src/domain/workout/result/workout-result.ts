import { type MuscleId, type SetEvent, sum } from '@velmo/contracts';
import { exerciseById, MUSCLES, type Muscle } from '@velmo/exercise-catalog';
import {
  type Achievement,
  eventsOfUser,
  performedSets,
  recordsInSessions,
  type StrengthRecord,
  setExternalVolume,
  workoutVolume,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { bodyweightAt } from '../../person/body/bodyweight';
import { isPregnant } from '../../person/body/pregnancy';
import { countMainExercises, countMainSets, mainWork } from '../../progress/history/main-work';
import { finishedSessions, hasWork } from '../../progress/history/session-rows';
import { progressMetrics } from '../../progress/progress-metrics';
import type { StrengthPosition } from '../../progress/strength/strength-position';
import { rateStateLift } from '../../progress/strength/strength-tiers';
import { hurtDuring } from './session-rating';

/** What a finished workout came to. */
export type WorkoutResult = {
  /** What was done, warm-ups too, in order of time. */
  readonly sets: readonly SetEvent[];
  /** How many different ones there were, without the warm-up and the stretches. */
  readonly exercises: number;
  /** Of the same, as the user counts them: two sides are one set. */
  readonly workingSets: number;
  readonly volumeKgReps: number;
  /** That is more than what was held: a push-up moves the body. */
  readonly isBodyCounted: boolean;
  readonly records: readonly StrengthRecord[];
  readonly tiers: readonly TierChange[];
  /** Those that were trained directly. */
  readonly muscles: readonly Muscle[];
  /** Those that worked along with them. */
  readonly helping: readonly MuscleId[];
  readonly gems: number;
  readonly previousLevel: number;
  readonly level: number;
  readonly gemSources: {
    readonly badges: readonly Achievement[];
    /** The workout itself brought gems. */
    readonly counted: boolean;
    readonly gemsAfter: number;
  };
};

export type TierChange = {
  readonly exerciseId: string;
  /** Null for a lift that was rated for the first time. */
  readonly before: StrengthPosition | null;
  readonly after: StrengthPosition;
  readonly version: string;
};

/**
 * Compares the user's history with and without the workout; null unless it is finished. This goes through the whole
 * log several times, so a screen asks once and keeps the answer.
 */
export function workoutResult(state: AppState, sessionId: string, now: string): WorkoutResult | null {
  const finished = finishedSessions(state.sessions).filter(
    ({ finishedAt }) => finishedAt && finishedAt <= now,
  );
  const place = finished.findIndex(({ id }) => id === sessionId);
  const session = finished[place];
  if (!session?.finishedAt) return null;
  const { finishedAt } = session;
  // What was mistyped is told by the workouts after this one, too.
  const known = { ...state, sets: performedSets(state.sets, now) };
  const through = withSessions(known, finished.slice(0, place + 1));
  const before = withSessions(known, finished.slice(0, place));

  const sets = through.sets.filter((set) => set.sessionId === sessionId && hasWork(set));
  const work = mainWork(session, sets);
  const exerciseIds = new Set(sets.map(({ exerciseId }) => exerciseId));
  const volumeKgReps = workoutVolume(work, bodyweightAt(state.bodyweights, session.startedAt));
  // Heavier loads are no aim in a pregnancy, and nobody is cheered for what hurt.
  const cheersLoads = !isPregnant(state);
  const hurt = hurtDuring(state, session);
  const isCheered = ({ exerciseId }: { readonly exerciseId: string }) =>
    cheersLoads && !hurt.includes(exerciseId);
  return {
    sets,
    exercises: countMainExercises(session, work),
    workingSets: countMainSets(session, work),
    volumeKgReps,
    isBodyCounted: volumeKgReps > sum(work.map(setExternalVolume)),
    records: recordsInSessions(eventsOfUser(through.sets, state.id), new Set([sessionId]), now).filter(
      isCheered,
    ),
    tiers: [...exerciseIds].flatMap((exerciseId) =>
      isCheered({ exerciseId })
        ? (tierChange(before, through, { exerciseId, sessionId, finishedAt, now }) ?? [])
        : [],
    ),
    ...trainedMuscles(work),
    ...earnings(before, through, now),
  };
}

/** The state as if the user had done these workouts alone. */
function withSessions(state: AppState, sessions: AppState['sessions']): AppState {
  const ids = new Set(sessions.map(({ id }) => id));
  const sets = state.sets.filter((set) => set.userId === state.id && ids.has(set.sessionId));
  return { ...state, sessions, sets };
}

/** Both ratings look at the year that ends with the workout. */
function tierChange(
  before: AppState,
  through: AppState,
  {
    exerciseId,
    sessionId,
    finishedAt,
    now,
  }: {
    readonly exerciseId: string;
    readonly sessionId: string;
    readonly finishedAt: string;
    readonly now: string;
  },
): TierChange | null {
  const after = rateStateLift(through, exerciseId, now, finishedAt);
  if (after.status !== 'rated' || after.best.sessionId !== sessionId) return null;
  const known = rateStateLift(before, exerciseId, now, finishedAt);
  const position = known.status === 'rated' ? known.position : null;
  if (position && after.position.points <= position.points) return null;
  return { exerciseId, before: position, after: after.position, version: after.version };
}

/** The walk after the lifts makes no arm day one for the legs. */
function trainedMuscles(work: readonly SetEvent[]): Pick<WorkoutResult, 'muscles' | 'helping'> {
  const lifted = work.filter(({ kind }) => kind !== 'cardio');
  const exerciseIds = new Set((lifted.length > 0 ? lifted : work).map(({ exerciseId }) => exerciseId));
  const worked = [...exerciseIds].flatMap((exerciseId) => exerciseById(exerciseId)?.muscles ?? []);
  const inRole = (wanted: string) =>
    new Set(worked.flatMap(({ role, muscleId }) => (role === wanted ? muscleId : [])));
  const [direct, indirect] = [inRole('direct'), inRole('indirect')];
  return {
    muscles: MUSCLES.filter(({ id }) => direct.has(id)),
    helping: [...indirect].filter((id) => !direct.has(id)),
  };
}

function earnings(
  before: AppState,
  through: AppState,
  now: string,
): Pick<WorkoutResult, 'gems' | 'previousLevel' | 'level' | 'gemSources'> {
  const old = progressMetrics(before, now);
  const current = progressMetrics(through, now);
  const known = new Set(old.consistency.achievements.map(({ id }) => id));
  return {
    gems: current.gems - old.gems,
    previousLevel: old.level,
    level: current.level,
    gemSources: {
      badges: current.consistency.achievements.filter(({ id }) => !known.has(id)),
      counted: current.consistency.completedSessions > old.consistency.completedSessions,
      gemsAfter: current.gems,
    },
  };
}
