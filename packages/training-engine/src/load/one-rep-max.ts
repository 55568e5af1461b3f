import type { SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { clamp, DAY_MS, round1 } from '../basics/numbers';
import { isMistyped } from '../set-log/mistyped-loads';
import { setsSince } from '../set-log/performed-sets';
import { loadToKg, rirOf } from '../set-log/set-log';
import { setsOfExercise } from '../set-log/sets-by-exercise';
import { normalizeSetEvent } from '../set-log/validate-set';

/** Sets of more reps say too little about strength to count for the best estimate. */
export const E1RM_MAX_REPS = 12;
/** How far the best estimate looks back. */
export const E1RM_WINDOW_DAYS = 56;

const MOST_EFFECTIVE_REPS = 15;

export type BestOneRepMax = {
  readonly kg: number;
  readonly setId: string;
  readonly reps: number;
  readonly loadKg: number;
  /** Reps in reserve, or null when the user gave no effort. */
  readonly rir: number | null;
  readonly atUtc: string;
  readonly confidence: 'low' | 'medium' | 'high';
};

/** The load that can be lifted once, as a multiple of one lifted for these reps. */
export function oneRepMaxFactor(reps: number, rir: number | null = null): number {
  const reserve = rir !== null && Number.isFinite(rir) ? Math.max(0, rir) : 0;
  const effectiveReps = clamp(reps + reserve, 1, MOST_EFFECTIVE_REPS);
  // Brzycki's formula is right for a single, Epley's from six reps on; between them the one fades into the other.
  const brzycki = 1 / (1.0278 - 0.0278 * effectiveReps);
  const epley = 1 + effectiveReps / 30;
  const brzyckiShare = Math.max(0, (6 - effectiveReps) * 0.2);
  return brzyckiShare * brzycki + (1 - brzyckiShare) * epley;
}

/**
 * The load in kg that could be lifted once, by a set and the reps that were left in it. Loads are planned and trends
 * judged by this; for numbers that sets are compared by on screen see `estimatedOneRepMax`.
 */
export const estimateOneRepMax = (loadKg: number, reps: number, rir: number | null = null): number =>
  loadKg * oneRepMaxFactor(reps, rir);

/**
 * The load in kg that could be lifted once, by load and reps alone: what records, and every view that sets two sets
 * side by side, go by. It never falls because an effort was told or mended afterwards.
 */
export const estimatedOneRepMax = (loadKg: number, reps: number): number =>
  reps <= 1 ? loadKg : loadKg * (1 + Math.min(reps, E1RM_MAX_REPS) / 30);

/** What would go once with the lightest weights nobody knows: they are lifted many times, and far from the last one. */
export const tellsOfMax = (oneRepMaxKg: number): boolean => oneRepMaxKg >= 10;

/** The same strength shown by another load for other reps comes out as a little more or less. */
const LEAST_GAIN = 0.0025;

/** Whether an estimate is more than the best before, so that it makes a record. */
export const isStronger = (kg: number, beforeKg: number): boolean => kg > beforeKg * (1 + LEAST_GAIN);

/** The load in kg that allows these reps with this many in reserve. */
export const loadForReps = (oneRepMaxKg: number, reps: number, rir: number | null = null): number =>
  oneRepMaxKg / oneRepMaxFactor(reps, rir);

/** A load that can be lifted so often is half of what can be lifted once. */
export const REPS_TO_DOUBLE = 30;

/** How often a load goes that is so many times another, by how often that one goes. */
export const repsAtLoad = (ratio: number, reps: number, rir: number): number =>
  REPS_TO_DOUBLE * ((1 + (reps + rir) / REPS_TO_DOUBLE) / ratio - 1) - rir;

/** The best estimate that the sets of the last weeks give for an exercise. */
export function bestEstimatedOneRepMax({
  events,
  now,
  exerciseId,
  windowDays = E1RM_WINDOW_DAYS,
}: {
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly exerciseId: string;
  readonly windowDays?: number | undefined;
}): BestOneRepMax | null {
  const nowMs = Date.parse(now);
  const days = Number.isFinite(windowDays) && windowDays > 0 ? windowDays : E1RM_WINDOW_DAYS;
  const sinceMs = nowMs - days * DAY_MS;
  let best: BestOneRepMax | null = null;
  for (const set of setsOfExercise(events, now, exerciseId)) {
    if (!showsStrength(set) || set.load.semantics === 'assistance') continue;
    if (Date.parse(set.occurredAtUtc) < sinceMs) continue;
    const estimate = estimateOf(set);
    if (estimate && estimate.kg > (best?.kg ?? 0)) best = estimate;
  }
  return best;
}

/** The working sets of an exercise whose loads mean the same thing and so can be compared. */
export function comparableExerciseHistory({
  events,
  now,
  exercise,
  userId,
  variantId = exercise.id,
  equipmentInstanceId = null,
  equipmentCalibrationId = null,
  side,
  sinceMs = Number.NEGATIVE_INFINITY,
}: {
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly exercise: ExerciseRecord;
  readonly userId?: string | undefined;
  readonly variantId?: string | undefined;
  readonly equipmentInstanceId?: string | null | undefined;
  readonly equipmentCalibrationId?: string | null | undefined;
  readonly side?: SetEvent['side'] | undefined;
  /** Looking at each set of many years takes its time. */
  readonly sinceMs?: number | undefined;
}): SetEvent[] {
  // A set for both sides together tells of each.
  const usualSides = exercise.unilateral ? ['left', 'right', 'bilateral'] : ['bilateral'];
  const sides = side === undefined ? usualSides : [side];
  const options = { now, catalog: [exercise] };
  return setsSince(setsOfExercise(events, now, exercise.id), sinceMs).filter(
    (set) =>
      (userId === undefined || set.userId === userId) &&
      set.variantId === variantId &&
      set.equipmentInstanceId === equipmentInstanceId &&
      set.load.equipmentCalibrationId === equipmentCalibrationId &&
      set.load.semantics === exercise.loadSemantics &&
      sides.includes(set.side) &&
      showsStrength(set) &&
      hasReps(set.reps) &&
      !isMistyped(set) &&
      normalizeSetEvent(set, options).ok,
  );
}

/** A finished working set that neither pain nor another technique held back. */
export const showsStrength = (set: SetEvent): boolean =>
  set.completion === 'completed' && set.kind === 'working' && !set.painReported && !set.techniqueChange;

const hasReps = (reps: number | null): reps is number => reps !== null && Number.isFinite(reps) && reps > 0;

function estimateOf(set: SetEvent): BestOneRepMax | null {
  const loadKg = loadToKg(set.load);
  if (!loadKg || !hasReps(set.reps) || set.reps < 1 || set.reps > E1RM_MAX_REPS) return null;
  const rir = rirOf(set);
  return {
    kg: round1(estimateOneRepMax(loadKg, set.reps, rir)),
    setId: set.id,
    reps: set.reps,
    loadKg,
    rir,
    atUtc: set.occurredAtUtc,
    confidence: rir === null ? 'low' : set.reps <= 6 ? 'high' : 'medium',
  };
}
