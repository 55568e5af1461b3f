import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle, takesExternalLoad } from '@velmo/training-engine';

/** Exercises of one kind are the same movement on other kit: a session has room for one of them. */
export const kindOf = (exercise: ExerciseRecord): string => {
  const { pattern, angle } = exercise;
  if (pattern === 'dip') return pattern;
  const isIncline = pattern === 'horizontal_push' && angle === 'incline';
  return [pattern, isBigLift(exercise) ? isIncline : mainMuscle(exercise)].join(' ');
};

/** Whether two exercises lift the same weights in the same way, so that what is too light for one is so for the other. */
export const isSameLift = (one: ExerciseRecord, other: ExerciseRecord): boolean =>
  one.pattern === other.pattern &&
  one.loadSemantics === other.loadSemantics &&
  one.angle === other.angle &&
  one.unilateral === other.unilateral &&
  one.oneImplement === other.oneImplement;

/** On both legs, where it takes as much weight as a squat. */
export const isHipThrust = ({ pattern, unilateral }: ExerciseRecord): boolean =>
  pattern === 'hip_extension' && !unilateral;

/** Whether a number of kilograms tells how hard an exercise was. */
export const isWeighed = (exercise: ExerciseRecord): boolean =>
  takesExternalLoad(exercise) && exercise.loadSemantics !== 'band';

export const isHeavyHinge = (exercise: ExerciseRecord): boolean =>
  exercise.pattern === 'hinge' && isWeighed(exercise);

export const isBarOffFloor = ({ loadSemantics, progressionFamily }: ExerciseRecord): boolean =>
  progressionFamily === 'deadlift' && loadSemantics === 'barTotal';

/** Rows for which the lower back holds the body up. */
const BENT_OVER_ROWS: readonly string[] = ['barbell_row', 'db_bent_over_row', 't_bar_row'];
export const isBentOverRow = ({ id }: ExerciseRecord): boolean => BENT_OVER_ROWS.includes(id);

const STRENGTH_MODALITIES: readonly ExerciseRecord['modality'][] = [
  'resistance',
  'calisthenics',
  'stability',
];
export const isStrengthWork = ({ modality }: ExerciseRecord): boolean =>
  STRENGTH_MODALITIES.includes(modality);
