import type { MovementPattern } from '@velmo/exercise-catalog';
import { isBigLift } from './lift-kinds';
import type { PlannedLift } from './planned-lift';

/** The heaviest comes first; legs, pushing and pulling take turns; what tires least comes last. */
const ORDER: readonly MovementPattern[] = [
  'squat',
  'horizontal_push',
  'horizontal_pull',
  'hinge',
  'vertical_push',
  'vertical_pull',
  'dip',
  'lunge',
  'hip_extension',
  'horizontal_adduction',
  'shoulder_extension',
  'knee_extension',
  'knee_flexion',
  'shoulder_abduction',
  'horizontal_abduction',
  'elbow_extension',
  'elbow_flexion',
  'scapular_elevation',
  'hip_abduction',
  'hip_adduction',
  'plantar_flexion',
  'trunk_extension',
];
/** What the user wants to bring up goes before everything else. */
const FOCUS_FIRST = -100;

/** The exercises as a coach would have them done. */
export function inTrainingOrder(lifts: readonly PlannedLift[]): PlannedLift[] {
  const big = lifts.map(({ exercise }) => exercise).filter(isBigLift);
  const rank = ({ exercise, need }: PlannedLift) => {
    // Without a barbell on the back the deadlift is the heaviest, and without any squat every hinge.
    const isHeaviest =
      exercise.pattern === 'hinge' &&
      !big.some(
        ({ pattern, loadSemantics }) =>
          pattern === 'squat' && (exercise.progressionFamily !== 'deadlift' || loadSemantics === 'barTotal'),
      );
    // A second press waits until the other big lifts are done.
    const isFirst = big.find(({ pattern }) => pattern === exercise.pattern) === exercise;
    const isFocus = need.reasons.some(({ code }) => /^(FOCUS|LAGGING)/.test(code));
    return (
      (isHeaviest ? -1 : placeOf(exercise.pattern)) +
      (isFirst ? 0 : ORDER.length) +
      (isFocus ? FOCUS_FIRST : 0)
    );
  };
  return lifts
    .map((lift) => ({ lift, rank: rank(lift) }))
    .sort((one, other) => one.rank - other.rank)
    .map(({ lift }) => lift);
}

function placeOf(pattern: MovementPattern): number {
  const place = ORDER.indexOf(pattern);
  return place < 0 ? ORDER.length : place;
}
