import { useCallback } from 'react';
import { isPregnant } from '../../domain/person/body/pregnancy';
import { type EngagementNumbers, engagementNumbers } from '../../domain/progress/rewards/engagement';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { useLocalDay } from '../use-local-day';

/** The user's streak, gems and level. Only what they come from draws the caller anew, and a new day. */
export function useEngagement(): EngagementNumbers {
  const day = useLocalDay();
  return useAppState(
    // biome-ignore lint/correctness/useExhaustiveDependencies: the numbers of another day are others
    useCallback((state: AppState) => engagementNumbers(state, new Date().toISOString()), [day]),
  );
}

export type GoalsUnderWay = Pick<EngagementNumbers, 'liftGoals' | 'muscleGoals'> & {
  /** A pregnancy is no time to aim at a load: the goals wait until after it. */
  readonly areLiftsPaused: boolean;
};

/** The goals whose progress is worth a look now. */
export function useGoalsUnderWay(): GoalsUnderWay {
  const { liftGoals, muscleGoals } = useEngagement();
  const areLiftsPaused = useAppState(isPregnant);
  return { liftGoals: areLiftsPaused ? [] : liftGoals, muscleGoals, areLiftsPaused };
}
