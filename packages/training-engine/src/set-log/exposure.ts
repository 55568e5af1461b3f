import type { MuscleId, SetEvent } from '@velmo/contracts';
import type { ExerciseRecord, MuscleContribution } from '@velmo/exercise-catalog';
import { clamp, finite } from '../basics/numbers';
import type { EngineConfig } from './engine-config';
import { isMobilityModality, loadToKg, rirOf } from './set-log';

/** What one set does to one muscle. */
export type MuscleExposure = {
  readonly muscleId: MuscleId;
  /** Sets that count toward the week's volume. */
  readonly fractional: number;
  /** The same, less for sets that were far from failure. */
  readonly adjusted: number;
  /** In sets of usual length and effort. */
  readonly fatigue: number;
  readonly role: MuscleContribution['role'];
};

type ExposingExercise = Pick<ExerciseRecord, 'modality' | 'muscles' | 'defaultDurationSeconds'>;

/** Share of the strongest recent set at which a load is neither light nor heavy. */
const USUAL_INTENSITY = 0.75;

/**
 * What a set does to each muscle of its exercise. `referenceStrengthKg` is the best one-repetition estimate of
 * the last months, by which heavy sets tire more.
 */
export function computeExposure(
  set: SetEvent,
  exercise: ExposingExercise,
  _config?: EngineConfig,
  referenceStrengthKg?: number,
): MuscleExposure[] {
  const fatigue = fatigueOf(set, exercise, referenceStrengthKg);
  if (fatigue === null) return [];

  const credit = isEmpty(set) || !countsAsVolume(set) ? 0 : 1;
  const adjustedCredit = credit * effectiveShare(rirOf(set));
  return exercise.muscles.map(({ muscleId, setCredit, fatigueCredit, role }) => ({
    muscleId,
    fractional: setCredit * credit,
    adjusted: setCredit * adjustedCredit,
    fatigue: fatigueCredit * fatigue,
    role,
  }));
}

/** The fatigue that a set leaves in a muscle which the exercise tires fully; null where it trains none. */
export function fatigueOf(
  set: SetEvent,
  exercise: ExposingExercise,
  referenceStrengthKg?: number,
): number | null {
  if (set.deletedAtUtc || set.completion === 'planned' || set.kind === 'cardio') return null;
  if (isMobilityModality(exercise.modality)) return null;
  if (isEmpty(set)) return 0;
  return (
    completionFactor(set) *
    tiringShare(rirOf(set)) *
    volumeFactor(set, exercise) *
    intensityFactor(set, referenceStrengthKg)
  );
}

/** How many sets of the week's volume a planned set of the exercise will give the muscle. */
export function planningCredit({ muscles }: Pick<ExerciseRecord, 'muscles'>, muscleId: MuscleId): number {
  return Math.max(0, muscles.find((muscle) => muscle.muscleId === muscleId)?.setCredit ?? 0);
}

/** The rated effort of a set, from its reps in reserve where it wasn't rated; null when neither is known. */
export function setRpe({ rpe, rir }: Pick<SetEvent, 'rpe' | 'rir'>): number | null {
  if (finite(rpe)) return rpe;
  return finite(rir) ? Math.max(5, 10 - rir) : null;
}

/** The load in kilograms; null when none was recorded. */
export const recordedKg = (load: SetEvent['load']): number | null =>
  load.unit === null ? null : loadToKg(load);

/** Recorded without anything done. */
const isEmpty = ({ reps, durationSeconds }: SetEvent): boolean => reps === 0 && !durationSeconds;

const isWork = ({ kind }: SetEvent): boolean => kind === 'working' || kind === 'dropSegment';

const countsAsVolume = (set: SetEvent): boolean => set.completion === 'completed' && isWork(set);

function effectiveShare(rir: number | null): number {
  if (rir === null || rir <= 3) return 1;
  return rir <= 5 ? 0.75 : 0.5;
}

function tiringShare(rir: number | null): number {
  if (rir === null) return 1;
  if (rir <= 1) return 1.2;
  return rir <= 3 ? 1 : 0.75;
}

/** An unfinished set tires half as much as work, but never more than the same set finished. */
function completionFactor(set: SetEvent): number {
  const finished = isWork(set) ? 1 : 0.2;
  return set.completion === 'completed' ? finished : Math.min(0.5, finished);
}

function volumeFactor(
  { reps, durationSeconds }: SetEvent,
  { defaultDurationSeconds }: ExposingExercise,
): number {
  if (finite(reps) && reps > 0) return clamp(Math.sqrt(reps / 10), 0.5, 1.75);
  if (!finite(durationSeconds) || durationSeconds <= 0) return 1;
  return clamp(Math.sqrt(durationSeconds / Math.max(1, defaultDurationSeconds)), 0.5, 1.75);
}

function intensityFactor({ load }: SetEvent, referenceStrengthKg: number | undefined): number {
  const loadKg = recordedKg(load);
  if (loadKg === null || !finite(referenceStrengthKg) || referenceStrengthKg <= 0) return 1;
  return clamp(loadKg / referenceStrengthKg / USUAL_INTENSITY, 0.6, 1.4);
}
