import { applyLocaleSettings } from '@velmo/localisation';
import { retireLegacyPelvicCare } from '@velmo/training-engine';
import { deviceRegionSignals } from '../device/region';
import { deriveOperations } from '../domain/cloud/derive-operations';
import { withGuideDefaults } from '../domain/guide/guide-defaults';
import { backfillBirthYear, withOnboardingDefaults } from '../domain/onboarding/person-repairs';
import type { AppState } from '../state/app-state';
import { uuid } from '../state/uuid';
import { withStoredEquipment, withTimezoneOfState } from './apply-job';
import { loadState, saveState } from './storage';

/** A repair of one of these is saved at once. What else was repaired is saved with the next change. */
const WATCHED = [
  'bodyFacts',
  'languageTag',
  'languagePreference',
  'locale',
  'timezone',
  'region',
  'unit',
  'countryPreference',
  'timezonePreference',
  'unitPreference',
  'detectedCountry',
  'equipment',
  'profile',
  'tourProgress',
  'seenTips',
] as const satisfies readonly (keyof AppState)[];

/** The saved state, or the fresh one where nothing was saved, as this version of the app and this phone need it. */
export async function loadRepaired(fresh: AppState): Promise<AppState> {
  const saved = await loadState();
  const before = saved ?? fresh;
  const now = new Date().toISOString();
  const repaired = repair(before, now);
  if (saved && WATCHED.every((key) => repaired[key] === before[key])) return repaired;
  const { state, operations } = deriveOperations(before, repaired, uuid, now);
  await saveState(state, operations);
  return state;
}

function repair(saved: AppState, now: string): AppState {
  const local = withTimezoneOfState(applyLocaleSettings(saved, deviceRegionSignals()));
  const aged = backfillBirthYear(withStoredEquipment(local, now));
  return withOnboardingDefaults(withGuideDefaults(withoutLegacyCare(aged)));
}

function withoutLegacyCare(state: AppState): AppState {
  const profile = retireLegacyPelvicCare(state.profile);
  return profile === state.profile ? state : { ...state, profile };
}
