import { dayOrUtcDay } from '@velmo/contracts';
import { useEffect, useState } from 'react';
import { nextWorkoutForecastStepwise, type WorkoutForecast } from '../../domain/training/plans/next-workout';
import { regularPlanningKey } from '../../domain/training/plans/planning-key';
import { planSourceTag } from '../../domain/training/plans/todays-plan';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { usePlanBundles } from '../../store/use-plan-bundles';

type Known = {
  readonly key: string;
  /** On which it was looked for: on the next one it may name a workout that is over. */
  readonly day: string;
  readonly forecast: WorkoutForecast | null;
};

/** Kept for as long as the app runs: who comes back to Home finds it there. */
let known: Known | undefined;

/** The next workout, looked for while today has none. A new search leaves what stands on the page until it ends. */
export function useForecast(isWanted: boolean, now: string): WorkoutForecast | null {
  const { current } = useAppActions();
  const cache = usePlanBundles();
  const keyOf = (state: AppState) =>
    `${regularPlanningKey(state, now)}:${planSourceTag(state, now, { cache })}`;
  const key = useAppState((state) => (isWanted ? keyOf(state) : ''));
  const today = useAppState(({ timezone }) => dayOrUtcDay(now, timezone));
  const [, setFound] = useState<Known>();

  useEffect(() => {
    if (!key || (known?.key === key && known.day === today)) return;
    let isCancelled = false;
    const search = async () => {
      const time = new Date().toISOString();
      const forecast = await nextWorkoutForecastStepwise(current(), time, () => isCancelled);
      if (isCancelled) return;
      known = { key, day: dayOrUtcDay(time, current().timezone), forecast };
      setFound(known);
    };
    search();
    return () => {
      isCancelled = true;
    };
  }, [key, today, current]);

  return isWanted && known?.day === today ? known.forecast : null;
}
