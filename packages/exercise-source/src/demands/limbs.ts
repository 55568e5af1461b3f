/*
 * Tells from the pattern, name words, direct muscles and joints whether the legs or the arms do
 * the work. The leg question comes first, and the arm answer starts from its refusal, so the two
 * are never both true. Both can be false, as when the listed muscles and joints belong to neither
 * group.
 */
import type { MuscleId } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog/making';
import { directMuscles } from '@velmo/exercise-catalog/making';
import { type Judged, wordPattern, wordsOf } from './words';

// Which limbs do the work.

const LEG_MUSCLES: ReadonlySet<MuscleId> = new Set([
  'quadriceps',
  'hamstrings',
  'glutes',
  'hip_abductors',
  'adductors',
  'calves',
  'tibialis',
]);
const ARM_MUSCLES: ReadonlySet<MuscleId> = new Set([
  'chest',
  'deltoid_anterior',
  'deltoid_lateral',
  'deltoid_posterior',
  'lats',
  'biceps',
  'triceps',
  'forearms',
]);
const LEG_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'squat',
  'lunge',
  'hinge',
  'hip_extension',
  'hip_abduction',
  'hip_adduction',
  'knee_extension',
  'knee_flexion',
  'plantar_flexion',
  'jump',
  'locomotion',
  'cycling',
  'rowing',
  'balance',
]);
/**
 * The lookahead after "knee" keeps "kneeling" from making a leg move out of an exercise done on
 * the knees.
 */
const LEG_WORDS = wordPattern(`
  knee(?!l) <leg> ankle calf heel toe foot hamstring quad_ glute hip_hike hip_abduction hip_adduction
  hip_thrust hip_lift hip_cars hip_circle squat lunge step
`);
const LEG_JOINTS: readonly string[] = ['hips', 'knees', 'ankles'];
const ARM_JOINTS: readonly string[] = ['shoulders', 'wrists'];

/** The legs drive them, but it is the hand with the weight that tells the sides apart. */
const isOneHanded = ({ pattern, unilateral }: Judged): boolean =>
  unilateral && (pattern === 'olympic_lift' || pattern === 'getup');

export function isLegMove(exercise: Judged): boolean {
  if (isOneHanded(exercise)) return false;
  if (LEG_PATTERNS.has(exercise.pattern) || LEG_WORDS.test(wordsOf(exercise))) return true;
  const targets = directMuscles(exercise);
  // Listed muscles settle it without a look at the joints: glutes with lats give false even if the
  // hips are the one joint. The length checks matter, since every() is true for an empty list.
  if (targets.length > 0) return targets.every((muscleId) => LEG_MUSCLES.has(muscleId));
  const { joints = [] } = exercise;
  return joints.length > 0 && joints.every((joint) => LEG_JOINTS.includes(joint));
}

export const isArmMove = (exercise: Judged): boolean =>
  !isLegMove(exercise) &&
  (isOneHanded(exercise) ||
    exercise.joints?.some((joint) => ARM_JOINTS.includes(joint)) ||
    directMuscles(exercise).some((muscleId) => ARM_MUSCLES.has(muscleId)));
