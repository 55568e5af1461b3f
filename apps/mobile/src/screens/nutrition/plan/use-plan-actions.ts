/*
 * Carries out what the user does with one planned day: ticking, swapping, making cheaper and
 * refitting. Changes to the plan itself go through change, which works on the plan in the store
 * and not on the rendered one, leaves another plan alone and works out the notes afresh. Ticking
 * goes to the log instead. Actions are tracked as they are tried, before the save is known.
 */
import { localDay } from '@velmo/contracts';
import {
  applySwap,
  applySwapEverywhere,
  type CheaperSwap,
  dailyBudget,
  type NutritionPlan,
  type NutritionPlanDay,
  type NutritionPlanItem,
  type NutritionPlanMeal,
  planNotes,
  type SwapOption,
} from '@velmo/nutrition';
import { appFoods } from '../../../domain/nutrition/foods/app-foods';
import {
  checkedPlanItems,
  openMeals,
  setPlanItemsEaten,
} from '../../../domain/nutrition/planning/eaten-plan-items';
import { reachesKcal, withRestFitted } from '../../../domain/nutrition/planning/rest-of-day';
import { replacePlanDay } from '../../../domain/nutrition/planning/week-plan';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { bodyForProtein } from '../../../domain/nutrition/targets/body-for-protein';
import type { AppState } from '../../../state/app-state';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';

/** What the plan doesn't reach, as it is by now. */
const withNotes = (plan: NutritionPlan, state: AppState): NutritionPlan => ({
  ...plan,
  notes: planNotes(plan, dailyBudget(nutritionPrefs(state, plan.createdAtUtc)), bodyForProtein(state)),
});

export type PlannedItem = { readonly meal: NutritionPlanMeal; readonly item: NutritionPlanItem };

/** What can be done with a planned day at an hour. The store tells by itself when something couldn't be saved. */
export function usePlanActions(plan: NutritionPlan, planDay: NutritionPlanDay, hour: number) {
  const { current, update } = useAppActions();
  const { day } = planDay;
  /** Changes the plan as it is by then, unless another has taken its place. */
  const change = (changed: (plan: NutritionPlan, state: AppState) => NutritionPlan) =>
    void isSaved(
      update((state) =>
        state.nutritionPlan?.id === plan.id
          ? { ...state, nutritionPlan: withNotes(changed(state.nutritionPlan, state), state) }
          : state,
      ),
    );

  const toggle = (meal: NutritionPlanMeal, itemIds: readonly string[], eaten: boolean) => {
    const now = new Date().toISOString();
    track('plan_item_checked', { slot: meal.slot, checked: eaten, items: itemIds.length });
    // uuid is passed as a function, so that ids are made only where a meal is logged.
    void isSaved(
      update((state) => setPlanItemsEaten(state, { plan, day, meal, itemIds, eaten, now, id: uuid })),
    );
  };

  const swap = ({ meal, item }: PlannedItem, option: SwapOption, rank: number) => {
    track('plan_item_swapped', { slot: meal.slot, cheaper: option.cheaper, option_rank: rank });
    change((held, state) =>
      applySwap(held, appFoods(state), { day, mealId: meal.id, itemId: item.id }, option),
    );
  };

  const makeCheaper = (swaps: readonly CheaperSwap[]) => {
    track('plan_cheaper_applied', { swaps: swaps.length });
    change((held, state) => {
      const now = new Date().toISOString();
      const prefs = nutritionPrefs(state, now);
      const today = localDay(now, state.timezone);
      // Each swap works on the outcome of the one before, starting from the stored plan, and all
      // of them are saved together.
      return swaps.reduce(
        (changed, { from, option }) =>
          applySwapEverywhere(
            changed,
            appFoods(state),
            from.foodId,
            option,
            prefs,
            state.priceOverrides,
            (each, itemId) => each < today || checkedPlanItems(state, held.id, each).has(itemId),
          ),
        held,
      );
    });
  };

  /** Fits what isn't eaten yet to what is left of the day's targets, and tells whether the day reaches them now. */
  const rebalance = (): boolean => {
    const state = current();
    const [next] = openMeals(state, planDay, hour);
    track('plan_rebalanced', { slot: next?.slot ?? 'none' });
    // The day is looked up again in the stored plan, so earlier swaps aren't overwritten by the
    // rendered day. A day that is no longer there changes nothing.
    change((held, state) => {
      const shown = held.days.find((each) => each.day === day);
      return shown ? replacePlanDay(held, withRestFitted(state, shown, hour)) : held;
    });
    // Worked out from the state read at the start, because the update isn't waited for. It tells
    // what the fitted day reaches, not whether it was saved.
    return reachesKcal(state, withRestFitted(state, planDay, hour), hour);
  };

  return { toggle, swap, makeCheaper, rebalance };
}
