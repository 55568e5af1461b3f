import { resolveTrainingStyle, type TrainingProfile } from '@velmo/contracts';
import type { HybridLayout, HybridPattern } from '@velmo/training-engine';
import { useState } from 'react';
import { withHybridLayout, withHybridPattern } from '../../domain/training-style/hybrid-choices';
import { withProfile } from '../../domain/training-style/profile-patch';
import { applyHybrid, type ProfileUndo, undoHybrid } from '../../domain/training-style/reversible-change';
import { trainingStylePatch } from '../../domain/training-style/style-cards';
import { useAppActions } from '../../store/app-context';
import { type Outcome, useToldChanges } from '../../ui/plan/use-told-changes';

/** All that the hybrid's screen changes. The switch to the hybrid can be taken back while the screen is open. */
export function useHybrid() {
  const { current } = useAppActions();
  const { told, save } = useToldChanges();
  const [undo, setUndo] = useState<ProfileUndo>();
  const change = (edit: (profile: TrainingProfile, atUtc: string) => TrainingProfile, done?: Outcome) =>
    save((state) => withProfile(state, edit(state.profile, new Date().toISOString())), done);

  const switchOn = async () => {
    const patch = trainingStylePatch(current().profile, 'hybrid_calisthenics', new Date().toISOString());
    let replaced: ProfileUndo | undefined;
    const isDone = await save((state) => {
      // A second tap: what the first one replaced is the way back.
      if (resolveTrainingStyle(state.profile) === 'hybrid_calisthenics') return state;
      const changed = applyHybrid(state.profile, patch);
      replaced = changed.undo;
      return withProfile(state, changed.profile);
    }, SWITCHED_ON);
    if (isDone && replaced) setUndo(replaced);
  };
  const revert = async () => {
    if (undo && (await change((profile) => undoHybrid(profile, undo), REVERTED))) setUndo(undefined);
  };
  return {
    told,
    switchOn,
    revert: undo && revert,
    chooseLayout: (layout: HybridLayout) =>
      change((profile, atUtc) => withHybridLayout(profile, layout, atUtc)),
    chooseGroup: (group: HybridPattern, isBodyweight: boolean) =>
      change((profile, atUtc) => withHybridPattern(profile, group, isBodyweight, atUtc)),
  };
}

const SWITCHED_ON: Outcome = {
  text: {
    ar: 'الهايبرد اشتغل. تمرينك الجاي فيه كالستنكس وحديد.',
    en: 'Hybrid is on. Your next workout has calisthenics and gym lifts.',
  },
};
const REVERTED: Outcome = { text: { ar: 'رجعنا زي ما كان.', en: 'Back to how it was.' } };
