import type { TrainingStyle } from '@velmo/contracts';
import { useState } from 'react';
import { withProfile } from '../../domain/training/profile-patch';
import { changeStyle, type StyleChange } from '../../domain/training/style/change-style';
import { undoHybrid } from '../../domain/training/style/reversible-change';
import type { Outcome, SaveTold } from './use-told-changes';

/** Takes up a style. The last change can be taken back while the screen that made it is open. */
export function useStyleSwitch(save: SaveTold) {
  const [lastChange, setLastChange] = useState<Omit<StyleChange, 'state'>>();

  const switchTo = async (style: TrainingStyle, done: Outcome): Promise<boolean> => {
    let change: StyleChange | undefined;
    const isDone = await save((state) => {
      // After a second tap, what the first one replaced is still the way back.
      change = changeStyle(state, style, new Date().toISOString());
      return change?.state ?? state;
    }, done);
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

const REVERTED: Outcome = { text: { ar: 'رجعنا زي ما كان.', en: 'Back to how it was.' } };
