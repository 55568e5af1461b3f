import type { ExerciseDraft } from '../../exercise';

/** The step for what powerlifting adds to every exercise of the catalog, as calisthenics does: so far nothing. */
export const withPowerlifting = <Exercise extends ExerciseDraft>(exercise: Exercise): Exercise => exercise;
