import type { LocalizedText, PowerliftingSettings } from '@velmo/contracts';
import { type PowerliftingOverview, powerliftingOverview } from '@velmo/training-engine';
import { useMemo } from 'react';
import { type PowerliftingPatch, withPowerlifting } from '../../domain/training/powerlifting/change-settings';
import { useAppState } from '../../store/app-context';
import { useUndoOffer } from '../../ui/controls/use-undo-offer';
import { useStyleSwitch } from '../../ui/plan/use-style-switch';
import { type Outcome, useToldChanges } from '../../ui/plan/use-told-changes';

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

/** The state of the powerlifting screen, and all that it changes. */
export function usePowerlifting() {
  const { profile, sets, equipment } = useAppState((state) => ({
    profile: state.profile,
    sets: state.sets,
    equipment: state.equipment,
  }));
  const { told, save } = useToldChanges();
  const { lastChange, switchTo, revert } = useStyleSwitch(save);
  // With each change the time is taken anew: what was asked for just now would lie in the future else.
  const { now, overview } = useMemo(() => {
    const moment = new Date().toISOString();
    return { now: moment, overview: powerliftingOverview({ profile, events: sets, now: moment, equipment }) };
  }, [profile, sets, equipment]);

  const setPl: Powerlifter['setPl'] = (patch, clear = [], done) =>
    save((state) => withPowerlifting(state, patch, clear, new Date().toISOString()), done && { text: done });

  const { settings } = overview.resolved;
  const removedMeet = useUndoOffer((meet: NonNullable<PowerliftingSettings['meet']>) => setPl({ meet }));
  const removeMeet = async () => {
    const { meet } = settings;
    if (meet && (await setPl({}, ['meet']))) removedMeet.show(meet);
  };

  const lifter: Powerlifter = { overview, settings, now, setPl, removeMeet };
  return {
    lifter,
    told,
    switchOn: () => switchTo('powerlifting', SWITCHED_ON),
    revert: lastChange && (() => revert()),
    removedMeet,
  };
}

const SWITCHED_ON: Outcome = {
  text: {
    ar: 'الباور ليفتنج اشتغل. التمرين الجاي بيبدأ بالسكوات أو البنش أو الديدلفت.',
    en: 'Powerlifting is on. Your next workout starts with squat, bench or deadlift.',
  },
};
