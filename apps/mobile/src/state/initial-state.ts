/*
 * Builds the first state of an installation from the phone's signals. A literal with neutral
 * starting values comes first, the phone's language settings are laid over it, and the training
 * profile is then brought in line with the resulting place. Each call makes new ids, so two
 * results are never the same user.
 */
import type { EquipmentProfile, EquipmentStatus } from '@velmo/contracts';
import { createDefaultEquipment, IMPLIED_EQUIPMENT } from '@velmo/exercise-catalog';
import { applyLocaleSettings, resolveLanguage } from '@velmo/localisation';
import { createDefaultProfile } from '@velmo/training-engine';
import { deviceRegionSignals } from '../device/region';
import type { AppState } from './app-state';
import { withPlaceOfState } from './place';
import { uuid } from './uuid';

/** What everybody eats to until the app knows them, or they say otherwise. */
export const STARTING_TARGETS: AppState['targets'] = Object.freeze({
  energyKcal: 2200,
  proteinG: 130,
  carbG: 270,
  fatG: 65,
});

/** The state of a new user, in the language and with the units of their phone. */
export function initialState(): AppState {
  const signals = deviceRegionSignals();
  const { locale, languageTag } = resolveLanguage('system', signals.devices);
  // Made ahead of the literal because the profile carries it too: the state's `id` and
  // `profile.id` must be equal, just as `equipmentProfileId` must name the gym made below.
  const id = uuid();
  const equipment = unconfirmedGym();
  const state: AppState = {
    schemaVersion: 1,
    id,
    deviceId: uuid(),
    preferencesId: uuid(),
    cloudOwnerId: null,
    syncCursor: '',
    locale,
    languageTag,
    languagePreference: 'system',
    countryPreference: 'auto',
    timezone: 'Africa/Cairo',
    timezonePreference: 'auto',
    unit: 'kg',
    unitPreference: 'auto',
    onboardingDone: false,
    theme: 'system',
    profile: { ...createDefaultProfile(id), equipmentProfileId: equipment.id },
    equipment,
    sessions: [],
    sets: [],
    recommendationsDismissed: [],
    feedback: { soreness: {}, energy: 'normal', restRequested: false },
    bodyweights: [],
    nutritionEnabled: true,
    targets: { ...STARTING_TARGETS },
    meals: [],
    customFoods: [],
    allergies: [],
    notifications: false,
  };
  // The order matters: `withPlaceOfState` copies the zone into the profile and reads the country,
  // so the phone's settings must be in the state by then. With no sessions yet, its check of the
  // clock can't hold back week starts.
  return withPlaceOfState(applyLocaleSettings(state, signals), new Date().toISOString());
}

/** The usual gym, of which the user has confirmed nothing yet. */
function unconfirmedGym(): EquipmentProfile {
  const gym = createDefaultEquipment();
  // Only the names of the default gym's items are used; their own statuses are replaced, so
  // nothing counts as present that the user hasn't confirmed or that isn't implied.
  const availability = Object.keys(gym.availability).map((item): [string, EquipmentStatus] => [
    item,
    IMPLIED_EQUIPMENT.has(item) ? 'present' : 'unknown',
  ]);
  return { ...gym, id: uuid(), availability: Object.fromEntries(availability) };
}
