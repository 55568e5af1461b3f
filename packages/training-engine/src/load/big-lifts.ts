import { type MuscleId, remembered } from '@velmo/contracts';
import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';

const BIG_PATTERNS: readonly MovementPattern[] = [
  'squat',
  'hinge',
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
  'dip',
];

/** The muscle that an exercise is done for. Every hinge is there for the back of the legs, a deadlift too. */
export const mainMuscle = remembered(({ muscles, pattern }: ExerciseRecord): MuscleId | undefined => {
  if (pattern === 'hinge') return 'hamstrings';
  const [first, ...others] = muscles.filter(({ role }) => role === 'direct');
  return others.reduce((best, each) => (best && each.setCredit > best.setCredit ? each : best), first)
    ?.muscleId;
});

export const TRUNK_MUSCLES: readonly MuscleId[] = ['abs', 'obliques'];

/** Whether an exercise is done for the belly or the sides of the trunk, whichever way it moves. */
export const isForTrunkMuscles = (exercise: ExerciseRecord): boolean => {
  const muscle = mainMuscle(exercise);
  return muscle !== undefined && TRUNK_MUSCLES.includes(muscle);
};

/** Face pulls and bench dips move like big lifts, but only for these. */
const SMALL_MUSCLES: readonly (MuscleId | undefined)[] = ['deltoid_posterior', 'triceps'];

/** Whether an exercise is one of the lifts that a session is built on. */
export const isBigLift = (exercise: ExerciseRecord): boolean =>
  BIG_PATTERNS.includes(exercise.pattern) &&
  exercise.logging !== 'duration' &&
  !SMALL_MUSCLES.includes(mainMuscle(exercise));
