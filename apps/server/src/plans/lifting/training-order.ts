import type { MovementPattern } from '@velmo/exercise-catalog';
import { isBigLift } from './dose';
import type { Pick } from './fill-session';

/** Heavy work for the legs comes first, then pushing and pulling in turns, then what tires least. */
const ORDER: readonly MovementPattern[] = [
  'squat',
  'hinge',
  'horizontal_push',
  'horizontal_pull',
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

/** The picks as a coach would have them done; what the user wants to bring up goes before its like. */
export function inTrainingOrder(picks: readonly Pick[]): Pick[] {
  const rank = ({ exercise, need }: Pick) => {
    const place = ORDER.indexOf(exercise.pattern);
    const isFocus = need.reasons.some(({ code }) => /^(FOCUS|LAGGING)/.test(code));
    return (
      (place < 0 ? ORDER.length : place) + (isBigLift(exercise) ? 0 : ORDER.length) - (isFocus ? 100 : 0)
    );
  };
  return [...picks].sort((one, other) => rank(one) - rank(other));
}
