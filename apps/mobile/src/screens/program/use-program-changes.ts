import type { TrainingProfile } from '@velmo/contracts';
import { useMemo, useRef } from 'react';
import type { ProfilePatch } from '../../domain/training/profile-patch';
import { applyHybrid, type ProfileUndo, undoHybrid } from '../../domain/training/style/reversible-change';
import { useAppActions } from '../../store/app-context';
import { useUndoOffer } from '../../ui/controls/use-undo-offer';
import { isSaved } from '../../ui/plan/is-saved';

/** How the sections of the program change the profile. The page tells when a change couldn't be saved. */
export type ProgramChanges = {
  /** Makes a change that can be taken back. What is left out of the patch stays, and nothing for no patch. */
  readonly record: (patchOf: (profile: TrainingProfile) => ProfilePatch | undefined) => void;
  /** Makes a change without a way back. That of an earlier one is gone, since it is no longer the latest. */
  readonly change: (next: (profile: TrainingProfile) => TrainingProfile) => Promise<boolean>;
  /** Likewise, for fields that get a value whatever they hold. */
  readonly set: (patch: ProfilePatch) => Promise<boolean>;
  /** Offers to put back what a change that was made elsewhere has replaced. */
  readonly offerUndo: (previous: ProfilePatch) => void;
};

/** The changes of the program, and the way back from the latest for as long as it is offered. */
export function useProgramChanges() {
  const { update } = useAppActions();
  const changesWithoutOffer = useRef(0);
  const { offer, show, hide, accept } = useUndoOffer((undo: ProfileUndo) =>
    isSaved(update((state) => ({ ...state, profile: undoHybrid(state.profile, undo) }))),
  );

  const changes = useMemo((): ProgramChanges => {
    const change: ProgramChanges['change'] = (next) => {
      changesWithoutOffer.current += 1;
      hide();
      return isSaved(
        update((state) => {
          const profile = next(state.profile);
          return profile === state.profile ? state : { ...state, profile };
        }),
      );
    };
    return {
      change,
      set: (patch) => change((profile) => applyHybrid(profile, patch).profile),
      record: async (patchOf) => {
        const earlier = changesWithoutOffer.current;
        let undo: ProfileUndo | undefined;
        const isDone = await isSaved(
          update((state) => {
            const patch = patchOf(state.profile);
            if (!patch) return state;
            const changed = applyHybrid(state.profile, patch);
            undo = changed.undo;
            return { ...state, profile: changed.profile };
          }),
        );
        if (isDone && undo && earlier === changesWithoutOffer.current) show(undo);
      },
      offerUndo: (before) => show({ before, written: {} }),
    };
  }, [update, show, hide]);

  return { changes, offer, takeBack: accept };
}
