import type { LocalizedText, TrainingStyle } from '@velmo/contracts';
import { useState } from 'react';
import { changeStyle } from '../../../domain/training-style/change-style';
import { withProfile } from '../../../domain/training-style/profile-patch';
import { type ProfileUndo, undoHybrid } from '../../../domain/training-style/reversible-change';
import { styleCard } from '../../../domain/training-style/style-cards';
import { useAppActions } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';

type Change = { readonly from: TrainingStyle; readonly to: TrainingStyle; readonly undo: ProfileUndo };
type Notice = { readonly tone: 'success' | 'error'; readonly text: LocalizedText };

/** Changes the user's style, and can take the last change back while the screen is open. */
export function useStyleChange() {
  const { update } = useAppActions();
  const [lastChange, setLastChange] = useState<Change>();
  const [notice, setNotice] = useState<Notice>();

  const choose = async (to: TrainingStyle) => {
    let change: Change | undefined;
    const isDone = await isSaved(
      update((state) => {
        // After a quick tap on another style the profile isn't the one on the screen any more.
        const changed = changeStyle(state, to, new Date().toISOString());
        change = changed && { from: changed.from, to, undo: changed.undo };
        return changed?.state ?? state;
      }),
    );
    if (!isDone) setNotice(FAILED);
    if (!isDone || !change) return;
    setLastChange(change);
    setNotice(changedTo(to));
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
