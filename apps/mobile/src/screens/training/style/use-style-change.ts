import type { LocalizedText, TrainingStyle } from '@velmo/contracts';
import { useState } from 'react';
import { withProfile } from '../../../domain/training-style/profile-patch';
import { applyHybrid, type ProfileUndo, undoHybrid } from '../../../domain/training-style/reversible-change';
import {
  resolveTrainingStyle,
  styleCard,
  trainingStylePatch,
} from '../../../domain/training-style/style-cards';
import { useAppActions } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';

type Change = { readonly from: TrainingStyle; readonly to: TrainingStyle; readonly undo: ProfileUndo };
type Notice = { readonly tone: 'success' | 'error'; readonly text: LocalizedText };

/** Changes the user's style, and can take the last change back while the screen is open. */
export function useStyleChange() {
  const { current, update } = useAppActions();
  const [lastChange, setLastChange] = useState<Change>();
  const [notice, setNotice] = useState<Notice>();

  const choose = async (to: TrainingStyle) => {
    const { profile } = current();
    const from = resolveTrainingStyle(profile);
    if (to === from) return;
    const patch = trainingStylePatch(profile, to, new Date().toISOString());
    const { undo } = applyHybrid(profile, patch);
    const isDone = await isSaved(
      update((state) => withProfile(state, applyHybrid(state.profile, patch).profile)),
    );
    if (isDone) setLastChange({ from, to, undo });
    setNotice(isDone ? changedTo(to) : FAILED);
  };

  const revert = async () => {
    if (!lastChange) return;
    const { from, undo } = lastChange;
    const isDone = await isSaved(update((state) => withProfile(state, undoHybrid(state.profile, undo))));
    if (isDone) setLastChange(undefined);
    setNotice(isDone ? backTo(from) : FAILED);
  };
  return { lastChange, notice, choose, revert };
}

function changedTo(style: TrainingStyle): Notice {
  const { ar, en } = styleCard(style);
  return {
    tone: 'success',
    text: {
      ar: `أسلوب تمرينك بقى ${ar}. التمرين الجاي هيتحسب على كده.`,
      en: `Your training style is now ${en}. Your next workout follows it.`,
    },
  };
}

function backTo(style: TrainingStyle): Notice {
  const { ar, en } = styleCard(style);
  return { tone: 'success', text: { ar: `رجعنا لـ${ar}.`, en: `Back to ${en}.` } };
}

const FAILED: Notice = {
  tone: 'error',
  text: { ar: 'ما اتحفظش. جرّب تاني.', en: "Couldn't save. Please retry." },
};
