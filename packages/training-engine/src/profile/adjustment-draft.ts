import type { ProgramAdjustment, ProgramAdjustmentDraft } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { matchExercisesByName } from './match-exercises';
import { newProgramAdjustment } from './new-program-adjustment';

export type ResolvedDraft = {
  /** Null when the draft names nothing that its kind could change. */
  readonly adjustment: ProgramAdjustment | null;
  /** What was typed and is the name of no exercise. */
  readonly unresolvedNames: readonly string[];
};

/** The adjustment that a draft asks for, with the exercises that its typed names mean. */
export function resolveAdjustmentDraft(
  draft: ProgramAdjustmentDraft,
  {
    catalog = EXERCISES,
    ...origin
  }: Pick<ProgramAdjustment, 'source' | 'reason'> & {
    readonly now: string;
    readonly id?: string | undefined;
    readonly catalog?: readonly ExerciseRecord[] | undefined;
  },
): ResolvedDraft {
  const matches = draft.exerciseNames.map((name) => matchExercisesByName(name, catalog));
  const exerciseIds = [
    ...draft.exerciseIds.filter((exerciseId) => firstById(catalog).has(exerciseId)),
    ...matches.flat().map(({ id }) => id),
  ];
  return {
    adjustment: newProgramAdjustment({ ...draft, exerciseIds }, origin),
    unresolvedNames: draft.exerciseNames.filter((_, place) => matches[place]?.length === 0),
  };
}
