import type { LocalizedText, TrainingStyle } from '@velmo/contracts';
import { useState } from 'react';
import { networkKind } from '../../device/network';
import { withProfile } from '../../domain/training/profile-patch';
import { changeStyle, type StyleChange } from '../../domain/training/style/change-style';
import { undoHybrid } from '../../domain/training/style/reversible-change';
import type { Outcome, SaveTold } from './use-told-changes';

/** Takes up a style. The last change can be taken back while the screen that made it is open. */
export function useStyleSwitch(save: SaveTold) {
  const [lastChange, setLastChange] = useState<Omit<StyleChange, 'state'>>();

  const switchTo = async (style: TrainingStyle, done: Outcome): Promise<boolean> => {
    const isOffline = (await networkKind()) === 'none';
    let change: StyleChange | undefined;
    const isDone = await save(
      (state) => {
        // After a second tap, what the first one replaced is still the way back.
        change = changeStyle(state, style, new Date().toISOString());
        return change?.state ?? state;
      },
      isOffline ? { text: PLAN_FOLLOWS_LATER } : done,
    );
    if (isDone && change) setLastChange({ from: change.from, to: change.to, undo: change.undo });
    return isDone;
  };
  const revert = async (done = REVERTED): Promise<void> => {
    if (!lastChange) return;
    const { undo } = lastChange;
    if (await save((state) => withProfile(state, undoHybrid(state.profile, undo)), done)) {
      setLastChange(undefined);
    }
  };
  return { lastChange, switchTo, revert };
}

/** The phone goes on with the week that it has: it leaves out an exercise by itself, but another goal or style wants a new plan. */
export const PLAN_FOLLOWS_LATER: LocalizedText = {
  ar: 'اتحفظ. لو التغيير محتاج خطة جديدة، هتوصلك أول ما النت يرجع.',
  en: "Saved. If this needs a new plan, you'll get it once you're online.",
};

const REVERTED: Outcome = { text: { ar: 'رجّعنا كل حاجة زي ما كانت.', en: 'Back to how it was.' } };
