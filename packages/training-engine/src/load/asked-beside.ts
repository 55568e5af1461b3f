import { type ExerciseRecord, isUnloaded, type MovementPattern } from '@velmo/exercise-catalog';
import { barEquivalentOf, mostHeldKg } from './load-steps';

/** What of the body the legs lift along with whatever is held; a machine's seat carries it. */
const CARRIED_BY_LEGS: Readonly<Partial<Record<MovementPattern, number>>> = {
  squat: 0.8,
  // The other foot takes some of it.
  lunge: 0.65,
  hinge: 0.5,
  hip_extension: 0.5,
  plantar_flexion: 0.9,
};
/** What the arms carry at the least with the feet on a wall or a bench. */
const TOWARDS_HANDSTAND = 0.66;
/** Who does without a weight does some more reps. */
const LEAST_SHARE = 0.75;
/** Nobody feels a smaller difference. */
const SAME_SHARE = 0.9;
/** Who lifts so much less of themselves hardly gets up once. */
const MOST_TIMES = 1.5;
/** Of a strong band, where both sides pull at it. */
const BAND_KG = 20;

/**
 * Whether an exercise with nothing but the body, or a band, asks less or much more of somebody than what they lift in another one:
 * squats ask less than a leg press, push-ups on the way to a handstand more than small dumbbells overhead. What takes a weight is as
 * hard as that, but for a dumbbell before the chest and a leg that kicks a stack back: those end long before a leg press or a hip
 * thrust does.
 */
export function askedBeside(
  exercise: ExerciseRecord,
  other: ExerciseRecord,
  otherKg: number | null | undefined,
  bodyKg: number,
): 'muchLess' | 'less' | 'alike' | 'muchMore' {
  const mostKg = takesWeight(exercise) ? mostMovedKg(exercise) : 0;
  if (mostKg === Number.POSITIVE_INFINITY || !takesWeight(other) || !otherKg) return 'alike';
  const [moved, lifted] = [workOf(exercise, mostKg, bodyKg), workOf(other, otherKg, bodyKg)];
  if (moved === null || lifted === null) return 'alike';
  if (moved < SAME_SHARE * lifted) return moved < LEAST_SHARE * lifted ? 'muchLess' : 'less';
  return mostKg === 0 && moved > MOST_TIMES * lifted ? 'muchMore' : 'alike';
}

const mostMovedKg = (exercise: ExerciseRecord): number => {
  const { loadSemantics, pattern, unilateral } = exercise;
  const isKick = pattern === 'hip_extension' && unilateral && loadSemantics === 'machineStack';
  return isKick ? MOST_KICKED_KG : mostHeldKg(exercise);
};
const MOST_KICKED_KG = 50;

const takesWeight = (exercise: ExerciseRecord): boolean =>
  !isUnloaded(exercise) && exercise.loadSemantics !== 'band';

/** Kilograms that one side moves; null where nobody knows what of the body that is. */
function workOf(exercise: ExerciseRecord, loadKg: number, bodyKg: number): number | null {
  const { bodyweightFraction, loadSemantics, pattern, unilateral } = exercise;
  const sides = unilateral ? 1 : 2;
  const isSeated = loadSemantics === 'machineStack' || loadSemantics === 'plateLoadedPerSide';
  const share = isSeated ? 0 : (CARRIED_BY_LEGS[pattern] ?? bodyweightFraction);
  if (loadSemantics === 'band') return ((share ?? 0) * bodyKg + BAND_KG) / sides;
  if (isUnloaded(exercise)) {
    const moved = share ?? (pattern === 'vertical_push' ? TOWARDS_HANDSTAND : undefined);
    return moved === undefined ? null : (moved * bodyKg) / sides;
  }
  const equivalent = barEquivalentOf(exercise);
  return equivalent === undefined ? null : ((share ?? 0) * bodyKg + equivalent * loadKg) / sides;
}
