import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

/** "Then change legs", but not "change legs halfway through", which is one set. */
const FINISHES_A_SIDE =
  /\bchange (?:arms|legs|sides|hands|feet)\b(?! (?:halfway|and repeat))|\bfinish(?:ing)? (?:one|the) (?:side|leg)\b/i;
/** These are one half of what another exercise does on both sides. */
const ONE_HALF = /\b(?:left|right)\b/i;

/** An imported exercise is done one side at a time where its text ends with the other side; the sources don't tell. */
export function withToldSides<Exercise extends ExerciseDraft>(exercise: Exercise): Exercise {
  const { reviewStatus, name, instructions } = exercise;
  const isTold = reviewStatus === 'sourceImported' && !ONE_HALF.test(name.en);
  return isTold && FINISHES_A_SIDE.test(instructions.en.join(' '))
    ? { ...exercise, unilateral: true }
    : exercise;
}
