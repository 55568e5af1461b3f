import type { NutritionPreferences } from '@velmo/contracts';
import { boughtReadyIn, type FoodRecord, type NutritionPlan, partedPlan } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { findFood } from '../foods/app-foods';

/** What tells whether the user cooks a food or buys it ready. */
export type Buyer = Pick<AppState, 'customFoods'> & { readonly prefs: NutritionPreferences };

/** The foods of a planned meal that come from a restaurant or the street. */
export const boughtFoods = (
  buyer: Buyer,
  items: readonly { readonly foodId: string }[],
): readonly FoodRecord[] =>
  boughtReadyIn(
    items.flatMap(({ foodId }) => findFood(buyer, foodId) ?? []),
    buyer.prefs,
  );

/** What to buy ready for a plan, and what of it to shop and cook for. */
export const shoppingOf = (buyer: Buyer, plan: Pick<NutritionPlan, 'days'>) =>
  partedPlan(plan, (id) => findFood(buyer, id), buyer.prefs);
