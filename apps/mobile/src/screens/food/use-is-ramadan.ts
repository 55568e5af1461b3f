/*
 * Answers for the `now` of the day on screen, which needn't be the present moment.
 */
import { keepsRamadan } from '../../domain/nutrition/meals/slot-now';
import { useAppState } from '../../store/app-context';
import { useShownDay } from './shown-day';

/** The day has suhoor and iftar. */
export function useIsRamadan(): boolean {
  const { now } = useShownDay();
  return useAppState((state) => keepsRamadan(state, now));
}
