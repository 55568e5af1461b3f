/*
 * Gathers what the food tab can do to the log and shares it with its sheets through a context.
 * Actions that add food run through one helper, which saves the change, tracks it if asked and
 * offers an undo; saving or deleting a favourite and removing a meal write to the store directly.
 * State changes are pure functions from the domain, applied inside the store's update. Sheets
 * close once a save has worked, except where an action closes them at once.
 */
import type { MealSlot } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import { createContext, useContext, useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import {
  type Moment,
  withCopiedMeals,
  withMealBack,
  withMealsOfDayBefore,
  withoutLogged,
  withoutMeals,
  withoutSavedMeal,
  withRepeatedMeal,
  withSavedMeal,
  withSavedMealLogged,
} from '../../domain/nutrition/meals/log-meals';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { useFilledText } from '../../ui/text/use-filled-text';
import type { OpenSheet } from './open-sheet';
import { offsetOf, type ShownDay } from './shown-day';
import type { Told } from './use-told';

export type FoodActions = ReturnType<typeof useFoodActionsFor>;

export const FoodActionsContext = createContext<FoodActions | null>(null);

/**
 * Throws outside a provider, so a component used elsewhere fails on its first render and not at a
 * later tap.
 */
export function useFoodActions(): FoodActions {
  const actions = useContext(FoodActionsContext);
  if (!actions) throw new Error('Only the food tab has these actions');
  return actions;
}

export type FoodActionsInput = Pick<ShownDay, 'day' | 'today' | 'nameOf'> & {
  /** Shows a sheet; none without one. */
  readonly open: (sheet?: OpenSheet) => void;
  readonly tell: (told: Told) => void;
  readonly showDay: (offset: number) => void;
};

/**
 * A change takes the state it is given and returns the next one. Returning the very same object
 * means that there was nothing to do, and the logging helper relies on that.
 */
type Change = (state: AppState, moment: Moment) => AppState;

/** All that the tab does to the food log. What is logged can be taken back for a moment. */
export function useFoodActionsFor({ day, today, nameOf, open, tell, showDay }: FoodActionsInput) {
  const { update } = useAppActions();
  const { text } = useDisplay();
  const filled = useFilledText();

  // The same object is handed out until one of the dependencies changes, which spares users of the
  // context needless renders. The shown day is among them, because logging goes to that day.
  return useMemo(() => {
    /** Saves what logs food, and offers the way back. False when it couldn't be saved. */
    const log = async (
      change: Change,
      message: string,
      event?: Parameters<typeof track<'food_logged'>>[1],
    ) => {
      // Time and id source are fixed before the update, so the whole change is stamped with one
      // moment.
      const moment = { now: new Date().toISOString(), newId: uuid };
      // The states around the change are caught inside the updater, because only there is the
      // state known that the change was really applied to.
      const seen: { before?: AppState; after?: AppState } = {};
      const saved = await isSaved(
        update((state) => {
          seen.before = state;
          seen.after = change(state, moment);
          return seen.after;
        }),
      );
      const { before, after } = seen;
      // A change that did nothing still counts as saved, so the sheet closes, but there is no
      // event, message or undo for it.
      if (!saved || !before || !after || before === after) return saved;
      if (event) track('food_logged', { kind: 'meal', ...event });
      // Undo works on the state of that later moment, with both snapshots to tell what was added,
      // instead of putting the old state back over newer changes.
      tell({ message, undo: (state) => withoutLogged(state, before, after) });
      return true;
    };

    const logged = text('اتسجّلت ✓', 'Logged ✓');
    return {
      open,
      close: () => open(),

      logDayBefore: async (slot: MealSlot) => {
        const event = { source: 'same_as_yesterday', slot };
        const change: Change = (state, moment) => withMealsOfDayBefore(state, day, slot, moment);
        if (await log(change, logged, event)) open();
      },

      /** Without a slot the meal goes to its own. */
      logSavedMeal: async (id: string, slot?: MealSlot) => {
        const event = { source: 'saved_meal', slot: slot ?? 'saved' };
        const change: Change = (state, moment) => withSavedMealLogged(state, id, day, slot, moment);
        if (await log(change, logged, event)) open();
      },

      /** Logs a meal as eaten now, whatever day is shown. Without a slot it goes to its own. */
      repeat: (meal: MealEntry, slot?: MealSlot) => {
        // The sheet closes before the save is done. No event is passed, so repeating a meal isn't
        // tracked here.
        open();
        return log((state, moment) => withRepeatedMeal(state, meal, slot, moment), logged);
      },

      copy: async (
        meals: readonly MealEntry[],
        target: string,
        slot: MealSlot | undefined,
        event: Parameters<typeof track<'food_logged'>>[1],
      ) => {
        const message = filled('اتنسخت ليوم {day} ✓', 'Copied to {day} ✓', { day: nameOf(target) });
        const change: Change = (state, moment) => withCopiedMeals(state, meals, target, slot, moment);
        // On a failed save the sheet stays open and the shown day doesn't move. Otherwise the tab
        // jumps to the day copied to, given as its offset from today.
        if (!(await log(change, message, event))) return;
        open();
        showDay(offsetOf(target, today));
      },

      save: async (meals: readonly MealEntry[], name: string, slot: MealSlot | undefined) => {
        const moment = { now: new Date().toISOString(), newId: uuid };
        // This doesn't go through the logging helper, since it adds no food to the day: there is
        // no event and no undo.
        const change = update((state) => withSavedMeal(state, meals, { name, slot }, moment));
        if (!(await isSaved(change))) return;
        open();
        tell({
          message: filled('ضفنا «{name}» لوجباتك المحفوظة', '“{name}” saved to your meals', {
            name: name.trim(),
          }),
        });
      },

      deleteSavedMeal: (id: string) => {
        open();
        return isSaved(update((state) => withoutSavedMeal(state, id)));
      },

      remove: (meal: MealEntry, name: string) => {
        // Closing and telling come before the write, so the meal seems gone at once.
        open();
        tell({
          message: filled('شلنا: {name}', 'Removed: {name}', { name }),
          undoLabel: text('تراجع عن الحذف', 'Put it back'),
          // The removed meal is held by this closure, so undo needs no snapshot of the state.
          undo: (state) => withMealBack(state, meal),
          isRemoval: true,
        });
        return isSaved(update((state) => withoutMeals(state, [meal.id])));
      },
    };
  }, [update, text, filled, day, today, nameOf, open, tell, showDay]);
}
