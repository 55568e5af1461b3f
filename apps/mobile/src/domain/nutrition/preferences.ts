import { type Allergen, type NutritionPreferences, remembered } from '@velmo/contracts';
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

let latestDefaults: readonly [country: string, readonly Allergen[], NutritionPreferences] | undefined;

/** The time of the first call stays: a new record each time would draw the screens anew and judge all foods again. */
function defaultsFor({ region, allergies }: PreferencesState, now: string): NutritionPreferences {
  const known = region?.country;
  const country = known && known !== 'OTHER' ? known : HOME_COUNTRY;
  if (latestDefaults?.[0] === country && latestDefaults[1] === allergies) return latestDefaults[2];
  const prefs = { ...defaultNutritionPreferences(country, now), allergies: [...allergies] };
  latestDefaults = [country, allergies, prefs];
  return prefs;
}

const completed = remembered(
  (stored: NutritionPreferences, allergies: readonly Allergen[]): NutritionPreferences => ({
    ...stored,
    excludePork: true,
    excludeAlcohol: true,
    allergies: [...new Set([...stored.allergies, ...allergies])],
  }),
);
