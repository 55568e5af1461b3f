import type { NutritionChange } from '@velmo/contracts';
import { applyNutritionChanges } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';
import { nutritionPrefs } from './preferences';
import { withTargetsOfPreferences } from './targets/targets-anew';

/** Applies what the user asked for and agreed to. Throws when it leaves the safe limits. */
export function withNutritionChanges(
  state: AppState,
  changes: readonly NutritionChange[],
  now: string,
): AppState {
  const { prefs, formula } = applyNutritionChanges(
    nutritionPrefs(state, now),
    state.nutritionFormula,
    changes,
    now,
  );
  const told: AppState = {
    ...state,
    nutritionPrefs: prefs,
    nutritionFormula: formula,
    allergies: [...new Set([...state.allergies, ...prefs.allergies])],
  };
  return withTargetsOfPreferences(state, told, now);
}
