import { remembered, type SetEvent } from '@velmo/contracts';
import { setsBySession, type WorkoutSession, workoutVolume } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { bodyweightAt } from '../../person/body/bodyweight';
import { countMainSets, mainWork } from './main-work';
import { sessionMinutes } from './session-figures';

/** A finished workout in a line. */
export type SessionSummary = {
  readonly session: WorkoutSession;
  /** Without its pauses; null when its times can't be read. */
  readonly minutes: number | null;
  /** Kilograms times repetitions. */
  readonly volume: number;
  /** Without the warm-up and the stretches, like the volume. */
  readonly sets: number;
  /** The ids of all that was done, in the order in which it began. */
  readonly exercises: readonly string[];
  /** Those that the workout was for. */
  readonly mainExercises: readonly string[];
};

/** All finished workouts, the newest first: the very same list until one of them changes. */
export const sessionSummaries = (
  state: Pick<AppState, 'id' | 'sets' | 'sessions' | 'bodyweights'>,
  now: string,
): readonly SessionSummary[] =>
  summariesOf(state.sessions, setsBySession(state.sets, state.id, now), state.bodyweights);

const summariesOf = remembered(
  (
    sessions: readonly WorkoutSession[],
    setsOf: ReadonlyMap<string, readonly SetEvent[]>,
    bodyweights: readonly Bodyweight[],
  ): readonly SessionSummary[] =>
    sessions
      .filter(({ status }) => status === 'completed')
      .map((session) => summaryOf(session, setsOf.get(session.id) ?? [], bodyweights))
      .sort(byStart),
);

function summaryOf(
  session: WorkoutSession,
  events: readonly SetEvent[],
  bodyweights: readonly Bodyweight[],
): SessionSummary {
  const done = events.filter(({ completion }) => completion === 'completed');
  const working = mainWork(session, done);
  return {
    session,
    minutes: sessionMinutes(session, done),
    volume: workoutVolume(working, bodyweightAt(bodyweights, session.startedAt)),
    sets: countMainSets(session, working),
    exercises: exercisesOf(done),
    mainExercises: exercisesOf(working),
  };
}

const exercisesOf = (sets: readonly SetEvent[]): readonly string[] => [
  ...new Set(sets.map(({ exerciseId }) => exerciseId)),
];

const byStart = ({ session: a }: SessionSummary, { session: b }: SessionSummary): number =>
  Number(b.startedAt > a.startedAt) - Number(b.startedAt < a.startedAt);
