import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { harderForms, nearForms } from './near-forms';

/** The exercises that somebody has ruled out, for good or by the changes that run now, with those that are as hard or harder. */
export function leftOut(
  { excludedExerciseIds }: Pick<TrainingProfile, 'excludedExerciseIds'>,
  adjustments: readonly ProgramAdjustment[],
): string[] {
  const avoided = adjustments.filter(({ kind }) => kind === 'avoidExercise');
  const idsOf = (some: readonly ProgramAdjustment[]) => some.flatMap(({ exerciseIds }) => exerciseIds);
  // For good goes what somebody doesn't like, for some weeks what hurts, is too hard or has become boring.
  const strenuous = avoided.filter(({ endsAtUtc, reason }) => endsAtUtc !== null && reason !== 'bored');
  const tooHard = avoided.filter(({ reason }) => reason === 'tooHard');
  return [
    ...excludedExerciseIds,
    ...idsOf(avoided),
    ...nearForms(idsOf(strenuous)),
    ...harderForms(idsOf(tooHard)),
  ];
}
