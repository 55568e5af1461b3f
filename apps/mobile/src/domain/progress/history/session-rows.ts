/*
 * Builds the figures of the latest finished workouts: volume, minutes and calories. `sessionRows`
 * walks the sorted sessions from the newest back, skips those without countable work, and has
 * `rowOf` work out the rest. Sets come already grouped by session id, and one without a group
 * counts as empty.
 */
import { remembered, type SetEvent, sum } from '@velmo/contracts';
import { setExternalVolume, type WorkoutSession, workoutVolume } from '@velmo/training-engine';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { bodyweightAt } from '../../person/body/bodyweight';
import { mainWork } from './main-work';
import { sessionMinutes, workoutCalories } from './session-figures';

/** A finished workout with its figures. */
export type SessionRow = {
  readonly session: WorkoutSession;
  /** Kilograms times repetitions. */
  readonly volumeKgReps: number;
  /** Whether the user's own weight is a part of that. */
  readonly isBodyCounted: boolean;
  /**
   * Null when the times can't be read or are too short for the repetitions logged; `calories` is
   * then null too.
   */
  readonly minutes: number | null;
  readonly calories: number | null;
};

type SetsBySession = ReadonlyMap<string, readonly SetEvent[]>;

const MOST_ROWS = 14;

/** The last workouts in which something was done, oldest first. */
export function sessionRows(
  sessions: readonly WorkoutSession[],
  setsOf: SetsBySession,
  bodyweights: readonly Bodyweight[],
  now: string,
): SessionRow[] {
  // Filled newest first, and turned round at the end.
  const rows: SessionRow[] = [];
  const finished = finishedSessions(sessions);
  // Stops once the rows are full, so older workouts cost nothing. Skipped ones take no place among
  // the 14.
  for (let place = finished.length - 1; place >= 0 && rows.length < MOST_ROWS; place--) {
    const session = finished[place];
    // Negated on purpose: an unreadable end parses to NaN, which fails every comparison, so it is
    // skipped just like an end after `now`.
    if (!session || !(Date.parse(session.finishedAt ?? '') <= Date.parse(now))) continue;
    const sets = setsOf.get(session.id) ?? [];
    if (sets.some(hasWork)) rows.push(rowOf(session, sets, bodyweights));
  }
  return rows.reverse();
}

/** Whether something was done in a set that can be counted. */
export const hasWork = ({ completion, reps, durationSeconds }: SetEvent): boolean =>
  completion === 'completed' && ((reps ?? 0) > 0 || (durationSeconds ?? 0) > 0);

/** Those that have an end, by that and then by the id. */
export const finishedSessions = remembered((sessions: readonly WorkoutSession[]) => {
  // Compared as text, which follows time only while all ends share one ISO format and zone. The id
  // settles equal ends, so the order doesn't depend on that of the input.
  const keyOf = ({ finishedAt, id }: WorkoutSession) => `${finishedAt} ${id}`;
  return sessions
    .filter(({ status, finishedAt }) => status === 'completed' && finishedAt !== null)
    .map((session) => ({ session, key: keyOf(session) }))
    .sort((a, b) => Number(a.key > b.key) - Number(a.key < b.key))
    .map(({ session }) => session);
});

function rowOf(
  session: WorkoutSession,
  sets: readonly SetEvent[],
  bodyweights: readonly Bodyweight[],
): SessionRow {
  const minutes = sessionMinutes(session, sets);
  // Warm-ups stay in here, unlike in `work`, since they burn energy too. An exercise appears once
  // per set, so one with more sets weighs more in the average intensity.
  const done = sets.filter(({ completion }) => completion === 'completed');
  const work = mainWork(session, sets);
  const volumeKgReps = workoutVolume(work, bodyweightAt(bodyweights, session.startedAt));
  return {
    session,
    volumeKgReps,
    isBodyCounted: volumeKgReps > sum(work.map(setExternalVolume)),
    minutes,
    calories: workoutCalories(
      session,
      done.map(({ exerciseId }) => exerciseId),
      minutes,
      bodyweights,
    ),
  };
}
