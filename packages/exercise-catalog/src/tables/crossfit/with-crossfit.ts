import type { ExerciseDraft } from '../../exercise';

/** The step for what CrossFit adds to every exercise of the catalog, as calisthenics does: so far nothing. */
export const withCrossfit = <Exercise extends ExerciseDraft>(exercise: Exercise): Exercise => exercise;
