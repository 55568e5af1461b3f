import { activeRamadanSchedule } from '../../domain/health/ramadan';
import { nutritionPrefs } from '../../domain/nutrition/preferences';
import { useAppState } from '../../store/app-context';
import { useShownDay } from './shown-day';

/** The user keeps the fast, by the training schedule or by the way they eat. */
export function useIsRamadan(): boolean {
  const { now } = useShownDay();
  return useAppState(
    (state) =>
      activeRamadanSchedule(state.ramadan, now, state.timezone) !== null ||
      nutritionPrefs(state, now).fasting === 'ramadan',
  );
}
