import { defaultFoodPacks, defaultRegion, type RegionalSettings } from '@velmo/localisation';
import { preferencesIn } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';

type FoodPack = RegionalSettings['foodPacks'][number];

/** The countries with foods of their own. */
export const FOOD_PACKS: readonly FoodPack[] = Object.freeze(['EG', 'SA', 'AE', 'JO', 'LB', 'MA']);

/**
 * The country that the user says to be in. The foods that they see first stay, once there are any. Meals and their prices
 * move along, unless they were planned for another country than the one before.
 */
export function withCountry(state: AppState, country: string): AppState {
  const { nutritionPrefs: prefs, region = defaultRegion } = state;
  // Where no country was told, meals are planned for the usual one.
  const before = region.country === 'OTHER' ? defaultRegion.country : region.country;
  const isPlannedHere = prefs?.country === before && country !== 'OTHER';
  return {
    ...state,
    countryPreference: 'manual',
    region: {
      ...(state.region ?? { foodPacks: defaultFoodPacks(country), englishExerciseSubtitles: false }),
      country,
    },
    ...(prefs && isPlannedHere && { nutritionPrefs: preferencesIn(country, prefs) }),
  };
}

/** The country follows the phone from now on. */
export const withCountryOfPhone = (state: AppState): AppState => ({
  ...(state.detectedCountry ? withCountry(state, state.detectedCountry.country) : state),
  countryPreference: 'auto',
});

/** Adds a country's foods to those that come first, or takes them away. The last ones stay. */
export function withFoodPackToggled(state: AppState, pack: FoodPack): AppState {
  const region = state.region ?? defaultRegion;
  const foodPacks = region.foodPacks.includes(pack)
    ? region.foodPacks.filter((one) => one !== pack)
    : [...region.foodPacks, pack];
  return foodPacks.length === 0 ? state : { ...state, region: { ...region, foodPacks } };
}

export const withEnglishNames = (state: AppState, englishExerciseSubtitles: boolean): AppState => ({
  ...state,
  region: { ...(state.region ?? defaultRegion), englishExerciseSubtitles },
});
