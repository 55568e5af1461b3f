import type { SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeStartingLifts,
  boundRepRange,
  isMistyped,
  type LoadSuggestion,
  loadToKg,
  manualExerciseDose,
  sameStartingLiftMovement,
  setsOfExercise,
  showsStrength,
  startingLiftPrescription,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { latestWeightKg } from '../../person/body/bodyweight';

type Added = {
  readonly exerciseId: string;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly repRange: readonly [number, number];
  /** The reps to leave in reserve. */
  readonly targetRir: number;
};

/** A first load for an exercise that the user adds, from what they told of it in the setup. */
export function prescriptionAsTold(
  { profile, equipment, bodyweights }: Pick<AppState, 'profile' | 'equipment' | 'bodyweights'>,
  { exerciseId, events, now, repRange, targetRir }: Added,
): LoadSuggestion | null {
  const exercise = exerciseById(exerciseId);
  const lift =
    exercise &&
    activeStartingLifts(profile, events, now).find((told) =>
      sameStartingLiftMovement(told, exercise, equipment.id),
    );
  if (!lift) return null;
  const bodyweightKg = latestWeightKg({ bodyweights });
  const options = { profile, equipment, now, bodyweightKg, exercise, reps: repRange[0] };
  const { startKg } = startingLiftPrescription(lift, options);
  if (startKg === null) return null;
  return {
    ...suggested(exercise, startKg, lift.reps, targetRir),
    repRange: boundRepRange(repRange),
    source: 'self_report',
    label: { ar: 'من أوزان البداية', en: 'From your starting weights' },
  };
}

/** The load of last time, for an exercise that the user adds. */
export function prescriptionForAdded(
  { profile }: Pick<AppState, 'profile'>,
  {
    exerciseId,
    events,
    now,
    repRange,
    targetRir,
  }: Omit<Added, 'repRange'> & Partial<Pick<Added, 'repRange'>>,
): LoadSuggestion | null {
  const exercise = exerciseById(exerciseId);
  if (!exercise || !takesExternalLoad(exercise)) return null;
  const last = lastLifted(exerciseId, events, now);
  const loadKg = loadToKg(last?.load);
  if (!last || loadKg === null) return null;
  return {
    ...suggested(exercise, loadKg, last.reps, targetRir),
    repRange: boundRepRange(repRange ?? manualExerciseDose(exercise, profile, now).repRange),
    source: 'history',
    label: { ar: 'نفس وزن آخر مرة', en: 'Same as last time' },
  };
}

/** What was last lifted with an exercise. */
export const lastLoadKg = (exerciseId: string, events: readonly SetEvent[], now: string): number | null =>
  loadToKg(lastLifted(exerciseId, events, now)?.load);

const lastLifted = (exerciseId: string, events: readonly SetEvent[], now: string): SetEvent | undefined =>
  setsOfExercise(events, now, exerciseId).findLast(
    (set) =>
      showsStrength(set) &&
      set.reps !== null &&
      set.load.semantics === exerciseById(exerciseId)?.loadSemantics &&
      !isMistyped(set),
  );

const suggested = (
  { id, loadSemantics }: ExerciseRecord,
  loadKg: number,
  reps: number | null,
  targetRir: number,
): Omit<LoadSuggestion, 'repRange' | 'source' | 'label'> => ({
  exerciseId: id,
  loadKg,
  targetRir,
  loadSemantics,
  confidence: 'low',
  relatedExerciseId: null,
  reasons: [],
  basis: {
    referenceLoadKg: loadKg,
    referenceReps: reps,
    conversionFactor: null,
    discount: null,
    roundedTo: null,
    capKg: null,
  },
});
