import type { ExerciseRecord, LoadSemantics } from '@velmo/exercise-catalog';
import type { PlanBlock } from '../../basics/session';
import { isPrescriptionCompound } from '../../load/dose';

const UNCALIBRATED_LOADS: readonly LoadSemantics[] = ['assistance', 'bodyweightOnly', 'band'];

/** Whether an exercise is one that stays in the plan, so that progress can be measured on it. */
export const isMainLift = (exercise: ExerciseRecord): boolean =>
  exercise.staple === true && exercise.logging === 'repsLoad' && isPrescriptionCompound(exercise);

/** What one set may ask for beyond the usual reps, to show how far away the next load is. */
const MOST_MORE_TO_TELL = 5;

/**
 * The reps of a set that is to find its load. Whoever does just what stands there would never show with the fewest of a range
 * that the load is too light. With a load that went `mostDone` times at the best nobody is asked for two more than that.
 */
export const repsThatTell = (
  [low, high]: Readonly<PlanBlock['repRange']>,
  mostDone = Number.POSITIVE_INFINITY,
): number => Math.min(high, low + MOST_MORE_TO_TELL, Math.max(low, mostDone + 1));

/** Whether the first working set is there to find the load, because the suggested one is only an estimate or was too light so far. */
export function needsCalibration(
  { role = 'main', loadSuggestion, suggestedLoadKg }: PlanBlock,
  { logging, loadSemantics }: Pick<ExerciseRecord, 'logging' | 'loadSemantics'>,
): boolean {
  if (role !== 'main' || logging !== 'repsLoad' || UNCALIBRATED_LOADS.includes(loadSemantics)) return false;
  if (!loadSuggestion) return suggestedLoadKg === null;
  return loadSuggestion.source !== 'history' || loadSuggestion.confidence === 'low';
}
