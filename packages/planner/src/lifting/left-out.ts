import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { harderForms, isHarderForm, isNearForm, nearForms } from './near-forms';

type Person = Pick<TrainingProfile, 'excludedExerciseIds'>;

/** The exercises that somebody has ruled out, for good or by the changes that run now, with those that are as hard or harder. */
export function leftOut(person: Person, adjustments: readonly ProgramAdjustment[]): string[] {
  const { ids, strenuous, tooHard } = ruledOut(person, adjustments);
  return [...ids, ...nearForms(strenuous), ...harderForms(tooHard)];
}

/** The same for one exercise at a time: to look through the whole catalog takes a phone long. */
export function leavesOut(
  person: Person,
  adjustments: readonly ProgramAdjustment[],
): (exerciseId: string) => boolean {
  const { ids, strenuous, tooHard } = ruledOut(person, adjustments);
  const others = [
    ...strenuous.map((id) => [id, isNearForm] as const),
    ...tooHard.map((id) => [id, isHarderForm] as const),
  ];
  return (exerciseId) => {
    if (ids.includes(exerciseId)) return true;
    const exercise = others.length > 0 ? exerciseById(exerciseId) : undefined;
    return others.some(([id, isForm]) => {
      const other = exerciseById(id);
      return exercise !== undefined && other !== undefined && isForm(exercise, other);
    });
  };
}

function ruledOut({ excludedExerciseIds }: Person, adjustments: readonly ProgramAdjustment[]) {
  const avoided = adjustments.filter(({ kind }) => kind === 'avoidExercise');
  const idsOf = (some: readonly ProgramAdjustment[]) => some.flatMap(({ exerciseIds }) => exerciseIds);
  return {
    ids: [...excludedExerciseIds, ...idsOf(avoided)],
    // For good goes what somebody doesn't like, for some weeks what hurts, is too hard or has become boring.
    strenuous: idsOf(avoided.filter(({ endsAtUtc, reason }) => endsAtUtc !== null && reason !== 'bored')),
    tooHard: idsOf(avoided.filter(({ reason }) => reason === 'tooHard')),
  };
}
