import { useEffect, useState } from 'react';
import { nextWorkoutForecastStepwise, type WorkoutForecast } from '../../domain/plans/next-workout';
import { planningKey } from '../../domain/plans/planning-key';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';

type Known = { readonly key: string; readonly forecast: WorkoutForecast | null };

/** Kept for as long as the app runs: who comes back to Home finds it there. */
let known: Known | undefined;

/** The next workout, looked for while today has none. */
export function useForecast(isWanted: boolean, now: string): WorkoutForecast | null {
  const { current } = useAppActions();
  const key = useAppState((state: AppState) => (isWanted ? planningKey(state, now, false, {}) : ''));
  const [, setFound] = useState<Known>();

  useEffect(() => {
    if (!key || known?.key === key) return;
    let isCancelled = false;
    const search = async () => {
      const time = new Date().toISOString();
      const forecast = await nextWorkoutForecastStepwise(current(), time, () => isCancelled);
      if (isCancelled) return;
      known = { key, forecast };
      setFound(known);
    };
    search();
    return () => {
      isCancelled = true;
    };
  }, [key, current]);

  return key && known?.key === key ? known.forecast : null;
}
