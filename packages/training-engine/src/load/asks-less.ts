import { type ExerciseRecord, isUnloaded, type MovementPattern } from '@velmo/exercise-catalog';
import { barEquivalentOf } from './load-steps';

/** What of the body the legs lift along with whatever is held; a machine's seat carries it. */
const CARRIED_BY_LEGS: Readonly<Partial<Record<MovementPattern, number>>> = {
  squat: 0.8,
  // The other foot takes some of it.
  lunge: 0.65,
  hinge: 0.5,
  hip_extension: 0.5,
  plantar_flexion: 0.9,
};
/** Who does without a weight does some more reps. */
const LEAST_SHARE = 0.75;
/** Of a strong one, where both sides pull at it. */
const BAND_KG = 20;

/**
 * Whether an exercise with nothing but the body, or a band, asks much less of somebody than what they lift in another one: squats
 * do after a leg press, push-ups don't after small dumbbells. What takes a weight is as hard as that.
 */
export function asksMuchLess(
  exercise: ExerciseRecord,
  other: ExerciseRecord,
  otherKg: number | null | undefined,
  bodyKg: number,
): boolean {
  if (takesWeight(exercise) || !takesWeight(other) || !otherKg) return false;
  const [moved, lifted] = [workOf(exercise, 0, bodyKg), workOf(other, otherKg, bodyKg)];
  return moved !== null && lifted !== null && moved < LEAST_SHARE * lifted;
}

const takesWeight = (exercise: ExerciseRecord): boolean =>
  !isUnloaded(exercise) && exercise.loadSemantics !== 'band';

/** Kilograms that one side moves; null where nobody knows what of the body that is. */
function workOf(exercise: ExerciseRecord, loadKg: number, bodyKg: number): number | null {
  const { bodyweightFraction, loadSemantics, pattern, unilateral } = exercise;
  const sides = unilateral ? 1 : 2;
  const isSeated = loadSemantics === 'machineStack' || loadSemantics === 'plateLoadedPerSide';
  const share = isSeated ? 0 : (CARRIED_BY_LEGS[pattern] ?? bodyweightFraction);
  if (loadSemantics === 'band') return ((share ?? 0) * bodyKg + BAND_KG) / sides;
  if (isUnloaded(exercise)) return share === undefined ? null : (share * bodyKg) / sides;
  const equivalent = barEquivalentOf(exercise);
  return equivalent === undefined ? null : ((share ?? 0) * bodyKg + equivalent * loadKg) / sides;
}
