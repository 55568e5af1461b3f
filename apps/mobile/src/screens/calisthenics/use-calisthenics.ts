import { type CalisthenicsSettings, resolveTrainingStyle, type TrainingProfile } from '@velmo/contracts';
import { calisthenicsSettings } from '@velmo/training-engine';
import { useEffect } from 'react';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { useStyleSwitch } from '../../ui/plan/use-style-switch';
import {
  type ChangeProfile,
  type Outcome,
  type SaveTold,
  useToldChanges,
} from '../../ui/plan/use-told-changes';

export type Calisthenics = {
  readonly profile: TrainingProfile;
  /** With every default filled in. */
  readonly settings: CalisthenicsSettings;
  /** Calisthenics is what the user trains for. */
  readonly isMode: boolean;
  /** It is the bodyweight half of a mixed program. */
  readonly isHybrid: boolean;
  /** Changes the profile, and says what that came to once it is saved. */
  readonly change: ChangeProfile;
  /** As `change`, for what isn't in the profile. */
  readonly save: SaveTold;
};

/** The mode and its settings, with all that the calisthenics screen changes. */
export function useCalisthenics(now: string) {
  const profile = useAppState((state) => state.profile);
  const { told, save, change } = useToldChanges();
  const { lastChange, switchTo, revert } = useStyleSwitch(save);
  const isMode = profile.goal === 'calisthenics';
  const isHybrid = resolveTrainingStyle(profile) === 'hybrid_calisthenics';
  useStoredDefaults((isMode || isHybrid) && !profile.calisthenics);

  const switchOn = () => switchTo('calisthenics', SWITCHED_ON);
  const switchOff = () =>
    lastChange?.to === 'calisthenics' ? revert(SWITCHED_OFF) : switchTo('weightlifting', SWITCHED_OFF);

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
    en: 'Calisthenics mode is on. Do the level check below, so that you start at your level.',
  },
};
const SWITCHED_OFF: Outcome = {
  text: {
    ar: 'رجعت للتمرين العادي. مستوياتك في الكالستنكس محفوظة لو حبيت ترجعلها.',
    en: 'Back to regular training. Your calisthenics levels are saved in case you want them again.',
  },
};
