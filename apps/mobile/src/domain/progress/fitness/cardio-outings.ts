import { groupBy, plainOrder, round2, type SetEvent } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { isDone } from '../../basics/log/workout-sets';

/** One cardio exercise within one workout. */
export type CardioOuting = {
  readonly sessionId: string;
  readonly exerciseId: string;
  /** When its first set was done. */
  readonly at: string;
  readonly seconds: number;
  /** These three are null unless every set has them. */
  readonly meters: number | null;
  readonly avgHr: number | null;
  /** In percent. */
  readonly incline: number | null;
  /** Not made of short bouts. */
  readonly steady: boolean;
};

/** Exercises whose pace tells how much oxygen they take. */
export const GAIT_EXERCISES: readonly string[] = Object.freeze([
  'walking',
  'treadmill_walk',
  'treadmill_run',
  'outdoor_run',
]);

const STEADY_BOUT_SECONDS = 300;
const SHORTEST_PACE = { meters: 200, seconds: 60 };
const SHORTEST_PULSE = { beatsPerMinute: 60, seconds: 300 };

export const isGaitExercise = (exerciseId: string): boolean => GAIT_EXERCISES.includes(exerciseId);

/** The outings of a user's sets, of one exercise or of all, earliest first. */
export function cardioOutings(events: readonly SetEvent[], exerciseId?: string): readonly CardioOuting[] {
  const done = events.filter(
    (set) =>
      set.kind === 'cardio' &&
      (exerciseId === undefined || set.exerciseId === exerciseId) &&
      isDone(set) &&
      secondsOf(set) > 0,
  );
  const outings = groupBy(done, (set) => `${set.sessionId} ${set.exerciseId}`);
  return [...outings.values()].flatMap(outingOf).sort((a, b) => plainOrder(a.at, b.at));
}

/** Seconds for a kilometre; null for what is too short to tell. */
export function outingPace({ meters, seconds }: CardioOuting): number | null {
  if (meters === null || meters < SHORTEST_PACE.meters || seconds < SHORTEST_PACE.seconds) return null;
  return seconds / (meters / 1000);
}

/** How far a heartbeat carries. It grows with fitness, at any pace. */
export function metresPerBeat({ meters, seconds, avgHr }: CardioOuting): number | null {
  if (meters === null || avgHr === null) return null;
  if (avgHr < SHORTEST_PULSE.beatsPerMinute || seconds < SHORTEST_PULSE.seconds) return null;
  return round2(meters / (seconds / 60) / avgHr);
}

/** What the treadmill was set to the last time. */
export function lastLoggedIncline(
  { id, sets }: Pick<AppState, 'id' | 'sets'>,
  { exerciseId }: { readonly exerciseId: string },
): number | null {
  let latest: SetEvent | undefined;
  for (const set of sets) {
    const counts = set.exerciseId === exerciseId && set.userId === id && set.kind === 'cardio' && isDone(set);
    if (!counts || typeof set.incline !== 'number') continue;
    if (!latest || set.occurredAtUtc > latest.occurredAtUtc) latest = set;
  }
  return latest?.incline ?? null;
}

function outingOf(sets: readonly SetEvent[]): CardioOuting[] {
  const [first] = sets;
  const [at] = sets.map(({ occurredAtUtc }) => occurredAtUtc).sort(plainOrder);
  if (!first || at === undefined) return [];
  const seconds = sumOf(sets, secondsOf);
  const hasAll = (value: (set: SetEvent) => number | null | undefined) =>
    sets.every((set) => (value(set) ?? 0) > 0);
  const beats = sumOf(sets, (set) => (set.avgHeartRate ?? 0) * secondsOf(set));
  return [
    {
      sessionId: first.sessionId,
      exerciseId: first.exerciseId,
      at,
      seconds,
      meters: hasAll((set) => set.distanceMeters) ? sumOf(sets, (set) => set.distanceMeters ?? 0) : null,
      avgHr: hasAll((set) => set.avgHeartRate) ? Math.round(beats / seconds) : null,
      incline: sets.every((set) => typeof set.incline === 'number')
        ? sumOf(sets, (set) => set.incline ?? 0) / sets.length
        : null,
      steady: sets.length === 1 || sets.every((set) => secondsOf(set) >= STEADY_BOUT_SECONDS),
    },
  ];
}

const secondsOf = ({ durationSeconds }: SetEvent): number => durationSeconds ?? 0;

const sumOf = (sets: readonly SetEvent[], value: (set: SetEvent) => number): number =>
  sets.reduce((sum, set) => sum + value(set), 0);
