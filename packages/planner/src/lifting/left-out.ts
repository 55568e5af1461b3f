import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { asHardAs, isNearForm } from './near-forms';

type Person = Pick<TrainingProfile, 'excludedExerciseIds'>;

/**
 * The exercises that somebody has ruled out, for good or by the changes that run now, with those that are as hard or harder for
 * them, by what they have practised.
 */
export function leftOut(
  person: Person,
  adjustments: readonly ProgramAdjustment[],
  practised: readonly string[],
): string[] {
  const { ids, takesAlong } = ruledOut(person, adjustments, practised);
  return takesAlong ? [...ids, ...EXERCISES.filter(takesAlong).map(({ id }) => id)] : ids;
}

/** The same for one exercise at a time: to look through the whole catalog takes a phone long. */
export function leavesOut(
  person: Person,
  adjustments: readonly ProgramAdjustment[],
  practised: readonly string[],
): (exerciseId: string) => boolean {
  const { ids, takesAlong } = ruledOut(person, adjustments, practised);
  return (exerciseId) => {
    if (ids.includes(exerciseId)) return true;
    const exercise = takesAlong && exerciseById(exerciseId);
    return exercise !== undefined && takesAlong?.(exercise) === true;
  };
}

/** What else stays out of plans as long as an exercise is too hard for somebody. */
export function staysOutWith(
  tooHardId: string,
  practised: readonly string[],
): (exerciseId: string) => boolean {
  const isAsHard = asHardAs(known([tooHardId]), known(practised));
  return (exerciseId) => exerciseId !== tooHardId && known([exerciseId]).some(isAsHard);
}

const known = (ids: readonly string[]): readonly ExerciseRecord[] =>
  ids.flatMap((id) => exerciseById(id) ?? []);

function ruledOut(
  { excludedExerciseIds }: Person,
  adjustments: readonly ProgramAdjustment[],
  practised: readonly string[],
) {
  const avoided = adjustments.filter(({ kind }) => kind === 'avoidExercise');
  const idsOf = (some: readonly ProgramAdjustment[]) => some.flatMap(({ exerciseIds }) => exerciseIds);
  const isTooHard = ({ reason }: ProgramAdjustment) => reason === 'tooHard';
  // For good goes what somebody doesn't like, for some weeks what hurts, is too hard or has become boring.
  const hurts = avoided.filter((each) => each.endsAtUtc !== null && !each.reason);
  const hurting = known(idsOf(hurts));
  const tooHard = known(idsOf(avoided.filter(isTooHard)));
  const isAsHard = tooHard.length > 0 ? asHardAs(tooHard, known(practised)) : () => false;
  const takesAlong = (exercise: ExerciseRecord): boolean =>
    hurting.some((other) => isNearForm(exercise, other)) || isAsHard(exercise);
  return {
    ids: [...excludedExerciseIds, ...idsOf(avoided)],
    takesAlong: hurting.length + tooHard.length > 0 ? takesAlong : undefined,
  };
}
