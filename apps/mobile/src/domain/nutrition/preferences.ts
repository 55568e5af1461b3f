import type { Allergen, NutritionPreferences } from '@velmo/contracts';
import { defaultNutritionPreferences } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';

type PreferencesState = Pick<AppState, 'nutritionPrefs' | 'region' | 'allergies'>;

const HOME_COUNTRY = 'EG';

/**
 * What the user eats, as it holds: food is halal whatever was stored, and an allergy counts wherever it was entered.
 * The same record for the same state, since thousands of foods are judged by it.
 */
export function nutritionPrefs(state: PreferencesState, now: string): NutritionPreferences {
  const { nutritionPrefs: stored, allergies } = state;
  if (!stored) return defaultsFor(state, now);
  const isWhole =
    stored.excludePork &&
    stored.excludeAlcohol &&
    allergies.every((allergen) => stored.allergies.includes(allergen));
  return isWhole ? stored : completed(stored, allergies);
}

function defaultsFor({ region, allergies }: PreferencesState, now: string): NutritionPreferences {
  const country = region?.country;
  return {
    ...defaultNutritionPreferences(country && country !== 'OTHER' ? country : HOME_COUNTRY, now),
    allergies: [...allergies],
  };
}

let latest: readonly [NutritionPreferences, readonly Allergen[], NutritionPreferences] | undefined;

function completed(stored: NutritionPreferences, allergies: readonly Allergen[]): NutritionPreferences {
  if (latest?.[0] === stored && latest[1] === allergies) return latest[2];
  const prefs = {
    ...stored,
    excludePork: true,
    excludeAlcohol: true,
    allergies: [...new Set([...stored.allergies, ...allergies])],
  };
  latest = [stored, allergies, prefs];
  return prefs;
}
