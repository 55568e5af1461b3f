import type { ExerciseRecord, LoadSemantics, MovementPattern } from '@velmo/exercise-catalog';
import type { PlanBlock } from '../basics/session';
import { directMuscles } from '../care/exercise-demands';

const MAIN_PATTERNS: readonly MovementPattern[] = [
  'horizontal_push',
  'horizontal_pull',
  'vertical_pull',
  'vertical_push',
  'squat',
  'hinge',
  'dip',
];

const UNCALIBRATED_LOADS: readonly LoadSemantics[] = ['assistance', 'bodyweightOnly', 'band'];

/** Whether an exercise is one that stays in the plan, so that progress can be measured on it. */
export const isMainLift = (exercise: ExerciseRecord): boolean =>
  exercise.staple === true &&
  exercise.logging === 'repsLoad' &&
  (directMuscles(exercise).length > 1 || MAIN_PATTERNS.includes(exercise.pattern));

/** Whether the first working set is there to find the load, because the suggested one is only an estimate. */
export function needsCalibration(
  { role = 'main', loadSuggestion, suggestedLoadKg }: PlanBlock,
  { logging, loadSemantics }: Pick<ExerciseRecord, 'logging' | 'loadSemantics'>,
): boolean {
  if (role !== 'main' || logging !== 'repsLoad' || UNCALIBRATED_LOADS.includes(loadSemantics)) return false;
  return loadSuggestion ? loadSuggestion.source !== 'history' : suggestedLoadKg === null;
}
