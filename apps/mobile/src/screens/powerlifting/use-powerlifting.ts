import type { LocalizedText, PowerliftingSettings } from '@velmo/contracts';
import { type PowerliftingOverview, powerliftingOverview } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { type PowerliftingPatch, withPowerlifting } from '../../domain/powerlifting/change-settings';
import { changeStyle } from '../../domain/training-style/change-style';
import { withProfile } from '../../domain/training-style/profile-patch';
import { type ProfileUndo, undoHybrid } from '../../domain/training-style/reversible-change';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { useUndoOffer } from '../../ui/controls/use-undo-offer';
import { isSaved } from '../../ui/plan/is-saved';

export type Powerlifter = {
  /** What the engine makes of the user's log and settings. */
  readonly overview: PowerliftingOverview;
  /** As stored; empty when nothing is. */
  readonly settings: PowerliftingSettings;
  /** The time for which the overview was made. */
  readonly now: string;
  /** Writes settings, takes others out, and says what that came to once it is saved. */
  readonly setPl: (
    patch: PowerliftingPatch,
    clear?: readonly (keyof PowerliftingSettings)[],
    done?: LocalizedText,
  ) => Promise<boolean>;
  /** Offers to bring it back. */
  readonly removeMeet: () => void;
};

type Message = { readonly tone: 'success' | 'error'; readonly text: LocalizedText };

/** The state of the powerlifting screen, and all that it changes. */
export function usePowerlifting() {
  const { update } = useAppActions();
  const { profile, sets, equipment } = useAppState((state) => ({
    profile: state.profile,
    sets: state.sets,
    equipment: state.equipment,
  }));
  const [message, setMessage] = useState<Message>();
  const [undo, setUndo] = useState<ProfileUndo>();
  // With each change the time is taken anew: what was asked for just now would lie in the future else.
  const { now, overview } = useMemo(() => {
    const moment = new Date().toISOString();
    return { now: moment, overview: powerliftingOverview({ profile, events: sets, now: moment, equipment }) };
  }, [profile, sets, equipment]);

  const save = async (next: (state: AppState) => AppState, done?: LocalizedText) => {
    const isDone = await isSaved(update(next));
    if (!isDone) setMessage(FAILED);
    else setMessage(done && { tone: 'success', text: done });
    return isDone;
  };
  const setPl: Powerlifter['setPl'] = (patch, clear = [], done) =>
    save((state) => withPowerlifting(state, patch, clear, new Date().toISOString()), done);

  const switchOn = async () => {
    let replaced: ProfileUndo | undefined;
    const isDone = await save((state) => {
      // After a second tap, what the first one replaced is still the way back.
      const changed = changeStyle(state, 'powerlifting', new Date().toISOString());
      replaced = changed?.undo;
      return changed?.state ?? state;
    }, SWITCHED_ON);
    if (isDone && replaced) setUndo(replaced);
  };
  const revert = async () => {
    if (!undo) return;
    const isDone = await save((state) => withProfile(state, undoHybrid(state.profile, undo)), REVERTED);
    if (isDone) setUndo(undefined);
  };

  const { settings } = overview.resolved;
  const removedMeet = useUndoOffer((meet: NonNullable<PowerliftingSettings['meet']>) => setPl({ meet }));
  const removeMeet = async () => {
    const { meet } = settings;
    if (meet && (await setPl({}, ['meet']))) removedMeet.show(meet);
  };

  const lifter: Powerlifter = { overview, settings, now, setPl, removeMeet };
  return { lifter, message, switchOn, revert: undo && revert, removedMeet };
}

const SWITCHED_ON: LocalizedText = {
  ar: 'الباور ليفتنج اشتغل. التمرين الجاي بيبدأ بالسكوات أو البنش أو الديدلفت.',
  en: 'Powerlifting is on. Your next workout starts with squat, bench or deadlift.',
};
const REVERTED: LocalizedText = { ar: 'رجعنا زي ما كان.', en: 'Back to how it was.' };
const FAILED: Message = {
  tone: 'error',
  text: { ar: 'ما اتحفظش. جرّب تاني.', en: "Couldn't save. Please retry." },
};
