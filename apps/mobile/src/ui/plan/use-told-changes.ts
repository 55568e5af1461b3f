import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { useState } from 'react';
import { withProfile } from '../../domain/training/profile-patch';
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

/** The same for the training settings, after which the next workout is planned anew. */
export type ChangeProfile = (
  edit: (profile: TrainingProfile, atUtc: string) => TrainingProfile,
  done?: Outcome,
) => Promise<boolean>;

/** Changes whose outcome stands on the page until that of another takes its place. */
export function useToldChanges(): {
  readonly told: Told | undefined;
  readonly tell: (done: Outcome) => void;
  readonly save: SaveTold;
  readonly change: ChangeProfile;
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
  const change: ChangeProfile = (edit, done) =>
    save((state) => withProfile(state, edit(state.profile, new Date().toISOString())), done);
  return { told, tell, save, change };
}

const FAILED: Outcome = { text: { ar: 'ما اتحفظش. جرّب تاني.', en: "Couldn't save. Try again." } };
