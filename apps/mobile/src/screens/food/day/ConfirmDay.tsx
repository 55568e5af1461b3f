import { useDisplay } from '../../../display/display-context';
import { completeNutritionDays, confirmFoodDay } from '../../../domain/nutrition/reviews/food-days';
import type { AppState } from '../../../state/app-state';
import { useAppActions, useAppState } from '../../../store/app-context';
import { CheckRow } from '../../../ui/choices/CheckRow';
import { isSaved } from '../../../ui/plan/is-saved';
import { useShownDay } from '../shown-day';

/** The user's word that everything of a past day is there. */
export function ConfirmDay() {
  const { text } = useDisplay();
  const { day, meals, offset } = useShownDay();
  const { update } = useAppActions();
  const isComplete = useAppState(({ nutritionReview }) =>
    completeNutritionDays({ meals, ...(nutritionReview && { nutritionReview }) }, day).includes(day),
  );
  if (offset >= 0) return null;
  const toggle = () => {
    const now = new Date().toISOString();
    isSaved(update((state) => confirmed(state, day, !isComplete, now)));
  };
  return (
    <CheckRow
      testID="food.confirm-day"
      checked={isComplete}
      title={
        isComplete
          ? text('أكّدت إن أكل اليوم ده متسجّل كله ✓', 'You confirmed that this day is fully logged ✓')
          : text('سجّلت كل الوجبات والمشروبات؟ أكّد اليوم', 'Logged every meal and drink? Confirm the day')
      }
      onPress={toggle}
    />
  );
}

function confirmed(state: AppState, day: string, isComplete: boolean, now: string): AppState {
  try {
    return confirmFoodDay(state, day, isComplete, now);
  } catch {
    // The day's last meal has just gone: there is nothing to confirm.
    return state;
  }
}
