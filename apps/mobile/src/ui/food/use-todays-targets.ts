import type { NutritionTargets } from '@velmo/nutrition';
import { targetsForDay } from '../../domain/nutrition/targets/planned-targets';
import { useAppState } from '../../store/app-context';
import { useLocalDay } from '../use-local-day';

/** The numbers that the user eats by today: every page names these. */
export function useTodaysTargets(): NutritionTargets {
  const today = useLocalDay();
  return useAppState((state) => targetsForDay(state, today));
}
