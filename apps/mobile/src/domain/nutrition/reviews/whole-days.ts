import { knownIntake } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { type Targeted, targetsForDay } from '../targets/planned-targets';
import { isStartingDay } from '../targets/starting-targets';

type Logged = Pick<AppState, 'meals'> & Targeted;

const LEAST_SHARE = 0.8;
const LEAST_KCAL = 800;

/**
 * Those of some days that were logged from morning to night, as far as their energy tells. Of the others nobody knows what
 * else was eaten, so nothing can be called too little.
 */
export const wholeDays = (state: Logged, days: readonly string[]): readonly string[] =>
  days.filter((day) => {
    const eaten = state.meals
      .filter(({ localDay }) => localDay === day)
      .flatMap(({ components }) => components);
    const wantedKcal = isStartingDay(state, day) ? 0 : LEAST_SHARE * targetsForDay(state, day).energyKcal;
    return (knownIntake(eaten, 'energyKcal') ?? 0) >= Math.max(LEAST_KCAL, wantedKcal);
  });
