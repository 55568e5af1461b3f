import type { ExerciseRecord, LoadSemantics } from '@velmo/exercise-catalog';
import type { PlanBlock } from '../../basics/session';
import { isPrescriptionCompound } from '../../load/dose';

const UNCALIBRATED_LOADS: readonly LoadSemantics[] = ['assistance', 'bodyweightOnly', 'band'];

/** Whether an exercise is one that stays in the plan, so that progress can be measured on it. */
export const isMainLift = (exercise: ExerciseRecord): boolean =>
  exercise.staple === true && exercise.logging === 'repsLoad' && isPrescriptionCompound(exercise);

/** Whether the first working set is there to find the load, because the suggested one is only an estimate. */
export function needsCalibration(
  { role = 'main', loadSuggestion, suggestedLoadKg }: PlanBlock,
  { logging, loadSemantics }: Pick<ExerciseRecord, 'logging' | 'loadSemantics'>,
): boolean {
  if (role !== 'main' || logging !== 'repsLoad' || UNCALIBRATED_LOADS.includes(loadSemantics)) return false;
  return loadSuggestion ? loadSuggestion.source !== 'history' : suggestedLoadKg === null;
}
