import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import {
  comparableExerciseHistory,
  E1RM_MAX_REPS,
  estimatedOneRepMax,
  isOfSide,
  loadToKg,
} from '@velmo/training-engine';

/** A lift that went better than ever, by what the sets say could be lifted once. */
export type PersonalRecord = {
  readonly exerciseId: string;
  readonly previousKg: number;
  readonly currentKg: number;
};

/** By how much a record must beat the one before. */
export const LEAST_GAIN_KG = 0.01;

/** Loads whose kilograms say how strong somebody is. */
export const RECORD_LOADS: readonly LoadSemantics[] = Object.freeze([
  'barTotal',
  'perDumbbell',
  'plateLoadedPerSide',
  'machineStack',
]);

/** The records of a workout among the sets up to it. A lift's first workout sets none. */
export function personalRecords({
  events,
  userId,
  sessionId,
  exerciseIds,
  now,
}: {
  readonly events: readonly SetEvent[];
  readonly userId: string;
  readonly sessionId: string;
  readonly exerciseIds: ReadonlySet<string>;
  readonly now: string;
}): readonly PersonalRecord[] {
  return EXERCISES.flatMap((exercise) => {
    if (!exerciseIds.has(exercise.id) || !RECORD_LOADS.includes(exercise.loadSemantics)) return [];
    const history = comparableExerciseHistory({ exercise, events, userId, now });
    const previousKg = strengthIn(
      history.filter((set) => set.sessionId !== sessionId),
      exercise,
      shownKg,
    );
    const currentKg = strengthIn(
      history.filter((set) => set.sessionId === sessionId),
      exercise,
      recordKg,
    );
    const isRecord = previousKg > 0 && currentKg > previousKg + LEAST_GAIN_KG;
    return isRecord ? [{ exerciseId: exercise.id, previousKg, currentKg }] : [];
  });
}

/** What a set says could be lifted once; 0 when it says nothing. */
export function recordKg({ load, reps }: SetEvent): number {
  const counts = reps !== null && reps >= 1 && reps <= E1RM_MAX_REPS;
  return counts ? estimatedOneRepMax(loadToKg(load) ?? 0, reps) : 0;
}

/** A long set makes no record, but what it shows was there before the next one. */
const shownKg = ({ load, reps }: SetEvent): number => estimatedOneRepMax(loadToKg(load) ?? 0, reps ?? 0);

/** With one side at a time, the weaker side counts. */
function strengthIn(
  sets: readonly SetEvent[],
  { unilateral }: ExerciseRecord,
  kgOf: (set: SetEvent) => number,
): number {
  const sides = unilateral ? (['left', 'right'] as const) : (['bilateral'] as const);
  return Math.min(
    ...sides.map((side) => Math.max(0, ...sets.filter((set) => isOfSide(set, side)).map(kgOf))),
  );
}
