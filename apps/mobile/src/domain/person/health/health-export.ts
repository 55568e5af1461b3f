/*
 * Picks the finished workouts that the phone's health store still lacks and puts each into the
 * shape the device layer takes. pendingHealthWorkouts narrows the sessions first, gathers sets
 * only for those left, and drops a session in which no set was done. Each that remains gets its
 * kind from the exercises, its end from the session clock and its title from the locale. The ids
 * sent come in as exported, and withExported makes the next such list once a sending is over.
 * Nothing here writes state.
 */
import {
  cutText,
  groupBy,
  MOBILITY_MODALITIES,
  MS_PER_DAY,
  plainOrder,
  type SetEvent,
} from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import type { ExportedWorkout, HealthWorkoutKind } from '../../../device/health-workout';
import type { AppState } from '../../../state/app-state';
import { endWithoutPauses } from '../../basics/log/session-clock';
import { isDone } from '../../basics/log/workout-sets';

/**
 * Counted back from now to the end of a workout, not to its start.
 */
const EXPORT_DAYS = 30;
/**
 * An id that falls off this list makes its workout pending again while it is within EXPORT_DAYS,
 * so the two belong together: 300 over 30 days leaves room for ten a day.
 */
const MOST_REMEMBERED = 300;
const LONGEST_TITLE = 100;

/**
 * Keyed by exercise id. A cardio exercise that isn't here counts as mixedCardio.
 */
const CARDIO_KINDS: ReadonlyMap<string, HealthWorkoutKind> = new Map([
  ['outdoor_run', 'running'],
  ['treadmill_run', 'treadmill'],
  ['walking', 'walking'],
  ['treadmill_walk', 'walking'],
  ['cycling', 'cycling'],
  ['stationary_bike', 'cycling'],
  ['air_bike_cardio', 'cycling'],
  ['rowing_cardio', 'rowing'],
  ['elliptical', 'elliptical'],
  ['stair_climber_cardio', 'stairs'],
]);

/** The workouts of the last days that the phone's health store doesn't have yet, earliest first. */
export function pendingHealthWorkouts({
  sessions,
  sets,
  exported,
  now,
  locale,
}: Pick<AppState, 'sessions' | 'sets' | 'locale'> & {
  readonly exported: readonly string[];
  readonly now: string;
}): ExportedWorkout[] {
  const sent = new Set(exported);
  const sinceMs = Date.parse(now) - EXPORT_DAYS * MS_PER_DAY;
  const isPending = ({ id, status, plan, startedAt, finishedAt }: WorkoutSession) => {
    // A session without an end gives NaN, which fails both comparisons below, so it is never
    // pending.
    const endMs = Date.parse(finishedAt ?? '');
    const isNew = status === 'completed' && !sent.has(id) && plan.focus !== 'imported';
    return isNew && endMs >= sinceMs && endMs > Date.parse(startedAt);
  };
  const pending = sessions.filter(isPending);
  if (pending.length === 0) return [];

  const ids = new Set(pending.map(({ id }) => id));
  const setsOf = groupBy(
    sets.filter((set) => ids.has(set.sessionId)),
    ({ sessionId }) => sessionId,
  );
  return pending
    .flatMap((session) => {
      const events = setsOf.get(session.id) ?? [];
      return events.some(isDone) ? [exportedWorkout(session, events, locale)] : [];
    })
    .sort((a, b) => plainOrder(a.start, b.start));
}

/** What a workout is to the health store, by what was done in it. */
export function healthWorkoutKind(session: WorkoutSession, events: readonly SetEvent[]): HealthWorkoutKind {
  const { blocks, focus } = session.plan;
  const done = events.filter(isDone);
  const ids = new Set((done.length > 0 ? done : blocks).map(({ exerciseId }) => exerciseId));
  const exercises = [...ids].flatMap((id) => exerciseById(id) ?? []);
  if (exercises.length === 0) return 'strength';

  // One exercise other than cardio settles it: a ride and a bench press are strength, unless the
  // plan's focus is care.
  if (exercises.some(({ modality }) => modality !== 'cardio')) {
    const isGentle = exercises.every(({ modality }) => GENTLE.includes(modality));
    return isGentle || focus === 'care' ? 'mobility' : 'strength';
  }
  // The set folds equal kinds: walking and treadmill_walk give one kind, walking.
  const [kind = 'mixedCardio', ...others] = new Set(
    exercises.map(({ id }) => CARDIO_KINDS.get(id) ?? 'mixedCardio'),
  );
  // Comes before the look at intervals, so a workout of running alone stays running even when done
  // in intervals.
  if (others.length === 0) return kind;
  return blocks.some(({ intensity }) => intensity === 'intervals') ? 'hiit' : 'mixedCardio';
}

const GENTLE: readonly string[] = MOBILITY_MODALITIES;

/** The list of what was sent, with more at its end; the oldest are forgotten. */
export const withExported = (exported: readonly string[] = [], sent: readonly string[] = []): string[] =>
  [...new Set([...exported, ...sent])].slice(-MOST_REMEMBERED);

function exportedWorkout(
  session: WorkoutSession,
  events: readonly SetEvent[],
  locale: AppState['locale'],
): ExportedWorkout {
  const { id, plan, startedAt, finishedAt } = session;
  // Arabic goes with every locale but 'en', and an empty Arabic title falls back to the English
  // one.
  const { ar, en } = plan.title;
  return {
    sessionId: id,
    kind: healthWorkoutKind(session, events),
    start: startedAt,
    // The health store counts all of the time between the two as training.
    end: endWithoutPauses(session) ?? finishedAt ?? startedAt,
    title: cutText(`Velmo · ${(locale === 'en' ? en : ar) || en}`, LONGEST_TITLE),
  };
}
