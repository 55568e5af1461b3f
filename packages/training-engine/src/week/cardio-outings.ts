import { groupBy, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { DAY_MS, finite } from '../basics/numbers';
import { eventsOfUser, performedSets, setsSince } from '../set-log/performed-sets';

export type CardioEffort = 'easy' | 'moderate' | 'hard';

/** The cardio sets of one exercise in one session. */
export type CardioOutingStats = {
  readonly sessionId: string;
  readonly exerciseId: string;
  /** When its last set was done. */
  readonly at: string;
  readonly rounds: number;
  /** All bouts together. */
  readonly totalSeconds: number;
  readonly longestSeconds: number;
  readonly medianSeconds: number;
  /** Settings of the longest bout. */
  readonly incline: number | null;
  readonly level: number | null;
  readonly paceSecondsPerKm: number | null;
  /** Of its hardest bout. */
  readonly effort: CardioEffort | null;
  readonly rpe: number | null;
  readonly pain: boolean;
};

type OutingsInput = {
  readonly events: readonly SetEvent[];
  readonly userId: string;
  readonly now: string;
  readonly days?: number | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
};

/** Days of history that cardio is progressed from. */
export const CARDIO_HISTORY_DAYS = 42;

export const RUN_EXERCISES: readonly string[] = Object.freeze(['outdoor_run', 'treadmill_run']);

/** What raises the pulse in a room without any kit: marching or jogging on the spot, side steps, punches in the air. */
export const ROOM_CARDIO: readonly string[] = Object.freeze(['wger_1584', 'wger_1962', 'wger_1462']);

const EFFORTS: readonly CardioEffort[] = ['easy', 'moderate', 'hard'];

/** The user's cardio outings of the last days, earliest first. */
export function cardioOutings({
  events,
  userId,
  now,
  days = CARDIO_HISTORY_DAYS,
  catalog = EXERCISES,
}: OutingsInput): CardioOutingStats[] {
  const exercises = firstById(catalog);
  const isCardio = (set: SetEvent) =>
    set.kind === 'cardio' || exercises.get(set.exerciseId)?.modality === 'cardio';
  const sinceMs = Date.parse(now) - days * DAY_MS;
  const done = setsSince(performedSets(eventsOfUser(events, userId), now), sinceMs).filter(
    (set) => set.completion === 'completed' && (set.durationSeconds ?? 0) > 0 && isCardio(set),
  );
  const outings = groupBy(done, ({ sessionId, exerciseId }) => `${sessionId} ${exerciseId}`);
  return [...outings.values()].flatMap(outingStats).sort((a, b) => Date.parse(a.at) - Date.parse(b.at));
}

/** Of the sets of one exercise in one session, in order of time. */
export function outingStats(sets: readonly SetEvent[]): CardioOutingStats[] {
  const last = sets.at(-1);
  if (!last) return [];
  const longest = sets.reduce((best, set) => (secondsOf(set) > secondsOf(best) ? set : best));
  const seconds = sets.map(secondsOf).sort((a, b) => a - b);
  const ratings = sets.map(({ rpe }) => rpe).filter(finite);
  return [
    {
      sessionId: last.sessionId,
      exerciseId: last.exerciseId,
      at: last.occurredAtUtc,
      rounds: sets.length,
      totalSeconds: seconds.reduce((sum, bout) => sum + bout, 0),
      longestSeconds: secondsOf(longest),
      medianSeconds: seconds[Math.floor(seconds.length / 2)] ?? 0,
      incline: longest.incline ?? null,
      level: longest.level ?? null,
      paceSecondsPerKm: paceOf(sets),
      effort: EFFORTS.findLast((effort) => sets.some((set) => effortOf(set) === effort)) ?? null,
      rpe: ratings.length > 0 ? Math.max(...ratings) : null,
      pain: sets.some(({ painReported }) => painReported),
    },
  ];
}

const secondsOf = ({ durationSeconds }: SetEvent): number => durationSeconds ?? 0;

function paceOf(sets: readonly SetEvent[]): number | null {
  const measured = sets.filter(({ distanceMeters }) => (distanceMeters ?? 0) > 0);
  const km = measured.reduce((sum, { distanceMeters }) => sum + (distanceMeters ?? 0), 0) / 1000;
  const seconds = measured.reduce((sum, set) => sum + secondsOf(set), 0);
  return km > 0 ? Math.round(seconds / km) : null;
}

/** A rating says more than a word. */
function effortOf({ rpe, effortLabel }: SetEvent): CardioEffort | null {
  if (!finite(rpe)) return effortLabel;
  if (rpe <= 4) return 'easy';
  return rpe <= 6 ? 'moderate' : 'hard';
}
