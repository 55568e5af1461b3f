import type { LocalizedText } from '@velmo/contracts';
import { useState } from 'react';
import type { AppState } from '../../state/app-state';
import { useAppActions } from '../../store/app-context';
import { isSaved } from './is-saved';

/** What a change came to. */
export type Outcome = {
  readonly text: LocalizedText;
  /** Stands in the text's gap of this name. */
  readonly reason?: LocalizedText | undefined;
};

export type Told = Outcome & { readonly tone: 'success' | 'error' };

/** Changes the state, and says what that came to once it is saved. */
export type SaveTold = (next: (state: AppState) => AppState, done?: Outcome) => Promise<boolean>;

/** Changes whose outcome stands on the page until that of another takes its place. */
export function useToldChanges(): {
  readonly told: Told | undefined;
  readonly tell: (done: Outcome) => void;
  readonly save: SaveTold;
} {
  const { update } = useAppActions();
  const [told, setTold] = useState<Told>();
  const tell = (done: Outcome) => setTold({ ...done, tone: 'success' });
  const save: SaveTold = async (next, done) => {
    const isDone = await isSaved(update(next));
    if (!isDone) setTold({ ...FAILED, tone: 'error' });
    else if (done) tell(done);
    return isDone;
  };
  return { told, tell, save };
}

const FAILED: Outcome = { text: { ar: 'ما اتحفظش. جرّب تاني.', en: "Couldn't save. Please retry." } };
