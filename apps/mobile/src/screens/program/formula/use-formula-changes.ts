/*
 * Saves changes of the formula and hands the caller what it needs to take them back. Both `change`
 * and `reset` go through `save`, which computes the next profile inside the store's update and
 * notes the old values there.
 */
import type { TrainingProfile } from '@velmo/contracts';
import {
  type FormulaPatch,
  withDefaultFormula,
  withFormula,
} from '../../../domain/training/program/formula-choices';
import { useAppActions } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';

/** Either is absent when the profile had none. */
export type PreviousFormula = {
  readonly [Key in 'trainingFormula' | 'trainingFormulaStartedAtUtc']: TrainingProfile[Key] | undefined;
};

/** Changes the formula. The page tells when that couldn't be saved. */
export function useFormulaChanges(onSaved?: (previous: PreviousFormula) => void) {
  const { update } = useAppActions();
  const save = async (next: (profile: TrainingProfile, now: string) => TrainingProfile) => {
    let previous: PreviousFormula | undefined;
    const isDone = await isSaved(
      update((state) => {
        const profile = next(state.profile, new Date().toISOString());
        // The same profile object means that nothing changed. `previous` then stays undefined, so
        // `onSaved` isn't called and no undo is offered for an empty change.
        if (profile === state.profile) return state;
        const { trainingFormula, trainingFormulaStartedAtUtc } = state.profile;
        previous = { trainingFormula, trainingFormulaStartedAtUtc };
        return { ...state, profile };
      }),
    );
    // Waits for the save, so a failed one offers no way back.
    if (isDone && previous) onSaved?.(previous);
  };
  return {
    change: (patch: FormulaPatch) => save((profile, now) => withFormula(profile, patch, now)),
    reset: () => save(withDefaultFormula),
  };
}
