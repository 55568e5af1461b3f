import type { SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { firstLoad } from '@velmo/planner';
import {
  boundRepRange,
  isMistyped,
  type LoadSuggestion,
  loadToKg,
  manualExerciseDose,
  setsOfExercise,
  showsStrength,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { requestNow } from './request-now';

type Added = {
  readonly exerciseId: string;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly repRange: readonly [number, number];
  /** The reps to leave in reserve. */
  readonly targetRir: number;
};

/**
 * The load for an exercise that the user adds: that of last time or, where there is none, the one with which a plan would begin
 * it.
 */
export const loadForAdded = (state: AppState, added: Added): LoadSuggestion | null =>
  prescriptionForAdded(state, added) ??
  firstLoad(
    added.exerciseId,
    { repRange: boundRepRange(added.repRange), targetRir: added.targetRir },
    requestNow(state, added.now),
  );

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
  const [fewest, most] = boundRepRange(repRange ?? manualExerciseDose(exercise, profile, now).repRange);
  const went = setsOfExercise(events, now, exerciseId).flatMap(({ kind, load, reps, sessionId }) =>
    kind === last.kind && sessionId === last.sessionId && loadToKg(load) === loadKg ? (reps ?? []) : [],
  );
  return {
    ...suggested(exercise, loadKg, last.reps, targetRir),
    // What was asked of another exercise needn't go with this one.
    repRange: [Math.min(fewest, Math.max(...went)), most],
    source: 'history',
    label: { ar: 'نفس وزن آخر مرة', en: 'Same weight as last time' },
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
  // What somebody has lifted needs no set to find it.
  confidence: 'medium',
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
