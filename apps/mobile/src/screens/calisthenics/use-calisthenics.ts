import { type CalisthenicsSettings, resolveTrainingStyle, type TrainingProfile } from '@velmo/contracts';
import { calisthenicsSettings } from '@velmo/training-engine';
import { useEffect, useState } from 'react';
import { calisthenicsModePatch } from '../../domain/training-style/calisthenics-mode';
import { withProfile } from '../../domain/training-style/profile-patch';
import { applyHybrid, type ProfileUndo, undoHybrid } from '../../domain/training-style/reversible-change';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { type Outcome, type SaveTold, useToldChanges } from '../../ui/plan/use-told-changes';

export type Calisthenics = {
  readonly profile: TrainingProfile;
  /** With every default filled in. */
  readonly settings: CalisthenicsSettings;
  /** Calisthenics is what the user trains for. */
  readonly isMode: boolean;
  /** It is the bodyweight half of a mixed program. */
  readonly isHybrid: boolean;
  /** Changes the profile, and says what that came to once it is saved. */
  readonly change: (
    edit: (profile: TrainingProfile, atUtc: string) => TrainingProfile,
    done?: Outcome,
  ) => Promise<boolean>;
  /** As `change`, for what isn't in the profile. */
  readonly save: SaveTold;
};

/** The mode and its settings, with all that the calisthenics screen changes. */
export function useCalisthenics(now: string) {
  const { current } = useAppActions();
  const profile = useAppState((state) => state.profile);
  const { told, save } = useToldChanges();
  const [undo, setUndo] = useState<ProfileUndo>();
  const isMode = profile.goal === 'calisthenics';
  const isHybrid = resolveTrainingStyle(profile) === 'hybrid_calisthenics';
  useStoredDefaults((isMode || isHybrid) && !profile.calisthenics);

  const change: Calisthenics['change'] = (edit, done) =>
    save((state) => withProfile(state, edit(state.profile, new Date().toISOString())), done);

  const switchOn = async () => {
    const patch = calisthenicsModePatch(current().profile, new Date().toISOString());
    let replaced: ProfileUndo | undefined;
    const isDone = await save((state) => {
      // A second tap: what the first one replaced is the way back.
      if (state.profile.goal === 'calisthenics') return state;
      const changed = applyHybrid(state.profile, patch);
      replaced = changed.undo;
      return withProfile(state, changed.profile);
    }, SWITCHED_ON);
    if (isDone && replaced) setUndo(replaced);
    return isDone;
  };
  const switchOff = async () => {
    const isDone = await change(
      (latest) => (undo ? undoHybrid(latest, undo) : applyHybrid(latest, { goal: 'general' }).profile),
      SWITCHED_OFF,
    );
    if (isDone) setUndo(undefined);
  };

  const settings = calisthenicsSettings(profile, now);
  const calisthenics: Calisthenics = { profile, settings, isMode, isHybrid, change, save };
  return { calisthenics, told, switchOn, switchOff };
}

/** Other screens take up the mode without settings of its own: their start would move on with the clock. */
function useStoredDefaults(areMissing: boolean): void {
  const { update } = useAppActions();
  useEffect(() => {
    if (!areMissing) return;
    const store = (state: AppState): AppState => {
      const { profile } = state;
      if (profile.calisthenics) return state;
      const calisthenics = calisthenicsSettings(profile, new Date().toISOString());
      return { ...state, profile: { ...profile, calisthenics } };
    };
    // The store tells of a failure; the next visit tries again.
    isSaved(update(store));
  }, [areMissing, update]);
}

const SWITCHED_ON: Outcome = {
  text: {
    ar: 'وضع الكالستنكس اشتغل. جاوب على اختبار المستوى تحت عشان نبدأ من مستواك.',
    en: 'Calisthenics mode is on. Answer the level check below so you start at your level.',
  },
};
const SWITCHED_OFF: Outcome = {
  text: {
    ar: 'رجعت للتمرين العادي. مستوياتك في الكالستنكس محفوظة لو رجعت.',
    en: 'Back to regular training. Your calisthenics levels are kept if you come back.',
  },
};
