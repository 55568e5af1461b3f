import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle } from '@velmo/training-engine';

/** Exercises of one kind are the same movement on other kit: a session has room for one of them. */
export const kindOf = (exercise: ExerciseRecord): string => {
  const { pattern, angle } = exercise;
  if (pattern === 'dip') return pattern;
  const isIncline = pattern === 'horizontal_push' && angle === 'incline';
  return [pattern, isBigLift(exercise) ? isIncline : mainMuscle(exercise)].join(' ');
};
