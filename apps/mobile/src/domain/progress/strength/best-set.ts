import { exerciseById } from '@velmo/exercise-catalog';
import { estimatedOneRepMax, loadToKg, setsOfExercise } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

export type BestSet = { readonly loadKg: number; readonly reps: number; readonly oneRepMaxKg: number };

const LOAD_STEP_KG = 2.5;

/** The user's strongest set of an exercise, among those whose loads are told as the exercise wants them. */
export function bestSetOf(
  { id, sets }: Pick<AppState, 'id' | 'sets'>,
  exerciseId: string,
  now: string,
): BestSet | undefined {
  const semantics = exerciseById(exerciseId)?.loadSemantics;
  let best: BestSet | undefined;
  for (const set of setsOfExercise(sets, now, exerciseId)) {
    const { userId, kind, completion, painReported, load, reps } = set;
    const isWork = kind === 'working' && completion === 'completed' && !painReported;
    const loadKg = loadToKg(load);
    if (userId !== id || !isWork || load.semantics !== semantics || !reps || !loadKg) continue;
    const oneRepMaxKg = estimatedOneRepMax(loadKg, reps);
    if (oneRepMaxKg > (best?.oneRepMaxKg ?? 0)) best = { loadKg, reps, oneRepMaxKg };
  }
  return best;
}

/** About what such a set allows for other repetitions, as plates can make it. */
export const loadForOtherReps = ({ oneRepMaxKg }: BestSet, reps: number): number =>
  Math.round(oneRepMaxKg / estimatedOneRepMax(1, reps) / LOAD_STEP_KG) * LOAD_STEP_KG;
