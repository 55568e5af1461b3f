import { useFoodActions } from './food-actions';
import { useShownDay } from './shown-day';

/** Opens the ways to log: for now, or for a past day's lunch. */
export function useOpenLog(): () => void {
  const { open } = useFoodActions();
  const { isToday, clockSlot } = useShownDay();
  return () => open({ kind: 'log', slot: isToday ? clockSlot : 'lunch', view: 'methods' });
}
