import { applyLanguagePreference, arabMarket, type DeviceLocale } from '@velmo/localisation';
import { useState } from 'react';
import { deviceRegionSignals } from '../../device/region';
import { useAppActions, useAppState } from '../../store/app-context';

export type LanguageChoice = {
  /** "system" follows the phone, else it is a language tag. */
  readonly preference: string;
  /** The user has chosen it, here or when they began. */
  readonly isConfirmed: boolean;
  readonly devices: readonly DeviceLocale[];
  /** The user's Arab country. */
  readonly market: string | undefined;
  /** Saves the choice; the whole app then speaks that language. */
  readonly choose: (preference: string) => Promise<void>;
  /** The last choice couldn't be saved. */
  readonly hasFailed: boolean;
};

/** The language that the user has chosen for the app, and how to choose another. */
export function useLanguageChoice(): LanguageChoice {
  const { update } = useAppActions();
  const [devices] = useState(() => deviceRegionSignals().devices);
  const [hasFailed, setHasFailed] = useState(false);
  const preference = useAppState(({ languagePreference, locale }) => languagePreference ?? locale);
  const isConfirmed = useAppState(({ languageChoiceConfirmed }) => languageChoiceConfirmed === true);
  const country = useAppState(({ region }) => region?.country);

  const choose = async (languagePreference: string) => {
    setHasFailed(false);
    try {
      await update((state) => ({
        ...applyLanguagePreference({ ...state, languagePreference }, devices),
        languageChoiceConfirmed: true,
      }));
    } catch {
      setHasFailed(true);
    }
  };
  return { preference, isConfirmed, devices, market: arabMarket(devices, country), choose, hasFailed };
}
