/*
 * Formats a weight goal's target date in the user's locale and timezone, after asking the domain
 * whether that date can be kept as of today.
 */
import { useDisplay } from '../../display/display-context';
import { isGoalDateKept } from '../../domain/nutrition/targets/slower-than-goal';
import type { WeightGoal } from '../../state/records/bodyweight';
import { useAppState } from '../../store/app-context';
import { formatDate } from '../dates';
import { useLocalDay } from '../use-local-day';

/** The day of the weight goal; absent where the food's target can't keep it. */
export function useGoalDate(goal: WeightGoal | undefined): string | undefined {
  const { locale } = useDisplay();
  const today = useLocalDay();
  const timezone = useAppState((state) => state.timezone);
  // The clock is read inside the selector, so each run judges the goal at that moment.
  const isKept = useAppState((state) => isGoalDateKept(state, today, new Date().toISOString()));
  return goal && isKept ? formatDate(goal.targetDate, locale, timezone) : undefined;
}
