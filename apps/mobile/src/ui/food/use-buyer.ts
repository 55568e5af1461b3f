import type { Buyer } from '../../domain/nutrition/planning/bought-foods';
import { nutritionPrefs } from '../../domain/nutrition/preferences';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';

/** What tells which planned foods the user buys ready. */
export const useBuyer = (): Buyer => useAppState(buyerOf);

const buyerOf = (state: AppState): Buyer => ({
  customFoods: state.customFoods,
  prefs: nutritionPrefs(state, new Date().toISOString()),
});
